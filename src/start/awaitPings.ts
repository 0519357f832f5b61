import { Dispatcher } from "#core/Dispatcher";
import { quietMoment } from "#utils/quietMoment";

/** Asks for the server's announcements after a session's first screen, whose loader would close them. */
export function awaitPings(): void {
  Dispatcher.on("session.started", () => Dispatcher.once("ui.gameContent", checkPings));
}

async function checkPings(): Promise<void> {
  await quietMoment();
  const { PingManager } = await import("#core/PingManager");
  PingManager.checkPings();
}
