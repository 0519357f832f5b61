/*
 * Plays the tutorial by way of Dispatcher: play puts a hunter into Session, hunt fires the events
 * of one sounding of the horn, and the lessons answer with overlays. The listeners at the top act
 * as the player and the frame, noting each speech and tapping its button at once, so a whole
 * lesson runs inside one trigger. Their records are shared variables that play resets, so it has
 * to come before whatever is being measured. Later tests open the intro screens directly and check
 * the frame, the arrows and the routes.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { IntroV2Controller } from "#controllers/IntroV2Controller";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { configureFrame, isPartShown } from "#core/screen/frameParts";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import type { AppRouter } from "#routers/AppRouter";
import { View } from "#ui/View";
import { Events } from "#utils/Events";
import * as Intro from "#utils/IntroV2Util";
import { lessons } from "#views/intro_v2/lessons";
import { playLesson } from "#views/intro_v2/playLesson";
import { giveCatalogue } from "../catalogue";

vi.mock("#views/GameView", () => ({ GameView: class {} }));

/**
 * These ids tie the hunters to the catalogue given before each test. The crusher's power is 251
 * against the spring's 250, so it is the better trap by the smallest step.
 */
const [NOVICE, RECRUIT, HERO] = [1, 2, 9];
const [CHEDDAR, SPRING, CRUSHER] = [1, 2, 3];

let user: UserModel;
let said: string[];
/** Whether the horn was there while the instructor spoke. */
let hornsMeanwhile: boolean[];
/** How often the frame has been changed. */
let changes: number;
let pointed: number;
// The horn is looked at before the tap, because the tap can start the next step of the lesson
// within the same call. The view has to be rendered before its button can be found.
Dispatcher.on("ui.showOverlayView", ({ view }) => {
  hornsMeanwhile.push(isPartShown("showHorn"));
  said.push(view.render().element.querySelector(".text")?.textContent?.trim() ?? "");
  view.element.querySelector<HTMLElement>(".button")?.click();
});
Dispatcher.on("ui.config", () => {
  changes += 1;
});
// Stands in for the frame, which isn't drawn here: pointing at the horn also shows it. Without
// this, a horn hidden by a lesson would stay hidden in these tests.
Dispatcher.on("ui.pointToHorn", () => {
  pointed += 1;
  configureFrame({ showHorn: true });
});

/**
 * Hunter.flags names these keys, separated by spaces. A word that isn't a key would make play call
 * undefined and throw.
 */
const SETTERS = {
  bait: Intro.setHasPurchasedBait,
  trap: Intro.setHasPurchasedTrap,
  steel: Intro.setHasCaughtStrongMouse,
  steelLesson: Intro.setHasLearnedCaughtStrongMouseLesson,
  economy: Intro.setHasLearnedEconomy,
  strong: Intro.setHasLearnedStrongMouse,
};

/**
 * Fields left out take the defaults of play, where catches follows turns and owned follows armed.
 * So { turns: 3, armed: 0 } means three catches and no cheese at all, while { armed: 0, owned: 5 }
 * means cheese in the bag but not in the trap.
 */
interface Hunter {
  turns?: number;
  catches?: number;
  gold?: number;
  armed?: number;
  owned?: number;
  weapon?: number;
  title?: number;
  flags?: string;
  record?: Partial<UserRecord>;
}

/** A hunter in the middle of the tutorial. The flags are names of SETTERS. */
function play({
  turns = 1,
  catches = turns,
  gold = 400,
  armed = 1,
  owned = armed,
  weapon = SPRING,
  title = NOVICE,
  flags = "",
  record,
}: Hunter): void {
  user = new UserModel();
  // The record passes through parse as a server reply would. The hunter's own record is spread
  // last, so it overrides the fields built from the other options.
  user.set(
    user.parse({
      sn_user_id: "wx_1",
      user_id: 1,
      title_id: title,
      gold,
      num_active_turns: turns,
      trap: { weapon_id: weapon, bait_id: armed ? CHEDDAR : null },
      inventory: owned ? [{ item_id: CHEDDAR, quantity: owned }] : [],
      mice: [{ mouse_id: 1, num_catches: catches }],
      ...record,
    }),
  );
  Session.setUser(user);
  Intro.setHasCompletedTutorial(false);
  for (const flag of flags.split(" ").filter(Boolean)) SETTERS[flag as keyof typeof SETTERS](true);
  said = [];
  hornsMeanwhile = [];
  configureFrame({ showHorn: true });
  // Zeroed only after configureFrame, so that the set-up's own change of the frame isn't counted
  // as one made by a lesson.
  changes = 0;
  pointed = 0;
}

