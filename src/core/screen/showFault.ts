import { RESTClient } from "#core/RESTClient";
import { showReason } from "#core/screen/showBox";
import { isModuleMissing } from "#utils/isModuleMissing";

/**
 * Tells that something couldn't be opened. Only a module that didn't arrive means a missing connection. Any
 * other error is the game's own: it is reported, and the player can go on.
 */
export function showFault(error: unknown): void {
  if (isModuleMissing(error)) {
    RESTClient.trigger("api.networkError");
    return;
  }
  reportError(error);
  showReason("Something unexpected occurred!", undefined);
}
