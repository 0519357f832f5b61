import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import type { Packed } from "#ui/art";
import { formatShortHand, numberFormat } from "#utils/MathUtil";
import { isFilled } from "#utils/ObjectUtil";

/**
 * What the camp tells of a place. The texts may hold the catalogue's markup. If one is undefined, because the
 * server left something out, the place gets the default face.
 */
export interface Face {
  /** Lines of text, the most important one first. */
  lines: (string | undefined)[];
  marks?: Mark[];
  /** A value and its top, drawn as a bar. */
  progress?: [value: number | undefined, top: number | undefined];
  /** The look of the place and how loudly it calls, in the words of AreaProgressView.css. */
  className?: string;
  /** Type of an item or a mouse whose picture is shown instead of the place's. */
  item?: string;
  mouse?: string;
}

/** A small picture, alone or with a text. */
export interface Mark {
  text: string | undefined;
  /** An item's type. */
  item?: string;
  /** A packed drawing. */
  drawing?: Packed;
  className?: string;
}

/** Tells of one place; undefined stands for the default face. */
export type MakeFace = (user: UserModel) => Face | undefined;

/** The face of a place that is told by its record. Without one it has the default face. */
export const told =
  <Stats>(
    read: (sent: never) => Stats,
    makeFace: (stats: Stats, user: UserModel) => Face | undefined,
  ): MakeFace =>
  user =>
    isFilled(user.get("location_stats"))
      ? makeFace(user.read("location_stats", read), user)
      : undefined;

export const DEFAULT_FACE: Face = { lines: ["Hunter's Tasks"] };
export const EMPTY_FACE: Face = { lines: [] };
/** The place keeps its present face; the first time it gets the default one. */
export const SAME_FACE: Face = { lines: [undefined] };

export const GREEN_PULSE = "textPulseGreen greenBorder";
export const GREEN_PULSE_ONCE = `${GREEN_PULSE} pulseOnce`;
export const RED_PULSE = "textPulseRed redBorder";
export const ENDLESS_RED_PULSE = "textPulseRedInfinite redBorder";
export const BLUE_PULSE = "textPulseBlue blueBorder";

type Value = string | number | null | undefined;

/** A text with values in it: line`Floor: ${floor}`. Undefined when a value is missing. */
export const line = (words: TemplateStringsArray, ...values: Value[]): string | undefined =>
  values.some(value => value == null) ? undefined : String.raw({ raw: words }, ...values);

/** "1,234", and "1.2k"; a missing value stays missing. */
export const thousands = (value: Value) => (value == null ? undefined : numberFormat(value));
export const short = (value: Value) => (value == null ? undefined : formatShortHand(Number(value)));

/** "1 hunt", "2 hunts". */
export const hunts = (count: Value): string | undefined =>
  count === 1 ? line`${count} hunt` : line`${count} hunts`;

/** The smallest of the values that aren't missing. */
export function least(values: (number | null | undefined)[]): number | undefined {
  const present = values.filter(value => value != null);
  return present.length > 0 ? Math.min(...present) : undefined;
}

export { baitOf } from "#models/places/lookBy";

export const countOf = (user: UserModel, itemType: string): number =>
  user.getInventory().getNumOfItemByType(itemType);

export const nameOf = (itemType: string): string | undefined =>
  globals.objectFactory.getItem(itemType)?.get("name");
