import type { TemplateResult } from "lit-html";
import type { MouseModel } from "#models/MouseModel";
import { itemTile } from "#ui/item";
import type { Tile } from "#ui/tile";
import { link } from "#utils/link";

const LOOKS = {
  colour: "thumbnail",
  /** A breed that the player hasn't caught yet. */
  grey: "thumbnail_grey",
  silhouette: "silhouette",
} as const;

interface MouseTile extends Tile {
  look?: keyof typeof LOOKS;
  /** The number of catches. */
  count?: number | string;
}

/** A mouse's picture. A tap opens the mouse's page or, with `data`, does what the screen says. */
export function mouseTile(
  mouse: MouseModel | undefined,
  { look = "colour", count, ...place }: MouseTile = {},
): TemplateResult | undefined {
  if (!mouse) return undefined;
  const { name, group, type } = mouse.attributes;
  const item = { name, thumbnail: mouse.get(LOOKS[look]), quantity: count };
  const href = place.data ? undefined : link`#/mice/${group}/${type}`;
  return itemTile(item, { href, tint: look === "colour" ? "wood" : "steel", ...place });
}
