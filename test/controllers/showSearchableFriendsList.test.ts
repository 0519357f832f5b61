import { expect, test } from "vitest";
import { showSearchableFriendsList } from "#controllers/showSearchableFriendsList";
import { Dispatcher } from "#core/Dispatcher";
import type { View } from "#ui/View";
import { answer } from "../server";

const bo = { snuid: "wx_bo", name: "Bo" };

test.each<[string, object, string[]]>([
  ["one without a list", bo, ["Bo"]],
  ["a list", [bo], ["Bo"]],
  ["a keyed list", { 3: bo }, ["Bo"]],
  ["none", {}, []],
])("friends: %s", async (_, reply, names) => {
  answer("get/friends/me/sn_user_id,name", reply);
  const opened = new Promise<View>(resolve => Dispatcher.once("ui.gameContent", resolve));
  showSearchableFriendsList({ callback: () => {} });
  const { element } = (await opened).render();
  const shown = [...element.querySelectorAll(".inventorySearchRow .text")];
  expect(shown.map(name => name.textContent?.trim())).toEqual(names);
});
