import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { View } from "#ui/View";
import { AppView } from "#views/AppView";

class Frame extends View {}
class Page extends View {}

let app: AppView;
let shown: View[];

beforeEach(() => {
  Dispatcher.off();
  document.body.innerHTML = `<div id="app" class="loading"><div class="loaderOverlay" hidden></div>
    <div class="appContent"></div></div>`;
  app = new AppView(document.getElementById("app") as HTMLElement);
  Session.setUser(new UserModel({ sn_user_id: "1" }));
  shown = [];
});

/** The content view in place. */
function put(content: View | (new () => View)): Element | null {
  Dispatcher.trigger("ui.appContent", content);
  return app.element.querySelector(".appContent > :not(.centeredBoxView)");
}

test("all game screens share one frame, until another player comes", () => {
  const first = put(Frame);
  expect(put(Frame)).toBe(first);
  Session.setUser(new UserModel({ sn_user_id: "2" }));
  const second = put(Frame);
  expect(second).not.toBe(first);
  expect(put(Page)).not.toBe(second);
  expect(app.element.querySelectorAll(".appContent > *")).toHaveLength(1);
});

test("a new page takes the box of the old one with it, and the next box shows", () => {
  put(Frame);
  for (const _ of "ab") {
    const view = new View();
    shown.push(view);
    Dispatcher.trigger("ui.showOverlayView", { view, overlay: true, replace: false });
  }
  put(Page);
  expect(shown.map(view => [view.isClosed, view.element.isConnected])).toEqual([
    [true, false],
    [false, true],
  ]);
});

test("the screen is dark and out of reach only behind an overlay that asks for it", () => {
  vi.useFakeTimers();
  const backdrop = app.element.querySelector<HTMLElement>(".loaderOverlay");
  const page = put(Frame) as HTMLElement;
  page.innerHTML = `<main></main><div class="bottomTray"></div>`;
  const reach = () => {
    vi.advanceTimersByTime(100);
    return [backdrop?.hidden, ...[...page.children].map(each => !each.matches("[inert]"))];
  };
  Dispatcher.trigger("ui.showLoader", { message: "Loading..." });
  // A toaster stands above the backdrop.
  expect(reach()).toEqual([false, false, true]);
  Dispatcher.trigger("ui.showOverlayView", { view: new View() });
  expect(reach()).toEqual([true, true, true]);
  // Gone before the screen was covered.
  Dispatcher.trigger("ui.showLoader", { message: "Loading..." });
  Dispatcher.trigger("ui.hideLoader");
  expect(reach()).toEqual([true, true, true]);
  vi.useRealTimers();
});

test("anything with an address navigates, also inside a box; what prevents it does not", () => {
  const visited: string[] = [];
  Dispatcher.on("route.navigate", address => visited.push(address));
  const view = new View();
  view.element.innerHTML = `<div class="fauxLink" href="#/mice"><b>Mice</b>
    <i class="preventDefault">?</i></div>`;
  Dispatcher.trigger("ui.showOverlayView", { view });
  view.element.querySelector("b")?.click();
  view.element.querySelector("i")?.click();
  expect(visited).toEqual(["#/mice"]);
});
