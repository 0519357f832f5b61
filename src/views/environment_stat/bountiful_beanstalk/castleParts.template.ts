import { html, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { BeanstalkZone, CastleRoom } from "#models/locationStats/bountiful_beanstalk";
import { CASTLE_LOOT } from "#models/places/castleLoot";
import { drawnTile, type Packed, picture, pictureOf } from "#ui/art";
import type { Content } from "#utils/markup";
import "./castleParts.css";

const QUALITIES = ["standard", "super", "extreme", "ultimate"];

/** The level of a room, as one to four chevrons. */
export const quality = (level: string): TemplateResult => html`
  <span class="quality ${level}" role="img" aria-label=${level}>${"▲".repeat(1 + Math.max(0, QUALITIES.indexOf(level)))}</span>`;

const RARE: Record<string, Packed> = {
  spore: () => import("~icons/petal/spotted-mushroom"),
  jade: () => import("~icons/leaf/emerald"),
};
const mystery = () => import("~icons/night/uncertainty");

/** A room of the castle, or a zone of the stalk, which has no type. */
export type Area = BeanstalkZone & Partial<CastleRoom>;

/** The picture of an area. A zone is full of beans. */
export const roomPicture = ({ type = "magic_bean", level }: Area): Content =>
  kindPicture(type.replace(`_${level}_room`, ""));

export function kindPicture(kind: string): Content {
  const item = globals.objectFactory.getItem(CASTLE_LOOT[kind] ?? "");
  return item ? pictureOf(item.attributes) : drawnTile(RARE[kind] ?? mystery, "night");
}

export const playerPin = (portrait: string | undefined): TemplateResult =>
  html`<i class="playerPin">${picture(portrait)}</i>`;
