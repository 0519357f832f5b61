/*
 * Checks the text, picture and link that makeGoalData derives from a goal. Each raw goal goes
 * through readGoal first, and its type is then looked up in the small catalogue that the test
 * fills beforehand.
 */
import { render } from "lit-html";
import { expect, test } from "vitest";
import { readGoal } from "#models/Adventure";
import { makeGoalData } from "#ui/makeGoalData";
import { giveCatalogue } from "../catalogue";

test.each<[object, string, string | undefined, string | undefined]>([
  [{ category: "min_title", type: "hero" }, "Obtain the title of Heroine", "hero.png", undefined],
  [{ category: "mouse", type: "grey" }, "Catch Grey", "grey.png", "#/mice/common/7"],
  [{ category: "item", type: "flour" }, "Get Flour", "flour.png", "#/inventory/item/1"],
  [
    { category: "item", type: { 1: "flour", 2: "salt" } },
    "Get Flour OR Salt & Pepper",
    "flour.png",
    "#/inventory/item/1",
  ],
  [{ category: "mouse", type: "gone" }, "", undefined, undefined],
  [
    { category: "mouse", type: "gone", custom: { thumb: "own.png", name: "Bake &amp; eat" } },
    "Bake & eat",
    "own.png",
    undefined,
  ],
  [{ category: "new", type: "x" }, "", undefined, undefined],
])("the goal %j", (goal, text, thumbnail, href) => {
  // No mouse here has the type gone, so that goal stays empty unless it brings its own name and
  // picture. The ids come back in the links: mouse 7 gives #/mice/common/7, item 1 gives
  // #/inventory/item/1.
  giveCatalogue({
    titles: [{ title_id: 3, type: "hero", name_female: "Heroine", icon_female: "hero.png" }],
    mice: [{ mouse_id: 7, type: "grey", name: "Grey", group: "common", thumbnail: "grey.png" }],
    crafting_item: [
      { item_id: 1, type: "flour", name: "Flour", thumbnail: "flour.png" },
      { item_id: 2, type: "salt", name: "Salt &amp; Pepper", thumbnail: "salt.png" },
    ],
  });
  const display = makeGoalData(readGoal(goal), "female");
  const element = document.createElement("p");
  // Rendering comes before comparing, as the player sees an ampersand and not its entity.
  render(display.text, element);
  expect(element.textContent).toBe(text);
  expect([display.thumbnail, display.href]).toEqual([thumbnail, href]);
});
