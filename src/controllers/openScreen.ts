import { Dispatcher, type GameContentOptions, type NavigatePayload } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { askHere, enterScreen, ifStillHere, type Question } from "#core/screen/currentScreen";
import { openAnew, redirectTo } from "#core/screen/goTo";
import { showFault } from "#core/screen/showFault";
import { showLoader, showWait } from "#core/screen/showLoader";
import type { View } from "#ui/View";
import { isModuleMissing } from "#utils/isModuleMissing";
import type { Content } from "#utils/markup";
import { nextFrame } from "#utils/nextFrame";
import { GameView } from "#views/GameView";

interface Page<Reply> {
  /** What the loader says. */
  message?: Content;
  /** What the screen needs from the server before it can be shown. Its `error` can answer a refusal itself. */
  request?: Omit<Question<Reply>, "message"> & { path: string };
  /**
   * Makes the view. Its module loads only now: `import("#views/JournalView")`. More can be asked of the
   * server here, with `askHere` of `#core/screen/currentScreen`. Without a view the player stays on the old
   * screen.
   */
  view: (reply: Reply) => Promise<View | undefined>;
  /** The address to show, for a screen that no address opens. */
  address?: string;
  /** Runs when the screen is up and the loader gone: the place for boxes of its own. */
  opened?: () => void;
}

interface Screen<Reply> extends Page<Reply>, NavigatePayload, GameContentOptions {
  /** It shows the place where the player is, and opens anew when they are in another one. */
  isLocal?: boolean;
}

interface Visit {
  /** The frame round the screen. */
  payload?: NavigatePayload;
  /** What the player is to be told on it. */
  opened?: () => void;
  /** Ends the wait for a view that is being prepared. */
  leave?: () => void;
  /** The view of the screen that is shown. */
  view?: View;
  address?: string;
  /** The view filled the page, and has made room for the game's frame. */
  isGone?: boolean;
  /** The old screen is still there, and keeps its title until then. */
  isComing?: boolean;
}

/** The screen that the player has asked for last. Until it has come, the old one is shown. */
let latest: Visit = {};
let shown = latest;

function headFor(visit: Visit): void {
  latest.leave?.();
  latest = visit;
  enterScreen(visit);
}

/**
 * Opens a screen of the game: frame, loader, title, request, view, end of the loader. If the player has gone
 * elsewhere meanwhile, the late screen is dropped.
 */
export function openScreen<Reply = undefined>(screen: Screen<Reply>): Promise<void> {
  const { message = "Loading...", request, view, opened, address, isLocal, ...payload } = screen;
  return visit({ message, request, view, opened, address }, payload, made => {
    if (isLocal) made.listenTo(getPlayer(), "change:environment_id", openAnewWhenUncovered);
    Dispatcher.trigger("ui.gameContent", made, payload);
  });
}

/** A hunt that has led to the new place is read first. */
function openAnewWhenUncovered(): void {
  const follow = ifStillHere(() => openAnew(location.hash));
  Dispatcher.trigger("ui.whenUncovered", follow);
}

/** Opens a view that fills the page in the same way: the login, the world map, an opening scene. */
export function openWholePage<Reply = undefined>(page: Page<Reply>): Promise<void> {
  return visit(page, undefined, made => Dispatcher.trigger("ui.appContent", made));
}

/** Runs a function when the screen that is being opened is shown. */
export function onceOpened(run: () => void): void {
  if (latest.view) run();
  else latest.opened = run;
}

/** What still waits for the screen that is being opened: one that only leads on to another leaves it to that. */
export const getOpened = (): Visit["opened"] => (latest.view ? undefined : latest.opened);

/** Leads home when the very first screen hasn't come: there is no old one to stay on. */
export function leaveBlankPage(): void {
  if (!shown.view) redirectTo("camp");
}

/** Whether an error page has taken the place of the screen that was shown. */
export const isScreenGone = (): boolean => shown.view?.isClosed === true;

/** Notes a new address of the screen that is shown, such as that of its second tab. */
export function keepAddress(address: string): void {
  if (latest === shown) shown.address = address;
}

