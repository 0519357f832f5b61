import { Dispatcher, type HuntRequest } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { showFault } from "#core/screen/showFault";
import { UserSettings } from "#core/UserSettings";

let scene: typeof import("#views/HuntResultOverlayView") | undefined;

/** Loads the scene. It is large, and nobody sees it before the horn sounds; then it has to be there at once. */
export const loadHunt = async () => (scene ??= await import("#views/HuntResultOverlayView"));

/** Opens the scene of a hunt, which then begins. */
export async function openHunt(request: HuntRequest): Promise<void> {
  try {
    const { HuntResultOverlayView } = scene ?? (await loadHunt());
    const view = new HuntResultOverlayView({
      user: getPlayer(),
      blastThrough: !UserSettings.isEnabled("isHuntingAnimationEnabled"),
    });
    Dispatcher.trigger("ui.showOverlayView", { view, overlay: true });
    setTimeout(() => {
      Dispatcher.trigger("ui.hornResultOverlayOpened");
      view.processActiveTurn(request);
    });
  } catch (error) {
    request.cancel();
    showFault(error);
  }
}
