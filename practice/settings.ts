import type { LocationStats } from "./written";

/** What a tester can set, for one page in its address or for the whole server in its environment. */
export interface Settings {
  /** "large": the catalogue for measuring, with players of its own. */
  catalogue: string;
  /** Seconds between two horns. */
  horn: number;
  /** With a seed, the same player's next hunt always ends the same way. */
  seed: string;
  /** Words that the next hunts' `class_name` shall hold, such as "linked catchfailuredamage". */
  hunt: string;
  /** Type of the place where the player is when the page opens. */
  location: string;
  /** How things then stand there, where they differ from a first visit. */
  stats: LocationStats | undefined;
  /** Type of the title that he then has. */
  title: string;
  /** The events that then begin, each with its stage or "". */
  event: Map<string, string>;
  /** What the server then has to announce, each with the seconds until then or "". */
  ping: Map<string, string>;
  /** What the staff keep him from. */
  ban: string[];
  /** Paths that fail, each with its error's code or "" for one that is switched off. */
  off: Map<string, string>;
  /** Seconds that each reply takes. What was asked for has been done by then. */
  slow: number;
  /** Another one for each opening of the page; empty for a request without a page. */
  opened: string;
  /** Seconds by which the page's clock is ahead. */
  clock: number;
  /** The client shows what only developers see. */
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
    opened: page.get("opened") ?? "",
    clock: Number(page.get("clock")),
    dev: read("dev") !== "",
  };
}

/** "all", or names with commas between, each perhaps with a colon and a detail. */
const readList = (text: string): Map<string, string> =>
  new Map(
    text.split(",").map(word => {
      const [name = "", detail = ""] = word.split(":");
      return [name, detail];
    }),
  );
