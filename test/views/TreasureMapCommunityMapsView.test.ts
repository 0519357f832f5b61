/*
 * Opens the lists of community maps and requests a map that both the public and the friends' list
 * contain. The request is made in one list and checked in the other, so the state of a map has to
 * be kept by its id across the tabs.
 */
import { expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { TreasureMapCommunityMapsView } from "#views/TreasureMapCommunityMapsView";
import { settled, tap, textOf } from "../screen";
import { answer } from "../server";

test("a map that stands in two lists is requested in both", async () => {
  Session.setUser(new UserModel({ sn_user_id: "wx_me" }));
  // The same answer serves both tabs, which puts map 7 into each list.
  answer("get/treasuremaplistings", { listings: [{ map_id: 7, map_name: "Al's Map" }] });
  answer("action/quest/special_treasure_map", {});
  const { element } = new TreasureMapCommunityMapsView({ navigationData: {} }).render();
  document.body.append(element);
  const open = async (tab: string) => {
    // The old list stands there until the new one has come.
    element.querySelector(".mapOfOthers")?.remove();
    tap(tab, element);
    await vi.waitFor(() => expect(textOf(element)).toContain("Al's Map"));
  };
  await open("Public");
  await open("Friends");
  tap("Request", element);
  await settled();
  // Going back shows the list that was opened before the request, and it must know about it now.
  await open("Public");
  expect(textOf(element)).toContain("Requested");
});