/** Opens a screen. Resolves when it is shown, or is known not to come. */
async function visit<Reply>(
  { message, request, view, opened, address }: Page<Reply>,
  payload: NavigatePayload | undefined,
  show: (view: View) => void,
): Promise<void> {
  const next: Visit = { payload };
  headFor(next);
  const isWanted = () => latest === next;
  // What the player sees stays until the new screen is drawn. Before the first one there is only the frame.
  const isFirst = shown.view?.isClosed ?? true;
  const drawFrame = () => {
    if (!payload) return;
    Dispatcher.trigger("ui.appContent", GameView);
    Dispatcher.trigger("navigate", next.payload ?? payload);
  };
  if (isFirst) drawFrame();
  next.isComing = !isFirst;
  // Noted before the new screen is made: an error page that closes the old one after this is to stay.
  shown.isGone = shown.view?.isClosed;
  // Closes the popup whose link was followed, or the last step of the start, which stays until there is a
  // page. The box behind it stays, and any that comes up later.
  const closeBox = () => Dispatcher.trigger("ui.removeMessageBox");
  const isPageMissing = isFirst && !payload;
  if (!isPageMissing) closeBox();
  const endLoader = request ? showLoader(message, { replace: false }) : () => {};

  const make = async () => {
    const asked = request && ask(request, endLoader);
    // The tap is answered first, and the work comes after that. The first screen comes without a tap.
    if (shown.view) await nextFrame();
    if (!isWanted()) return undefined;
    Dispatcher.trigger("ui.leaveScreen");
    if (payload) Dispatcher.trigger("ui.headFor", payload);
    if (address) Dispatcher.trigger("route.navigate", address);
    const reply = await asked;
    // After a failed request the player has been told already.
    if (!isWanted() || (request && !reply)) return undefined;
    const made = await view(reply as Reply);
    // The first screen shows at once what it has.
    if (!made || !shown.view || !isWanted()) return made;
    const wasGone = isScreenGone();
    const leaving = new Promise<void>(resolve => {
      next.leave = resolve;
    });
    await Promise.race([made.getReady(), leaving]);
    if (wasGone || !isScreenGone()) return made;
    // An error page that has come up meanwhile stays.
    made.close();
    return undefined;
  };
  const making = request ? make() : showWait(message, make, isWanted);
  const made = await tryMaking(making, isWanted);
  if (made && isWanted()) {
    Object.assign(next, { view: made, address: location.hash, isComing: false });
    shown = next;
    if (!isFirst) drawFrame();
    if (isPageMissing) closeBox();
    show(made);
    endLoader();
    opened?.();
    next.opened?.();
  } else {
    made?.close();
    endLoader();
    if (isWanted()) stay();
  }
}

/**
 * Posts the screen's request. The loader ends before the request's own answer to a failure, which may be a
 * box.
 */
const ask = <Reply>(
  { path, error, ...options }: NonNullable<Page<Reply>["request"]>,
  endLoader: () => void,
): Promise<Reply | undefined> =>
  askHere(path, {
    ...options,
    error: (...failure) => {
      endLoader();
      stay();
      return error ? error(...failure) : false;
    },
  });

/** Waits for a part of a screen. If it can't be made, the player is told and stays on the old screen. */
export async function tryMaking<Made>(
  making: Promise<Made>,
  isWanted: () => boolean,
): Promise<Made | undefined> {
  try {
    return await making;
  } catch (error) {
    if (isWanted()) {
      stay();
      showFault(error);
    } else if (!isModuleMissing(error)) reportError(error);
    return undefined;
  }
}

/**
 * Restores title and address of the old screen when a new one did not come, so that the same tap can try
 * again. If the old one was a page that has made room for the game's frame, it leads home.
 */
function stay(): void {
  const { isGone = false, payload, address = "" } = shown;
  if (isGone) shown = {};
  headFor(shown);
  Dispatcher.trigger("route.navigate", isGone ? "" : address, { replace: true, trigger: isGone });
  if (!payload || isGone) return;
  Dispatcher.trigger("navigate", payload);
  Dispatcher.trigger("ui.stayed");
}
