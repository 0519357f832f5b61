/*
 * Drives the floating islands page through its real buttons and checks what the player is told and
 * what reaches the server. Each test opens the page with a made-up site or state, then reads the
 * page itself, the recorded message boxes or the recorded requests. Boxes and requests are lists
 * that grow during a test, so the code looks at the last entry for the effect of the latest tap.
 * Refusals are told apart from confirmations by the label of the box's button and by whether a
 * request follows.
 */
import { render } from "lit-html";
import { expect, test } from "vitest";
import { oculusFrame } from "#views/environment_stat/FloatingIslandsUtil";
import { findItem } from "../../../practice/catalogue/find";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

/**
 * The site is merged over an arcane island, so a test names just the fields it cares about. The
 * state is spread last and whole: one that brings its own stats would replace the site instead of
 * adding to it.
 */
const onIsland = (site: object, state: object = {}) =>
  visit("floating_islands", {
    stats: { hunting_site_atts: { island_type: "arcane_island", ...site } },
    ...state,
  });

/**
 * A box may hold a lit template instead of a plain string, so the message is rendered into a
 * detached paragraph before its text is read.
 */
const message = (): string | undefined => {
  const place = document.createElement("p");
  render(boxes.at(-1)?.message, place);
  return textOf(place);
};

// The frame changes at levels 2, 4, 7 and 9, so the steps are not evenly spaced: 6 still has frame
// 2, while 7 has frame 3. Nothing is added beyond 9, as 12 shows.
test("the oculus has a richer frame from certain levels on", () => {
  expect([0, 1, 2, 3, 4, 6, 7, 8, 9, 12].map(oculusFrame)).toEqual([0, 0, 1, 1, 2, 2, 3, 3, 4, 4]);
});

/**
 * A bait that the catalogue doesn't find becomes id 0, whereas an unknown weapon would leave its
 * id undefined. The first row of the next table uses this to have no bait armed.
 */
const trapOf = (weapon: string, bait = "") => ({
  user: {
    trap: { weapon_id: findItem(weapon)?.item_id, bait_id: findItem(bait)?.item_id ?? 0 },
  },
});
const PIRATES = { activated_island_mod_types: ["sky_pirates"] };

// The missing bait is told before the wrong weapon, as the first row has both faults. The power
// type sent is arcn in every row, so the Law Isle row shows that the advice takes its word from
// the island's name; without a name there is no advice. With the pirates' mod active, a weapon of
// the wrong type is no longer complained of.
test.each<[site: object, weapon: string, bait: string, words: string]>([
  [{ island_name: "Arcane Isle" }, "phscl", "", "No bait armed!"],
  [{ island_name: "Arcane Isle" }, "phscl", "sky_cheese", "Arm an Arcane Trap in this area!"],
  [{ island_name: "Law Isle" }, "phscl", "sky_cheese", "Arm a Law Trap in this area!"],
  [{ island_name: "Arcane Isle" }, "arcn", "sky_cheese", ""],
  [{ island_name: "" }, "phscl", "sky_cheese", ""],
  [{ island_name: "Arcane Isle" }, "arcn", "sky_pirate_cheese", "only effective when Sky Pirate"],
  [{ island_name: "Arcane Isle", ...PIRATES }, "phscl", "sky_pirate_cheese", ""],
  [{ island_name: "Arcane Isle", ...PIRATES }, "phscl", "sky_cheese", ""],
])("on %j with a trap of %s and %s", async (site, power, bait, words) => {
  // The table gives a power type, not a weapon: arcn picks the wands, and anything else the spring
  // weapon.
  const weapon = power === "arcn" ? "quarrelling_wands_weapon" : "high_tension_spring_weapon";
  const { page } = await onIsland(
    { island_power_type: "arcn", ...site },
    trapOf(weapon, bait) as object,
  );
  const advice = textOf(page.querySelector(".advice")) ?? "";
  // Every string contains the empty string, so a row that expects silence needs the strict
  // comparison; toContain would pass with any advice at all.
  if (words) expect(advice).toContain(words);
  else expect(advice).toBe("");
});

/**
 * Spread into the rows below, where later fields win: a row can add a defeat to this encounter or
 * combine it with the kind of island.
 */
const MET = { has_encountered_enemy: true, has_enemy: true, enemy: { name: "Gale" } };
const VAULT = { is_vault_island: true };
const HIGH = { is_high_tier_island: true };

