/*
 * Follows the mountain from the boulder through its rubble to the bosses and the lair. The shared
 * boulder stats stand at 60 percent, and slot gives the player the place for a charm without which
 * the boulder's health isn't shown. Tests tap and then compare request paths, or just look at what
 * a given percentage and charm draw.
 */
import { expect, test, vi } from "vitest";
import place from "#scenes/mountain";
import { settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sceneShown, sn_user_id, visit } from "./visit";

const slot = { charm_level_1_trinket_slot: 1 };
const boulder = { state: "boulder", boulder_percent: 60 };

test("a player without a slot for charms is told about them", async () => {
  const { page } = await visit("mountain", { stats: boulder });
  expect(textOf(page)).toContain("Visit Charm Shoppe");
  expect(page.querySelector(".health")).toBeNull();
});

// The taps depend on what is armed and owned. The armed power_trinket comes off although 0 are
// left, the weak one is owned and goes on, and the super one is not owned, so its tap sends
// nothing. Unlike in other places, the paths carry types and not ids.
test("a charm and a cheese are armed by their types, and taken off by the same tap", async () => {
  const { page } = await visit("mountain", {
    stats: boulder,
    bait: "brie_cheese",
    charm: "power_trinket",
    items: { ...slot, power_trinket: 0, weak_power_trinket: 2, brie_cheese: 4 },
  });
  for (const path of [
    "action/disarm/power_trinket",
    "action/arm/weak_power_trinket",
    "action/disarm/brie_cheese",
  ])
    answer(path, { user: { sn_user_id } });
  const tapCharm = (type: string) =>
    page.querySelector<HTMLElement>(`.suggestedThumbnail[data-type=${type}]`)?.click();
  tapCharm("power_trinket");
  tapCharm("weak_power_trinket");
  tapCharm("super_power_trinket");
  tap("Disarm");
  await settled();
  expect(requests.map(({ path }) => path)).toEqual([
    "action/disarm/power_trinket",
    "action/arm/weak_power_trinket",
    "action/disarm/brie_cheese",
  ]);
});

test("the rubble is claimed, and the lesser bosses come up", async () => {
  const { page } = await visit("mountain", {
    stats: { ...boulder, boulder_percent: 0, boulder_status: "can_claim" },
    items: slot,
  });
  // Only two mice have a record here. Slope Swimmer has none, yet stands between them under its
  // own name, while the others show their difficulty.
  const mice = { craggy_ore: { difficulty: "Tough" }, mountain: { difficulty: "Hard" } };
  answer("action/quest/mountain", {
    result: { rewards: [{ item: "power_trinket", qty: 5 }] },
    user: { sn_user_id, location_stats: { state: "bait", boulder_percent: 100, mice } },
  });
  tap("Claim");
  await vi.waitFor(() =>
    expect([...page.querySelectorAll("figcaption")].map(textOf)).toEqual([
      "Tough",
      "Slope Swimmer",
      "Hard",
    ]),
  );
});

// Blows grow with the charm from 1 to 3 and don't depend on how much boulder is left, so 1 percent
// still gets 3. At 0 percent there is nothing to strike: no blows, and no warning about a missing
// charm.
test.each<[charm: string, boulder_percent: number, blows: number, isWarned: boolean]>([
  ["none", 60, 0, true],
  ["weak_power_trinket", 60, 1, false],
  ["power_trinket", 60, 2, false],
  ["super_power_trinket", 1, 3, false],
  ["super_power_trinket", 0, 0, false],
  ["none", 0, 0, false],
])("%s at a boulder of %i percent", async (charm, boulder_percent, blows, isWarned) => {
  const { page } = await visit("mountain", {
    stats: { ...boulder, boulder_percent },
    items: slot,
    charm,
  });
  expect(page.querySelectorAll(".blow")).toHaveLength(blows);
  expect(page.querySelector(".charmWarningThumbnail") !== null).toBe(isWarned);
});

// The scene takes the percentage as it is, until 0 turns it into "lair". The const assertion keeps
// that word a literal type instead of widening it to string.
test.each([
  [100, 100],
  [59, 59],
  [0, "lair"],
] as const)("a boulder of %i percent is %s", async (boulder_percent, pass) => {
  const { page } = await visit("mountain", { stats: { ...boulder, boulder_percent }, items: slot });
  await sceneShown(page, place({ pass }));
});
