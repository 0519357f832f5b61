import type { LocationStats } from "./written";

/** A tester's settings, for one page in its address or for the whole server in its environment. */
export interface Settings {
  /** "large": the catalogue for measuring, with players of its own. */
  catalogue: string;
  /** Seconds between two horns. */
  horn: number;
  /** With a seed, the same player's next hunt always ends in the same way. */
  seed: string;
  /** Words that the `class_name` of the next hunts shall hold, such as "linked catchfailuredamage". */
  hunt: string;
  /** The type of the player's place when the page opens. */
  location: string;
  /** The record of that place, where it differs from a first visit. */
  stats: LocationStats | undefined;
  /** The type of the player's title. */
  title: string;
  /** The events that begin, each with its stage or "". */
  event: Map<string, string>;
  /** The server's announcements, each with the seconds until then or "". */
  ping: Map<string, string>;
  /** Features from which the staff keep the player. */
  ban: string[];
  /** Paths that fail, each with its error's code or "" for one that is switched off. */
  off: Map<string, string>;
  /** Seconds that each reply takes. The request has taken effect by then. */
  slow: number;
  /** Where the answers to actions are lost: "before" or "after" the server has done them. */
  lost: string;
  /** Seconds until the server does an action. */
  late: number;
  /** A friend sounds the horn before each action arrives. */
  friend: boolean;
  /** What friends send before each action arrives: item types, each with how many or "". */
  gift: Map<string, string>;
  /** A value that differs for each opening of the page; empty for a request without a page. */
  opened: string;
  /** Seconds by which the page's clock is ahead. */
  clock: number;
  /** Shows what only developers see. */
  dev: boolean;
}

/** `address` is the query of the request or, from the page's cookie, that of the page. */
export function readSettings(address = ""): Settings {
  const page = new URLSearchParams(address);
  const read = (name: string): string =>
    page.get(name) ?? process.env[`PRACTICE_${name.toUpperCase()}`] ?? "";
  return {
    catalogue: read("catalogue"),
    horn: Number(read("horn") || 15),
    seed: read("seed"),
    hunt: read("hunt"),
    location: read("location"),
    stats: read("stats") ? JSON.parse(read("stats")) : undefined,
    title: read("title"),
    event: readList(read("event")),
    ping: readList(read("ping")),
    ban: read("ban").split(",").filter(Boolean),
    off: readList(read("off")),
    slow: Number(read("slow")),
    lost: read("lost"),
    late: Number(read("late")),
    friend: read("friend") !== "",
    gift: readList(read("gift")),
    opened: page.get("opened") ?? "",
    clock: Number(page.get("clock")),
    dev: read("dev") !== "",
  };
}

/** "all", or names with commas between, each perhaps with a colon and a detail. */
const readList = (text: string): Map<string, string> =>
  new Map(
    text
      .split(",")
      .filter(Boolean)
      .map(word => {
        const [name = "", detail = ""] = word.split(":");
        return [name, detail];
      }),
  );