// The last column is the label of the box's button, and OK marks a refusal. A high tier decides
// the wording even on a vault island, as the row with both shows. The two rows with hunts
// remaining guard the plural: 1 hunt, but 0 hunts.
test.each<[button: string, site: object, words: string, leaves: string]>([
  ["Retreat", {}, "cannot leave this island until the Warden", "OK"],
  ["Retreat", HIGH, "this island until the Paragon", "OK"],
  ["Retreat", VAULT, "cannot leave the Sky Palace until the Empyrean Empress", "OK"],
  ["Retreat", { ...VAULT, ...HIGH }, "this island until the Paragon", "OK"],
  ["Retreat", MET, "have to face this warden again", "Retreat"],
  ["Retreat", { ...MET, ...VAULT }, "abandon your Sky Palace expedition", "Retreat"],
  [
    "Depart",
    { ...MET, has_defeated_enemy: true, hunts_remaining: 1 },
    "another 1 hunt in",
    "Depart",
  ],
  [
    "Depart",
    { ...MET, has_defeated_enemy: true, hunts_remaining: 0 },
    "another 0 hunts in",
    "Depart",
  ],
  ["Depart", { ...MET, ...HIGH, has_defeated_enemy: true }, "encounter a new paragon", "Depart"],
  ["Depart", { has_encountered_enemy: true, enemy: null }, "no enemy to defeat", "Depart"],
])("%s from %j", async (button, site, words, leaves) => {
  answer("action/quest/floating_islands", {});
  await onIsland(site);
  tap(button);
  expect(message()).toContain(words);
  expect(boxes.at(-1)?.buttonText).toBe(leaves);
  // Confirms the box as a player would, with an empty function for the argument the callback
  // takes. A refusal has nothing to send, so the list of requests must still be empty afterwards.
  boxes.at(-1)?.buttonCallback?.(() => {});
  await settled();
  // Depart and Retreat differ in their words alone; both send the action retreat. Comparing the
  // whole list also catches a request sent twice.
  expect(requests.map(({ fields }) => fields.action)).toEqual(leaves === "OK" ? [] : ["retreat"]);
});

/**
 * The extra fields come last, so a panel can take back its rewards, as the loot cache below does.
 */
const panel = (type: string, more: object) => ({
  type,
  name: type,
  has_rewards: true,
  rewards: [{ name: "Ore", thumb: "" }],
  sign: "x",
  ...more,
});

test("the mods of an island: those explored, those lost, and all loot boosted by a cache", async () => {
  // With 10 hunts for each mod, a progress of 20 is exactly two mods' worth, which puts the bezel
  // check below right on a boundary.
  const { page } = await onIsland({
    island_progress: 20,
    num_hunts_per_mod: 10,
    island_mod_panels: [
      panel("loot_cache", { is_complete: true, has_rewards: false, rewards: [] }),
      panel("ore_bonus", { is_active: true, pips: [{ owner: "player", has_changed: true }, {}] }),
      panel("no_such_mod", { is_failed: true, pips: [{ owner: "enemy" }] }),
    ],
  });
  const slots = [...page.querySelectorAll(".modSlot")];
  // The state is read as the second word of the class name, so the order in which the view writes
  // its classes matters here.
  expect(slots.map(slot => slot.className.split(" ")[1])).toEqual([
    "completed",
    "active",
    "defeated",
  ]);
  // At 20 hunts the second reward is reached, and not passed.
  expect(slots.map(slot => slot.matches(".showBezel"))).toEqual([true, false, false]);
  // The completed cache boosts the loot of the other two, the lost one included. It has no rewards
  // of its own, so nothing in its slot can be marked.
  expect(slots.map(slot => slot.querySelector(".boosted") !== null)).toEqual([false, true, true]);
  // One match is the player's changed pip and the other the enemy's. The pip without an owner must
  // match neither, or there would be three.
  expect(page.querySelectorAll(".pips .player.hasChanged, .pips .enemy")).toHaveLength(2);

  const open = () => textOf(page.querySelector(".modTip h3"));
  // The first panel is skipped. A tap on another panel swaps the tip, and a second tap on the same
  // one closes it, which is why lost is clicked twice.
  const [, ore, lost] = page.querySelectorAll<HTMLElement>(".modPanel");
  ore?.click();
  expect(open()).toBe("ore_bonus Lvl. 1");
  lost?.click();
  expect(open()).toBe("no_such_mod Lvl. 1");
  lost?.click();
  expect(open()).toBeUndefined();
});

