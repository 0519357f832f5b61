/*
 * Checks which sounds reach the native runtime under which settings. A fake runtime writes each
 * call down as an action and an identifier, and the tests compare that log. The settings, the app
 * id, the loaded sounds and the current track outlive a single call, so the tests put them in a
 * known state and empty the log before the part that counts.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";

/**
 * Hoisted above the imports, so that the fake runtime is in place before the sound modules are
 * loaded.
 */
const heard = vi.hoisted(() => {
  const heard: string[] = [];
  window.nativeRuntime = {
    services: ["Media"],
    exec: (_service, action, [identifier]) => heard.push(`${action} ${identifier}`),
  };
  return heard;
});

import { type SettingKey, UserSettings } from "#core/UserSettings";
import { globals } from "#globals";
import { play, preloadAmbientMusic, preloadFX, setAmbientMusic, unload } from "#utils/SoundUtil";
import {
  CLICK,
  HORN,
  JOIN_THE_HUNT,
  MAIN_THEME,
  SNAP,
  SNEAK_3,
  VICTORY_HORNS,
} from "#vars/AudioIdentifiers";
import { LevelUpView } from "#views/LevelUpView";
import { answer } from "../server";

const switchTo = (isEnabled: boolean, ...keys: SettingKey[]) => {
  for (const key of keys) UserSettings.setEnabled(key, isEnabled);
};

beforeEach(() => {
  answer("action/settings", {});
  globals.appid = globals.productionAppid;
  setAmbientMusic(null);
  // Emptied last, because stopping a track left over from the test before may itself be logged.
  heard.length = 0;
});

// The hunting setting silences the snap and the sneak, the three others the click and the horn.
// The gift sound falls silent here only when all sounds are off.
test.each<[off: SettingKey[], audible: string[]]>([
  [[], [CLICK, HORN, SNAP, SNEAK_3, "open_gift_success"]],
  [["isSoundsEnabled"], []],
  [["isHuntingSoundEnabled"], [CLICK, HORN, "open_gift_success"]],
  [
    ["isHunterHornSoundEnabled", "isNavigationSoundEnabled", "isMusicEnabled"],
    [SNAP, SNEAK_3, "open_gift_success"],
  ],
])("without %j the player hears %j", (off, audible) => {
  switchTo(false, ...off);
  for (const identifier of [CLICK, HORN, SNAP, SNEAK_3, "open_gift_success"]) play(identifier);
  expect(heard).toEqual(audible.map(identifier => `play ${identifier}`));
});

test("a promotion that has waited behind a hunt has its fanfare", () => {
  const promotion = new LevelUpView();
  // Unloaded after the view was built, as if the sound had been dropped during the wait. Rendering
  // and entering must then load it again before playing it.
  unload(VICTORY_HORNS);
  heard.length = 0;
  promotion.render().enterPage();
  expect(heard).toEqual(["load victory_horns", "play victory_horns"]);
  unload(VICTORY_HORNS);
});

describe("the track behind the game", () => {
  test("goes on when it is asked for again, and gives way to another", () => {
    // The repeated track adds no second loop. A change stops the old track before it starts the
    // new one, and null just stops.
    for (const track of [JOIN_THE_HUNT, JOIN_THE_HUNT, MAIN_THEME, null]) setAmbientMusic(track);
    expect(heard).toEqual([
      "loop join_the_hunt",
      "stop join_the_hunt",
      "loop main_theme",
      "stop main_theme",
    ]);
  });

  test.each<[string, () => void]>([
    ["music off", () => switchTo(false, "isMusicEnabled")],
    ["sounds off", () => switchTo(false, "isSoundsEnabled")],
    ["not the live game", () => (globals.appid = "test")],
  ])("%s: ends, and starts afresh when it may", (_, forbid) => {
    setAmbientMusic(JOIN_THE_HUNT);
    forbid();
    // Asked for again while forbidden, the track must not start: the log holds one loop and one
    // stop.
    setAmbientMusic(JOIN_THE_HUNT);
    expect(heard).toEqual(["loop join_the_hunt", "stop join_the_hunt"]);

    switchTo(true, "isMusicEnabled", "isSoundsEnabled");
    globals.appid = globals.productionAppid;
    setAmbientMusic(JOIN_THE_HUNT);
    // Just the last entry is compared, whatever the switching back has logged before it.
    expect(heard.at(-1)).toBe("loop join_the_hunt");
  });
});

test("a setting that goes off silences at once what it rules", () => {
  preloadFX(SNAP, "audio/snap.mp3");
  preloadAmbientMusic(MAIN_THEME, "audio/main_theme.mp3");
  // Drops the entries of preloading, so that the stops stand alone.
  heard.length = 0;
  switchTo(false, "isMusicEnabled");
  expect(heard).toEqual(["stop main_theme"]);
  switchTo(false, "isSoundsEnabled");
  // Turning all sounds off stops what is loaded, including the theme that the music setting had
  // already stopped. Neither sound was played here.
  expect(heard).toEqual(["stop main_theme", "stop snap", "stop main_theme"]);
  for (const identifier of [SNAP, MAIN_THEME]) unload(identifier);
});
