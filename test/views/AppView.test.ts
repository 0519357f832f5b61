/*
 * Drives the app's frame through events on the Dispatcher and reads the outcome from the page:
 * which screen or box is shown, what is dark or inert, and where the focus is. A new app is built
 * over fresh markup before each test and closed after it, and `put` shows a page in it. Boxes and
 * loaders compete for the same place, so many tests turn on which of them gives way, waits or
 * stays. Where a delay matters, the test fakes the clock and moves it by hand.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { showLoader } from "#core/screen/showLoader";
import { UserModel } from "#models/UserModel";
import { showPage } from "#start/failures";
import { showLand } from "#ui/land";
import { leaveTop } from "#ui/onTop";
import { showPopup } from "#ui/showPopup";
import { TabsView } from "#ui/TabsView";
import { View } from "#ui/View";
import { time } from "#utils/DateUtil";
import { AppView } from "#views/AppView";
import { redrawn } from "../redrawn";

/** Has the land's colours, as the real one. */
class Frame extends View {
  constructor() {
    super();
    showLand("harbour");
  }
  protected override onClose(): void {
    showLand();
  }
}
class Page extends View {}

let app: AppView;
let shown: View[];

beforeEach(() => {
  // The Dispatcher is shared by all tests, so what listened in the one before has to go first.
  Dispatcher.off();
  // The app takes over elements that are already in the page; the overlay and the content box must
  // exist before it is built.
  document.body.innerHTML = `<div id="app" class="loading"><div class="loaderOverlay" hidden></div>
    <div class="appContent"></div></div>`;
  app = new AppView(document.getElementById("app") as HTMLElement);
  Session.setUser(new UserModel({ sn_user_id: "1" }));
  shown = [];
});
afterEach(() => {
  app.close();
});

/** Shows a page, and returns its element. */
function put(content: View | (new () => View)): Element | null {
  Dispatcher.trigger("ui.appContent", content);
  // Boxes stand beside the page in the same element and are passed over.
  return app.element.querySelector(".appContent > :not(.centeredBoxView)");
}

test("all game screens share one frame, until another player comes", () => {
  const first = put(Frame);
  // Given the class and not a view, the app can keep the frame that it has.
  expect(put(Frame)).toBe(first);
  Session.setUser(new UserModel({ sn_user_id: "2" }));
  const second = put(Frame);
  expect(second).not.toBe(first);
  // The old frame must close before the new one is built. The other way round, its `onClose` would
  // take away the colours that the new one has just set.
  expect(app.element.style.getPropertyValue("--ground")).not.toBe("");
  expect(put(Page)).not.toBe(second);
  expect(app.element.querySelectorAll(".appContent > *")).toHaveLength(1);
});

test("what a page says by the clock is drawn anew each half minute and when the player comes back, nothing else", async () => {
  vi.useFakeTimers();
  // Read after the clock is faked, so that the end lies exactly one half-minute step ahead.
  const end = time() + 30;
  class Shield extends View {
    override content = vi.fn(() => (time() < end ? "active" : "over"));
  }
  class Camp extends View {
    private readonly shield = this.addChild(new Shield()).render().element;
    override content = vi.fn(() => this.shield);
  }
  // The app from `beforeEach` was built on the real clock. It is built again so that its timer
  // runs on the fake one.
  app.close();
  app = new AppView(app.element);
  const camp = new Camp();
  const page = put(camp);
  expect(page?.textContent).toBe("active");
  await vi.advanceTimersByTimeAsync(30_000);
  expect(page?.textContent).toBe("over");
  // Puts the clock back before `end`. The text can return to "active" only if coming back to the
  // game draws it anew.
  vi.setSystemTime(0);
  document.dispatchEvent(new Event("visibilitychange"));
  await redrawn();
  expect(page?.textContent).toBe("active");
  // The camp itself doesn't read the clock, so it isn't drawn again along with its child.
  expect(camp.content).toHaveBeenCalledTimes(1);
});

