/*
 * Checks how one screen gives way to the next, above all when the new one is slow, fails, throws
 * or is overtaken by another. beforeEach clears the Dispatcher, listens for titles, boxes and
 * address changes, and then opens the Camp, so each test starts with a screen that can stay or be
 * returned to. Closing `camp` by hand gives the opposite case, with no screen left. Replies that a
 * test holds back let it act between the request of a screen and its arrival.
 */
import { beforeEach, expect, test, vi } from "vitest";
import {
  keepAddress,
  leaveBlankPage,
  onceOpened,
  openScreen,
  openWholePage,
} from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { askHere } from "#core/screen/currentScreen";
import { nameScreen } from "#core/screen/nameScreen";
import { UserModel } from "#models/UserModel";
import { TabsView } from "#ui/TabsView";
import { View } from "#ui/View";
import { anything } from "#utils/read";
import { settled } from "../screen";
import { answer } from "../server";

// Keeps the real frame of the game, and all that it would import, out of these tests.
vi.mock("#views/GameView", () => ({ GameView: class {} }));

let camp: View;
let title: unknown;
let boxes: unknown[];
const goTo = vi.fn();
/**
 * The view is made only after "get/journal" has answered, so a test can fail either step on its
 * own.
 */
const openJournal = (view = async () => new View()) =>
  openScreen({ title: "Journal", request: { path: "get/journal", read: anything }, view });

beforeEach(async () => {
  // Without arguments this drops the listeners of every event, those that single tests have added
  // included. The new ones must be on before the Camp opens, or its title would be missed.
  Dispatcher.off();
  Dispatcher.on("route.navigate", goTo);
  Dispatcher.on("navigate", payload => (title = payload.title));
  Dispatcher.on("ui.showMessageBox", box => boxes.push(box.title));
  boxes = [];
  // Set before the Camp opens, so that this is the address kept for it and restored when a later
  // screen fails.
  location.hash = "#camp";
  camp = new View();
  await openScreen({ title: "Camp", view: async () => camp });
});

test("the first screen's frame has no header that the screen doesn't want", async () => {
  camp.close();
  let hasHeader: boolean | undefined;
  Dispatcher.on("navigate", ({ showHeader }) => (hasHeader = showHeader));
  // The view never comes, so the wish for no header must already be known from the options when
  // the frame is made. For the same reason openScreen isn't awaited.
  const never = new Promise<View>(() => {});
  openScreen({ title: "News", showHeader: false, view: () => never });
  expect(hasHeader).toBe(false);
});

test("when a screen doesn't come, the one that is there keeps its title and the address of its tab", async () => {
  answer("get/journal", "", { status: 500 });
  // The Camp now answers to the address of its second tab. After the failure that one is put back,
  // without opening it again: replace is true and trigger is false.
  keepAddress("camp/2");
  await openJournal();
  expect(goTo).toHaveBeenLastCalledWith("camp/2", { replace: true, trigger: false });
  expect(title).toBe("Camp");
});

test("a shop opens anew when the player is in another place, and has read how they came there", async () => {
  const user = new UserModel({ environment_id: 1 });
  Session.setUser(user);
  const steps: (() => void)[] = [];
  // Keeps the steps instead of running them, as if something still covered the screen. The shop
  // may reopen only once they run.
  Dispatcher.on("ui.whenUncovered", step => steps.push(step));
  await openScreen({ title: "Shop", isLocal: true, view: async () => new View() });
  location.hash = "#shops/bait";
  goTo.mockClear();
  user.set({ environment_id: 2 });
  expect(goTo).not.toHaveBeenCalled();
  for (const step of steps) step();
  // The address hasn't changed, so force is needed to open it again. It is the one current at that
  // time, not the one from when the shop was opened.
  expect(goTo.mock.calls).toEqual([["#shops/bait", { force: true, trigger: true }]]);
});

test("what the player sees stays, with its title, until the next screen is there", async () => {
  await openWholePage({ view: async () => new View() });
  const draw = vi.fn();
  Dispatcher.on("ui.appContent", draw);
  let send = (_reply: object) => {};
  answer("get/journal", () => new Promise(resolve => (send = resolve)));
  const isOver = openJournal();
  await vi.waitFor(() => expect(send.length).toBe(1));
  // While the answer is awaited the frame isn't drawn and the old title stands; both change
  // together once the journal is there.
  expect([draw.mock.calls.length, title]).toEqual([0, "Camp"]);
  send({});
  await isOver;
  expect([draw.mock.calls.length, title]).toEqual([1, "Journal"]);
});