/**
 * The success event falls between the opening and the closing of the result. A failed hunt opens
 * and closes the result without it, which is how the tests tell the two apart.
 */
function hunt({ isSuccess = true } = {}): void {
  Dispatcher.trigger("ui.hornResultOverlayOpened");
  if (isSuccess) Dispatcher.trigger("user.hornSuccess", user);
  Dispatcher.trigger("ui.hornResultOverlayClosed");
}

beforeEach(() => {
  // Lets the tests step through the arrow's delay to the millisecond. Tests that await a
  // controller switch back to real timers first.
  vi.useFakeTimers();
  globals.router = new Events() as AppRouter;
  giveCatalogue({
    titles: [
      { title_id: NOVICE, type: "novice", display_order: 1 },
      { title_id: RECRUIT, type: "recruit", display_order: 2 },
      { title_id: 3, type: "apprentice", display_order: 3 },
      { title_id: HERO, type: "hero", display_order: 9 },
    ],
    bait: [{ item_id: CHEDDAR, type: "cheddar_cheese", classification: "bait" }],
    weapon: [
      { item_id: SPRING, type: "high_tension_spring_weapon", power: 250 },
      { item_id: CRUSHER, type: "500_pound_spiked_crusher_weapon", power: 251 },
    ],
  });
});
afterEach(() => Session.clearUser());

/**
 * The least gold that brings the lesson about having enough: 3,100 does, 3,099 doesn't.
 */
const RICH = 3100;
const HUNTING = "bait economy strong";

