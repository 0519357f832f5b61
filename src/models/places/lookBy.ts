import type { UserModel } from "#models/UserModel";

/** A text. Written like this, a word in a look keeps its own type, which its scene asks for. */
type Word = "" | (string & {});

/** How a place looks now: the states of its scene. `scene`: the name of another scene than that of the place. */
export type Look = Readonly<Record<string, Word | number | boolean | undefined>>;

/** Tells how a place looks by its record, and by the player's things where they count. Whoever draws it asks that. */
export const lookBy = <Stats, See extends (stats: Stats, user: UserModel) => Look>(
  read: (sent: never) => Stats,
  see: See,
) => Object.assign(see, { read });

/** Type of the armed bait; "" when none is armed. Some places look different by whom it lures. */
export const baitOf = (user: UserModel): string => user.getBait()?.get("type") ?? "";

/** A word of the server, for whatever scene shows it. One that a scene doesn't know counts as its first. */
export const wordOf = (sent: string): never => sent as never;
