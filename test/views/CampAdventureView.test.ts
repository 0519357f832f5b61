/*
 * Renders the adventure panel for one user record at a time and compares its text and its picture
 * with what the record should give. The catalogue has to be filled before the view is built,
 * because the goal names its mouse by type alone. The last test turns the setting off and expects
 * an empty element.
 */
import { expect, test, vi } from "vitest";
import { UserSettings } from "#core/UserSettings";
import { UserModel } from "#models/UserModel";
import { CampAdventureView } from "#views/CampAdventureView";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";

function open(record: object): CampAdventureView {
  giveCatalogue({
    mice: [{ mouse_id: 7, type: "grey", name: "Grey Mouse", group: "common", thumbnail: "g.png" }],
  });
  return new CampAdventureView({ model: new UserModel(record) }).render();
}

const adventure = { name: "Bread Before Battle", status: "available", header_image: "h.png" };
/**
 * Type grey leads through the catalogue to Grey Mouse and g.png. The mouse's picture is expected
 * while the adventure is available; once it is completed, h.png is expected again although the
 * goal is still there.
 */
const goal = { category: "mouse", type: "grey", custom: null };

test.each<[string, object | null, string | undefined, string | undefined]>([
  ["none", null, "", undefined],
  ["with a goal", { ...adventure, goal }, "Bread Before Battle Catch Grey Mouse", "g.png"],
  ["without one", adventure, "Bread Before Battle", "h.png"],
  [
    "completed",
    { ...adventure, goal, status: "completed" },
    "Adventure Completed! Claim Reward",
    "h.png",
  ],
  ["claimed", { ...adventure, status: "claimed" }, "Well done! All Adventures Completed", "h.png"],
])("%s", (_name, most_relevant_adventure, text, image) => {
  const { element } = open({ most_relevant_adventure });
  expect(textOf(element)).toBe(text);
  const picture = element.querySelector("img");
  expect(picture?.getAttribute("src")).toBe(image);
});

test("stays away when the player doesn't want it", () => {
  vi.spyOn(UserSettings, "isEnabled").mockReturnValue(false);
  expect(open({ most_relevant_adventure: adventure }).element.textContent).toBe("");
});
