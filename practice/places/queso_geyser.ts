/*
 * Runs a loop of four states: collecting, corked, eruption and claim. Parts found while collecting
 * pay for a cork; catches under the cork build pressure, and the pressure reached decides the size
 * and length of the eruption. Catches during the eruption are noted in the nest until its hunts
 * run out, and claiming turns them into items and starts over. The hunted method picks one handler
 * from the state, while update derives the fields for display from pressure, nest and stock.
 */
import type {
  GeyserClaimRewards,
  QuesoGeyserLocationStats,
  WeaponTeaser,
} from "#models/locationStats/queso_geyser";
import { award } from "../award";
import type { Call } from "../call";
import { type PlaceHunt, place } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { BLENDS, drinkTonic, toggleTonic } from "./canyon";

/**
 * The extra state of this place, which claim needs to pay the loot for each mouse.
 */
interface Nest {
  /** The dragons that the player has caught since the last eruption: mouse id → number. */
  caught: Record<string, number>;
  dragon_slayer_teaser: WeaponTeaser;
}

/**
 * The handlers below work with the optional fields filled in, as first provides them.
 */
type Geyser = Required<QuesoGeyserLocationStats> & Nest;

const BARK = "cork_bark_crafting_item";
const DUST = "magic_cork_dust_stat_item";
const DRAGONS = ["fiery_hatchling", "kettle_dragon", "corkscrew_dragon"];
const SPICY = [
  "mild_queso_cheese",
  "medium_queso_cheese",
  "hot_queso_cheese",
  "flaming_queso_cheese",
  "queso_river_boss_cheese",
];
const TOP_PRESSURE = 400;

/** The weapon that the smith there would like to make. */
const dragon_slayer_teaser: WeaponTeaser = {
  header_text: "The Dragon Slayer",
  subheader_text: "Not for sale. Not yet.",
  hint_text: "He needs a scale of the dragon that sleeps under the geyser. She sleeps lightly.",
  help_image: "/images/item/wyrms_molar_weapon.svg",
  power: 7500,
  power_bonus: 0.2,
  luck: 24,
  attraction_bonus: 0.05,
};

/**
 * Builds one cork entry. The parts become a list of requirements that both update and build_cork
 * read; can_build is just a starting value that update replaces.
 */
const cork = (
  type: string,
  name: string,
  max_hunts: number,
  max_pressure: number,
  parts: Record<string, number>,
) => ({
  type,
  name,
  can_build: false,
  build_requirements: Object.entries(parts).map(([item_type, quantity]) => ({
    item_type,
    quantity,
  })),
  max_hunts,
  max_pressure,
});

/** The corks, which last a short time, so that one sitting is enough. */
const corks = {
  cork_basic: cork("cork_basic", "Basic Cork", 6, 60, { [BARK]: 15 }),
  cork_improved: cork("cork_improved", "Improved Cork", 9, 140, {
    [BARK]: 30,
    rubber_crafting_item: 5,
  }),
  cork_heavy: cork("cork_heavy", "Heavy Cork", 12, 260, {
    [BARK]: 60,
    rubber_crafting_item: 12,
    geyserite_crafting_item: 5,
  }),
  cork_sticky: cork("cork_sticky", "Sticky Cork", 15, TOP_PRESSURE, {
    [BARK]: 120,
    geyserite_crafting_item: 12,
    tungsten_crafting_item: 8,
  }),
};

/**
 * Builds one entry of the table of eruptions, where required_pressure is the least pressure that
 * reaches it.
 */
const eruption = (type: string, name: string, required_pressure: number, is_locked = false) => ({
  type,
  name,
  required_pressure,
  is_locked,
});

/**
 * Must stay in ascending order of pressure, because erupt takes the last entry reached and counts
 * the entries up to it.
 */
const eruptions = {
  eruption_tiny: eruption("eruption_tiny", "Tiny Eruption", 0),
  eruption_small: eruption("eruption_small", "Small Eruption", 40),
  eruption_medium: eruption("eruption_medium", "Medium Eruption", 120),
  eruption_large: eruption("eruption_large", "Large Eruption", 240),
  eruption_epic: eruption("eruption_epic", "Epic Eruption", 380),
};

/**
 * Starts the largest eruption that the pressure allows, with two hunts for each size reached. A
 * pressure of 130 passes 0, 40 and 120, so it gives a medium eruption of 6 hunts. The pressure
 * itself stays, and only the next cork sets it back to 0.
 */
