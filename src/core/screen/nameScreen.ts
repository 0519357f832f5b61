import { Dispatcher, type NavigatePayload } from "#core/Dispatcher";
import { current } from "#core/screen/currentScreen";

/** Gives the open screen, or the one that is coming, another title. It keeps that also when a next screen doesn't come. */
export function nameScreen(payload: NavigatePayload): void {
  current.payload = { ...current.payload, ...payload };
  if (!current.isComing) Dispatcher.trigger("navigate", current.payload);
}
