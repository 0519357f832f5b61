/*
 * Takes the geyser through its states, from collecting and building a cork to the eruption and the
 * claim. The state decides which bait is welcome and which panel can be tapped. The tests then
 * check that a request is sent only when the player has the needed bark or dust, or a store order
 * for dust succeeds.
 */
import { expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import type { PurchaseOptions } from "#core/PurchaseManager";
import { globals } from "#globals";
import { donationRewards } from "../../../practice/catalogue/donationRewards";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

const DISLIKED = "Mice here don't like this cheese!";
const DRACONIC = "Arm a Draconic Trap in this area!";

// Welcome bait changes with the state: the bland cheese suits collecting and claim, the boss
// cheese suits the eruption. Here an empty bait is disliked too, unlike at the river.
test.each<[state: string, bait: string, words: string]>([
  ["collecting", "bland_queso_cheese", DRACONIC],
  ["claim", "bland_queso_cheese", DRACONIC],
  ["corked", "bland_queso_cheese", DISLIKED],
  ["eruption", "bland_queso_cheese", DISLIKED],
  ["collecting", "", DISLIKED],
  ["collecting", "brie_cheese", DISLIKED],
  ["eruption", "queso_river_boss_cheese", DRACONIC],
])("%s with %s armed: %s", async (state, bait, words) => {
  const { page } = await visit("queso_geyser", { bait, stats: { state } });
  expect(textOf(page.querySelector(".advice"))).toBe(words);
});

const corks = {
  cork_basic: {
    type: "cork_basic",
    name: "Basic Cork",
    can_build: true,
    build_requirements: [{ item_type: "cork_bark_crafting_item", quantity: 5 }],
    max_hunts: 6,
    max_pressure: 60,
  },
};

// The shown count stops at the requirement, so 7 pieces of bark still read "5/5".
test.each([
  [7, "5/5", "gold"],
  [5, "5/5", "gold"],
  [3, "3/5", "disabled"],
])("with %i pieces of bark a cork shows %s and is %s", async (bark, count, look) => {
  answer("action/quest/queso_geyser", {});
  const items = { cork_bark_crafting_item: bark };
  const { page } = await visit("queso_geyser", { stats: { state: "collecting", corks }, items });
  expect(textOf(page.querySelector(".cork .count"))).toBe(count);
  tap("Basic Cork");
  expect(boxes.at(-1)?.buttonClassName).toContain(look);
  // Without enough bark the test ends here, as a disabled button isn't to be pressed.
  if (look === "disabled") return;
  boxes.at(-1)?.buttonCallback?.(() => {});
  await settled();
  expect(requests.at(-1)?.fields).toEqual({ action: "build_cork", cork_type: "cork_basic" });
});

test("the largest eruption stands on top; the pressure tells which are reached", async () => {
  // The entries are given from smallest to largest, so the page has to turn them round to put the
  // largest on top.
  const eruptions = Object.fromEntries(
    [
      ["Tiny Eruption", 0],
      ["Medium Eruption", 120],
      ["The Big One", 300],
    ].map(([name, required_pressure]) => [
      name,
      { type: "", name, required_pressure, is_locked: name === "The Big One" },
    ]),
  );
  const stats = { state: "corked", state_data: "gone", corks, eruptions, pressure: 120 };
  const { page } = await visit("queso_geyser", { stats });
  // Reaching the exact pressure counts: 120 of 120 is "reached". The word "Eruption" is dropped
  // from a name, while "The Big One" stays whole.
  expect(
    [...page.querySelectorAll(".eruptions li")].map(row => [textOf(row), row.className.trim()]),
  ).toEqual([
    ["The Big One 300 kPa", "locked"],
    ["Medium 120 kPa", "reached"],
    ["Tiny 0 kPa", "reached"],
  ]);
});

/** Taps "Dust" to get more out of the nest; `order` is the result in the phone's store. */
async function dust(quantity: number, isPhone: boolean, order?: keyof PurchaseOptions) {
  answer("action/quest/queso_geyser", {});
  vi.spyOn(Client, "isiOS").mockReturnValue(isPhone);
  // The stub settles an order at once by calling the one callback named by `order`. With no order
  // given it stands for a cancelled one.
  const purchase = (options: PurchaseOptions) => (options[order ?? "cancelled"] as () => void)?.();
  Object.assign(globals, { purchaseManager: { purchase } });
  await visit("queso_geyser", {
    stats: { state: "claim", can_claim: true },
    items: { magic_cork_dust_stat_item: quantity },
  });
  // The rewards are put into the collection before the tap, because the claim box is opened by it.
  globals.objectFactory.objectCollectionMapping.donation_rewards?.reset(donationRewards);
  tap("Claim");
  const box = boxes.at(-1);
  // Acts as a player would: a disabled button is left alone, so an empty request list may mean
  // that no order was even tried.
  if (!box?.buttonClassName?.includes("disabled")) box?.buttonCallback?.(() => {});
  await settled();
  return requests.map(({ fields }) => fields.action);
}

// Owned dust is used without a store. With none, a claim needs both a phone and a successful
// order; the second row has "success" but no phone, so nothing is sent.
test.each<[...Parameters<typeof dust>, sent: string[]]>([
  [1, false, undefined, ["claim_dusted"]],
  [0, false, "success", []],
  [0, true, "success", ["claim_dusted"]],
  [0, true, "error", []],
  [0, true, "cancelled", []],
])(
  "with %i dust, on a phone: %s, the order ends with %s: %j",
  async (count, isPhone, order, sent) => {
    expect(await dust(count, isPhone, order)).toEqual(sent);
  },
);
