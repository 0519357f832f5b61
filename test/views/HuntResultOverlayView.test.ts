/*
 * Plays whole hunts on a fake clock and records the moment at which each thing shows or sounds.
 * `sound` prepares the server's answers, renders an overlay and sounds the horn; the resulting
 * `ui.openHunt` request empties `log` and goes to the overlay. `pass` then moves the clock and
 * notes new classes of the result box, while the mocked sound module writes to the same `log`.
 * `overlay`, `log` and `start` belong to the latest `sound`, so that call has to precede `pass`,
 * `find` and `read`.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { isHornSounding, soundHorn } from "#actions/soundHorn";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { time } from "#utils/DateUtil";
import { HuntResultOverlayView } from "#views/HuntResultOverlayView";
import { giveCatalogue } from "../catalogue";
import { boxes, boxText, textOf } from "../screen";
import { answer, loseAnswer, requests } from "../server";

/** Millisecond → what began to show or to sound. */
let log: Record<number, string> = {};
/**
 * Set when the hunt request arrives, so that the keys of `log` count from there and not from the
 * tap.
 */
let start = 0;
const note = (event: string): void => {
  const now = Date.now() - start;
  // Events of the same millisecond share an entry, joined by a space in the order in which they
  // were noted.
  log[now] = log[now] ? `${log[now]} ${event}` : event;
};
// Vitest lifts this call above the imports. That works because `note` is looked up only when a
// sound plays, long after it has been defined.
vi.mock("#utils/SoundUtil", () => ({
  play: (sound: string) => note(`♪${sound}`),
  preloadFX() {},
  unload() {},
}));

const BAIT = { item_id: 1, type: "brie_cheese", classification: "bait" };
const GREY = { mouse_id: 7, type: "grey", name: "Grey", group: "meadow" };

let user: UserModel;
let overlay: HuntResultOverlayView;
const succeed = vi.fn();

interface Hunt {
  /** The `class_name` of the latest hunt. */
  was?: string;
  /** Milliseconds until the reply. */
  reply?: number;
  /**
   * The reply says `success: false`, though it still carries the player's record.
   */
  refused?: boolean;
  /** The server fails, perhaps after the hunt. */
  isLost?: boolean;
  /** Milliseconds until the player's record tells of such a hunt. */
  search?: number;
  quick?: boolean;
  record?: object;
  /**
   * May be a string, because one case has the server send "0" in place of the number.
   */
  passive?: number | string;
}

/**
 * Builds the record that the server will report and starts the hunt. `record` is spread last and
 * replaces whole fields: a `trap` given there drops the default `last_activity`, and `was` with
 * it.
 */
function sound({ was, reply = 100, refused, isLost, search = 0, ...hunt }: Hunt): void {
  const { quick, record, passive } = hunt;
  const after = {
    sn_user_id: "wx_1",
    last_activeturn_timestamp: time(),
    next_activeturn_seconds: 720,
    trap: { last_activity: { mouse_id: 7, mouse: "Grey", class_name: was } },
    ...record,
  };
  const answered = async () => {
    await new Promise(resolve => setTimeout(resolve, reply));
    return { success: !refused, num_passive_entries: passive, user: after };
  };
  // A lost answer is an HTML page with status 500 and comes without the delay of `reply`. The
  // other kind waits on a fake timer, so it arrives only while `pass` moves the clock.
  answer("action/turn/me", isLost ? "<h1>Oops</h1>" : answered, { status: isLost ? 500 : 200 });
  // After a lost answer the player's record is asked for. The third argument of `setTimeout` is
  // handed to `resolve`, so the request yields `after` once `search` milliseconds have gone by.
  if (isLost)
    answer("get/user/me", () => new Promise(resolve => setTimeout(resolve, search, after)));
  overlay = new HuntResultOverlayView({ user, blastThrough: quick }).render();
  document.body.append(overlay.element);
  // The old handler goes first, since a test may call `sound` twice and the request must not reach
  // the overlay of the earlier hunt too.
  Dispatcher.off("ui.openHunt").on("ui.openHunt", request => {
    start = Date.now();
    log = {};
    overlay.processActiveTurn(request);
  });
  soundHorn();
}

/**
 * Moves on in steps of 50 ms and notes each class of the result box that the step before didn't
 * have. A class is thus dated up to 50 ms late, while sounds are dated exactly: one that follows a
 * class within the same step is listed before it.
 */
async function pass(milliseconds: number): Promise<void> {
  const getPhases = () => [...(find(".resultBox")?.classList ?? [])];
  let before = getPhases();
  for (let passed = 0; passed < milliseconds; passed += 50) {
    await vi.advanceTimersByTimeAsync(50);
    const phases = getPhases();
    for (const phase of phases) if (!before.includes(phase)) note(phase);
    before = phases;
  }
}

