import { Dispatcher } from "#core/Dispatcher";

/** For what is kept of one player: however he has left, the next one finds nothing of it. */
export function onPlayerLeft(forget: () => void): void {
  Dispatcher.on("session.starting", forget);
  Dispatcher.on("session.logout", forget);
}
