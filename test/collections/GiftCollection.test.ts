/*
 * Gifts are fetched by the identifiers set beforehand, first with success and then with a server
 * error, which calls error and leaves the earlier rows alone.
 */
import { expect, test, vi } from "vitest";
import { GiftCollection } from "#collections/GiftCollection";
import { answer } from "../server";

test("gifts are fetched by their identifiers; a failed fetch keeps the rows", async () => {
  answer("get/gift/a,b", [{ type: "brie" }, { type: "brie" }]);
  const gifts = new GiftCollection();
  gifts.setIdents(["a", "b"]);
  await new Promise(success => gifts.fetch({ success }));
  // Two gifts of one type remain two rows.
  expect(gifts.models.map(gift => gift.get("type"))).toEqual(["brie", "brie"]);

  answer("get/gift/a,b", {}, { status: 500 });
  const success = vi.fn();
  await new Promise<void>(resolve => gifts.fetch({ success, error: () => resolve() }));
  expect(success).not.toHaveBeenCalled();
  expect(gifts.models).toHaveLength(2);
});
