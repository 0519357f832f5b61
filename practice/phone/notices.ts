/*
 * Stands in for the phone's notices: each becomes an entry in the panel at once, whatever its
 * time, and a person taps it there. A tap leaves its command in messages and then tells the page.
 * Pushes go straight to their watchers and nothing is queued, so the page must watch before they
 * come.
 */
import type { LocalNotice } from "#plugins/LocalNotification";
import { note } from "./panel";
import { type Service, Watchers } from "./service";

const taps = new Watchers();
const tokens = new Watchers();
const pushes = new Watchers();
const scheduled = new Map<number, () => void>();

/** Messages of tapped notices, until the page fetches them. */
export const messages: { command: string; payload?: string }[] = [];

export const LocalNotification: Service = {
  schedule(answer, _fail, ...notices: LocalNotice[]) {
    for (const notice of notices) {
      const { id, text, at, command, payload } = notice;
      // A notice with the same id is replaced, so its old entry doesn't stay in the panel.
      cancel(id);
      const tap = () => {
        cancel(id);
        if (command) messages.push({ command, payload });
        // The message is stored before this event, so a listener that fetches messages already
        // finds it.
        document.dispatchEvent(new Event("resume"));
        taps.tell({ id });
      };
      scheduled.set(
        id,
        note(`Notice ${id}, ${new Date(at).toLocaleString()}: ${text}`, { Tap: tap }),
      );
    }
    answer();
  },
  cancel(answer, _fail, id: number) {
    cancel(id);
    answer();
  },
  requestPermission(answer) {
    const said = localStorage.getItem(PERMISSION) ?? String(confirm("May Zanderfell notify you?"));
    allow(said);
    if (said !== "true") note("Notices are forbidden", { Allow: () => allow("true") });
    answer(said === "true");
  },
  watchTaps: taps.watch,
};

const PERMISSION = "practice phone: notices";
const allow = (answer: string) => localStorage.setItem(PERMISSION, answer);

function cancel(id: number): void {
  // The stored function removes the entry from the panel; an unknown id does nothing.
  scheduled.get(id)?.();
  scheduled.delete(id);
}

export const Push: Service = {
  register(answer) {
    answer();
    tokens.tell("practice-phone");
  },
  watchTokens: tokens.watch,
  watchNotifications: pushes.watch,
};

/** A tap on a push, as the game server would send it. */
export function tapPush(): void {
  const type = prompt("What is the push about?", "gift");
  if (type) pushes.tell({ additionalData: { type, foreground: false } });
}
