import { Dispatcher, type NavigatePayload } from "#core/Dispatcher";
import { current } from "#core/screen/currentScreen";

/** Gives the open screen another title. It keeps that also when a next screen doesn't come. */
export function nameScreen(payload: NavigatePayload): void {
  current.payload = { ...current.payload, ...payload };
  Dispatcher.trigger("navigate", current.payload);
}
