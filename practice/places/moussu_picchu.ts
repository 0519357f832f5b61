/*
 * Tracks two elements, wind and rain, whose percentages rise when a mouse is caught with the
 * matching cheese and otherwise fall, unless the torch is lit. When both reach 80 there is a
 * storm, and dragonvine cheese then attracts dragons in lure. After each hunt, hunted burns fuel
 * first, then replaces both elements and hands out loot according to the mouse or the cheese.
 */
import type {
  MoussuPicchuElement,
  MoussuPicchuLocationStats,
} from "#models/locationStats/moussu_picchu";
import { place, times } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";

const FUEL = "tiki_fuel_stat_item";
const CHEESES = { wind: "wind_cheese", rain: "rain_cheese" } as const;
const DRAGONS = ["kettle_dragon", "corkscrew_dragon"];
const ELEMENTS = ["wind", "rain"] as const;

/**
 * The lower bounds are inclusive: 35 is medium, 80 is high, and only 100 is max.
 */
const levelOf = (percent: number): string =>
  percent >= 100 ? "max" : percent >= 80 ? "high" : percent >= 35 ? "medium" : "low";

const at = (percent: number, direction = "down"): MoussuPicchuElement => ({
  percent,
  direction,
  level: levelOf(percent),
});

/** An element after a hunt. A catch with its own cheese feeds it, and a lit fire keeps it as it is. */
function change(percent: number, isFed: boolean, isLit: boolean): MoussuPicchuElement {
  // Feeding is checked before the fire, so a lit torch does not block a rise but enlarges it. From
  // 84, a fed element reaches 96 unlit and 100 lit; unfed, it falls to 80 or stays at 84.
  if (isFed) return at(Math.min(100, percent + (isLit ? 20 : 12)), "up");
  return isLit ? at(percent, "down_locked") : at(Math.max(0, percent - 4));
}

/**
 * Both elements must reach 80. A missing percentage becomes NaN, which fails the comparison, so it
 * counts as no storm.
 */
const isStorm = ({ elements }: Required<MoussuPicchuLocationStats>): boolean =>
  ELEMENTS.every(name => Number(elements[name]?.percent) >= 80);

export const moussu_picchu = place<MoussuPicchuLocationStats>({
  first: { elements: { wind: at(20), rain: at(84, "up") }, is_torch_active: false },
  states: {
    calm: { elements: { wind: at(0), rain: at(0) } },
    storm: {
      elements: { wind: at(90, "up"), rain: at(100, "down_locked") },
      is_torch_active: true,
    },
  },
  supplies: {
    [FUEL]: 12,
    glowing_gruyere_cheese: 40,
    wind_cheese: 15,
    rain_cheese: 0,
    wind_cheese_potion: 0,
    rain_cheese_potion: 2,
    dragonvine_cheese: 4,
    arcanevine_crafting_item: 9,
    shadowvine_crafting_item: 24,
  },

  lure(city, { bait, locals }) {
    const others = locals.filter(type => !DRAGONS.includes(type));
    if (bait !== "dragonvine_cheese") return others;
    // The result holds three kettle dragons and one corkscrew dragon. Without a storm this cheese
    // draws nothing, not even the other mice.
    return isStorm(city) ? times(2, "kettle_dragon").concat(DRAGONS) : [];
  },

  hunted(city, { player, world, mouse, isCaught, bait, chance, find }) {
    const fuel = world.idOf(FUEL);
    // Decided before the fuel is taken, so the last unit still counts for this hunt. The torch
    // goes out on the next one, when none is left.
    const isLit = city.is_torch_active && owned(player, fuel) > 0;
    if (isLit) take(player, fuel);
    city.is_torch_active = isLit;
    for (const name of ELEMENTS) {
      const isFed = isCaught && bait === CHEESES[name];
      city.elements[name] = change(Number(city.elements[name]?.percent), isFed, isLit);
    }
    if (!isCaught || !mouse) return;
    if (DRAGONS.includes(mouse.type)) find("dragon_scale_crafting_item");
    else if (bait === "wind_cheese") find("arcanevine_crafting_item", 2);
    else if (bait === "rain_cheese") find("shadowvine_crafting_item", 2);
    else if (bait === "glowing_gruyere_cheese")
      find(chance() < 0.5 ? "wind_cheese_potion" : "rain_cheese_potion");
  },

  quests: {
    moussu_picchu: {
      toggle_torch(city, { player, world }) {
        // Only lighting needs fuel; a burning torch can be put out with an empty stock.
        if (!city.is_torch_active && owned(player, world.idOf(FUEL)) === 0)
          refuse("The bowl is dry.");
        city.is_torch_active = !city.is_torch_active;
      },
    },
  },
});
