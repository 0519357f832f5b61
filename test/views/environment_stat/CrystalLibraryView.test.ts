/*
 * Starts an assignment and checks where the player is sent once the server has answered; a view
 * that was closed in the meantime must not navigate.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { settled, tap } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

test.each([
  ["shows it", false, ["tasks/page/crystalLibrary"]],
  ["leaves the player where they have gone meanwhile", true, []],
])("an assignment that has begun %s", async (_, hasLeft, addresses) => {
  const navigate = vi.fn();
  Dispatcher.on("route.navigate", navigate);
  vi.stubGlobal("confirm", () => true);
  const quests = [{ name: "Overdue", can_purchase: true, convertible_item_type: "overdue" }];
  const { view } = await visit("zugzwang_library", { stats: { list: { quests } } });
  answer("action/quest/zugzwang_library", { user: { sn_user_id } });
  tap("Start");
  // The view closes before the reply is awaited, so the reply finds the player gone.
  if (hasLeft) view.close();
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  await settled();
  // Dispatcher is shared, so a listener left on it would hear the next row too.
  Dispatcher.off("route.navigate", navigate);
  vi.unstubAllGlobals();
  expect(requests[0]?.fields).toMatchObject({ action: "start", quest_type: "overdue" });
  expect(navigate.mock.calls.map(([address]) => address)).toEqual(addresses);
});
