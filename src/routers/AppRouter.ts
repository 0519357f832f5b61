import {
  getOpened,
  isScreenGone,
  keepAddress,
  onceOpened,
  openScreen,
  openWholePage,
  tryMaking,
} from "#controllers/openScreen";
import { Dispatcher, type NavigateOptions } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { enterScreen } from "#core/screen/currentScreen";
import { letAdCome } from "#core/screen/letAdCome";
import { pageNotes } from "#core/screen/pageNotes";
import { holdTapped } from "#core/screen/showLoader";
import { type Controller, type ControllerName, controllers } from "#routers/controllers";
import { home, isPremiumShop, routes, type Target } from "#routers/routes";
import { Events } from "#utils/Events";
import { hasCompletedIntro } from "#utils/IntroV2Util";
import { play } from "#utils/SoundUtil";
import { CLICK } from "#vars/AudioIdentifiers";

type Parameters = (string | undefined)[];

interface Visit {
  /** The name of the route; none before the first. */
  action?: string;
  options: Parameters;
}

const LOGIN: Target = ["loginController.showLogin"];
const OPENING: Target = ["introV2Controller.showIntroSequence"];

/**
 * Decodes a parameter. Senders write it with `encodeURIComponent`, and the browser adds to that. Any other
 * "%" is the text's own.
 */
const decode = (parameter: string): string =>
  parameter.replace(/(?:%[0-9a-f]{2})+/gi, written => {
    try {
      const text = decodeURIComponent(written);
      return encodeURIComponent(text) === written.toUpperCase() ? text : written;
    } catch {
      return written;
    }
  });

/** Parameters that somebody has typed. */
const FREE_TEXTS = ["name", "searchTerm"];

/**
 * Patterns of addresses. Fixed words must match as they are, and a ":name" takes one word that is not empty.
 */
const matchers = routes.flatMap(([name, patterns, to, access]) =>
  patterns.map(pattern => ({
    name,
    to,
    access,
    expression: new RegExp(`^${pattern.replace(/:\w+/g, "([^/]+)")}$`),
    isFree: [...pattern.matchAll(/:(\w+)/g)].map(([, word = ""]) => FREE_TEXTS.includes(word)),
  })),
);

/** Turns the address after "#" into screens, and keeps the way that the player has come. */
export class AppRouter extends Events<{ route: [name: string, parameters: Parameters] }> {
  currentRoute: Visit = { options: [] };
  isStarted = false;
  private fragment = "";
  /** The addresses of the history's entries. Each entry has its index in this list in its state. */
  private readonly way: string[] = [];
  /** The index of the present entry. */
  private step = -1;
  private isPaused = false;
  private latestScreen: Target | undefined;
  private readonly loaded = new Map<ControllerName, Controller>();
  /** Runs when the screen of the present address is shown. */
  private opened: (() => void) | undefined;

  constructor() {
    super();
    Dispatcher.on("route.navigate", (fragment, options) => this.navigate(fragment, options));
    Dispatcher.on("ui.openPage", page => openScreen({ back: true, isLocal: true, ...page }));
    Dispatcher.on("ui.openWholePage", ({ path, read, error, ...page }) =>
      openWholePage({
        ...page,
        message: "Loading...",
        request: { path, read, error, is_recoverable: true },
      }),
    );
    Dispatcher.on("ui.pickFriend", async picker => {
      const pick = await import("#controllers/showSearchableFriendsList");
      pick.showSearchableFriendsList(picker);
    });
    Dispatcher.on("session.logout", () => {
      if (this.isStarted) this.openIntro();
    });
  }

  /** Goes to an address; its screen opens with `trigger`. Nothing happens at the current address, unless forced. */
  navigate(address: string, { trigger, replace, force, opened }: NavigateOptions = {}): void {
    if (!this.isStarted) return;
    const fragment = fragmentOf(new URL(`#${fragmentOf(address)}`, location.href).hash);
    const isNew = fragment !== this.fragment;
    if (isNew) {
      this.fragment = fragment;
      if (!replace) this.step += 1;
      this.way[this.step] = fragment;
      // The screen that is shown keeps what it has noted in the history, such as the place in a list.
      const state = replace && !trigger ? history.state : { step: this.step };
      history[replace ? "replaceState" : "pushState"](state, "", `#${fragment}`);
    }
    if (trigger && (isNew || force)) {
      this.opened = opened ?? (replace ? getOpened() : undefined);
      this.open(fragment);
    } else {
      keepAddress(fragment);
      opened?.();
    }
  }

  /**
   * Ignores addresses until the game, which starts anew, has a screen to show: there is no catalogue and no
   * player for them. A screen that is being opened is dropped.
   */
  pause(): void {
    this.isPaused = true;
    this.latestScreen = undefined;
  }

