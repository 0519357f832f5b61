/*
 * Builds the small progress summary for each of a group of locations, keyed by location name. An
 * entry is either a plain function of the user or a maker wrapped by told, which pairs a stats
 * reader with a function that gets those stats and, where needed, the user. Each yields a face:
 * text lines, plus optional item marks, a progress pair, a class name and a linked item. Most
 * entries test special states first and fall through to a running count, so the order of their
 * returns matters. Nothing is stored between calls; the counts are taken from the user each time.
 */
import { globals } from "#globals";
import { readAncientCity } from "#models/locationStats/ancient_city";
import { readClawShotCity } from "#models/locationStats/claw_shot_city";
import { readLivingGarden } from "#models/locationStats/desert_oasis";
import { readDesertWarpath } from "#models/locationStats/desert_warpath";
import { readFortRox } from "#models/locationStats/fort_rox";
import { readLabyrinth } from "#models/locationStats/labyrinth";
import { readLostCity } from "#models/locationStats/lost_city";
import { readMoussuPicchu } from "#models/locationStats/moussu_picchu";
import { readQuesoCanyon } from "#models/locationStats/queso_canyon";
import { readQuesoGeyser } from "#models/locationStats/queso_geyser";
import { readSandDunes } from "#models/locationStats/sand_dunes";
import { readTrainStation } from "#models/locationStats/train_station";
import { ITEM_FUNGUS, ITEM_NIGHTSHADE, SETUPS } from "#models/places/fungalCavern";
import { SHOPS } from "#models/places/muridaeMarket";
import type { UserModel } from "#models/UserModel";
import { ucfirst } from "#utils/StringUtil";
import {
  BLUE_PULSE,
  baitOf,
  countOf,
  EMPTY_FACE,
  type Face,
  type Faces,
  GREEN_PULSE,
  hunts,
  line,
  nameOf,
  RED_PULSE,
  short,
  thousands,
  told,
} from "#views/area_progress/face";

/**
 * Full mark for the uncorrupted garden: both the end of the progress bar and the count that makes
 * the text pulse.
 */
const DEWDROPS = 20;
/**
 * In the corrupted garden red and yellow are counted apart, and one colour reaching this number is
 * enough for the pulse.
 */
const COLOURED_DEWDROPS = 10;
/**
 * Denominator of the salt line and its bar in sand_dunes, so 20 charms used read as "20/50".
 */
const SALT = 50;

/** The spice with which each queso is cooked into the next one. */
const SPICES: Record<string, string> = {
  bland_queso_cheese: "mild_spice_crafting_item",
  mild_queso_cheese: "medium_spice_crafting_item",
  medium_queso_cheese: "hot_spice_crafting_item",
  hot_queso_cheese: "flaming_spice_crafting_item",
};

