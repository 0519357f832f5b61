/*
 * Makes the status texts for the places of the kingdom. Some entries work from the player's
 * inventory alone and take the user directly; the others go through told, which supplies the
 * place's record and covers its absence. Within an entry the checks run in a fixed order and the
 * first match wins, so moving one changes what players see. Texts made with line turn undefined
 * when a value is missing, which gives the place the default face.
 */
import { globals } from "#globals";
import { readHarbour } from "#models/locationStats/harbour";
import { readIceberg } from "#models/locationStats/iceberg";
import { readMousoleum } from "#models/locationStats/mousoleum";
import { readPollutionOutbreak } from "#models/locationStats/pollution_outbreak";
import { readSeasonalGarden } from "#models/locationStats/seasonal_garden";
import { readSunkenCity } from "#models/locationStats/sunken_city";
import { readTownOfDuvidaz } from "#models/locationStats/town_of_duvidaz";
import { readWindmill } from "#models/locationStats/windmill";
import { readZugzwangTower } from "#models/locationStats/zugzwang_tower";
import { getPhaseName, isAtGeneral } from "#models/places/iceberg";
import {
  BLUE_PULSE,
  baitOf,
  countOf,
  type Faces,
  GREEN_PULSE,
  GREEN_PULSE_ONCE,
  line,
  nameOf,
  RED_PULSE,
  thousands,
  told,
} from "#views/area_progress/face";

/**
 * The speed from which the windmill counts as fixed; 61 itself is included.
 */
const WINDMILL_FIXED = 61;
/**
 * A season code that isn't listed here leaves the first line empty, and the tower's line still
 * shows.
 */
const SEASONS: Record<string, string> = { sg: "Spring", sr: "Summer", fl: "Fall", wr: "Winter" };

