/*
 * Builds one mark per ember item, with no lines of its own. The caller supplies the number format,
 * so the same counts can be written differently.
 */
import type { UserModel } from "#models/UserModel";
import { countOf, type Face, line, nameOf } from "#views/area_progress/face";

/** The embers, which make the hottest queso hotter still. */
export function embers(user: UserModel, format: (count: number) => string | undefined): Face {
  const items = ["ember_root_crafting_item", "ember_stone_crafting_item"];
  return {
    lines: [],
    marks: items.map(item => ({
      item,
      text: line`${nameOf(item)}: ${format(countOf(user, item))}`,
    })),
  };
}
