import { Dispatcher, type GameContentOptions, type NavigatePayload } from "#core/Dispatcher";
import type { PostOptions } from "#core/RESTClient";
import { redirectTo } from "#core/screen/goTo";
import { askHere, moveTo } from "#core/screen/markPlace";
import { showFault } from "#core/screen/showFault";
import { showLoader } from "#core/screen/showLoader";
import type { View } from "#ui/View";
import { isModuleMissing } from "#utils/isModuleMissing";
import type { Content } from "#utils/markup";
import { nextFrame } from "#utils/nextFrame";
import { GameView } from "#views/GameView";

/** Milliseconds. Most screens without a request are there by then: a loader would only flicker. */
const SHORT_WAIT = 100;

interface Page<Reply> {
  /** What the loader says meanwhile; false: no loader, for what comes without a tap. */
  message?: Content | false;
  /** What the screen needs from the server before it can be shown. Its `error` can answer a refusal itself. */
  request?: Omit<PostOptions<Reply>, "success"> & { path: string };
  /**
   * Makes the view. Its module loads only now: `import("#views/JournalView")`. More can be asked of the
   * server here, with `askHere` of `#core/screen/markPlace`. Without a view the player stays where he is.
   */
  view: (reply: Reply) => Promise<View | undefined>;
  /** For a screen that no address opens: the one that it shows. */
  address?: string;
  /** Runs when the screen is up and the loader gone: the place for boxes of its own. */
  opened?: () => void;
}

interface Screen<Reply> extends Page<Reply>, NavigatePayload {
  options?: GameContentOptions;
}

interface Visit {
  /** What the frame says around the screen. */
  payload?: NavigatePayload;
  opened: (() => void)[];
  /** Of a screen that is up. */
  view?: View;
  address?: string;
  /** It was a page, and has made room for the game's frame. */
  isGone?: boolean;
}

/** Where the player wants to be, and where he is until that has come. */
let latest: Visit = { opened: [] };
let shown = latest;

function headFor(visit: Visit): void {
  latest = visit;
  moveTo(visit);
}

/**
 * The one road to a game screen: frame, loader, title, request, view, end of the loader.
 * If the player has gone elsewhere meanwhile, the late screen is dropped.
 */
export function openScreen<Reply = undefined>(screen: Screen<Reply>): Promise<void> {
  const { message = "Loading...", request, view, options, opened, address, ...payload } = screen;
  return visit({ message, request, view, opened, address }, payload, made =>
    Dispatcher.trigger("ui.gameContent", made, options),
  );
}

/** The same road for a view that fills the page: login, world map, an opening scene. */
export function openWholePage<Reply = undefined>(page: Page<Reply>): Promise<void> {
  return visit(page, undefined, made => Dispatcher.trigger("ui.appContent", made));
}

/** Runs when the screen that is being opened is up. */
export function onceOpened(run: () => void): void {
  if (latest.view) run();
  else latest.opened.push(run);
}

/** Where the very first page doesn't come, there is nothing to stay on: home, then. */
export function leaveNowhere(): void {
  if (!shown.view) redirectTo("camp");
}

/** Whether an error page has taken the place of the screen that was up. */
export const isScreenGone = (): boolean => shown.view?.isClosed === true;

/** The screen that is up goes by another address now, such as that of its second tab. */
export function keepAddress(address: string): void {
  if (latest === shown) shown.address = address;
}

/** Resolves when the screen is up, or is known not to come. */
async function visit<Reply>(
  { message, request, view, opened, address }: Page<Reply>,
  payload: NavigatePayload | undefined,
  place: (view: View) => void,
): Promise<void> {
  const here: Visit = { payload, opened: opened ? [opened] : [] };
  headFor(here);
  const isWanted = () => latest === here;
  if (payload) Dispatcher.trigger("ui.appContent", GameView);
  // Now, because later it may be an error page that takes the place: that one stays.
  shown.isGone = shown.view?.isClosed;
  // The popup whose link was followed goes, if it hasn't gone with its page: the box behind it stays, and any
  // that comes up later.
  if (message && shown.isGone === false) Dispatcher.trigger("ui.removeMessageBox");
  let endLoader = () => {};
  const load = () => {
    if (message && isWanted()) endLoader = showLoader(message, { replace: false });
  };
  if (request) load();

  const make = async () => {
    const asked = request && ask(request, () => endLoader());
    // What was tapped answers first; all else comes after that. The first screen comes without a tap.
    if (shown.view) await nextFrame();
    if (!isWanted()) return undefined;
    Dispatcher.trigger("ui.leaveScreen");
    if (payload) Dispatcher.trigger("navigate", payload);
    if (address) Dispatcher.trigger("route.navigate", address);
    const reply = await asked;
    // A request that failed has answered the player already.
    if (!isWanted() || (request && !reply)) return undefined;
    const timer = request ? undefined : setTimeout(load, SHORT_WAIT);
    return view(reply as Reply).finally(() => clearTimeout(timer));
  };
  const made = await orFault(make(), isWanted);
  if (made && isWanted()) {
    Object.assign(here, { view: made, address: location.hash });
    shown = here;
    place(made);
    endLoader();
    for (const run of here.opened) run();
  } else {
    made?.close();
    endLoader();
    if (isWanted()) stay();
  }
}

/** Ends the loader before the request's own answer to a failure, which may be a box. */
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

/** A screen that can't be made leaves the player where he is. */
export async function orFault<Made>(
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
 * A screen did not come. The one that is still there gets back its title and its address, so that
 * the same tap can try again. A page that has made room for the game's frame is gone: then it's home.
 */
function stay(): void {
  const { isGone = false, payload, address = "" } = shown;
  if (isGone) shown = { opened: [] };
  headFor(shown);
  Dispatcher.trigger("route.navigate", isGone ? "" : address, { replace: true, trigger: isGone });
  if (payload && !isGone) Dispatcher.trigger("navigate", payload);
}
