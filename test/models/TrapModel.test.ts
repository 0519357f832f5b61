import { beforeEach, expect, test } from "vitest";
import { TrapModel } from "#models/TrapModel";
import { giveCatalogue } from "../catalogue";

beforeEach(() => {
  giveCatalogue({
    weapon: [{ item_id: 1, type: "net", power_type: "hdr" }],
    skin: [
      { item_id: 2, type: "red_net", power_type: null },
      { item_id: 3, type: "dark_net", power_type: "shdw" },
    ],
  });
});

test("an item is armed by its id, as number or text, or by its type", () => {
  const trap = new TrapModel({ weapon_id: 1, bait_id: undefined });
  expect([trap.isArmedItem("1"), trap.isArmedItem(2), trap.isArmedItem(null)]).toEqual([
    true,
    false,
    false,
  ]);
  expect([trap.isArmedItemByType("net"), trap.isArmedItemByType("none")]).toEqual([true, false]);
});

test.each([
  [undefined, "hdr"],
  [2, "hdr"],
  [3, "shdw"],
])("with the skin %j the power type is %s", (weapon_skin_item_id, powerType) => {
  expect(new TrapModel({ weapon_id: 1, weapon_skin_item_id }).getPowerType()).toBe(powerType);
});
