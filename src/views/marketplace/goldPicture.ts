/*
 * Draws the gold picture with the thumbnail from the item data, if gold is found there.
 */
import type { TemplateResult } from "lit-html";
import { globals } from "#globals";
import { GOLD } from "#models/ownedItem";
import { picture } from "#ui/art";

export const goldPicture = (): TemplateResult =>
  picture(globals.objectFactory.getItem(GOLD)?.get("thumbnail"), "Gold", "gold");
