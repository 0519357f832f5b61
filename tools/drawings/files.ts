import { drawThing, picture, SHADOW } from "#drawings/thing";
import { icon } from "./icon.ts";
import { sails, title } from "./title.ts";

export { drawMap } from "./map/map.ts";
export { shown } from "./map/shown.ts";

/** The lock in front of a recipe that the player doesn't know. */
const recipeLock = () => picture(SHADOW + drawThing("padlock", "iron"));

/** The light round a hunter who has sent a crate of birthday cheese. */
const aura = () =>
  picture(
    `<radialGradient id="shine"><stop offset=".4" stop-color="#ffd84a"/><stop offset="1" stop-color="#ffd84a" stop-opacity="0"/></radialGradient><circle cx="256" cy="258" r="270" fill="url(#shine)"/>${drawThing("cupcake", "petal")}`,
  );

/** The pictures that stand as files below public/, by their names. */
export const files: Record<string, () => string> = {
  title,
  sails,
  icon,
  "images/views/crafting/crafting_recipe_lock": recipeLock,
  "images/views/environment_stat/birthday/anniversary_aura": aura,
};
