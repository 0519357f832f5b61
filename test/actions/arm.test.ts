/*
 * Checks that arm and disarm find out from the player's record what became of an action whose
 * answer stays away. The action names the bait by its type and the record by its number, so the
 * catalogue has to link brie_cheese with 7.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { arm, disarm } from "#actions/arm";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";
import { answer, silence } from "../server";

const BRIE = 7;

beforeEach(() => {
  vi.useFakeTimers();
  giveCatalogue({ bait: [{ item_id: BRIE, type: "brie_cheese" }] });
  Dispatcher.on("session.updateUser", Session.updateUser);
});

test.each([
  ["armed", arm, BRIE, true],
  ["not armed", arm, null, false],
  ["taken off", disarm, null, true],
  ["not taken off", disarm, BRIE, false],
])("after a lost answer an item goes by its type, too: %s", async (_, change, bait_id, isDone) => {
  const trap = (id: number | null) => ({ sn_user_id: "wx_me", trap: { bait_id: id } });
  // The trap starts without the bait before arming and with it before disarming, so a true result
  // needs a change in the fetched record.
  Session.setUser(new UserModel(trap(change === arm ? null : BRIE)));
  answer(`action/${change === arm ? "arm" : "disarm"}/brie_cheese`, silence);
  answer("get/user/me", trap(bait_id));
  const done = change("brie_cheese");
  await vi.advanceTimersByTimeAsync(90_000);
  expect(await done).toBe(isDone);
});
