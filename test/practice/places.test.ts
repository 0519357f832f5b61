import { expect, test } from "vitest";
import { ask, getUser } from "./player";

test("a page opens with a place in any state, and asking again leaves it as the player made it", async () => {
  const page = 'location=winter_hunt_workshop&stats={"workshop":{"head":{"is_active":false}}}';
  const { location_stats } = await getUser(`${page}&opened=1`);
  expect(location_stats.workshop).toEqual({
    is_workshop_active: true,
    head: { is_active: false },
    torso: { is_active: false },
    limb: { is_active: true },
  });
  const { user } = await ask("action/travel/meadow");
  expect((await getUser(`${page}&opened=1`)).environment_id).toBe(user.environment_id);
  expect((await getUser(`${page}&opened=2`)).location_stats).toEqual(location_stats);
});

test("a quest can be played at its own place alone", async () => {
  const toggle = (quest: string) => ask(`action/quest/${quest}`, { action: "toggle_tonic" });
  await getUser("location=queso_plains");
  expect((await toggle("queso_river")).user.location_stats).toMatchObject({
    is_wild_tonic_active: true,
  });
  await ask("action/travel/windmill");
  expect((await toggle("queso_river")).error?.message).toBe("You can't do that here.");
});
