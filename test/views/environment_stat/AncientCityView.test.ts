/*
 * Tests the page of the ancient city through its stealth meter, its boss, its lair and the button
 * of the thief's base. Each test visits the place with chosen stats and items, then reads the
 * page, the box that a click opens or the last request sent.
 */
import { expect, test } from "vitest";
import { findItem } from "../../../practice/catalogue/find";
import { boxText, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

/**
 * With 3 of 5 catches made, the boss is 5 - 3 = 2 catches away. Tests spread this object and
 * change single fields.
 */
const FEALTY = {
  district_type: "y",
  district_tier: 3,
  catches_required: 5,
  progress: 3,
};

const open = (stats: object, items = {}) => visit("ancient_city", { stats, items });

// The limit is inclusive: 0.15 is low, 0.16 is not. With an initial stealth of 0 the part must be
// "0", not the NaN of 0 / 0, and does not count as low.
test.each([
  [15, 100, "0.15", true],
  [16, 100, "0.16", false],
  [0, 0, "0", false],
])("stealth %i of %i", async (stealth_remaining, stealth_initial, part, isLow) => {
  const { page } = await open({ ...FEALTY, stealth_remaining, stealth_initial });
  const meter = page.querySelector<HTMLElement>(".stealth");
  expect(meter?.style.getPropertyValue("--part").trim()).toBe(part);
  expect(page.querySelector(".alertLevelButton.inviting") !== null).toBe(isLow);
});

test.each<[object, boss: string, prize: string, box: string]>([
  [FEALTY, "Arrives in 2 catches", "not available", "at least 5 mice"],
  [{ ...FEALTY, progress: 4 }, "Arrives in 1 catch", "not available", "at least 5 mice"],
  [{ ...FEALTY, progress: 5 }, "On the scene!", "Available!", "All you need to do now"],
  [
    { ...FEALTY, progress: 9, has_caught_boss: true },
    "Caught!",
    "not available",
    "Congratulations, you caught a Manaforge Weapon Master",
  ],
  [{ ...FEALTY, district_tier: 2 }, "Not in this district!", "not available", "right district"],
  [
    { ...FEALTY, district_type: "t" },
    "Not in this district!",
    "not available",
    "a Fealty district of the highest level",
  ],
])("the boss of %j", async (stats, boss, prize, box) => {
  const { page } = await open(stats);
  const [cell] = page.querySelectorAll<HTMLElement>(".bossContainer");
  const plate = page.querySelector<HTMLElement>("[data-itemtype=infused_plate_crafting_item]");
  expect(textOf(cell?.querySelector("small"))).toBe(boss);
  expect(textOf(plate?.querySelector("small"))).toBe(prize);
  // Boss and prize open a box with the same text.
  for (const each of [cell, plate]) {
    each?.click();
    expect(boxText()).toContain(box);
  }
});

test("in the lair nothing counts but the minotaur", async () => {
  // The thief's base is owned here, so its absence below is due to the lair.
  const lair = { district_type: "n", progress: 7, boss_status: "enraged" } as const;
  const { page } = await open(lair, { thief_base: 1 });
  expect(page.querySelector<HTMLElement>(".strength")?.style.getPropertyValue("--part")).toContain(
    "0.3",
  );
  expect(textOf(page.querySelector(".moods .active"))).toBe("Enraged");
  expect(page.querySelector(".stealth, .thiefBase")).toBeNull();
});

const ARM_BASE = `action/arm/${findItem("thief_base")?.item_id}`;

// An unarmed base is armed first; an armed one in heist mode sends the quest action.
test.each<[object, path: string]>([
  [{}, ARM_BASE],
  [{ is_thief_base_armed: true, is_heist_mode: true }, "action/quest/ancient_city"],
])("the thief's base, when %j", async (mode, path) => {
  answer(path, {});
  const { page } = await open({ ...FEALTY, ...mode }, { thief_base: 1 });
  page.querySelector<HTMLElement>(".thiefBaseButton")?.click();
  await settled();
  expect(requests.at(-1)?.path).toBe(path);
});
