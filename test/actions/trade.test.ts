import { expect, test, vi } from "vitest";
import { buy } from "#actions/trade";
import { Dispatcher, type LoaderOptions } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { boxes } from "../screen";
import { answer } from "../server";

test("after a lost answer the popup in which the player buys stays open", async () => {
  Session.setUser(new UserModel({ sn_user_id: "wx_me" }));
  const loaders: LoaderOptions[] = [];
  Dispatcher.on("ui.showLoader", loader => loader && loaders.push(loader));
  answer("action/purchase/80/1", () => {
    throw new TypeError("Connection lost");
  });
  answer("get/user/me", {});
  buy(80, 1, { isFromPopup: true });
  await vi.waitFor(() => expect(boxes).toHaveLength(1));
  expect([...loaders, ...boxes].map(({ isOnTop }) => isOnTop)).toEqual([true, true, true]);
});
