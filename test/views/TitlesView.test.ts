/*
 * Checks the list of titles and the player's progress, before and after the model gets a new
 * title. The view follows the model by itself, so the test waits for the redraw before reading
 * again.
 */
import { expect, test } from "vitest";
import { UserModel } from "#models/UserModel";
import { TitlesView } from "#views/TitlesView";
import { giveCatalogue } from "../catalogue";
import { redrawn } from "../redrawn";

test("all titles by rank; the player's own follows promotions, up to the one that has no next", async () => {
  // Ids run against the ranks on purpose: ordered by display_order they give 2, 3, 1.
  giveCatalogue({
    titles: [
      { title_id: 1, type: "fabled", name_female: "Fabled", display_order: 3 },
      { title_id: 2, type: "novice", name_female: "Novice", display_order: 1 },
      { title_id: 3, type: "hero", name_female: "Heroine", display_order: 2 },
    ],
  });
  const user = new UserModel({ title_id: 2, title_percentage: 40.5, gender: "female" });
  const { element } = new TitlesView({ model: user }).render();
  const texts = (selector: string) =>
    [...element.querySelectorAll(selector)].map(each => each.textContent);

  expect(texts(".allTitles h2")).toEqual(["Novice", "Heroine", "Fabled"]);
  expect([texts(".active h2"), texts(".currentTitle b")]).toEqual([["Novice"], ["40.5%"]]);
  // Fabled is the last rank, so no percentage is shown, although the model holds 100.
  user.set({ title_id: 1, title_percentage: 100 });
  await redrawn();
  expect([texts(".active h2"), texts(".currentTitle b")]).toEqual([["Fabled"], []]);
});
