/*
 * Plays the opening pages: the title with its New Game button, the ride through the valley and the
 * poster that leads to the instructor. The tests press links, move a fake clock and compare the
 * routes and the tracks of music in their order. The others look at what depends on the device, on
 * the choice of servers and on messages from the native side. The view is closed after each test,
 * so its timers and listeners don't reach the next.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { type NativeMessage, ZFDataBridge } from "#plugins/ZFDataBridge";
import * as Sound from "#utils/SoundUtil";
import { IntroSequenceView } from "#views/intro_v2/IntroSequenceView";

// Without a factory the functions become mocks that do nothing but note their calls, which `music`
// reads back.
vi.mock("#utils/SoundUtil");

let view: IntroSequenceView;
let routes: string[];
let boxes: unknown[];
Dispatcher.on("route.navigate", address => routes.push(address));
Dispatcher.on("ui.showMessageBox", ({ title }) => boxes.push(title));

function open(): void {
  view = new IntroSequenceView().render();
  document.body.append(view.element);
  view.enterPage();
}

/** Returns whether the link's own address would have opened. */
function tap(selector: string): boolean {
  // It has to be cancelable, or `preventDefault` would have no effect and each link would seem to
  // open. A selector that finds nothing also gives true.
  const event = new MouseEvent("click", { bubbles: true, cancelable: true });
  view.element.querySelector(selector)?.dispatchEvent(event);
  return !event.defaultPrevented;
}

const music = () => vi.mocked(Sound.setAmbientMusic).mock.calls.map(([track]) => track);

beforeEach(() => {
  routes = [];
  boxes = [];
  vi.mocked(Sound.setAmbientMusic).mockClear();
});
afterEach(() => {
  view.close();
  vi.restoreAllMocks();
  globals.canSwitchServers = false;
});

describe("New Game", () => {
  beforeEach(async () => {
    vi.useFakeTimers();
    open();
    expect(tap(".newGameButton")).toBe(false);
    // The tap loads a further module. Its import must be over, and what waits for it must have
    // run, before a test moves the clock.
    await vi.dynamicImportSettled();
    await vi.advanceTimersByTimeAsync(0);
  });

  test("leads through the valley to the poster, whose music ends with it", () => {
    expect(view.element.querySelector(".newGameButton")).toBeNull();
    vi.advanceTimersByTime(20_100);
    expect(view.element.querySelector(".showPoster.slamIn")).not.toBeNull();
    // First null for silence, then the track that goes on under the poster.
    expect(music()).toEqual([null, "sequence_end_loop"]);
    tap(".joinHuntButton");
    // A second tap must not add another route or start the track again.
    tap(".joinHuntButton");
    vi.advanceTimersByTime(5000);
    expect([routes, music().slice(2)]).toEqual([["intro/login"], ["join_the_hunt"]]);
  });

  test("can be skipped from the start, and nothing comes after", () => {
    tap(".skipButton");
    vi.advanceTimersByTime(1000);
    view.close();
    // Far beyond the 20 seconds to the poster: a timer left running would show up as a further
    // route or track.
    vi.advanceTimersByTime(60_000);
    expect([routes, music()]).toEqual([["intro/login"], [null, "join_the_hunt"]]);
  });
});

test("an iPad goes straight to the instructor", () => {
  vi.spyOn(Client, "isiPad").mockReturnValue(true);
  open();
  expect(tap(".newGameButton")).toBe(true);
});

test("testers see which server they are on", () => {
  globals.canSwitchServers = true;
  open();
  expect(view.element.querySelector(".messageBar")?.textContent).toMatch(
    /test game[\s\S]*test account/,
  );
});

test("requests of the widget wait for a player, also when the app comes back", () => {
  const setPending = vi.spyOn(Session, "setPendingMessageStack");
  const messages: NativeMessage[] = [
    { command: "PLEASE_SEND_SEED" },
    { command: "PLEASE_REFRESH" },
  ];
  // Calls back at once, so the messages have been dealt with when `open` returns.
  const fetched = vi.spyOn(ZFDataBridge, "fetchMessages").mockImplementation(run => run(messages));
  vi.spyOn(Client, "isNative").mockReturnValue(true);
  open();
  expect([setPending.mock.calls, boxes]).toEqual([[[messages]], ["Widget Setup"]]);
  fetched.mockImplementation(run => run([]));
  document.dispatchEvent(new Event("resume"));
  // The return of the app fetches again, but an empty list must not replace the requests that are
  // still waiting.
  expect([fetched.mock.calls.length, setPending.mock.calls.length]).toEqual([2, 1]);
  view.close();
  // A closed view no longer listens, so the count stays at two.
  document.dispatchEvent(new Event("resume"));
  expect(fetched).toHaveBeenCalledTimes(2);
});
