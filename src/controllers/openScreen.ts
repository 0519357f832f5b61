import { Dispatcher, type GameContentOptions, type NavigatePayload } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import type { Fields } from "#core/ServerRequest";
import type { Content } from "#ui/markup";
import type { View } from "#ui/View";
import { GameView } from "#views/GameView";

interface Screen<Reply> extends NavigatePayload {
  /** What the loader says meanwhile. */
  message?: Content;
  /** What the screen needs from the server before it can be shown. */
  request?: { path: string; data?: Fields; is_recoverable?: boolean };
  /** Makes the view. Its module loads only now: `import("#views/JournalView")`. */
  view: (reply: Reply) => Promise<View>;
  options?: GameContentOptions;
  /** Runs when the screen is up and the loader gone: the place for boxes of its own. */
  opened?: () => void;
}

let latest: object | undefined;
let shown: { view: View; payload: NavigatePayload; address: string } | undefined;

/** Begins a visit. Returns whether it is still the latest: a screen that arrives after the player went on is dropped. */
function begin(): () => boolean {
  const visit = {};
  latest = visit;
  return () => latest === visit;
}

/**
 * The one road to a game screen: frame, loader, title, request, view, end of the loader.
 * If the player has gone elsewhere meanwhile, the late screen is dropped.
 */
export function openScreen<Reply = undefined>(screen: Screen<Reply>): void {
  const { message = "Loading...", request, view, options, opened, ...payload } = screen;
  const isWanted = begin();
  Dispatcher.trigger("ui.appContent", GameView);
  Dispatcher.trigger("ui.showLoader", { message });
  Dispatcher.trigger("navigate", payload);

  const show = async (reply: Reply) => {
    const made = await orNoConnection(view(reply), isWanted);
    if (!isWanted()) made?.close();
    if (!made || !isWanted()) return;
    shown = { view: made, payload, address: location.hash };
    Dispatcher.trigger("ui.gameContent", made, options);
    Dispatcher.trigger("ui.hideLoader");
    opened?.();
  };

  if (!request) show(undefined as Reply);
  else
    RESTClient.post<Reply>(request.path, {
      data: request.data,
      is_recoverable: request.is_recoverable,
      success: reply => {
        if (isWanted()) show(reply);
      },
      error: () => {
        if (!isWanted()) return true;
        stay();
        return false;
      },
    });
}

/** The same road for a view that fills the page: login, world map, an opening scene. */
export async function openPage(view: () => Promise<View>): Promise<void> {
  const isWanted = begin();
  const made = await orNoConnection(view(), isWanted);
  if (made && isWanted()) Dispatcher.trigger("ui.appContent", made);
}

/** A screen's modules come over the network on a web page, so they can fail to arrive. */
export async function orNoConnection<Made>(
  making: Promise<Made>,
  isWanted: () => boolean,
): Promise<Made | undefined> {
  try {
    return await making;
  } catch (error) {
    console.error(error);
    if (isWanted()) {
      stay();
      Dispatcher.trigger("ui.hideLoader");
      RESTClient.trigger("api.networkError");
    }
    return undefined;
  }
}

/**
 * A screen did not come. The one that is still there gets back its title and its address, so that
 * the same tap can try again.
 */
function stay(): void {
  const here = shown?.view.isClosed ? undefined : shown;
  Dispatcher.trigger("route.navigate", here?.address ?? "", { replace: true });
  if (here) Dispatcher.trigger("navigate", here.payload);
}
