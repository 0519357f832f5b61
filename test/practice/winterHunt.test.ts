/*
 * Plays the winter hunt through the practice player's requests. The first test takes one golem
 * through its whole round, in the order the quest needs: build, hunt until it is back, then claim.
 * Each step reads the golem from the user in the latest reply, so the state under test is the one
 * the player would see. The second test asks from another winter place and counts the golems told
 * there.
 */
import { expect, test } from "vitest";
import type { WinterHuntLocationStats } from "#models/locationStats/winter_hunt";
import { ask, getUser, type User, wait } from "./player";

const golemOf = ({ location_stats }: User, slot = 0) =>
  (location_stats as WinterHuntLocationStats).golems?.[slot];
const HUNT = "horn=0&seed=4";

test("a golem is built, gathers while the player hunts, and brings its loot home", async () => {
  const user = await getUser("location=winter_hunt_grove&opened=1");
  expect(golemOf(user)?.state).toBe("idle");
  const quest = (action: string, fields = {}) =>
    ask("action/quest/winter_hunt", { action, slot: 0, ...fields });
  const look = { head: 7, arms: 2, torso: 0, legs: 14 };
  const sent = await quest("build_golem", {
    environment: "harbour",
    ...look,
    has_hat: 1,
    has_scarf: 0,
  });
  // The hat is sent as 1 and comes back as true.
  expect(golemOf(sent.user)).toMatchObject({ state: "exploring", paperdoll: look, has_hat: true });
  // The other golem at home has no parts left, and this one can't be sent twice.
  expect((await quest("build_golem", { environment: "harbour" })).error).toBeDefined();
  expect((await quest("claim_reward")).error).toBeDefined();

  let golem = golemOf(sent.user);
  // At most ten hunts, so a golem that doesn't come back fails the check below and can't hang the
  // test.
  for (let hunt = 0; hunt < 10 && golem?.state === "exploring"; hunt += 1) {
    wait(900);
    golem = golemOf((await ask("action/turn/me", {}, HUNT)).user);
  }
  expect(golem?.state).toBe("complete");
  const { result, user: after } = await quest("claim_reward");
  // Lists must match in length: two entries of hats, the second with any content, and no scarf.
  expect(result?.golem_rewards).toMatchObject({ items: { hat: [{ quantity: 2 }, {}], scarf: [] } });
  expect(golemOf(after)).toMatchObject({
    environment: null,
    last_environment: { type: "harbour" },
  });
});

test("the three winter places tell of the same golems", async () => {
  await getUser("location=winter_hunt_grove&opened=1");
  await ask("action/quest/winter_hunt", { action: "instant_return", slot: 1 });
  const elsewhere = await getUser("location=winter_hunt_fortress&opened=2&stats={}");
  expect(elsewhere.event_data.winterhunt?.golems).toHaveLength(3);
});
