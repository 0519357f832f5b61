/*
 * Checks that the confirmation for sending supplies names the hunter the gold really goes to. A
 * link carries both an id and a name, but only the id counts: the name is taken from what Hunters
 * has kept or else from the server. The steps in the test build on one another, as boxes and
 * requests are counted across all three recipients.
 */
import { expect, test, vi } from "vitest";
import { SupplyController } from "#controllers/SupplyController";
import { Hunters } from "#core/player/Hunters";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";
import { boxes, boxText, showScreens, tap } from "../screen";
import { answer, requests } from "../server";

vi.mock("#views/GameView", () => ({ GameView: class {} }));

const NAMES =
  "get/userdata/user_id,firstname,middlename,lastname,gender,environment_id,title_id,last_active_date";

test("the player reads who gets the gold, whatever the link calls them", async () => {
  giveCatalogue({ stat: [{ item_id: 1, type: "gold_stat_item", name: "Gold" }] });
  Session.setUser(new UserModel({ gold: 9000 }));
  showScreens();
  // The server knows this id as Ned Light, while the link below says Juniper Marsh; the box must
  // follow the server.
  answer(NAMES, { wx_thief: { firstname: "Ned", lastname: "Light" } });
  await SupplyController.showSupply("1", "wx_thief", "Juniper Marsh", "null", "profile", "wx_al");
  tap("Send");
  expect(boxText()).toBe("You are about to send 100 Gold to Ned Light. Are you sure?");

  // A hunter whom nobody knows gets nothing, and one whose page was just open isn't asked for.
  await SupplyController.showSupply("1", "wx_nobody", "Juniper Marsh");
  tap("Send");
  // Still the one box from before: without a known name, sending doesn't even reach the
  // confirmation.
  expect(boxes).toHaveLength(1);
  Hunters.keepName("wx_juniper", "Juniper Marsh");
  await SupplyController.showSupply("1", "wx_juniper", "Ned");
  tap("Send");
  expect(boxText()).toContain("to Juniper Marsh.");
  // One request each for wx_thief and wx_nobody; the name kept for wx_juniper made a third
  // unnecessary, and it also wins over the "Ned" in the link.
  expect(requests).toHaveLength(2);
});