test("an error page takes the box of the old one with it, and the next box shows", () => {
  put(Frame);
  // With `replace` off, the second box waits behind the first instead of closing it.
  for (let time = 0; time < 2; time += 1) {
    const view = new View();
    shown.push(view);
    Dispatcher.trigger("ui.showOverlayView", { view, overlay: true, replace: false });
  }
  showPage();
  expect(shown.map(view => [view.isClosed, view.element.isConnected])).toEqual([
    [true, false],
    [false, true],
  ]);
});

test("what follows a box of the old page doesn't come up on the new one", () => {
  put(Frame);
  const hunt = new View();
  const reward = new View();
  // The reward is asked for while the hunt's box closes, which here happens in the middle of the
  // change of page.
  hunt.on("close", () => showPopup(reward, { replace: false }));
  Dispatcher.trigger("ui.showOverlayView", { view: hunt });
  showPage();
  expect(reward.isClosed).toBe(true);
});

test("a box that has come up in place of a loader stays when the loading ends", () => {
  put(Frame);
  const endLoader = showLoader("Loading...");
  const news = new View();
  Dispatcher.trigger("ui.showOverlayView", { view: news, overlay: true });
  // The loader has already given way, so ending it must touch neither the news nor the backdrop
  // that the news asked for.
  endLoader();
  expect(news.isClosed).toBe(false);
  expect(app.element.querySelector<HTMLElement>(".loaderOverlay")?.hidden).toBe(false);
  news.close();
  expect(app.element.classList).not.toContain("hasOverlay");
});

test("a loader comes at once where a box has left the page dark, and late where the tapped button is still seen", async () => {
  put(Frame);
  // Shows a loader and ends it within the same step, reading in between whether it was marked to
  // come without delay.
  const comesAtOnce = (isOnTop = false) => {
    const endLoader = showLoader("Opening...", { isOnTop });
    const isSoon = app.element.querySelector(".loaderView")?.matches(".afterBox");
    endLoader();
    return isSoon;
  };
  expect(comesAtOnce()).toBe(false);
  const question = new View();
  showPopup(question);
  // The question is still open and the loader stands on top of it, so the button stays in sight
  // and the loader may be late.
  expect(comesAtOnce(true)).toBe(false);
  question.close();
  expect(comesAtOnce()).toBe(true);
  // One turn of the microtask queue is enough to end the moment after a box. A loader that comes
  // later is an ordinary one.
  await undefined;
  expect(comesAtOnce()).toBe(false);
});

test("a tab that loads slowly leaves the box that tells how the player came there", async () => {
  put(Frame);
  const news = new View();
  Dispatcher.trigger("ui.showOverlayView", { view: news, overlay: true });
  vi.useFakeTimers();
  // The promise is never settled, so the tab goes on loading until the test ends.
  const tabs = [{ name: "slow", title: "Slow", view: () => new Promise<View>(() => {}) }];
  document.body.append(new TabsView(tabs).render().element);
  // Long enough for a delayed loader to try to come up; it has to wait behind the news.
  vi.advanceTimersByTime(1000);
  expect(news.isClosed).toBe(false);
  news.close();
  expect(app.element.querySelector(".loaderView .title")?.textContent).toBe("Loading...");
});

test("Escape closes the uppermost box, but none that has to be waited for or answered", () => {
  put(Frame);
  const leave = () => document.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape" }));
  const title = () => app.element.querySelector(".title")?.textContent;
  const endLoader = showLoader("Loading...");
  leave();
  expect(title()).toBe("Loading...");
  // The phone's Back then leads back, as the browser's does.
  expect(leaveTop()).toBe(false);
  endLoader();
  // Neither box has a close button. What sets them apart is the callback: with one, the box needs
  // an answer, without one, Escape may close it.
  const question = { showCloseButton: false, buttonText: "Yes" };
  Dispatcher.trigger("ui.showMessageBox", { ...question, title: "?", buttonCallback: () => {} });
  Dispatcher.trigger("ui.showMessageBox", { ...question, title: "News", replace: false });
  leave();
  expect(title()).toBe("?");
  Dispatcher.trigger("ui.removeMessageBox");
  expect(title()).toBe("News");
  leave();
  expect(title()).toBeUndefined();
});