function erupt(geyser: Geyser): void {
  const reached = Object.values(geyser.eruptions).filter(
    ({ required_pressure }) => required_pressure <= geyser.pressure,
  );
  const { type, name } = reached.at(-1) ?? eruptions.eruption_tiny;
  Object.assign(geyser, {
    state: "eruption",
    state_data: type,
    state_name: name,
    hunts_remaining: 2 * reached.length,
    caught: {},
  });
}

/** With the cork in, each catch raises the pressure, until it is enough or the hunts are over. */
function buildPressure(geyser: Geyser, { isCaught }: PlaceHunt, times: number): void {
  // The cork caps the pressure and so the eruption: cork_heavy stops at 260, enough for large but
  // not for epic, which needs 380. An unknown cork falls back to the top pressure.
  const { max_pressure = TOP_PRESSURE } = geyser.corks[geyser.state_data] ?? {};
  if (isCaught) geyser.pressure = Math.min(max_pressure, geyser.pressure + 20 * times);
  geyser.hunts_remaining -= 1;
  // Reaching the cap ends the wait early. With cork_basic, three catches at 20 each reach 60, and
  // the small eruption starts even with hunts left.
  if (geyser.hunts_remaining <= 0 || geyser.pressure >= max_pressure) erupt(geyser);
}

/** During the eruption, the loot of each catch waits in the nest. */
function fillNest(
  geyser: Geyser,
  { mouse, isCaught, chance, find }: PlaceHunt,
  times: number,
): void {
  if (isCaught && mouse) {
    geyser.nest_loot += times;
    // Counts mice, not loot: a tonic that raises times adds more to nest_loot, but claim pays by
    // this number.
    geyser.caught[mouse.mouse_id] = (geyser.caught[mouse.mouse_id] ?? 0) + 1;
    if (chance() < 0.1) find(DUST);
  }
  // Misses use up the eruption too, so it ends after a fixed number of hunts.
  geyser.hunts_remaining -= 1;
  if (geyser.hunts_remaining <= 0) geyser.state = "claim";
}

/** Finds what the next cork is made of. */
function collect({ chance, find }: PlaceHunt, times: number): void {
  find(BARK, 3 * times);
  if (chance() < 0.5) find("rubber_crafting_item");
  if (chance() < 0.25) find("geyserite_crafting_item");
  if (chance() < 0.2) find("tungsten_crafting_item");
}

/** Hands out the loot of the nest, and lists its mice. */
function claim(geyser: Geyser, call: Call, dusted: GeyserClaimRewards["dusted"] = []) {
  if (geyser.state !== "claim") refuse("The dragons are still at home.");
  // Built before the reset below, which empties the caught list that it reads. Three catches of
  // one mouse give 6 spice and 3 geyserite, plus 3 dragon scales if the wild tonic is on at the
  // time of the claim.
  const rewards: GeyserClaimRewards = {
    mice: Object.entries(geyser.caught).map(([id, caught]) => ({
      mouse_id: Number(id),
      caught,
      items: [
        { type: "flaming_spice_crafting_item", quantity: 2 * caught },
        { type: "geyserite_crafting_item", quantity: caught },
      ],
      wild_tonic_items: geyser.is_wild_tonic_enabled
        ? [{ type: "dragon_scale_crafting_item", quantity: caught }]
        : [],
    })),
    dusted,
  };
  const found = [
    ...(rewards.mice ?? []).flatMap(({ items = [], wild_tonic_items = [] }) => [
      ...items,
      ...wild_tonic_items,
    ]),
    ...dusted,
  ];
  // Awarded one entry at a time, since several mice and the dusted extras can repeat a type;
  // merged into one object, a later quantity would overwrite an earlier one.
  for (const { type, quantity } of found) award(call, { [type]: quantity });
  Object.assign(geyser, { state: "collecting", state_data: "", nest_loot: 0, caught: {} });
  return { rewards };
}

