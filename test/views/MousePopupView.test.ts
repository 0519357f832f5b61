/*
 * Renders the short box about a mouse from a small catalogue and reads its caption, strengths,
 * picture and links. Options passed when opening it decide what the player already knows.
 */
import { expect, test } from "vitest";
import { MousePopupView } from "#views/MousePopupView";
import { giveCatalogue } from "../catalogue";

test("a mouse in short", () => {
  giveCatalogue({
    mice: [
      {
        mouse_id: 1,
        type: "ember_mage",
        group: "flame",
        subgroup_name: "Mage",
        image: "mage.png",
        silhouette: "shape.png",
        weaknesses: { hdr: 3, arcn: "1", law: 0, unheard_of: 2 },
      },
    ],
    mice_groups: [{ type: "flame", name: "Flame" }],
    power_types: ["arcn", "hdr", "law"].map(type => ({ type, name: type })),
    environments: [{ environment_id: 5, type: "windmill", name: "Windmill" }],
  });
  const open = (options: object) =>
    new MousePopupView({ mouseType: "ember_mage", ...options }).render().element;
  const read = (element: HTMLElement, selector: string) =>
    [...element.querySelectorAll(selector)].map(each => each.textContent?.trim());

  // The group passed in goes into the link to the mouse, while the caption keeps the mouse's own
  // group, Flame.
  const popup = open({ locations: ["windmill"], mouseGroup: "wave" });
  expect(read(popup, ".caption")).toEqual(["Flame (Mage)"]);
  expect(read(popup, "dt")).toEqual(["Very Effective", "Least Effective"]);
  expect(popup.querySelector("img")?.getAttribute("src")).toBe("mage.png");
  expect(popup.querySelector(".placeLinks a")?.getAttribute("href")).toBe("#/map/5");
  expect(popup.querySelector(".moreButton")?.getAttribute("href")).toBe("#/mice/wave/ember_mage");

  // For a mouse not yet caught, the silhouette replaces the picture. No locations are given, so
  // their block is missing too.
  const unmet = open({ hasCaughtMouse: false });
  expect(unmet.querySelector("img")?.getAttribute("src")).toBe("shape.png");
  expect(unmet.querySelector(".placeLinks")).toBeNull();
  // An unknown type leaves the element empty instead of failing.
  expect(open({ mouseType: "nobody" }).children).toHaveLength(0);
});