const find = (selector: string) => overlay.element.querySelector<HTMLElement>(selector);
const read = (selector: string) => textOf(find(selector));

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
  vi.clearAllMocks();
  giveCatalogue({ bait: [BAIT], mice: [GREY] });
  user = new UserModel({
    sn_user_id: "wx_1",
    user_id: 1,
    email: "a@b.c",
    num_active_turns: 100,
    inventory: [{ item_id: 1, quantity: 5 }],
    trap: { bait_id: 1 },
  });
  Session.setUser(user);
  // Passes the record in a reply on to the session. It is subscribed for each test anew, as
  // `afterEach` calls `Dispatcher.off()`.
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  Dispatcher.on("user.hornSuccess", succeed);
});

afterEach(async () => {
  // The overlay closes before the clock runs on, so that the rest of its scene isn't played while
  // the horn comes to rest.
  overlay.close();
  // The horn rests again.
  await vi.advanceTimersByTimeAsync(20_000);
  Dispatcher.off();
  Session.clearUser();
});

/**
 * Every case begins with these steps, whatever the outcome; the table holds only what follows
 * them.
 */
const APPROACH = "start ♪sneak_1 ♪sneak_2 ♪sneak_3 ♪sneak_4 ♪sneak_5";

describe("each thing happens in its turn", () => {
  // The `refused` cases with "linked" show that a refusal isn't the end: the friend's hunt gets
  // its notice and then plays out. An outcome with an unknown word has no scene, but it must still
  // offer the close button, or the player would be stuck.
  test.each<[string, Hunt, string]>([
    [
      "a catch",
      { was: "active catchsuccess" },
      "attracted ♪sneak_6 ♪sneak_7 ♪sneak_8 shake mouseCaught ♪snap ♪result_success showHuntingResult showCloseButton",
    ],
    [
      'stolen cheese, after a slow reply and with "0" passive hunts',
      { was: "active catchfailure", reply: 9000, passive: "0" },
      "attracted ♪sneak_6 ♪sneak_7 ♪sneak_8 stolenCheese ♪result_failure showHuntingResult",
    ],
    [
      "a friend's horn: the notice comes first",
      { was: "linked catchsuccess", refused: true, passive: 0 },
      "showNotice attracted ♪sneak_6 shake mouseCaught ♪sneak_7 ♪sneak_8 ♪snap ♪result_success showHuntingResult",
    ],
    [
      "no mouse",
      { was: "active attractionfailure" },
      "unattracted showUnattractedBox ♪failure_to_attract showCloseButton",
    ],
    [
      "no bait",
      { refused: true, record: { inventory: [] }, passive: 0 },
      "unattracted showUnattractedBox showCloseButton ♪failure_to_attract",
    ],
    ["an outcome from the future", { was: "active dance" }, "showCloseButton"],
    [
      "one at a friend's horn",
      { was: "linked dance", refused: true },
      "showNotice showCloseButton",
    ],
  ])("%s", async (_name, hunt, events) => {
    sound(hunt);
    await pass(21_000);
    // Integer keys of an object come in ascending order, so the values are in order of time even
    // where a class was noted late.
    expect(Object.values(log).join(" ")).toBe(`${APPROACH} ${events}`);
  });

  test("in quick mode the result follows the footprints", async () => {
    sound({ was: "active catchsuccess", quick: true, passive: 0 });
    await pass(3000);
    // The keys are strings, hence "1600". After the first 400 ms, 1200 ms remain for eight prints,
    // or 150 ms each.
    const result = Object.entries(log).find(([, event]) => event.includes("showHuntingResult"));
    // 400 ms for the first print, then eight in a hurry.
    expect(result?.[0]).toBe("1600");
  });
});

test("a long wait is not the player's fault", async () => {
  // The reply is due at 8500 ms, so both checks fall into the wait. The words change between 7900
  // and 8100 ms.
  sound({ was: "active catchsuccess", reply: 8500 });
  await pass(7900);
  expect(read(".footerText")).toBe("Sounding the horn...");
  await pass(200);
  expect(read(".footerText")).toBe("Still hunting...");
});

test("the wait is over with the answer, whatever it says", async () => {
  // The reply comes after 100 ms, and 9000 ms is well past the moment at which a waiting player
  // would read "Still hunting...". The unknown outcome brings no result, so the footer keeps its
  // first words.
  sound({ was: "active dance" });
  await pass(9000);
  expect(read(".footerText")).toBe("Sounding the horn...");
});