export const outlands: Faces = {
  ancient_city: told(readAncientCity, ({ district_type, stealth_remaining }) => ({
    lines: [
      district_type === "n" ? "Lair of the Minotaur" : `Stealth Remaining: ${stealth_remaining}`,
    ],
    className: "orange",
  })),

  claw_shot_city: told(readClawShotCity, ({ phase, name, wanted }) => {
    // Drives both the text and the bar: 3 caught gives the poster name with "3/5", while 4 caught
    // means only the last target is left and the text changes, with the bar at 4 of 5.
    const caught = wanted.filter(mouse => mouse.is_caught).length;
    const faces: Record<string, Face> = {
      need_poster: { lines: ["Catch a Bounty Hunter!"] },
      has_poster: { lines: ["Open Sealed Wanted Poster"], className: GREEN_PULSE },
      active_poster: {
        lines: [caught === 4 ? "Catch the Ringleader!" : `${name}: ${caught}/5`],
        progress: [caught, 5],
      },
      lawless: { lines: ["Join in! Arm a Law trap!"], className: GREEN_PULSE },
      has_reward: { lines: ["Claim your bounty!"], className: GREEN_PULSE },
    };
    // A missing phase or one without an entry above ends in the empty face instead of an undefined
    // result.
    return faces[phase ?? ""] ?? EMPTY_FACE;
  }),

  desert_city: user => {
    const shops = Object.values(SHOPS);
    // A shop counts as rebuilt when its stat item is in the inventory, so this entry needs no
    // location stats. The total comes from SHOPS, and adding a shop there moves the completion
    // point too.
    const rebuilt = shops.filter(shop => user.getInventory().hasItemByType(shop.stat_item)).length;
    if (rebuilt === shops.length) return { lines: ["Market Rebuild Completed"] };
    return {
      lines: [`${rebuilt}/${shops.length} Shops Rebuilt`],
      progress: [rebuilt, shops.length],
    };
  },

  desert_oasis: told(readLivingGarden, (stats, user) => {
    const { is_pouring, turns_remaining, is_corrupted } = stats;
    // Pouring is tested before corruption, so the remaining hunts win over the drop counts in
    // either kind of garden.
    if (is_pouring)
      return { lines: ["Pouring!", `${hunts(turns_remaining)} left`], className: "icy wet" };
    // The pulse class is added only at the full count; otherwise the base look stays. Red 10 with
    // yellow 3 pulses, red 9 with yellow 9 does not.
    const look = (isFull: boolean) => (isFull ? "icy wet textPulseRed" : "icy wet");
    if (is_corrupted) {
      const red = countOf(user, "red_drop_stat_item");
      const yellow = countOf(user, "yellow_drop_stat_item");
      return {
        lines: ["Dewdrops"],
        marks: [
          { item: "red_drop_stat_item", text: `Red: ${red}` },
          { item: "yellow_drop_stat_item", text: `Yellow: ${yellow}` },
        ],
        className: look(red === COLOURED_DEWDROPS || yellow === COLOURED_DEWDROPS),
      };
    }
    const item = "dewdrop_stat_item";
    const drops = countOf(user, item);
    return {
      lines: [`Dewdrops collected: ${drops}`],
      progress: [drops, DEWDROPS],
      className: look(drops === DEWDROPS),
      item,
    };
  }),

  desert_warpath: told(readDesertWarpath, ({ wave, streak_count, wave_population }) => {
    // The warden's numeric id is not fixed here: it is looked up by mouse type, because
    // wave_population is keyed by mouse id. The spelling of the type is part of that lookup and
    // must match the mouse data.
    const guard = globals.objectFactory.getMouseByType("desert_elite_gaurd")?.get("mouse_id");
    const wardens = wave_population[guard ?? ""];
    // While wardens remain their count is shown; at zero, or with no population entry, the text
    // moves on to the leader passed in.
    const defence = (leader: string) =>
      wardens ? `Theurgy Wardens: ${wardens}` : `Capture the ${leader} Mouse!`;
    // The portal is a string among otherwise numeric waves, so it has to be handled before the
    // comparison with 4.
    if (wave === "portal") return { lines: ["Fiery Warpath", defence("Artillery Commander")] };
    if (wave < 4) return { lines: ["Fiery Warpath", `Wave: ${wave}`, `Streak: ${streak_count}`] };
    // Wave 4 shows wardens or Warmonger in place of the streak; a wave above 4 gives the empty
    // face.
    return wave === 4 ? { lines: ["Wave 4", defence("Warmonger")] } : EMPTY_FACE;
  }),

  fort_rox: user => {
    // Checked before the reader is used, so a user without location stats gets the empty face. The
    // told maker is then built and called at once with the same user.
    if (!user.get("location_stats")) return EMPTY_FACE;
    const phases: Record<string, string> = { night: "Night", dawn: "Dawn" };
    return told(readFortRox, ({ current_phase, hp, max_hp }) => ({
      lines: [phases[current_phase] ?? "Day", `Hp: ${hp}/${max_hp}`],
      progress: [hp, max_hp],
    }))(user);
  },

  fungal_cavern: user => {
    const bait = user.getBait();
    if (!bait) return { lines: ["Arm some bait and start hunting!"] };
    // Standard and event baits share one entry in SETUPS; any other bait is looked up by its own
    // type, and a bait with no entry leads to the red warning below.
    const isStandard = bait.hasTag("bait_standard") || bait.hasTag("event");
    const setup = SETUPS[isStandard ? "" : baitOf(user)];
    if (!setup) return { lines: ["Check your setup!"], className: RED_PULSE };
    const labels: Record<string, string> = {
      [ITEM_FUNGUS]: "Fungus",
      [ITEM_NIGHTSHADE]: "Nightshade",
    };
    return {
      lines: [],
      marks: [...setup.items, ...(setup.rare_items ?? [])].map(item => {
        // Only two items have fixed labels; the rest take their item name with an "s" added. Rare
        // items follow the normal ones and may be absent from a setup.
        const label = labels[item] ?? line`${nameOf(item)}s`;
        return { item, text: line`${label}: ${short(countOf(user, item))}` };
      }),
      className: "small",
    };
  },

  labyrinth: told(readLabyrinth, ({ position, tiles_length, hallway_name }) => {
    const pulse = "green pulse";
    if (position === "exit") return { lines: ["Choose an exit!"], className: pulse };
    if (position === "intersection") {
      // At an intersection a hallway length of 0 means no hallway has been entered yet, hence the
      // entrance wording.
      const isStart = tiles_length === 0;
      return { lines: [isStart ? "Choose an Entrance!" : "Pick a Door!"], className: pulse };
    }
    // Both named positions have returned by now, so position is a number and can fill the progress
    // pair: tile 3 of 10 gives "3/10".
    return {
      lines: [`${hallway_name} Hallway`, `${position}/${tiles_length}`],
      progress: [position, tiles_length],
      className: "green",
    };
  }),

  lost_city: told(readLostCity, stats => {
    const { is_corrupted, is_cursed, is_cursed_fear, is_cursed_mist, is_cursed_darkness } = stats;
    // Without corruption the single is_cursed flag decides; the three separate curse flags are
    // only consulted in the corrupted city.
    if (!is_corrupted) {
      if (is_cursed) return { lines: ["Cursed!"], className: "purple deep" };
      return { lines: ["Curse Lifted"], className: "purple" };
    }
    // Each unset flag leaves a falsy entry that the filter drops, so fear and darkness without
    // mist join to "Fear, Darkness".
    const curses = [
      is_cursed_fear && "Fear",
      is_cursed_mist && "Mist",
      is_cursed_darkness && "Darkness",
    ].filter(Boolean);
    if (curses.length === 0) return { lines: ["Curses Lifted"], className: "purple" };
    return { lines: ["Curses:", curses.join(", ")], className: "purple deep" };
  }),

  moussu_picchu: told(readMoussuPicchu, ({ elements }) => {
    const { wind, rain } = elements;
    // With neither element present there is nothing to report; with just one, the face has a
    // single line.
    if (!wind && !rain) return undefined;
    const lines = [];
    if (wind) lines.push(`Wind: ${ucfirst(wind.level)}`);
    if (rain) lines.push(`Rain: ${ucfirst(rain.level)}`);
    return { lines, className: "orange" };
  }),

  queso_plains: user => {
    const className = "green greenBorder";
    const bait = baitOf(user);
    // Flaming queso has no next spice in SPICES, so it must be caught before the lookup or it
    // would be told to equip queso. The embers are printed here with String, as plain digits.
    if (bait === "flaming_queso_cheese") return { ...embers(user, String), className };
    const item = SPICES[bait];
    if (!item) return { lines: ["Equip Queso!"], className };
    return {
      lines: [line`${nameOf(item)}: ${thousands(countOf(user, item))}`],
      className,
      item,
    };
  },

  queso_river: told(readQuesoCanyon, ({ pump_level }, user) => {
    const ember = "unstable_ember_gadget_convertible";
    // The ember line needs both the boss cheese armed and a known name for the ember; otherwise
    // the pump level and bland queso are shown.
    if (baitOf(user) === "queso_river_boss_cheese" && nameOf(ember))
      return { lines: [line`${nameOf(ember)}: ${countOf(user, ember)}`], item: ember };
    const item = "bland_queso_cheese";
    return {
      lines: [`Pump Level: ${pump_level}`, `Bland Queso: ${thousands(countOf(user, item))}`],
      item,
    };
  }),

  queso_quarry: user => {
    const className = BLUE_PULSE;
    if (baitOf(user) === "flaming_queso_cheese") return { ...embers(user, thousands), className };
    const item = "nachore_stat_item";
    const nachore = countOf(user, item);
    // Read only after the flaming queso case has returned, since the embers need no pump cost.
    const { next_pump_cost: cost } = user.read("location_stats", readQuesoCanyon);
    // An undefined cost leaves no target, so just the count is shown, without a bar. With a cost
    // of 500, 300 nachore gives a bar of 300 of 500, and 500 or more gives "Upgrade".
    if (cost === undefined) return { lines: [`Nachore: ${nachore}`], className, item };
    if (nachore >= cost) return { lines: ["Upgrade"], className, item };
    return {
      lines: [`Nachore: ${thousands(nachore)}/${thousands(cost)}`],
      progress: [nachore, cost],
      className,
      item,
    };
  },

  queso_geyser: told(readQuesoGeyser, (stats, user) => {
    const { state, pressure, hunts_remaining, nest_loot } = stats;
    const bark = "cork_bark_crafting_item";
    const faces: Record<string, Face> = {
      collecting: { lines: [`${short(countOf(user, bark))} Cork Bark`], item: bark },
      corked: {
        lines: [`Pressure: ${short(pressure)} kPA`, `Hunts Left: ${hunts_remaining}`],
      },
      eruption: {
        lines: [`Hunts Left: ${short(hunts_remaining)}`, `Nest Size: ${nest_loot}`],
      },
      claim: { lines: ["Claim Loot!"], className: GREEN_PULSE },
    };
    // All four faces are built on each call and the state picks one; an absent or unlisted state
    // yields the empty face.
    return faces[state ?? ""] ?? EMPTY_FACE;
  }),

  sand_dunes: told(readSandDunes, stats => {
    const { is_corrupted, charms_used, is_stampede, stampede_turns_remaining } = stats;
    const className = "orange";
    // Corruption swaps the stampede texts for the salt count, so a stampede is not mentioned in
    // that state.
    if (is_corrupted)
      return {
        lines: ["Salt Used", `${charms_used}/${SALT}`],
        progress: [charms_used, SALT],
        className,
      };
    if (!is_stampede) return { lines: ["All quiet..."], className };
    return { lines: [`Stampede! ${stampede_turns_remaining} more hunts!`], className };
  }),

  train_station: user => {
    // Team membership is tested before the train stats are read.
    if (!user.get("has_hunting_team")) return { lines: ["Join a Team to Board a Train!"] };
    const phases: Record<string, string> = {
      supplies: "Collect Supplies!",
      boarding: "Defend the Train!",
      bridge_jump: "Make the Jump!",
    };
    const { train } = user.read("location_stats", readTrainStation);
    // Off the train this is false whatever the phase says, so the text falls back to boarding; a
    // phase without an entry in phases does the same.
    const phase = train.on_train && train.current_phase;
    return { lines: [(phase && phases[phase]) || "Board a Train!"] };
  },
};

/** The embers, which make the hottest queso hotter still. */
function embers(user: UserModel, format: (count: number) => string | undefined): Face {
  // One mark per ember type, with no text lines. The caller picks the number format and spreads
  // the result, adding its own class name.
  const items = ["ember_root_crafting_item", "ember_stone_crafting_item"];
  return {
    lines: [],
    marks: items.map(item => ({
      item,
      text: line`${nameOf(item)}: ${format(countOf(user, item))}`,
    })),
  };
}
