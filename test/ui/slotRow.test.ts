/*
 * Checks the row for an equipped item and the button for a recipe by drawing them into a loose
 * element. The rows are compared by their whole visible text, the recipe button by its link and
 * its craftButton class.
 */
import { render } from "lit-html";
import { beforeEach, expect, test } from "vitest";
import type { Cost } from "#models/cost";
import type { OwnedItem } from "#models/ownedItem";
import { recipeButton, slotRow } from "#ui/slotRow";
import type { Content } from "#utils/markup";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";

const brie: OwnedItem = {
  id: 7,
  type: "brie",
  name: "Brie",
  thumbnail: "",
  quantity: 1200,
  isArmed: true,
};
/**
 * Six are needed, so curd(6) just covers the cost and curd(5) is one short.
 */
const curd = (quantity: number): Cost => ({ ...brie, quantity, needed: 6 });

function draw(content: Content): HTMLElement {
  const place = document.createElement("div");
  render(content, place);
  return place;
}

beforeEach(() => giveCatalogue({ recipes: [{ type: "asiago", name: "Asiago" }] }));

test.each<[says: string, item: OwnedItem | undefined]>([
  ["Brie You have 1,200 Disarm Change Info", brie],
  ["Brie You have 1,200 Arm Select Info", { ...brie, isArmed: false }],
  ["(no standard cheese armed) Select Info", undefined],
])("%s", (says, item) => {
  const options = { slot: "bait", kind: "standard cheese", canChoose: true, tip: "brie" } as const;
  expect(textOf(draw(slotRow(item, options)))).toBe(says);
});

test("a recipe is opened, or crafted at once when the player can pay for it", () => {
  const look = (costs?: Cost[]) => {
    const button = draw(recipeButton("asiago", { costs })).querySelector(".aquaButton");
    return [button?.getAttribute("href"), button?.classList.contains("craftButton")];
  };
  expect(look()).toEqual(["#/crafting/recipe/asiago", false]);
  expect(look([curd(6)])).toEqual([null, true]);
  // One cost that falls short is enough to withhold craftButton, though the other is covered. The
  // link stays away as well, since costs were given.
  expect(look([curd(6), curd(5)])).toEqual([null, false]);
  // The catalogue knows asiago alone, and a recipe it does not know draws nothing.
  expect(draw(recipeButton("unknown")).childElementCount).toBe(0);
});