test("a screen with tabs comes with the first of them, unless that leads to an error page", async () => {
  const place = new View();
  const shown: [unknown, boolean][] = [];
  // Notes the title at the moment of drawing and whether the tab's content is already inside, so a
  // screen drawn before its tab would show up as false.
  Dispatcher.on("ui.gameContent", ({ element }) =>
    shown.push([title, element.contains(place.element)]),
  );
  const openTasks = (load: () => void) => {
    const view = async () => {
      nameScreen({ title: "Harbour" });
      await undefined;
      load();
      return place;
    };
    const tabs = () => new TabsView([{ name: "place", title: "Place", view }]);
    return openScreen({ title: "Tasks", view: async () => tabs() });
  };
  // The tab has named itself "Harbour" by the time load runs, but the title must still be "Camp"
  // then, as nothing new is visible yet.
  await openTasks(() => expect(title).toBe("Camp"));
  expect(shown).toEqual([["Harbour", true]]);
  await openScreen({ title: "Camp", view: async () => camp });
  // Closing the Camp while the tab loads is what an error page does. The new screen must then be
  // dropped: only Harbour and the second Camp were drawn.
  await openTasks(() => camp.close());
  expect(shown).toHaveLength(2);
});

test("the player doesn't wait for a screen that they have left, and it doesn't name the next one", async () => {
  class Tasks extends View {
    override getReady() {
      nameScreen({ title: "Tasks" });
      // Never ready, so only the player's leaving can end the wait of openScreen.
      return new Promise<void>(() => {});
    }
  }
  const openCamp = () => openScreen({ title: "Camp", view: async () => new View() });
  const ended: string[] = [];
  const tasks = new Tasks();
  openScreen({ view: async () => tasks }).then(() => ended.push("late server"));
  await settled();
  expect(tasks.isClosed).toBe(false);
  await openCamp();
  // The second case is late one step earlier: the view itself arrives after the next Camp is open.
  // Its promise has to end as well, and its name must not replace "Camp".
  let arrive = (_: View) => {};
  const module = new Promise<View>(resolve => (arrive = resolve));
  openScreen({ view: () => module }).then(() => ended.push("late module"));
  await openCamp();
  arrive(new Tasks());
  await settled();
  expect([tasks.isClosed, ended, title]).toEqual([true, ["late server", "late module"], "Camp"]);
});

test("a screen keeps the title that it has given itself", async () => {
  answer("get/journal", "", { status: 500 });
  // Renames the open screen. When the journal fails, this title is restored and not the "Camp"
  // that the screen was opened with.
  nameScreen({ title: "Launch Pad" });
  await openJournal();
  expect(title).toBe("Launch Pad");
});

test("when the old page has made room for the game's frame, the player comes home", async () => {
  answer("get/journal", "", { status: 500 });
  // With no screen left there is nothing to go back to, so the empty address is opened for real,
  // with trigger true.
  camp.close();
  await openJournal();
  expect(goTo).toHaveBeenLastCalledWith("", { replace: true, trigger: true });
  // If home fails, too, it isn't tried for ever.
  await openJournal();
  expect(goTo).toHaveBeenLastCalledWith("", { replace: true, trigger: false });
});

test("a refused page leads home only if there is no screen behind it", async () => {
  answer("get/journal", "", { status: 500 });
  goTo.mockClear();
  leaveBlankPage();
  // The Camp is still open behind the page, so leaving it needs no navigation.
  expect(goTo).not.toHaveBeenCalled();
  camp.close();
  await openJournal();
  leaveBlankPage();
  expect(goTo).toHaveBeenLastCalledWith("camp", { replace: true, trigger: true });
});

test("an error page that comes up while a screen is made stays", async () => {
  answer("get/journal", {});
  await openJournal(async () => {
    camp.close();
    // No view is returned, and since the Camp was closed meanwhile, openScreen may not draw
    // anything: it only puts the address back without opening it.
    return undefined as never;
  });
  expect(goTo).toHaveBeenLastCalledWith("#camp", { replace: true, trigger: false });
});