describe("the first lesson that is due follows a hunt", () => {
  // The last column holds a fragment of each speech, in order, and an empty list means silence.
  // Lessons can follow one another: the Steel Mouse caught with the last cheese brings its own
  // speech and then the one about bait. In the record of texts, "0" has to count as a number:
  // joined to 5 as text it would read 50, and fifty hunts end the tutorial.
  test.each<[string, Hunter, string[]]>([
    ["the first catch", { turns: 1 }, ["You caught a mouse, gr", "Keep sounding the horn"]],
    ["gold and points", { turns: 2 }, ["Catching mice earns", "Sound the Hunter's Horn"]],
    [
      "the end of the cheese",
      { turns: 3, armed: 0 },
      ["You're out of bait! You have 400 gold,  go"],
    ],
    [
      "cheese that is not in the trap",
      { turns: 3, armed: 0, owned: 5, flags: "bait" },
      ["You've got some bait!"],
    ],
    ["the fifth hunt", { turns: 5, flags: "bait economy" }, ["You failed to", "Try purchasing"]],
    [
      "the fifth hunt, in a record of texts",
      {
        turns: 5,
        flags: "bait economy",
        record: { num_linked_turns: "0" as unknown as number },
      },
      ["You failed to", "Try purchasing"],
    ],
    ["the sixth hunt", { turns: 6, flags: "bait economy" }, []],
    [
      "the fifth hunt, with a trap for which friends have sent the gold",
      { turns: 5, weapon: CRUSHER, flags: "bait economy trap" },
      [],
    ],
    ["enough gold", { turns: 9, gold: RICH, flags: HUNTING }, ["You've got enough gold"]],
    ["not quite enough", { turns: 9, gold: RICH - 1, flags: HUNTING }, []],
    ["enough, and a better trap", { turns: 9, gold: RICH, weapon: CRUSHER, flags: HUNTING }, []],
    [
      "the Steel Mouse, caught with the last cheese",
      { turns: 10, armed: 0, flags: `${HUNTING} trap steel` },
      ["You caught the Steel Mouse!", "You're out of bait!"],
    ],
    [
      "the Steel Mouse, as the eighth catch",
      { turns: 9, catches: 8, flags: `${HUNTING} trap steel` },
      ["You caught the Steel Mouse!", "Your Hunter's Title is Novice", "As you catch mice"],
    ],
    [
      "the Steel Mouse, and a title",
      { turns: 12, title: RECRUIT, flags: `${HUNTING} trap steel` },
      ["You caught the Steel Mouse!"],
    ],
    ["a title", { turns: 12, title: RECRUIT, flags: HUNTING }, []],
    [
      "eight catches",
      { turns: 11, catches: 8, flags: `${HUNTING} trap steel steelLesson` },
      ["Your Hunter's Title is Novice", "As you catch mice"],
    ],
  ])("%s", (_name, hunter, lesson) => {
    play(hunter);
    // Away from the camp a failed hunt has to leave both speech and frame alone. At the camp it
    // may bring a lesson, so this half of the test would not hold there.
    location.hash = "#trap";
    hunt({ isSuccess: false });
    expect([said, changes]).toEqual([[], 0]);
    hunt();
    expect(said).toEqual(lesson.map(text => expect.stringContaining(text)));
  });

  test.each<[string, Hunter]>([
    ["#/shops", { armed: 0 }],
    ["#/shops/bait", { armed: 0 }],
    ["#/shops/weapon", { gold: RICH }],
  ])(
    "but nobody at %s is sent there: the screen says what is next, when it is seen",
    (hash, hunter) => {
      const opened: unknown[] = [];
      // Steps meant for an uncovered screen are collected instead of run, which shows that nothing
      // is said or opened while the result still covers the shop. Running them by hand then opens
      // the same address again.
      const steps: (() => void)[] = [];
      Dispatcher.on("route.navigate", address => opened.push(address));
      Dispatcher.on("ui.whenUncovered", step => steps.push(step));
      play({ turns: 12, flags: HUNTING, ...hunter });
      location.hash = hash;
      hunt();
      expect([said, opened]).toEqual([[], []]);
      for (const step of steps) step();
      expect([said, opened]).toEqual([[], [hash]]);
    },
  );

  test("and at the camp a hunt without cheese", () => {
    play({ turns: 4, armed: 0 });
    location.hash = "#camp";
    hunt({ isSuccess: false });
    expect(said).toEqual([expect.stringContaining("You're out of bait!")]);
  });

  // said isn't cleared between the two hunts, so a repeated lesson would push it past 2. The
  // second hunter shows that the lesson on gold and points still comes at turn 4 if it was missed
  // at turn 2.
  test("and most of them not again", () => {
    for (const hunter of [{ turns: 1 }, { turns: 4 }, { turns: 5, flags: "bait economy" }]) {
      play(hunter);
      hunt();
      expect(said).toHaveLength(2);
      hunt();
      expect(said).toHaveLength(2);
    }
  });
});