export const kingdom: Faces = {
  balacks_cove: user => {
    // Counts come from the inventory, so an item that the player lacks is still listed with its
    // number.
    const count = (item: string, name: string) => ({
      item,
      text: `${name}: ${countOf(user, item)}`,
    });
    return {
      lines: [],
      marks: [
        count("raisins_of_wrath", "Raisins"),
        count("bottled_up_rage_crafting_item", "Bottles"),
        count("pinch_of_annoyance_crafting_item", "Pinches"),
      ],
    };
  },

  forbidden_grove: user => ({
    lines: [`Runes Collected: ${countOf(user, "rune_craft_item")}`],
    item: "rune_craft_item",
  }),

  harbour: told(readHarbour, ({ status, can_claim_status }) => {
    // Keyed by the ship's status. A search that has started has two texts, depending on whether
    // the booty can be claimed.
    const words = {
      noShip: "Capture the Pirate Mouse!",
      canBeginSearch: "Search for the Pirate Crew!",
      searchStarted: can_claim_status === "active" ? "Claim Booty!" : "Capture the Pirate Crew!",
    };
    // Without a status the line is undefined, and the place gets the default face.
    return { lines: [status && words[status]] };
  }),

  iceberg: told(readIceberg, ({ user_progress: feet, in_bonus_zone }) => {
    const phase = getPhaseName(feet, in_bonus_zone);
    // Three cases around the end: 1801 feet gives "1800+ feet", exactly 1800 gives the phase
    // alone, and so does 0. They stand before the check for a general, so they win over it.
    if (feet > 1800) return { lines: [phase, "1800+ feet"], className: "icy" };
    if (feet === 1800 || feet === 0) return { lines: [phase], className: "icy" };
    if (isAtGeneral(feet))
      return { lines: [phase, "At a General!"], className: "icy textPulseBlue" };
    // The singular is used for exactly 1; 2 gives "2 feet".
    return { lines: [phase, feet === 1 ? "1 foot" : `${feet} feet`], className: "icy" };
  }),

  laboratory: user => {
    const cheese = "radioactive_blue_cheese";
    // Owning the cheese isn't enough for the call to catch the mouse; it must also be the armed
    // bait. If it is owned but not armed its count is shown, and if there is none, the potion's.
    const hasCheese = user.getInventory().hasItemByType(cheese);
    if (hasCheese && baitOf(user) === cheese) return { lines: ["Catch the Monster Mouse!"] };
    const item = hasCheese ? cheese : "radioactive_blue_cheese_potion";
    return { lines: [line`${nameOf(item)}: ${countOf(user, item)}`], item };
  },

  mousoleum: told(readMousoleum, (stats, user) => {
    const { wall_health, max_wall_health, wall_cost_quantity } = stats;
    // While the barricade stands, its health is all that is told. The cost and the pieces matter
    // once it is down.
    if (wall_health > 0)
      return {
        lines: [`Barricade Hp: ${wall_health}/${max_wall_health}`],
        progress: [wall_health, max_wall_health],
      };
    // This has to come before the comparison: a null cost would count as 0 there, and the place
    // would call for building with no pieces at all.
    if (wall_cost_quantity == null) return undefined;
    const item = "mousoleum_wall_stat_item";
    const walls = countOf(user, item);
    // Having exactly the cost is enough: with a cost of 30, 30 pieces say "Build Barricade!" and
    // 29 show the count.
    if (walls >= wall_cost_quantity) return { lines: ["Build Barricade!"], item };
    return { lines: [line`${nameOf(item)}: ${walls}`], item };
  }),

  pollution_outbreak: told(readPollutionOutbreak, ({ pollution, max_pollutinum }, user) => {
    // Without pollution data the place falls back to the default face.
    if (!pollution) return undefined;
    const item = "crude_pollutinum_stat_item";
    // The amount comes from the inventory and the top from the place's record, and both feed the
    // text and the bar.
    const collected = countOf(user, item);
    return {
      lines: [`Pollutinum Collected: ${collected}/${max_pollutinum}`],
      progress: [collected, max_pollutinum],
      className: GREEN_PULSE,
      item,
    };
  }),

  seasonal_garden: told(readSeasonalGarden, ({ season, amplifier, max_amplifier }) => ({
    lines: [SEASONS[season ?? ""] ?? "", `Tower Amplifier ${amplifier}%`],
    progress: [amplifier, max_amplifier],
    className: amplifier === max_amplifier ? GREEN_PULSE_ONCE : "",
  })),

  sunken_city: told(readSunkenCity, ({ is_diving, distance_traveled }, user) => {
    const item = "oxygen_stat_item";
    const oxygen = `${thousands(countOf(user, item))} O₂`;
    // On the docks there is no distance to tell. The oxygen is shown in both cases, but second,
    // after where the player is.
    if (!is_diving) return { lines: ["Sunken City Docks", oxygen], item };
    const way = `Underwater (${thousands(distance_traveled)}m)`;
    return { lines: [way, oxygen], className: "icy deep", item };
  }),

  town_of_duvidaz: told(readTownOfDuvidaz, ({ status, mouse_type }) => {
    if (status === "no_bounty")
      return {
        lines: ["New Bounty Available"],
        className: `newBountyAvailable ${GREEN_PULSE}`,
      };
    // An accepted bounty without a mouse type has an undefined line, so the default face appears
    // instead of a bounty without its picture.
    if (status === "accepted")
      return {
        lines: [mouse_type ? "Current Bounty" : undefined],
        className: "currentBounty",
        mouse: mouse_type,
      };
    if (status === "claimable")
      return {
        lines: ["Claim Bounty Reward!"],
        className: `claimBountyReward ${GREEN_PULSE}`,
      };
    // Any status other than the three above ends here, a missing one included.
    return { lines: ["All Bounties Claimed"] };
  }),

  windmill: told(readWindmill, ({ has_quest_data, speed }, user) => {
    if (!has_quest_data) return { lines: ["Take on the Windmill Quest!"], className: BLUE_PULSE };
    const item = "flour_stat_item";
    const flour = countOf(user, item);
    const limit = globals.objectFactory.getItem(item)?.get("max_inventory_quantity");
    // Tested before the flour limit, so a fixed windmill never shows the warning about full flour.
    if (speed >= WINDMILL_FIXED) return { lines: ["Windmill", "Fixed!", `Flour: ${flour}`], item };
    // Without a known limit the warning is skipped and the plain count and speed are shown.
    // Reaching the limit exactly is enough to trigger it.
    if (limit && flour >= limit)
      return { lines: ["Flour maxed! Buy some Grilled Cheese!"], className: RED_PULSE, item };
    return { lines: ["Windmill", `Flour: ${flour}`, `Speed: ${speed}`], item };
  }),

  zugzwang_tower: told(readZugzwangTower, ({ amplifier, max_amplifier }) => ({
    lines: [`Tower Amplifier ${amplifier}%`],
    progress: [amplifier, max_amplifier],
    className: amplifier === max_amplifier ? GREEN_PULSE_ONCE : "",
  })),
};
