/*
 * Draws the hint for a golem's skin and checks that its charge, stored as a share of 1, is shown
 * as a percentage and follows the user's record: 0.4567 becomes 45.7%.
 */
import { expect, test } from "vitest";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { InventoryHintView } from "#views/inventory/InventoryHintView";
import { giveCatalogue } from "../../catalogue";
import { redrawn } from "../../redrawn";
import { textOf } from "../../screen";

test("a golem's skin shows the charge that it has now", async () => {
  const skin = { item_id: 1, type: "frost", name: "Frost", classification: "skin" };
  const golem = { component_type: "snow_golem_trap_weapon", power_type: "hdr" };
  giveCatalogue({ skin: [{ ...skin, ...golem }] });
  // The lookup may find nothing, so the filter also narrows the type to real items.
  const collection = [globals.objectFactory.getItem("frost")].filter(item => item !== undefined);
  const user = new UserModel({ golem_trap_power_level_percent: { hdr: 0.4567 } });
  const view = new InventoryHintView({ user, classification: "skin", collection }).render();
  expect(textOf(view.element)).toContain("45.7%");
  user.set(user.parse({ golem_trap_power_level_percent: { hdr: 1 } }));
  // The view redraws some time after the change, so reading the text at once could still find the
  // old charge.
  await redrawn();
  expect(textOf(view.element)).toContain("100%");
});