describe("a refused horn", () => {
  test("a friend was quicker: their name is text, and their id can't change the address", async () => {
    // The name has to appear letter by letter, not as an image. In the address the space becomes
    // %20, & becomes %26 and = becomes %3D, so the id remains a single parameter. 180 seconds make
    // the 3m.
    const friend = {
      friend: "<img src=x> & Co",
      friend_snuid: "wx 1&x=2",
      timestamp: time() - 180,
    };
    const last_activity = { class_name: "linked catchsuccess", ...friend };
    sound({ refused: true, record: { trap: { last_activity } } });
    await pass(4000);
    expect(read(".huntNotice")).toContain("You were taken on a hunt 3m ago by:");
    expect(read(".quickerFriend")).toBe("<img src=x> & Co");
    expect(find(".quickerFriend img")?.getAttribute("src")).toContain("?sn_user_id=wx%201%26x%3D2");
  });

  test("a friend's hunt of which the server tells no time was just now", async () => {
    const last_activity = { class_name: "linked catchsuccess", friend: "Al" };
    sound({ refused: true, record: { trap: { last_activity } } });
    await pass(4000);
    expect(read(".huntNotice")).toContain("You were taken on a hunt 0s ago by:");
  });

  test("the player's own horn was quicker, on another device", async () => {
    sound({ was: "active catchsuccess", refused: true });
    await pass(4000);
    // The 3m can't be the age of `last_activeturn_timestamp`, which is only seconds old here; the
    // record also says that 720 seconds are left to wait.
    expect(read(".huntNotice")).toContain("You already sounded the horn 3m ago!");
    expect(isHornSounding()).toBe(false);
  });

  test("the server was quicker: a box takes the overlay's place", async () => {
    sound({ was: "passive catchsuccess", refused: true });
    await pass(150);
    expect(overlay.isClosed).toBe(true);
    expect(boxes[0]?.title).toBe("You were recently on a hunt.");
  });

  test("without cheese a button leads to the shop", async () => {
    // The inventory still holds cheese but the trap has none, so the button leads to the
    // inventory. In the second hunt the inventory is empty, and only the shop can help.
    sound({ refused: true, record: { trap: { bait_id: null }, next_activeturn_seconds: 0 } });
    await pass(6000);
    expect(read(".inventoryButton")).toBe("Go to Inventory");
    overlay.close();
    sound({ refused: true, record: { inventory: [] } });
    await pass(6000);
    expect(read(".cheeseShoppeButton")).toBe("Go to Cheese Shoppe");
  });

  test("for an unknown reason: the usual handling of failures", async () => {
    // No wait is left, there is bait, and the last activity has no class, so none of the reasons
    // above fits. The mocked handler returns true, and only the call to it counts.
    const onError = vi.spyOn(RESTClient, "onError").mockReturnValue(true);
    sound({ refused: true, record: { next_activeturn_seconds: 0 } });
    await pass(150);
    expect(overlay.isClosed).toBe(true);
    expect(onError).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ["happened", "Grey", true, undefined],
  ["never happened", undefined, false, "Hmm."],
])("a hunt whose answer was lost and that %s is told so", async (_, mouse, isHunted, box) => {
  // `last_activeturn_timestamp` is what tells the two apart: the time of this hunt proves that it
  // happened, and undefined replaces that default.
  sound({
    was: "active catchsuccess",
    isLost: true,
    record: isHunted ? {} : { last_activeturn_timestamp: undefined },
  });
  await pass(1000);
  // Nobody closes the scene any more when its result is known.
  expect(find(".showCloseButton") === null).toBe(isHunted);
  await pass(7000);
  expect(read(".mouseName")).toBe(mouse);
  expect([overlay.isClosed, boxes[0]?.title]).toEqual([!isHunted, box]);
  // A hunt found in the record counts as a success like an answered one; a hunt that never was
  // must not.
  expect(succeed).toHaveBeenCalledTimes(isHunted ? 1 : 0);
});

test.each([
  ["happened", {}, "Your latest hunt", "You caught a Grey"],
  ["never happened", { last_activeturn_timestamp: undefined }, "Hmm.", "Nobody has heard"],
  ["nobody knows of", undefined, "Hmm.", "Nobody knows"],
])(
  "whoever doesn't wait for a lost answer can go, and reads later of a hunt that %s",
  async (_, record, title, words) => {
    sound({ was: "active catchsuccess", isLost: true, search: 3000, record });
    // Here the second request is lost as well, so nobody can tell whether there was a hunt.
    if (!record) answer("get/user/me", loseAnswer);
    await pass(200);
    expect(find(".showCloseButton")).not.toBeNull();
    find(".closeHuntOverlayButton")?.click();
    expect([overlay.isClosed, boxes]).toEqual([true, []]);
    // What follows a hunt, such as a lesson, waits for its result.
    const boxesBefore = vi.fn();
    // Notes how many boxes stood when the event came. [[1]] therefore means that it came once,
    // with the result already on screen; after "Hmm." it doesn't come at all.
    Dispatcher.on("ui.hornResultOverlayClosed", () => boxesBefore(boxes.length));
    await pass(20_000);
    expect(boxesBefore.mock.calls).toEqual(title === "Hmm." ? [] : [[1]]);
    expect(boxes.map(box => box.title)).toEqual([title]);
    expect(boxText() || textOf(boxes[0]?.view?.render().element)).toContain(words);
  },
);

// 50 ms lies before the reply at 100 ms, and the other moments lie after it. Whenever the overlay
// closes, no sound, class or toaster may follow, yet `user.hornSuccess` is still raised once, from
// the single request.
test.each([50, 3000, 5000, 6850])("closed after %i ms it stays closed", async moment => {
  sound({ was: "active catchsuccess", reply: 100 });
  await pass(moment);
  overlay.close();
  log = {};
  const toasters = vi.fn();
  Dispatcher.on("ui.showToaster", toasters);
  await pass(25_000);
  expect(log).toEqual({});
  expect(toasters).not.toHaveBeenCalled();
  // The horn has to be told all the same.
  expect(succeed).toHaveBeenCalledTimes(1);
  expect(requests).toHaveLength(1);
});