describe("the horn", () => {
  test("is away until the lesson points at it", () => {
    play({ turns: 1 });
    hunt();
    // Both speeches of the first lesson find the horn hidden. It returns through the single
    // "ui.pointToHorn" at the end.
    expect([hornsMeanwhile, pointed, isPartShown("showHorn")]).toEqual([[false, false], 1, true]);
  });

  test("is there again although the last cheese has gone during the lesson", () => {
    play({ turns: 2 });
    // Registered after play, whose own change of the frame would use it up. The next change comes
    // from the lesson itself, so the cheese vanishes while the lesson is running.
    Dispatcher.once("ui.config", () => {
      user.set(user.parse({ trap: { weapon_id: SPRING, bait_id: null }, inventory: [] }));
    });
    hunt();
    expect(said.at(-1)).toContain("You're out of bait!");
    expect(isPartShown("showHorn")).toBe(true);
  });

  test.each([
    ["whoever knows it", HUNTING, 1, false],
    ["whoever has run out of cheese", HUNTING, 0, false],
    ["a hunter past the tutorial, on a new device", "", 1, true],
  ])("stays for %s", (_name, flags, armed, isComplete) => {
    play({ turns: 4, armed, flags });
    Intro.setHasCompletedTutorial(isComplete);
    hunt();
    expect(isPartShown("showHorn")).toBe(true);
  });

  // The delay is the wait in milliseconds plus a pause. With 5 catches and 900 s that is 900,000 +
  // 400; with 6 catches the pause is 3,000, which makes 903,000.
  test.each([
    ["5 catches, ready", 5, 0, 400],
    ["5 catches, 900 s to wait", 5, 900, 900_400],
    ["6 catches, 900 s to wait", 6, 900, 903_000],
  ])("gets an arrow when it is ready: %s", (_name, catches, next_activeturn_seconds, delay) => {
    // Stops one millisecond short of the arrow. The timestamp is taken anew on each call, because
    // advancing the fake timers also moves Date.now.
    const wait = () => {
      const last_activeturn_timestamp = Math.floor(Date.now() / 1000);
      play({
        turns: 7,
        catches,
        flags: HUNTING,
        record: { last_activeturn_timestamp, next_activeturn_seconds },
      });
      hunt();
      vi.advanceTimersByTime(delay - 1);
      expect(pointed).toBe(0);
    };
    wait();
    vi.advanceTimersByTime(1);
    expect(pointed).toBe(1);
    // Each of these has to cancel the waiting arrow. As wait leaves only one millisecond to go, a
    // timer that survived would fire well within the next 1,000.
    for (const leave of [
      () => Dispatcher.trigger("ui.leaveScreen"),
      () => Dispatcher.trigger("session.starting"),
      () => Dispatcher.trigger("ui.hornResultOverlayOpened"),
    ]) {
      wait();
      leave();
      vi.advanceTimersByTime(1000);
      expect(pointed).toBe(0);
    }
  });

  test.each([
    ["20 catches", { catches: 20 }],
    ["a title", { title: RECRUIT }],
  ])("needs no arrow after %s, but is there", (_name, hunter) => {
    play({ turns: 4, flags: "economy", ...hunter });
    hunt();
    vi.advanceTimersByTime(100_000);
    expect([pointed, isPartShown("showHorn")]).toEqual([0, true]);
  });
});

/**
 * filter keeps this order, so the lists expected below have to name the parts in the same order.
 */
const parts = [
  "showGold",
  "showPoints",
  "showWisdom",
  "showHorn",
  "showTravel",
  "showMice",
  "showCamp",
  "showShops",
  "showSettings",
] as const;

test.each<[string, Partial<UserRecord>]>([
  ["the fiftieth hunt", { num_active_turns: 50 }],
  ["a high title", { title_id: HERO }],
])("%s ends the tutorial: the frame is whole again", async (_name, change) => {
  vi.useRealTimers();
  play({ turns: 4 });
  await IntroV2Controller.showIntroCamp();
  // Proves that the intro had narrowed the frame. Without this check, the full list at the end
  // could pass though nothing had been restored.
  expect([isPartShown("showMice"), isPartShown("showTravel")]).toEqual([false, false]);
  user.set(change);
  hunt();
  expect(parts.filter(isPartShown)).toEqual(parts);
});

test("who was ready to hunt before the game was closed finds the horn, and isn't told again", async () => {
  vi.useRealTimers();
  play({ turns: 0 });
  Intro.setHasFirstTrap(true);
  Intro.setHasHeardOfHorn(true);
  await IntroV2Controller.showIntroCamp();
  // Pointing may come later than the promise of showIntroCamp, hence the wait. Only then does the
  // empty said prove that the horn wasn't explained again.
  await vi.waitFor(() => expect(pointed).toBe(1));
  expect(said).toEqual([]);
});

test("whose first cheese is gone before the first horn can buy more", () => {
  play({ turns: 0, armed: 0 });
  Intro.setHasHeardOfHorn(true);
  configureFrame({ showHorn: undefined });
  // No hunt is needed here: being pointed at the horn with an empty trap is enough to bring the
  // bait lesson and put the shops into the frame.
  Dispatcher.trigger("ui.pointToHorn");
  expect(said).toEqual([expect.stringContaining("You're out of bait!")]);
  expect(parts.filter(isPartShown)).toContain("showShops");
});

