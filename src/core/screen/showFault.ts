import { RESTClient } from "#core/RESTClient";
import { showReason } from "#core/screen/showBox";
import { isModuleMissing } from "#utils/isModuleMissing";

/** Chromium never asks again for a module that it has missed once. Only a new page does. */
async function openPageAnew(): Promise<void> {
  const page = await fetch("", { method: "HEAD", cache: "no-store" }).catch(() => undefined);
  if (page?.ok) location.reload();
}

/**
 * Tells that something couldn't be opened. Only a module that didn't arrive means a missing connection. Any
 * other error is the game's own: it is reported, and the player can go on.
 */
export function showFault(error: unknown): void {
  if (isModuleMissing(error)) {
    RESTClient.trigger("api.networkError", openPageAnew);
    return;
  }
  reportError(error);
  showReason("Something unexpected occurred!", undefined);
}