test("the screen is dark and out of reach only behind an overlay that asks for it", async () => {
  vi.useFakeTimers();
  const backdrop = app.element.querySelector<HTMLElement>(".loaderOverlay");
  const page = put(Frame) as HTMLElement;
  page.innerHTML = `<main></main><div class="bottomTray"></div>`;
  // Waits until the page has been made inert, which takes a moment, then tells whether the
  // backdrop is hidden and which children can be reached. [false, false, true] means a dark
  // screen, `main` out of reach and the tray within it.
  const reach = async () => {
    await vi.advanceTimersByTimeAsync(100);
    return [backdrop?.hidden, ...[...page.children].map(each => !each.matches("[inert]"))];
  };
  Dispatcher.trigger("ui.showLoader", { message: "Loading..." });
  // A toaster stands above the backdrop.
  expect(await reach()).toEqual([false, false, true]);
  // This view doesn't ask for an overlay, so in replacing the loader it lights the screen again.
  Dispatcher.trigger("ui.showOverlayView", { view: new View() });
  expect(await reach()).toEqual([true, true, true]);
  // The loader ends before the screen was covered.
  Dispatcher.trigger("ui.showLoader", { message: "Loading..." });
  // Ended in the same step, before any of the 100 milliseconds have passed; nothing may turn dark
  // afterwards.
  Dispatcher.trigger("ui.hideLoader");
  expect(await reach()).toEqual([true, true, true]);
  // The other box stays, and what is beneath it is lit again.
  Dispatcher.trigger("ui.showOverlayView", {
    view: new View(),
    overlay: true,
    uninterruptible: true,
  });
  expect(backdrop?.hidden).toBe(false);
  Dispatcher.trigger("ui.hideLoader");
  expect(backdrop?.hidden).toBe(true);
  vi.useRealTimers();
});

test("a screen that comes up behind a loader can take the focus", async () => {
  vi.useFakeTimers();
  const page = put(Frame) as HTMLElement;
  page.innerHTML = "<main></main>";
  Dispatcher.trigger("ui.showLoader", { message: "Loading..." });
  vi.advanceTimersByTime(100);
  const focus = vi.fn(() => page.firstElementChild?.matches("[inert]"));
  // Set before the loader ends, this timer runs ahead of any that the ending sets with the same
  // delay. The page must therefore be within reach without waiting for a timer of its own.
  setTimeout(focus);
  Dispatcher.trigger("ui.hideLoader");
  await vi.advanceTimersByTimeAsync(0);
  expect(focus).toHaveReturnedWith(false);
});

test("the focus goes into a box, and back to where it was", async () => {
  vi.useFakeTimers();
  const page = put(Frame) as HTMLElement;
  // The page may be a box itself.
  page.innerHTML = `<button>Horn</button><p role="dialog"></p>`;
  const horn = page.querySelector("button");
  horn?.focus();
  // The second box comes while the focus is inside the first. The place to return to must still be
  // the button from before both, not something in the closed box.
  for (const title of ["Loading", "No connection"]) {
    Dispatcher.trigger("ui.showMessageBox", { title, overlay: true });
    await vi.advanceTimersByTimeAsync(100);
    expect(document.activeElement?.textContent).toContain(title);
  }
  Dispatcher.trigger("ui.removeMessageBox");
  await vi.advanceTimersByTimeAsync(0);
  expect(document.activeElement).toBe(horn);
});

