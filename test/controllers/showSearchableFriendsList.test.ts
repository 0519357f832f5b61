/*
 * Checks that the friends list gives one profile link per friend, whatever shape the reply has: a
 * single friend, a list, a keyed object or nothing.
 */
import { expect, test } from "vitest";
import { showSearchableFriendsList } from "#controllers/showSearchableFriendsList";
import { Dispatcher } from "#core/Dispatcher";
import type { View } from "#ui/View";
import { answer } from "../server";

/**
 * This friend's id is under snuid, the other's under sn_user_id; both must lead to a profile.
 */
const bo = { snuid: "wx_bo", name: "Bo" };

test.each<[string, object, string[]]>([
  ["one without a list", bo, ["#/profile/wx_bo"]],
  ["a list", [bo, { sn_user_id: "wx_cy", name: "Cy" }], ["#/profile/wx_bo", "#/profile/wx_cy"]],
  ["a keyed list", { 3: bo }, ["#/profile/wx_bo"]],
  ["none", {}, []],
])("friends: %s", async (_, reply, links) => {
  answer("get/friends/me/sn_user_id,name", reply);
  const opened = new Promise<View>(resolve => Dispatcher.once("ui.gameContent", resolve));
  showSearchableFriendsList({});
  const { element } = (await opened).render();
  const shown = [...element.querySelectorAll(".inventorySearchRow")];
  expect(shown.map(row => row.getAttribute("href"))).toEqual(links);
});