test("without bottled wind the switch sends nothing, and tells where there is more", async () => {
  answer("action/quest/floating_islands", {});
  const switchFuel = async (bottles: number) => {
    // The helper runs twice in one test, so whatever the first visit left in the document is
    // cleared before the second.
    document.body.replaceChildren();
    const { page } = await onIsland(
      { is_fuel_enabled: true },
      { items: { bottled_wind_stat_item: bottles } },
    );
    page.querySelector<HTMLElement>(".fuelButton")?.click();
    await settled();
  };
  // The empty stock has to come first: the check for no requests would fail once the second call
  // has sent its own.
  await switchFuel(0);
  expect(requests).toEqual([]);
  expect(boxes.at(-1)?.buttonText).toBe("Buy More");
  await switchFuel(1);
  expect(requests.at(-1)?.fields.action).toBe("toggle_fuel");
});

const PAD = { hunting_site_atts: { island_type: "launch_pad_island" } };

// The licence is asked for before the upgrade. The last two rows have the upgrade and no licence,
// and neither is asked for any more. Fuel changes just the look: 4 of the 5 needed opens no titled
// box, and neither does 5.
test.each<[airship: object, items: Record<string, number>, look: string, title: string]>([
  [{}, {}, "disabled", "License needed."],
  [{}, { high_altitude_license_stat_item: 1 }, "disabled", "Upgrade needed."],
  [{ has_sky_vault_upgrade: true }, { airship_rocket_fuel_stat_item: 4 }, "", ""],
  [{ has_sky_vault_upgrade: true }, { airship_rocket_fuel_stat_item: 5 }, "enoughFuel", ""],
])("the door to the palace with %j and %j", async (airship, items, look, title) => {
  // The completed adventure is added after the row's items, so no row can remove it. The next test
  // leaves it out, together with the airship, and finds no door.
  const { page } = await visit("floating_islands", {
    stats: { ...PAD, airship, sky_gate_data: { min_num_rocket_fuel: 5 } },
    items: { ...items, complete_floating_islands_adv: 1 },
  });
  const door = page.querySelector<HTMLElement>(".palaceButton");
  // The whole class name is compared, so a door without a special look keeps the space at its end.
  expect(door?.className).toBe(`door palaceButton ${look}`);
  door?.click();
  expect(boxes.at(-1)?.title ?? "").toBe(title);
});

test("a player who doesn't know of the palace finds no door to it, and secrets in the satchel", async () => {
  const { page } = await visit("floating_islands", {
    stats: {
      ...PAD,
      hud_bag: {
        item_types: ["sky_cheese", "airship_rocket_fuel_stat_item"],
        sky_palace_item_types: ["airship_rocket_fuel_stat_item"],
      },
    },
    items: { airship_rocket_fuel_stat_item: 3 },
  });
  // Three pieces of fuel are owned, yet the satchel shows the cheese as its one link and the fuel
  // as a secret: knowing of the palace counts here, not the stock.
  expect(page.querySelector(".palaceButton")).toBeNull();
  expect(page.querySelectorAll(".satchel a")).toHaveLength(1);
  expect(page.querySelectorAll(".secret")).toHaveLength(1);
});

test("a cheese is crafted at its own price, two at a time at that of the pack", async () => {
  const { page } = await visit("floating_islands", {
    stats: { ...PAD, shop: { bait: { pirate_cheese_pack_small_convertible: { cost: 20 } } } },
    user: { gold: 100 },
  });
  page.querySelector<HTMLElement>(".craftButton.pirateCheese")?.click();
  // Taken before the main button is pressed, because that opens another box, and the last entry of
  // the list would then no longer be the one with the choice.
  const [single] = boxes.at(-1)?.extraButtons ?? [];
  boxes.at(-1)?.buttonCallback?.(() => {});
  expect(textOf(boxes.at(-1)?.view?.render().element)).toContain("20");
  // The server has no price for a single one.
  single?.buttonCallback?.(() => {});
  expect(boxes.at(-1)?.title).toBe("Oops!");
});