test.each<[string, Hunter]>([
  ["You can now travel", {}],
  ["You've got enough gold", { gold: RICH }],
  ["You're out of bait!", { armed: 0 }],
])("a Recruit who comes to the camp or was promoted there hears: %s", async (words, hunter) => {
  vi.useRealTimers();
  play({ turns: 12, title: RECRUIT, flags: HUNTING, ...hunter });
  location.hash = "#camp";
  await IntroV2Controller.showIntroCamp();
  playLesson(lessons.recruit);
  const next = expect.stringContaining(words);
  // The first speech comes from opening the camp. The recruit lesson then adds its congratulations
  // and ends with the same next step, so a promoted hunter hears what an arriving one does.
  expect(said).toEqual([next, expect.stringContaining("Congratulations!"), next]);
});

test("whoever taps the locked shops before they have a trap is led back to it", () => {
  const ways: string[] = [];
  Dispatcher.on("route.navigate", address => ways.push(address));
  play({ turns: 0 });
  // Not awaited: the way back to the camp has to be chosen before the call first yields, or ways
  // would still be empty.
  IntroV2Controller.showIntroShops();
  expect(ways).toEqual(["camp"]);
});

test("who needs cheese has the shops, besides the known parts of the frame", async () => {
  vi.useRealTimers();
  play({ turns: 4, armed: 0, flags: "economy" });
  await IntroV2Controller.showIntroShops();
  expect(parts.filter(isPartShown)).toEqual([
    "showGold",
    "showPoints",
    "showHorn",
    "showCamp",
    "showShops",
  ]);
});

test("an arrow leads from any screen to what is next: to the cheese, then to the camp, and there to the horn", async () => {
  const arrows: unknown[] = [];
  Dispatcher.on("ui.showGuideArrow", ({ at }) => arrows.push(at));
  // Sets the address before announcing the screen, since the arrow depends on where the player is.
  // An empty View will do, as its content plays no part.
  const visit = (hash: string) => {
    location.hash = hash;
    Dispatcher.trigger("ui.gameContent", new View());
  };
  play({ turns: 4, armed: 0, owned: 5, flags: HUNTING });
  visit("#trap");
  // splice(0) returns the arrows and empties the list, so the next check sees only what the hint
  // screen adds. Nothing is added there while the cheese is still unarmed.
  expect(arrows.splice(0)).toEqual([expect.stringContaining(".slot.bait")]);
  visit("#/inventory/hint/bait");
  expect(arrows).toEqual([]);
  // With the cheese armed, the same hint screen now sends the player to the camp.
  user.getTrap().set({ bait_id: CHEDDAR });
  visit("#/inventory/hint/bait");
  expect(arrows).toEqual([".navigationBar .camp"]);
  visit("#camp");
  hunt({ isSuccess: false });
  vi.advanceTimersByTime(400);
  // At the camp the guide arrow gives way to the horn: after 400 ms the horn is pointed at once,
  // and the count of arrows stays at 1.
  expect([arrows.length, pointed]).toEqual([1, 1]);
  user.set({ title_id: RECRUIT });
  hunt();
  visit("#trap");
  // slice(1) leaves out the earlier camp arrow. As a Recruit the hunter is shown the way to travel
  // after a hunt at the camp, and from the trap screen back to the camp.
  expect(arrows.slice(1)).toEqual([".travel", ".navigationBar .camp"]);
});

test("whoever set out for a screen that doesn't come gets the camp's lesson again", async () => {
  vi.useRealTimers();
  play({ turns: 4, armed: 0 });
  location.hash = "#camp";
  await IntroV2Controller.showIntroCamp();
  expect(said).toEqual([expect.stringContaining("You're out of bait!")]);
  // Runs such steps at once, as if nothing covered the camp. "ui.stayed" then brings the lesson a
  // second time, though its first showing was already answered.
  Dispatcher.on("ui.whenUncovered", run => run());
  Dispatcher.trigger("ui.stayed");
  await vi.waitFor(() => expect(said).toHaveLength(2));
});
