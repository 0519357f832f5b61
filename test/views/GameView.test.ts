/*
 * Drives a rendered game frame through Dispatcher events and finger touches, and checks which
 * screens, toasters and arrows remain in it. Every test gets a new frame for a signed-in user,
 * attached to the document. Much of what the frame shows arrives asynchronously, so the tests wait
 * with settled or vi.waitFor before they look. The pull tests also go through the fake server,
 * whose request list tells whether a refresh was sent.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { View } from "#ui/View";
import { GameView } from "#views/GameView";
import { giveCatalogue } from "../catalogue";
import { settled } from "../screen";
import { answer, requests } from "../server";

/**
 * Counts its onDOM calls, which tells a screen that reached the page from one that was dropped on
 * the way.
 */
class Screen extends View {
  arrivals = 0;
  protected override onDOM(): void {
    this.arrivals += 1;
  }
}

let frame: GameView;
const scroller = () => frame.element.querySelector("#scroller") as HTMLElement;

beforeEach(() => {
  giveCatalogue({});
  Session.setUser(new UserModel({ sn_user_id: "wx_1", gold: 5000, num_active_turns: 100 }));
  frame = new GameView().render();
  document.body.append(frame.element);
});

// The Dispatcher and the Session outlive a frame, so listeners and user are cleared before the
// next test makes its own.
afterEach(() => {
  frame.close();
  Dispatcher.off();
  Session.clearUser();
});

test("of two screens that are placed at once only the later one is shown, and the others are closed", async () => {
  const [old, skipped, wanted] = [new Screen(), new Screen(), new Screen()];
  Dispatcher.trigger("ui.gameContent", old, { scrollerClassNames: ["parchment"] });
  await settled();
  // Nothing is awaited between these two, so the second request overtakes the first: skipped must
  // be closed without a single onDOM call.
  Dispatcher.trigger("ui.gameContent", skipped);
  Dispatcher.trigger("ui.gameContent", wanted, { scrollerClassNames: ["blueprint"] });
  await settled();
  expect([old.isClosed, skipped.isClosed, wanted.isClosed]).toEqual([true, true, false]);
  expect([old.arrivals, skipped.arrivals, wanted.arrivals]).toEqual([1, 0, 1]);
  expect([...scroller().children]).toEqual([wanted.element]);
  expect([...scroller().classList]).toContain("blueprint");
  expect([...scroller().classList]).not.toContain("parchment");
});

test("the horn that is just ready is read out, also when a minute passes", async () => {
  vi.useFakeTimers();
  Session.getUser()?.set({ next_activeturn_seconds: 2 });
  // Four seconds lead well past the two that were left, so the horn is ready by now.
  await vi.advanceTimersByTimeAsync(4000);
  const isTold = () => frame.element.querySelector(".readyToHunt[aria-live=polite]") !== null;
  expect(isTold()).toBe(true);
  Dispatcher.trigger("ui.timePassed");
  // Moves no time, but lets pending promises finish, so a redraw caused by the event is done
  // before the check.
  await vi.advanceTimersByTimeAsync(0);
  expect(isTold()).toBe(true);
});

test("one toaster at a time, until the player goes elsewhere", () => {
  const [first, second] = [new View(), new View()];
  Dispatcher.trigger("ui.showToaster", { view: first });
  Dispatcher.trigger("ui.showToaster", { view: second });
  expect([first.isClosed, second.element.isConnected]).toEqual([true, true]);
  Dispatcher.trigger("ui.leaveScreen");
  expect(second.isClosed).toBe(true);
});

/** A finger on the screen, in pixels of a 320 wide page. */
function touch(type: string, y = 0): Event {
  // The Event constructor ignores touches, so they are assigned afterwards. Without cancelable,
  // preventDefault would have no effect and defaultPrevented would stay false.
  const event = new Event(type, { bubbles: true, cancelable: true });
  // Sent from the screen inside the scroller and bubbling up; while the scroller is empty nothing
  // is sent.
  scroller().firstElementChild?.dispatchEvent(Object.assign(event, { touches: [{ clientY: y }] }));
  return event;
}