export const queso_geyser = place<QuesoGeyserLocationStats & Nest>({
  first: {
    state: "collecting",
    state_data: "",
    state_name: "",
    corks,
    pressure: 0,
    max_pressure: TOP_PRESSURE,
    pressure_gauge: { progress: 0 },
    hunts_remaining: 0,
    eruptions,
    nest_loot: 0,
    nest_loot_class: "",
    can_claim: false,
    dusted_loot_preview: [
      { slot: "common", thumb: "/images/item/flaming_spice_crafting_item.svg" },
      { slot: "common", thumb: "/images/item/ember_stone_crafting_item.svg" },
      { slot: "uncommon", thumb: "/images/item/magic_essence_craft_item.svg" },
    ],
    is_wild_tonic_enabled: false,
    blend_recipes: BLENDS,
    dragon_slayer_teaser,
    caught: {},
  },
  states: {
    corked: { state: "corked", state_data: "cork_heavy", pressure: 130, hunts_remaining: 5 },
    eruption: {
      state: "eruption",
      state_data: "eruption_large",
      state_name: "Large Eruption",
      hunts_remaining: 7,
      nest_loot: 4,
    },
    claim: { state: "claim", nest_loot: 11, is_wild_tonic_enabled: true },
  },
  supplies: {
    [BARK]: 34,
    rubber_crafting_item: 5,
    geyserite_crafting_item: 2,
    tungsten_crafting_item: 0,
    [DUST]: 0,
  },

  update(geyser, { player, world }) {
    const { pressure, nest_loot } = geyser;
    // A page that opens with a full nest needs mice that have filled it.
    if (nest_loot > 0 && Object.keys(geyser.caught).length === 0)
      geyser.caught = { [world.findMouse("kettle_dragon")?.mouse_id ?? 0]: nest_loot };
    for (const each of Object.values(geyser.corks))
      each.can_build = each.build_requirements.every(
        ({ item_type, quantity }) => owned(player, world.idOf(item_type)) >= quantity,
      );
    // Scales the pressure to a range of 0 to 180: 130 of 400 gives 58.5.
    geyser.pressure_gauge = { progress: Math.min(180, (180 * pressure) / TOP_PRESSURE) };
    // One class for every 4 pieces of loot, rounded up and capped at 5: 11 gives loot_3, and from
    // 17 on it stays at loot_5. An empty nest has no class.
    geyser.nest_loot_class = nest_loot > 0 ? `loot_${Math.min(5, Math.ceil(nest_loot / 4))}` : "";
    geyser.can_claim = geyser.state === "claim";
  },

  lure({ state, state_data }, { bait }) {
    // Bland cheese works only while collecting or waiting for the claim, and other cheeses that
    // are not spicy attract nothing at all.
    if (!SPICY.includes(bait))
      return bait === "bland_queso_cheese" && state !== "corked" && state !== "eruption"
        ? ["cork_sitter"]
        : [];
    if (state !== "eruption") return ["cork_sitter", "chip_dipper"];
    // The boss needs both its own cheese and the epic eruption; in a smaller one, that cheese
    // draws the ordinary dragons.
    const isBossThere = bait === "queso_river_boss_cheese" && state_data === "eruption_epic";
    return isBossThere ? ["queso_river_boss"] : DRAGONS;
  },

  hunted(geyser, hunt) {
    // The tonic is drunk only on a catch, so a miss uses none.
    const times = hunt.isCaught ? drinkTonic(geyser, hunt) : 1;
    // The branches exclude each other, so the hunt that sets off an eruption does not also fill
    // the nest. Catches made while a claim is waiting still collect parts.
    if (geyser.state === "corked") buildPressure(geyser, hunt, times);
    else if (geyser.state === "eruption") fillNest(geyser, hunt, times);
    else if (hunt.isCaught) collect(hunt, times);
  },

  quests: {
    queso_geyser: {
      build_cork(geyser, { player, world, form }) {
        const wanted = geyser.corks[form.text("cork_type")] ?? refuse("That fits no geyser.");
        // Stands before the payment, so a cork refused for lack of room costs no parts.
        if (geyser.state !== "collecting") refuse("There is no room for a cork.");
        for (const { item_type, quantity } of wanted.build_requirements)
          take(player, world.idOf(item_type), quantity);
        // The pressure left from the last eruption is cleared here; otherwise the new cork would
        // start partly or fully charged.
        Object.assign(geyser, {
          state: "corked",
          state_data: wanted.type,
          pressure: 0,
          hunts_remaining: wanted.max_hunts,
        });
      },
      toggle_wild_tonic: toggleTonic,
      claim: (geyser, call) => claim(geyser, call),
      claim_dusted(geyser, call) {
        // Dust is taken only when there is something to claim. In the other states claim refuses
        // below, and the dust is kept.
        if (geyser.state === "claim") take(call.player, call.world.idOf(DUST));
        return claim(geyser, call, [
          { type: "flaming_spice_crafting_item", quantity: 10 },
          { type: "magic_essence_craft_item", quantity: 3 },
        ]);
      },
    },
  },
});
