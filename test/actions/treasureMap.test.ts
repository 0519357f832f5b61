import { beforeEach, expect, test, vi } from "vitest";
import { cancelRequest } from "#actions/treasureMap";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { boxes, settled } from "../screen";
import { answer } from "../server";

const ME = "wx_me";
const refused = vi.fn();
const goTo = vi.fn();

beforeEach(() => {
  refused.mockClear();
  Session.setUser(new UserModel({ sn_user_id: ME }));
  Dispatcher.off("route.navigate").on("route.navigate", goTo);
  const error = { code: 400, message: "No such request." };
  answer("action/quest/special_treasure_map", { error }, { status: 400 });
  answer("get/user/me", { sn_user_id: ME });
});

test("whoever cancels a request that was accepted meanwhile comes to the map", async () => {
  answer("get/treasuremap/7", { id: 7, hunters: [{ snuid: ME }] });
  cancelRequest(7, { message: "Loading...", success: () => {}, refused });
  await vi.waitFor(() => expect(goTo).toHaveBeenCalled());
  const [address, options] = goTo.mock.calls[0] ?? [];
  options.opened();
  expect([address, boxes.length, refused.mock.calls]).toEqual(["treasuremap/id/7", 1, []]);
});

test("a request that is no more is the row's business", async () => {
  answer("get/treasuremap/7", { id: 7, hunters: [{ open_slot: true }] });
  cancelRequest(7, { message: "Loading...", success: () => {}, refused });
  await vi.waitFor(() => expect(refused).toHaveBeenCalledWith("No such request."));
  await settled();
  expect(boxes).toHaveLength(0);
});
