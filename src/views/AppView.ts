import { Client } from "#core/Client";
import { Dispatcher, type OverlayRequest } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { goTo } from "#core/screen/goTo";
import { letAdCome } from "#core/screen/letAdCome";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { UserSettings } from "#core/UserSettings";
import type { UserModel } from "#models/UserModel";
import { focusBox, nameBox } from "#ui/focusBox";
import { focusTitle } from "#ui/focusTitle";
import { leaveTop } from "#ui/onTop";
import { View } from "#ui/View";
import { openHunt } from "#views/hunt/openHunt";
import { LoaderView } from "#views/LoaderView";
import { MessageBoxView } from "#views/MessageBoxView";
import { OverlayStack } from "#views/OverlayStack";
import "./AppView.css";

/** A full-page view in which the player can go on after a failure, so that a box is enough to tell of it. */
export interface PlayableView extends View {
  readonly isPlayable: boolean;
  /** Milliseconds for which the page is still seen above the next one, while it makes way: class "leaving". */
  readonly farewell?: number;
}

/** Milliseconds. */
const COVER_DELAY = 100;
const TIME_PAUSE = 30_000;

/** The page's root: one content view, the overlays above it, and events of the whole app. */
export class AppView extends View {
  private contentView: View | undefined;
  /** The player whose content is shown: a login can bring another model. */
  private contentUser: UserModel | null = null;
  /** The element that had the focus before a box came up. */
  private focused: HTMLElement | null = null;
  private readonly area = this.part(".appContent");
  private readonly backdrop = this.part(".loaderOverlay");
  /** A box that goes on to something else, such as a chest that opens, is read out anew. */
  private readonly boxes = new MutationObserver(() => this.keepFocus());
  private endWait = () => {};
  /** The page is dark behind a box, or behind one that has just closed. */
  private hasBox = false;
  private readonly overlays = new OverlayStack(this.area, shown => this.onOverlayChanged(shown));

  protected override taps = {
    ".fauxLink": this.onFauxLinkClicked,
    // A button inside a tappable row: the row does not react.
    ".preventDefault": (_: HTMLElement, event: Event) => {
      event.preventDefault();
      event.stopPropagation();
    },
  };

  constructor(root: HTMLElement) {
    super("", root);
    root.classList.add(Client.isNative() ? "native" : "webapp");
    this.checkRetina();

    this.listenTo(Dispatcher, "ui.appContent", content => this.setContentViewByType(content));
    this.listenTo(Dispatcher, "ui.showOverlayView", request => this.overlays.show(request));
    this.listenTo(Dispatcher, "ui.whenUncovered", run => this.overlays.whenGone(run));
    this.listenTo(Dispatcher, "ui.openHunt", openHunt);
    this.listenTo(Dispatcher, "ui.showMessageBox", options => {
      const { overlay, replace, isOnTop } = options;
      this.overlays.show({ view: new MessageBoxView(options), overlay, replace, isOnTop });
    });
    this.listenTo(Dispatcher, "ui.removeMessageBox", () => this.overlays.remove());
    this.listenTo(Dispatcher, "ui.showLoader", options => {
      if (!options?.message) return;
      const { replace, isOnTop } = options;
      const view = new LoaderView(options);
      view.element.classList.toggle("afterBox", this.hasBox && !isOnTop);
      this.overlays.show({ view, overlay: true, replace, isOnTop });
    });
    this.listenTo(Dispatcher, "ui.hideLoader", () => {
      this.backdrop.hidden = true;
      this.overlays.remove();
    });

    const tellTime = () => Dispatcher.trigger("ui.timePassed");
    this.every(TIME_PAUSE, tellTime);
    this.listenToPage(document, "visibilitychange", tellTime);
    this.listenToPage(document, "resume", () => this.onResume());
    this.listenToPage(document, "keydown", event => {
      if ((event as KeyboardEvent).key === "Escape") leaveTop();
    });
    this.listenToPage(window, "resize", () => this.checkRetina());
  }

  isInputReady(): boolean {
    const isLoading = this.element.classList.contains("loading");
    return !isLoading && (this.contentView as PlayableView | undefined)?.isPlayable === true;
  }

  private part(selector: string): HTMLElement {
    return this.element.querySelector(selector) as HTMLElement;
  }

