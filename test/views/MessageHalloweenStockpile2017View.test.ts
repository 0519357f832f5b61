/*
 * Renders the stockpile box for one location and checks how its places are sorted under two
 * headings.
 */
import { expect, test } from "vitest";
import { UserModel } from "#models/UserModel";
import { MessageHalloweenStockpile2017View } from "#views/MessageHalloweenStockpile2017View";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";

test("haunted places and those of ghostships are told apart", () => {
  giveCatalogue({
    environments: [
      { environment_id: 3, type: "harbour", name: "Harbour" },
      { environment_id: 4, type: "windmill", name: "Windmill" },
    ],
  });
  const home = {
    name: "Home",
    description: "Foggy.",
    environments: { 3: true, 4: null, 99: null },
    aura_extension: 10_800,
  };
  const model = new UserModel({ event_data: { halloween: { stockpile_locations: { home } } } });
  const { element } = new MessageHalloweenStockpile2017View({ model }).render();
  expect(textOf(element)).toContain(
    "Haunted Ghostship Locations Harbour Ghostship Locations Windmill You earn 3h of Spooky Aura",
  );
});
