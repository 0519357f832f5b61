/*
 * Checks the stored flags that say which lessons a player has had. play signs in a player with a
 * number of hunts and a title, and the has functions answer from the stored flags, from that
 * progress, or from both. The flags outlast a change of player, so tests can sign in another one
 * and come back.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import type { AppRouter } from "#routers/AppRouter";
import { Events } from "#utils/Events";
import * as Intro from "#utils/IntroV2Util";
import { giveCatalogue } from "../catalogue";

const NOVICE = 1;
const APPRENTICE = 2;
const JOURNEYMAN = 3;

function play(num_active_turns: number, title_id = NOVICE, user_id = 1): void {
  Session.setUser(new UserModel({ sn_user_id: "a", user_id, num_active_turns, title_id }));
}

beforeEach(() => {
  giveCatalogue({
    titles: [
      { title_id: NOVICE, type: "novice", display_order: 1 },
      { title_id: APPRENTICE, type: "apprentice", display_order: 2 },
      { title_id: JOURNEYMAN, type: "journeyman", display_order: 3 },
    ],
  });
});
afterEach(() => Session.clearUser());

test("on a new device an old hunter meets no lesson of the first days again", () => {
  // Calls every export whose name begins with has and keeps the names that answer false, so a new
  // one is covered without a change here.
  const findOpen = () =>
    Object.entries(Intro).flatMap(([name, has]) =>
      /^has/.test(name) && !(has as () => boolean)() ? [name] : [],
    );
  play(0);
  const first = findOpen();
  expect(first).toContain("hasSoundedHorn");
  play(500, JOURNEYMAN);
  // The others belong to no number of hunts.
  expect(findOpen().sort()).toEqual([
    "hasCompletedCreateLogin",
    "hasLearnedTrapSkins",
    "hasSeenPovertyLesson",
  ]);
  play(0);
  // The long career left nothing in storage: the same player with 0 hunts has the same open
  // lessons as before.
  expect(findOpen()).toEqual(first);
});

describe("the tutorial is complete", () => {
  test.each([
    ["nothing stored", 0, NOVICE, undefined, true],
    ["stored as open", 49, APPRENTICE, false, false],
    ["stored as open, but 50 hunts", 50, NOVICE, false, true],
    ["stored as open, but a higher title", 0, JOURNEYMAN, false, true],
    ["stored as complete", 0, NOVICE, true, true],
  ])("%s", (_case, turns, title, stored, isComplete) => {
    play(turns, title);
    // Undefined means that nothing is stored, which counts as complete. Stored as open, it takes
    // 50 hunts or a title above apprentice to outweigh the flag.
    if (stored !== undefined) Intro.setHasCompletedTutorial(stored);
    expect(Intro.hasCompletedIntro()).toBe(isComplete);
  });

  test("after the first travel", () => {
    play(0);
    Intro.setHasCompletedTutorial(false);
    Intro.setHasTraveled(true);
    expect(Intro.hasCompletedIntro()).toBe(true);
  });
});

test("each player has flags of their own, and can begin anew", () => {
  play(0, NOVICE, 1);
  Intro.setHasFirstTrap(true);
  Intro.setHasArrivedInDuvidaz(true);
  // Only user_id differs, as sn_user_id is the same for both, so the flags must be kept by
  // user_id.
  play(0, NOVICE, 2);
  expect(Intro.hasFirstTrap()).toBe(false);
  play(0, NOVICE, 1);
  expect(Intro.hasFirstTrap()).toBe(true);
  Intro.clearFlags();
  expect(Intro.hasFirstTrap()).toBe(false);
  // With nothing stored the intro would count as complete, so clearFlags has to leave it marked as
  // open. The arrival in Duvidaz is spared.
  expect(Intro.hasCompletedIntro()).toBe(false);
  expect(Intro.hasArrivedInDuvidaz()).toBe(true);
});

test("the lesson about an empty purse comes again after 48 hours", () => {
  vi.useFakeTimers();
  play(0);
  expect(Intro.hasSeenPovertyLesson()).toBe(false);
  Intro.setHasSeenPovertyLesson(true);
  // This is 48 hours less one second, and the next second ends the flag.
  vi.advanceTimersByTime(172_799_000);
  expect(Intro.hasSeenPovertyLesson()).toBe(true);
  vi.advanceTimersByTime(1000);
  expect(Intro.hasSeenPovertyLesson()).toBe(false);
});

test("the way back to the camp after the first purchase is logged once", () => {
  const router = new Events<{ route: [name: string, parameters: string[]] }>();
  // The router has to be in place before the purchase is noted, since the route events that follow
  // come from it.
  globals.router = router as AppRouter;
  const logEvent = vi.spyOn(WexholtEventTracker, "logEvent");
  play(0);
  Intro.setHasPurchasedBait(true);
  for (const route of ["navigateShops", "navigateCamp", "navigateCamp"])
    router.trigger("route", route, []);
  // The shop route logs nothing, the first return logs the event, and the second is silent.
  expect(logEvent.mock.calls).toEqual([["return_to_camp"]]);
});