  private onOverlayChanged(shown: OverlayRequest | undefined): void {
    this.backdrop.hidden = !shown?.overlay;
    this.element.classList.toggle("hasOverlay", shown !== undefined);
    const { activeElement, body } = document;
    // The page itself isn't noted: to focus it would only cost a layout.
    if (shown && activeElement !== body) this.focused ??= activeElement as HTMLElement | null;
    if (shown?.overlay) {
      if (!(shown.view instanceof LoaderView)) this.hasBox = true;
      nameBox(this.area);
      // The content is covered after the overlay's first frame, because the browser then styles all of it
      // anew.
      this.later(COVER_DELAY, () => this.coverContent(!this.backdrop.hidden));
      return;
    }
    // Another overlay may follow. But the content is there before the timers, in which a new screen puts the
    // focus into its first field.
    queueMicrotask(() => {
      if (!this.backdrop.hidden) return;
      this.hasBox = false;
      this.coverContent(false);
    });
  }

  /** Keeps keys and screen readers from what the backdrop covers. A toaster stands above it. */
  private coverContent(isCovered: boolean): void {
    for (const part of this.contentView?.element.children ?? [])
      part.toggleAttribute("inert", isCovered && !part.matches(".bottomTray"));
    if (isCovered) {
      focusBox(this.area);
      this.focused ??= this.element;
      this.boxes.observe(this.area, { childList: true, characterData: true, subtree: true });
      return;
    }
    this.boxes.disconnect();
    // The focus goes back later: it has the page laid out, which would light it up between a loader and a box.
    this.later(0, () => this.returnFocus());
  }

  private returnFocus(): void {
    // A box that leaves the screen light takes the focus, too.
    if (this.element.classList.contains("hasOverlay") || !this.focused) return;
    if (document.activeElement === document.body) this.focused.focus({ preventScroll: true });
    this.focused = null;
    this.keepFocus();
  }

  /** Whoever plays by ear or by keys goes on at the box on top or at the title, if what had the focus is gone. */
  private keepFocus(): void {
    this.endWait();
    this.endWait = this.later(COVER_DELAY, () => {
      if (!this.backdrop.hidden) focusBox(this.area);
      else if (document.activeElement === document.body) focusTitle(this.contentView?.element);
    });
  }

  /**
   * Shows the content. Given a class, keeps the present content if it is of that class: so all game screens
   * share one frame.
   */
  private setContentViewByType(content: View | (new () => View)): void {
    if (typeof content !== "function") this.setContentView(content);
    else if (!(this.contentView instanceof content)) this.setContentView(new content());
    else if (this.contentUser !== Session.getUser()) {
      // The old frame takes the land's colours along, before the new one brings its own.
      this.contentView.close();
      this.setContentView(new content());
    }
  }

  private setContentView(view: View): void {
    if (view !== this.contentView) this.leave(this.contentView as PlayableView | undefined);
    // The first screen needs no focus, and it would cost the start a layout.
    const isFirst = !this.contentView;
    this.contentView = view;
    this.contentUser = Session.getUser();
    this.area.prepend(view.render().element);
    this.element.classList.remove("loading");
    this.later(0, () => view.enterPage());
    if (!isFirst) this.keepFocus();
  }

  private leave(page: PlayableView | undefined): void {
    if (!page?.farewell) {
      page?.close();
      return;
    }
    page.element.inert = true;
    page.element.classList.add("leaving");
    this.later(page.farewell, () => page.close());
  }

  private onFauxLinkClicked(link: HTMLElement, event: Event): void {
    const href = link.getAttribute("href");
    if (!href) return;
    event.preventDefault();
    event.stopPropagation();
    goTo(href);
  }

  private checkRetina(): void {
    const retina = Client.isRetina();
    if (retina === this.element.classList.contains("retina")) return;
    this.element.classList.toggle("retina", retina);
    Dispatcher.trigger("ui.displayChange", { retina });
  }

  private onResume(): void {
    if (!Session.hasUser()) return;
    if (UserSettings.isEnabled("isAutoUpdateUser")) this.fetchUser();
    Session.processOrFetchMessages(hadMessages => {
      if (!hadMessages) letAdCome("game_resume");
    });
  }

  private fetchUser(): void {
    runAction("action/passiveturn", {
      message: "Refresh Hunting Data...",
      failed: () =>
        showBox("Oops!", "Could not refresh hunters data. Please try again.", {
          showCloseButton: true,
          extraButtons: [
            {
              buttonText: "Retry",
              buttonClassName: "gold medium fluid",
              buttonCallback: () => this.fetchUser(),
            },
          ],
        }),
    });
  }
}
