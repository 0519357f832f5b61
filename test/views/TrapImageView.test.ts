/*
 * Checks how the layers of a trap picture are sized and placed, and how they follow the trap
 * model. draw() fills the catalogue, builds a model from a trap record and renders it at a given
 * width, and look() reads the inline style of one layer. Pixels become rem at ten to one, so a
 * width of 350 is expected as 35rem.
 */
import { expect, test } from "vitest";
import { TrapModel } from "#models/TrapModel";
import { readTrap } from "#models/UserRecord";
import { TrapImageView } from "#views/TrapImageView";
import { giveCatalogue } from "../catalogue";
import { redrawn } from "../redrawn";

const picture = {
  weapon: "w",
  base: "b",
  bait: "c",
  bait_xoff: 35,
  bait_yoff: -7,
  weapon_image_size: 1,
};

function draw(layers: object, width = 350) {
  // Only the base is a limited edition, so the shield mark depends on base 2 being armed.
  giveCatalogue({ weapon: [{ item_id: 1 }], base: [{ item_id: 2, limited_edition: true }] });
  const image_transparent = { ...picture, ...layers };
  const model = new TrapModel(readTrap({ weapon_id: 1, base_id: 2, image_transparent }));
  const view = new TrapImageView({
    model,
    trapImageWidth: width,
    leftOffset: 5,
    showLimitedEdition: true,
  }).render();
  // Folds line breaks and repeated spaces into one, so that the expected styles can be written on
  // one line.
  const look = (layer: string) =>
    view.element.querySelector(`.${layer}`)?.getAttribute("style")?.replace(/\s+/g, " ").trim();
  return { model, view, look };
}

test("a larger weapon keeps its place, base and bait give way", () => {
  const { look } = draw({ weapon_image_size: 1.25 });
  expect(look("weapon")).toContain("width: 35rem; height: 35rem; top: 0rem; left: 0.5rem");
  // Top and height add up to the full picture, 8.8 + 26.2 = 35, so the smaller base still stands
  // on the lower edge. The bait has the same left edge as the base.
  expect(look("base")).toContain("width: 26.2rem; height: 26.2rem; top: 8.8rem; left: 6.4rem");
  expect(look("bait")).toContain("left: 6.4rem; translate: 3.5rem -0.7rem");
});

test("the bait's place shrinks with the picture", () => {
  expect(draw({}, 172).look("bait")).toContain("width: 17.2rem");
  // The offsets are scaled by 172 / 350: 35 becomes 17.2 pixels, or 1.7rem, and -7 becomes -3.4,
  // or -0.3rem.
  expect(draw({}, 172).look("bait")).toContain("translate: 1.7rem -0.3rem");
});

test("without a size of its own the weapon is as large as the base", () => {
  const { look } = draw({ weapon_image_size: null, bait_xoff: null });
  expect(look("base")).toContain("width: 35rem; height: 35rem; top: 0rem; left: 0.5rem");
});

test("it follows the trap, marks a limited edition and works without a picture in the record", async () => {
  const { model, view } = draw({});
  expect(view.element.querySelector(".shield")).not.toBeNull();
  // Item 1 carries no limited_edition, so the new picture and the loss of the shield must both
  // come from this one change.
  model.set(readTrap({ base_id: 1, image_transparent: { ...picture, base: "new" } }));
  await redrawn();
  expect(view.element.querySelector(".base")?.getAttribute("src")).toBe("new");
  expect(view.element.querySelector(".shield")).toBeNull();
  model.set(readTrap({ image_transparent: null }));
  await redrawn();
  expect(view.element.querySelector("img")).toBeNull();
});