  /** Opens the first screen of a session. */
  startHistory(): void {
    const user = Session.hasUser() ? Session.getUser() : null;
    if (this.isStarted) this.resume();
    else {
      this.isStarted = true;
      this.fragment = currentFragment();
      this.noteStep();
      // "hashchange" comes too late: until then the screen that is being left could write its own address
      // over the new one.
      window.addEventListener("popstate", () => this.onAddressChanged());
      if (!user) this.openIntro();
      else if (user.get("num_active_turns") === 0 && !hasCompletedIntro()) {
        this.navigate("camp");
        this.show("introV2Controller.showIntroWelcomeCamp");
      } else if (!this.open(this.fragment)) this.openCamp();
    }
    // The tutorial follows the player's hunts, whatever the first screen is.
    if (user && !hasCompletedIntro()) controllers.introV2Controller().catch(() => {});
    letAdCome("game_launch");
  }

  /**
   * Opens a screen without changing the address. If its controller is loaded, it does so at once, so that no
   * other screen comes between. Resolves when the screen is shown.
   */
  async show(...target: Target): Promise<void> {
    const [screen, ...args] = target;
    const [name, method] = screen.split(".") as [ControllerName, string];
    const { opened } = this;
    const letGo = holdTapped();
    this.opened = undefined;
    this.latestScreen = target;
    this.isPaused = false;
    let controller = this.loaded.get(name);
    if (!controller) {
      // The old screen is still there, but the player has left it.
      enterScreen({});
      // The player may go elsewhere while the module loads.
      const isWanted = () => this.latestScreen === target;
      controller = await tryMaking<Controller>(controllers[name](), isWanted);
      if (controller) this.loaded.set(name, controller);
      if (!controller || !isWanted()) {
        letGo();
        return;
      }
    }
    const done = controller[method]?.(...args);
    if (opened) onceOpened(opened);
    await done;
    letGo();
  }

  sessionCheck(): boolean {
    if (Session.hasUser()) return true;
    this.openIntro();
    return false;
  }

  private onAddressChanged(): void {
    const fragment = currentFragment();
    const before = this.step;
    this.noteStep();
    // A screen that didn't come has left the player on the old one, which has two entries since. On the way
    // back they count as one: the first, which has the place in a list.
    const isDouble = fragment === this.fragment || fragment === this.way[this.step - 1];
    if (isDouble && this.step < before && this.step > 0) {
      history.back();
      return;
    }
    if (fragment === this.fragment && !isScreenGone()) return;
    this.fragment = fragment;
    if (!this.isPaused) this.open(fragment);
  }

  /** Gives an entry that a link has made its index. */
  private noteStep(): void {
    const { step } = pageNotes.get();
    this.step = step ?? this.step + 1;
    this.way[this.step] = currentFragment();
    if (step === undefined) pageNotes.keep({ step: this.step });
  }

  /** Opens the address's screen. Returns false if it has none. */
  private open(fragment: string): boolean {
    for (const { name, to, access, expression, isFree } of matchers) {
      const parameters = expression.exec(fragment)?.slice(1).map(decode);
      // Screens look words up in tables. A word such as "constructor", which every object has, would be found
      // in all of them.
      if (!parameters || parameters.some((word, index) => word in {} && !isFree[index])) continue;
      if (access === "guest" && Session.hasUser()) this.openCamp();
      else if (access || this.sessionCheck()) {
        this.show(
          ...(typeof to === "string" ? ([to, ...parameters] as Target) : to(...parameters)),
        );
        this.askForAds(name, parameters);
      }
      this.remember(name, parameters);
      return true;
    }
    return false;
  }

  private remember(action: string, options: Parameters): void {
    this.trigger("route", action, options);
    if (this.currentRoute.action) play(CLICK);
    this.currentRoute = { action, options };
  }

  /** Lets a full-screen offer come in the camp and in the shops. */
  private askForAds(name: string, [classification, id]: Parameters): void {
    if (name === "navigateCamp") letAdCome("navigate_camp");
    const isCartographer = classification === "map_piece" && id;
    if (name !== "navigateShops" || isCartographer) return;
    const { action, options } = this.currentRoute;
    const wasInPremiumShop = action === "navigateShops" && isPremiumShop(options[0]);
    if (wasInPremiumShop && !isPremiumShop(classification)) letAdCome("premium_shop_exit");
    if (id) return;
    if (!classification) letAdCome("navigate_shop");
    else if (classification !== "premiummobiletest") letAdCome(`navigate_${classification}_shop`);
  }

  // Replaces an address that leads a player nowhere by the camp's: the way back would end there again.
  private openCamp(): void {
    this.navigate("camp", { replace: true });
    this.show(...home());
  }

  private openIntro(): void {
    this.navigate("intro", { replace: true });
    this.show(...OPENING);
  }

  /** After a resync the session starts anew while the history goes on: in the camp, or at the login. */
  private resume(): void {
    if (Session.hasUser()) {
      this.openCamp();
      return;
    }
    this.navigate("login");
    this.show(...LOGIN);
  }
}

/** The address after the first "#", further "#" included. */
const currentFragment = (): string => fragmentOf(location.hash);
const fragmentOf = (address: string): string => address.replace(/^#?\/?/, "");
