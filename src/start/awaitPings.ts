import { Dispatcher } from "#core/Dispatcher";
import { loadQuietly } from "#utils/quietMoment";

/** Asks for the server's announcements after a session's first screen, whose loader would close them. */
export function awaitPings(): void {
  Dispatcher.on("session.started", () => Dispatcher.once("ui.gameContent", checkPings));
}

async function checkPings(): Promise<void> {
  const announcements = await loadQuietly(() => import("#core/PingManager"));
  announcements?.PingManager.checkPings();
}
