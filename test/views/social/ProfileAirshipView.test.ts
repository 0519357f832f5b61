/*
 * Checks which ships and sets an airship hangar lists once readHangar has read the raw record.
 */
import { expect, test } from "vitest";
import { type AirshipHangar, readHangar } from "#models/AirshipHangar";
import { ProfileAirshipView } from "#views/social/ProfileAirshipView";
import { texts } from "../../screen";

test("a hangar shows the first ship, and the sets that are marked with the number 1", () => {
  // Each set is named after its own mark in JSON, so the string "1" would be listed with its
  // quotes and can't be mistaken for the number.
  const cosmetics = [1, 0, true, "1"].map(is_complete => ({
    name: JSON.stringify(is_complete),
    is_complete,
  }));
  const { hangar } = readHangar({ hangar: { name: "Ann", cosmetics } }) as {
    hangar: AirshipHangar;
  };
  const { element } = new ProfileAirshipView({ hangar }).render();
  expect(texts("li", element)).toEqual(["Beginner’s Barge", "1"]);
});