test("a screen that throws is the game's fault, not the network's, and the player can go on", async () => {
  answer("get/journal", {});
  // Replaced so that the fault is recorded instead of failing the test run as an uncaught error.
  const report = vi.spyOn(globalThis, "reportError").mockReturnValue();
  const fault = new TypeError("entries is undefined");
  await openJournal(() => Promise.reject(fault));
  expect(report).toHaveBeenCalledWith(fault);
  expect(boxes).toEqual(["Something unexpected occurred!"]);
  expect(title).toBe("Camp");
});

test("a screen that comes after the player has gone on is dropped, together with its boxes", async () => {
  let send = (_reply: object) => {};
  answer("get/journal", () => new Promise(resolve => (send = resolve)));
  const late = vi.fn(async () => new View());
  const opened = vi.fn();
  const isOver = openJournal(late);
  // The same mock is given to the journal and to the whole page. One call in all proves that the
  // dropped journal never reported itself as opened.
  onceOpened(opened);
  await vi.waitFor(() => expect(send.length).toBe(1));
  const page = new View();
  await openWholePage({ view: async () => page, opened });
  send({});
  await isOver;
  expect(late).not.toHaveBeenCalled();
  expect(page.isClosed).toBe(false);
  expect(opened).toHaveBeenCalledTimes(1);
});

test.each([
  [true, ["Closed"]],
  [false, []],
])(
  "a failed request of a screen is told on that screen alone (still there: %s)",
  async (stays, told) => {
    let fail = (_reply: object) => {};
    answer("get/prices", () => new Promise(resolve => (fail = resolve)), { status: 500 });
    // askHere ties the request to the screen that is open now, the Camp. Its error is told while
    // the Camp is there and swallowed once a whole page has taken over.
    const asked = askHere("get/prices", { read: anything, error: () => void boxes.push("Closed") });
    await vi.waitFor(() => expect(fail.length).toBe(1));
    if (!stays) await openWholePage({ view: async () => new View() });
    fail({});
    await asked;
    expect(boxes).toEqual(told);
  },
);

test("a popup closes when its link is followed; only a slow screen shows a loader", async () => {
  const loaders: unknown[] = [];
  const closePopup = vi.fn();
  Dispatcher.on("ui.removeMessageBox", closePopup);
  // The signal is taken out, since only the message and the replace flag are compared.
  Dispatcher.on("ui.showLoader", ({ signal: _, ...loader }) => loaders.push(loader));
  await openScreen({ title: "Titles", view: async () => new View() });
  expect(loaders).toEqual([]);
  expect(closePopup).toHaveBeenCalledOnce();
  // The view arrives after 150 ms, late enough for the loader, while the screen before it was
  // ready at once and showed none.
  const module = new Promise<View>(resolve => setTimeout(resolve, 150, new View()));
  await openScreen({ title: "Mice", view: () => module });
  expect(loaders).toEqual([{ message: "Loading...", replace: false }]);
});

test.each([
  ["a screen after a whole page", openWholePage, openScreen],
  ["a whole page after a screen", openScreen, openWholePage],
])("a box that comes up on the way to %s stays", async (_, open, openNext) => {
  await open({ title: "Here", view: async () => new View() });
  const closeBox = vi.fn();
  await openNext({
    title: "There",
    view: async () => {
      // Listening starts only when the view is being made, so boxes cleared at the start of the
      // way don't count, but one closed after that would.
      Dispatcher.on("ui.removeMessageBox", closeBox);
      Dispatcher.on("ui.leaveScreen", closeBox);
      return new View();
    },
  });
  expect(closeBox).not.toHaveBeenCalled();
});

test("after an error page only one box makes room: the next one has waited for the screen", async () => {
  const closeBox = vi.fn();
  Dispatcher.on("ui.removeMessageBox", closeBox);
  camp.close();
  await openScreen({ title: "Titles", view: async () => new View() });
  // Closing the screen again must not close another box: the one allowed call was spent when
  // "Titles" opened.
  camp.close();
  expect(closeBox).toHaveBeenCalledOnce();
});