test("between a loader and the box that it brings, the page isn't lit up to get the focus", async () => {
  vi.useFakeTimers();
  const page = put(Frame) as HTMLElement;
  page.innerHTML = "<button>Prices</button>";
  const button = page.querySelector("button");
  button?.focus();
  // Watched from here on, so that the call just above doesn't count.
  const focus = vi.spyOn(button as HTMLElement, "focus");
  const endLoader = showLoader("Loading...");
  await vi.advanceTimersByTimeAsync(100);
  endLoader();
  // What awaits an answer goes on a little later.
  for (let step = 0; step < 5; step += 1) await undefined;
  showPopup(new View());
  await vi.advanceTimersByTimeAsync(100);
  expect(focus).not.toHaveBeenCalled();
});

test("what can't get the focus back leaves it to the screen's title, as a new page does", async () => {
  vi.useFakeTimers();
  const fill = async (page: Element | null, content: string) => {
    if (page) page.innerHTML = content;
    await vi.advanceTimersByTimeAsync(200);
  };
  await fill(put(Frame), "<h1>Camp</h1><button>Horn</button>");
  // The first page leaves the focus alone. Just a later change of page moves it to the title.
  expect(document.activeElement).toBe(document.body);
  const horn = app.element.querySelector("button");
  horn?.focus();
  Dispatcher.trigger("ui.showMessageBox", { title: "Caught", overlay: true });
  await vi.advanceTimersByTimeAsync(100);
  // Gone while the box is open, the button can't take the focus back, and the heading gets it.
  horn?.remove();
  Dispatcher.trigger("ui.removeMessageBox");
  await vi.advanceTimersByTimeAsync(200);
  expect(document.activeElement?.textContent).toBe("Camp");
  await fill(put(Page), "<h1>Map</h1>");
  expect(document.activeElement?.textContent).toBe("Map");
});

test("a box that goes on to something else is read out anew", async () => {
  vi.useFakeTimers();
  put(Frame);
  const chest = new View();
  chest.element.innerHTML = "<h2>A chest</h2><button>Open</button>";
  showPopup(chest);
  await vi.advanceTimersByTimeAsync(100);
  chest.element.querySelector("button")?.focus();
  // Replaces the focused button along with the rest, so the box itself has to take the focus,
  // named by its new heading and described by the remaining text.
  chest.element.innerHTML = "<h2>You found</h2><p>3 <b>Flour</b></p>";
  await vi.advanceTimersByTimeAsync(200);
  const box = document.activeElement;
  expect([box?.getAttribute("aria-label"), box?.getAttribute("aria-description")]).toEqual([
    "You found",
    "3 Flour.",
  ]);
});

test("the focus goes back from a box that leaves the screen light", async () => {
  vi.useFakeTimers();
  const page = put(Frame) as HTMLElement;
  page.innerHTML = "<button>Horn</button>";
  const horn = page.querySelector("button");
  horn?.focus();
  Dispatcher.trigger("ui.showMessageBox", { title: "Caught", buttonText: "OK" });
  await vi.advanceTimersByTimeAsync(100);
  // Moved by hand, as a player would do it.
  document.querySelector<HTMLElement>(".messageBox .button")?.focus();
  Dispatcher.trigger("ui.removeMessageBox");
  await vi.advanceTimersByTimeAsync(0);
  expect(document.activeElement).toBe(horn);
});

test("anything with an address navigates, also inside a box; what prevents it does not", () => {
  const visited: string[] = [];
  Dispatcher.on("route.navigate", address => visited.push(address));
  const view = new View();
  // The address is on a `div`, and the clicks land on its children, so the app has to look upward
  // from what was clicked. The `i` lies in the same `div` but must stop the navigation.
  view.element.innerHTML = `<div class="fauxLink" href="#/mice"><b>Mice</b>
    <i class="preventDefault">?</i></div>`;
  Dispatcher.trigger("ui.showOverlayView", { view });
  view.element.querySelector("b")?.click();
  view.element.querySelector("i")?.click();
  expect(visited).toEqual(["#/mice"]);
});
