/*
 * Opens the bench's list page and checks the counts it shows before and after a key.
 */
import { buildList } from "../../tools/bench/list.mjs";
import { test } from "./phone";
import { pageIn } from "./server";

test("the long list that the bench measures opens, and a key finds rows in it", async ({
  phone,
  folder,
}) => {
  await phone.open(await buildList(pageIn(folder)));
  // Asked again and again until `openList` exists and returns something truthy.
  await phone.page.waitForFunction("window.openList?.()");
  await phone.see("found 3000 matching items");
  await phone.page.evaluate("typeKey()");
  // Two in three names have a "b".
  await phone.see("found 2047 matching items");
});