/**
 * Takes distances from the starting point, not from the previous move: pull(20, 40) touches at
 * 100, 120 and 140. Without arguments it is a mere tap.
 */
function pull(...way: number[]): void {
  touch("touchstart", 100);
  for (const y of way) touch("touchmove", 100 + y);
  touch("touchend");
}

/** Shows a screen and waits until it can be pulled, which draws the gears behind it. */
async function showPullable(className: string): Promise<void> {
  document.documentElement.style.fontSize = "10px";
  frame.enterPage();
  Dispatcher.trigger("ui.gameContent", new View("campView"));
  // Repeats the tap until the gears are there. This is done on a campView because the wanted
  // screen may be one that can't be pulled.
  await vi.waitFor(() => {
    touch("touchstart");
    touch("touchend");
    expect(frame.element.querySelector("#pull svg")).not.toBeNull();
  });
  Dispatcher.trigger("ui.gameContent", new View(className));
}

test("a finger that trembles still taps", async () => {
  await showPullable("campView");
  touch("touchstart", 100);
  // Three pixels are left to the browser, so a click can still follow; twenty are taken over as a
  // pull.
  expect([103, 120].map(y => touch("touchmove", y).defaultPrevented)).toEqual([false, true]);
  touch("touchend");
});

// The last position decides, and 40 is the least that counts: 39 isn't enough, and 60 followed by
// -10 is taken back. The numbers after the way are the scroll position and the expected requests.
test.each<[string, string, number[], number, number]>([
  ["too short", "campView", [20, 39], 0, 0],
  ["far enough", "campView", [20, 40], 0, 1],
  ["taken back", "campView", [60, -10], 0, 0],
  ["begun further down the page", "campView", [60], 5, 0],
  ["on another screen", "journalView", [60], 0, 0],
])("a pull %s", async (_, className, way, scrollTop, refreshes) => {
  await showPullable(className);
  // Does nothing until a request comes and puts its own resolve here, so the rows without a
  // refresh can call reply as well.
  let reply = (_: object) => {};
  answer("action/passiveturn", () => new Promise(resolve => (reply = resolve)));
  scroller().scrollTop = scrollTop;
  pull(...way);
  // The screen stays down until the answer comes, whatever is tapped meanwhile.
  pull();
  expect([requests.length, scroller().style.translate !== ""]).toEqual([
    refreshes,
    refreshes === 1,
  ]);
  await settled();
  reply({});
  await settled();
  expect(scroller().style.translate).toBe("");
});

test("a pull that the server couldn't answer tells so, and not of a deed", async () => {
  await showPullable("campView");
  const show = vi.fn();
  Dispatcher.on("ui.showMessageBox", show);
  answer("action/passiveturn", "Out of order", { status: 500 });
  pull(20, 40);
  // The failed answer comes later, so the box is waited for; the screen must be back in place by
  // then.
  await vi.waitFor(() => expect(show).toHaveBeenCalledOnce());
  expect(JSON.stringify(show.mock.calls)).toContain("Could not refresh hunters data.");
  expect(scroller().style.translate).toBe("");
});

test("only the latest arrow is shown, and none whose lesson is over before it has loaded", async () => {
  const places = () =>
    [...frame.element.querySelectorAll<HTMLElement>(".guideArrowView")].map(
      ({ style }) => style.left,
    );
  Dispatcher.trigger("ui.showGuideArrow", { left: 30 });
  // A screen and its lesson may want the same one.
  const latest = { left: 50 };
  Dispatcher.trigger("ui.showGuideArrow", latest);
  Dispatcher.trigger("ui.showGuideArrow", latest);
  // Places are given in tenths of a rem, so 50 becomes 5rem.
  await vi.waitFor(() => expect(places()).toEqual(["5rem"]));
  Dispatcher.trigger("ui.leaveScreen");
  expect(places()).toEqual([]);
  Dispatcher.trigger("ui.showGuideArrow", { left: 30 });
  // Comes before the arrow has loaded. The wait afterwards gives a late arrow the chance to appear
  // wrongly.
  Dispatcher.trigger("ui.removeGuideArrows");
  await settled();
  expect(places()).toEqual([]);
});
