/*
 * Checks the small building blocks of lists: tiles and rows for items, hunters and mice, and the
 * button beneath them. Each is drawn into a loose element and read back through its text,
 * attributes or dataset.
 */
import { render } from "lit-html";
import { expect, test } from "vitest";
import { MouseModel } from "#models/MouseModel";
import { aquaButton } from "#ui/aqua_button";
import { hunterRow, hunterTile } from "#ui/hunter";
import { itemRow, itemTile } from "#ui/item";
import { mouseTile } from "#ui/mouse";
import type { Data } from "#ui/setData";
import type { Content } from "#utils/markup";

function draw(content: Content): HTMLElement {
  const place = document.createElement("div");
  render(content, place);
  return place;
}

test("entities in an item's name take effect, those in a hunter's are shown as typed", () => {
  const item = { name: "Fool&#39;s Gold", thumbnail: "" };
  // A hunter's name is typed by a player, so its markup and entities must stay plain text.
  const hunter = { sn_user_id: "wx/1", name: "<i>&amp;" };
  const words = (content: Content) => draw(content).querySelector(".name")?.textContent;
  const label = (content: Content) => draw(content).firstElementChild?.getAttribute("aria-label");
  expect([words(itemRow(item)), label(itemTile(item))]).toEqual(["Fool's Gold", "Fool's Gold"]);
  expect([words(hunterRow(hunter)), label(hunterTile(hunter))]).toEqual(["<i>&amp;", "<i>&amp;"]);
  // The slash in the id is encoded, or it would split the route into one more part.
  expect(draw(hunterRow(hunter)).querySelector("a")?.getAttribute("href")).toBe("#/profile/wx%2F1");
});

test("a tap opens the mouse's page or is left to the screen", () => {
  const mouse = new MouseModel({ name: "Grey", group: "common", type: "grey" });
  const page = draw(mouseTile(mouse)).querySelector("a");
  // Given data, the tile is a button that carries it; without data it is a link.
  const button = draw(mouseTile(mouse, { data: { type: "grey" } })).querySelector("button");
  expect([page?.getAttribute("href"), button?.dataset.type]).toEqual([
    "#/mice/common/grey",
    "grey",
  ]);
});

test("a button that is drawn anew has the data of today alone", () => {
  const place = document.createElement("div");
  const drawData = (data: Data) => {
    // The same place is drawn into each time, so lit-html keeps the button and old attributes must
    // be removed on purpose.
    render(aquaButton({ text: "Buy", data }), place);
    // The dataset is live, so its present content is copied before the next drawing changes it.
    return { ...place.querySelector("button")?.dataset };
  };
  expect(drawData({ type: "brie", cost: 5 })).toEqual({ type: "brie", cost: "5" });
  expect(drawData({ type: "gouda", cost: undefined })).toEqual({ type: "gouda" });
  // Zero is a value and stays, unlike undefined, which leaves no attribute.
  expect(drawData({ id: 0 })).toEqual({ id: "0" });
});

test.each([
  [1234, "1,234", false],
  ["1.2k", "1.2k", false],
  [0, "0", true],
])("a tile with %j", (quantity, count, isNone) => {
  // A number is grouped, while a text such as 1.2k is shown as given. A count of 0 also marks the
  // tile with none.
  const tile = draw(itemTile({ name: "Brie", thumbnail: "", quantity })).firstElementChild;
  expect([tile?.querySelector(".count")?.textContent, tile?.matches(".none")]).toEqual([
    count,
    isNone,
  ]);
});
