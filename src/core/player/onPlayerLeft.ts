import { Dispatcher } from "#core/Dispatcher";

/** Runs whenever the player changes or logs out, to drop what belongs to the old one. */
export function onPlayerLeft(forget: () => void): void {
  Dispatcher.on("session.starting", forget);
  Dispatcher.on("session.logout", forget);
}
