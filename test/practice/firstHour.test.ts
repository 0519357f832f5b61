/*
 * Follows new guests through their first hour, with time moved on by hand rather than awaited.
 * Each test logs in a guest of its own and passes that login token with every request, so the
 * tests don't touch each other's hunter. One watches gold grow by the hour, the other the trap
 * choice and the first hunts.
 */
import { expect, test } from "vitest";
import { ask, getUser, wait } from "./player";

test("the King pays the poor by the hour", async () => {
  const { login_token } = await ask("login", { create: true, login_token: "" });
  const countGold = async () => (await getUser("", login_token)).gold;
  // The fourth hour adds nothing: the payment stops at 150.
  for (const gold of [50, 100, 150, 150]) {
    wait(3600);
    expect(await countGold()).toBe(gold);
  }
});

test("a guest begins with nothing, chooses one trap, and has arranged first hunts", async () => {
  const { login_token } = await ask("login", { create: true, login_token: "" });
  const guest = await getUser("", login_token);
  expect([guest.num_active_turns, guest.gold, guest.inventory, guest.trap.power]).toEqual([
    0,
    0,
    [],
    0,
  ]);

  const choose = (type: string) => ask("action/tutorialtrapchoice", { type, login_token });
  expect((await choose("crystal_tower_weapon")).error?.code).toBe(400);
  // The refused choice before this one must not use up the only choice the guest has.
  const { user, ...reply } = await choose("hot_tub_weapon");
  expect(reply).toEqual({ choice: "hot_tub_weapon" });
  expect(user.trap.setup_rating).toBeGreaterThan(0);
  expect(user.inventory.map(({ quantity }) => quantity).sort()).toEqual([1, 1, 3]);
  expect((await choose("high_tension_spring_weapon")).error?.code).toBe(50);

  const hunt = async () => {
    wait(15);
    const { user: hunter } = await ask("action/turn/me", { login_token });
    const { class_name, mouse } = hunter.trap.last_activity;
    return `${class_name}: ${mouse}`;
  };
  // A string given to toMatch need only be contained, so the mouse may differ.
  for (let hunts = 0; hunts < 3; hunts += 1) expect(await hunt()).toMatch("active catchsuccess:");
  // No bait is left after three hunts, so cheese is bought and armed before the next ones.
  expect((await getUser("", login_token)).trap.bait_id).toBeNull();

  await ask("action/purchase/cheddar_cheese/2", { login_token });
  await ask("action/arm/cheddar_cheese", { login_token });
  expect(await hunt()).toMatch("active catchsuccess:");
  expect(await hunt()).toBe("active catchfailure: Steel Mouse");
});
