/*
 * Turns a recipe's tasks into rows of text, picture and progress for the locked recipe page. The
 * mode picks the wording, and names and thumbnails come from the catalogue. A result of undefined
 * matters to the caller: LockedRecipeView shows no tasks at all if one row is undefined.
 */
import { globals } from "#globals";
import type { RecipeGameTask } from "#models/RecipeGameTask";

export interface TaskRow {
  text: string;
  thumbnail: string | undefined;
  /** "3/10"; undefined where there is only one to do. */
  progress?: string;
  isCompleted: boolean;
}

/**
 * A task in words. Undefined for a task that this client doesn't know, or that names nothing of the
 * catalogue.
 */
export function taskRow(task: RecipeGameTask): TaskRow | undefined {
  const item = (type: string | undefined) => globals.objectFactory.getItem(type)?.attributes;
  // Needs no catalogue entry for its text, so this mode gives a row even if the item is unknown
  // and the thumbnail undefined.
  if (task.mode === "baitstale")
    return {
      text: "Have a piece of bait turn stale",
      thumbnail: item("stale_cheese_craft_item")?.thumbnail,
      isCompleted: false,
    };
  if (task.mode === "lootdrop") {
    const loot = item(task.requirements.loot);
    return loot && { text: `Find ${loot.name}`, thumbnail: loot.thumbnail, isCompleted: false };
  }
  // Any other mode ends as undefined.
  return task.mode === "catch" ? catchRow(task) : undefined;
}

function catchRow({ requirements, number, progress }: RecipeGameTask): TaskRow | undefined {
  const { objectFactory } = globals;
  const { mouse_type, weapon_type, base_type, bait_type } = requirements;
  const mouse = mouse_type && objectFactory.getMouseByType(mouse_type)?.attributes;
  const tools = [weapon_type, base_type, bait_type].map(
    type => type && objectFactory.getItem(type)?.attributes,
  );
  const [weapon, base, bait] = tools;
  // Keeps the order mouse, weapon, base, bait without the unknown ones, so the first entry
  // supplies the thumbnail.
  const named = [mouse, ...tools].filter(Boolean);

  // An empty text means that nothing has been named yet, which `add` uses to choose its opening. A
  // mouse M with weapon W and bait B gives "Catch: M, using the W and B"; without the mouse it is
  // "Catch any mouse using the W and B". The calls must keep the order weapon, base, bait, because
  // each says whether a tool came before it.
  let text = mouse ? `Catch: ${mouse.name}` : "";
  const add = (name: string | undefined, article: string, hasToolBefore: boolean) => {
    if (!text) text = `Catch any mouse using ${article}${name}`;
    else if (hasToolBefore) text += ` and ${article}${name}`;
    else text += `, using ${article}${name}`;
  };
  if (weapon) add(weapon.name, "the ", false);
  if (base) add(base.name, "the ", Boolean(weapon));
  if (bait) add(bait.name, "", Boolean(weapon || base));
  const first = named[0];
  if (!first) return undefined;
  return {
    text,
    thumbnail: first.thumbnail,
    progress: number === 1 ? undefined : `${progress}/${number}`,
    isCompleted: progress >= number,
  };
}
