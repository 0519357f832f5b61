/*
 * Makes the status texts, small pictures and progress bars for the places of this region. Each
 * entry is wrapped in told, which reads the place's record and leaves the default face when there
 * is none. The entries then test their states in order and return at the first that fits. The
 * beanstalk has two quite different looks, so it is split into climbFace and castleFace by whether
 * the player is in the castle.
 */
import {
  type BeanstalkCastle,
  type BountifulBeanstalkLocationStats,
  readBountifulBeanstalk,
} from "#models/locationStats/bountiful_beanstalk";
import { readForewordFarm } from "#models/locationStats/foreword_farm";
import { readProloguePond } from "#models/locationStats/prologue_pond";
import { readTableOfContents } from "#models/locationStats/table_of_contents";
import { CASTLE_LOOT } from "#models/places/castleLoot";
import {
  EMPTY_FACE,
  type Face,
  type Faces,
  hunts,
  least,
  line,
  type Mark,
  short,
  told,
} from "#views/area_progress/face";

/**
 * Imported on demand, when the drawing is called for.
 */
const sprout = () => import("~icons/leaf/sprout?raw");

export const folkloreForest: Faces = {
  table_of_contents: told(readTableOfContents, ({ can_claim, is_writing, current_book }) => {
    // Shared by the three outcomes, so the place keeps its look whether or not a book is being
    // written.
    const className = "tableOfContents";
    if (can_claim) return { lines: ["Rewards Available!"], className };
    if (!is_writing) return { lines: ["No Active Book"], className };
    // The book is read only after the check for writing, so its values aren't used while no book
    // is active.
    const { name, volume, percent, hunts_remaining } = current_book;
    return {
      lines: [
        volume ? `${name} Vol. ${volume}` : name,
        `Progress: ${percent}%`,
        `Hunts Left: ${hunts_remaining}`,
      ],
      progress: [percent, 100],
      className,
    };
  }),

  foreword_farm: told(readForewordFarm, ({ mice_state, plots, harvest_bin }) => {
    const growing = plots.filter(plot => plot.is_growing);
    // The plant that needs the fewest catches sets the text: 8 and 3 remaining give "3 Catches".
    // With no plants this is undefined, but then the text doesn't use it.
    const catches = least(growing.map(plot => plot.num_catches_remaining));
    let state = growing.length > 0 ? `${catches} Catches` : "No Plants";
    // A harvest that can be claimed overrides the text, even while other plants still grow.
    if (harvest_bin.can_claim) state = "Harvest Available!";
    return {
      lines: [state],
      marks: plots.map(({ is_growing, plant }) => ({
        text: "",
        drawing: is_growing ? sprout : undefined,
        className: `forewordFarmProgressThumb ${is_growing ? plant.type : ""}`,
      })),
      className: `forewordFarm ${mice_state}`,
    };
  }),

  prologue_pond: told(readProloguePond, ({ pond_state, is_chum_enabled, items }) => {
    if (!pond_state) return undefined;
    // An item that the record lacks gives an undefined text, not a count of 0.
    const count = (label: string, item: string): Mark => ({
      item,
      text: line`${label}: ${items[item]?.quantity}`,
    });
    const chum = count("Chum", "brainstorm_chum_stat_item");
    // Chum comes first on the water. The second mark depends on whether it is enabled: the water's
    // own catch if so, pennies if not.
    const onWater = (catchOfTheDay: Mark) => [
      chum,
      is_chum_enabled ? catchOfTheDay : count("Pennies", "pond_penny_stat_item"),
    ];
    const shallow = onWater(count("Clams", "cleverness_clam_stat_item"));
    const deep = onWater(count("Ink", "inspiration_ink_stat_item"));
    // Deep and stormy water share the same marks; the shore has one mark and no chum.
    const marks: Record<string, Mark[]> = {
      shore: [count("Grubs", "ingenuity_grub_stat_item")],
      shallow_water: shallow,
      deep_water: deep,
      stormy_water: deep,
    };
    // A state that isn't in the table shows nothing at all, unlike a missing state, which falls
    // back to the default face above.
    if (!marks[pond_state]) return EMPTY_FACE;
    const className = `prologuePond ${pond_state} ${is_chum_enabled ? "chumActive" : ""}`;
    return { lines: [], marks: marks[pond_state], className };
  }),

  bountiful_beanstalk: told(readBountifulBeanstalk, stats =>
    stats.in_castle ? castleFace(stats.castle) : climbFace(stats),
  ),
};

/**
 * The face for the climb. Bean and fertilizer counts stay in view in both cases; the distance and
 * the zone's quality give way to the boss.
 */
function climbFace({ beanstalk, items }: BountifulBeanstalkLocationStats): Face {
  const { is_boss_encounter, current_zone, zone_length, zone_position } = beanstalk;
  const count = (item: string): Mark => ({
    item,
    text: short(items[item]?.quantity_unformatted),
    className: `itemIcon ${item}`,
  });
  const counts = [count("magic_bean_stat_item"), count("fabled_fertilizer_stat_item")];
  const className = "bountifulBeanstalk beanstalk";
  if (is_boss_encounter) return { lines: ["Defeat Vinneus!"], marks: counts, className };
  // The hunts left are the zone's length less the position: 20 and 14 give "6 hunts", 20 and 19
  // give "1 hunt".
  return {
    lines: [hunts(zone_length - zone_position)],
    marks: [{ text: "", className: `zoneQuality ${current_zone.level}` }, ...counts],
    className,
  };
}

function castleFace(castle: BeanstalkCastle): Face {
  const { current_floor, current_room, noise_level, max_noise_level } = castle;
  const className = `bountifulBeanstalk inCastle ${current_floor.type}`;
  // A boss encounter is told before the room is looked at, so its face has no loot picture, noise
  // or bar.
  if (castle.is_boss_encounter)
    return {
      lines: [`Defeat the ${current_floor.boss_name}!`],
      className: `${className} isBossEncounter`,
    };
  // The loot table is keyed by the room's type without its level. A type "x_super_room" of level
  // "super" is looked up as "x"; a type without that ending is looked up whole.
  const { level, type } = current_room;
  const face = {
    item: CASTLE_LOOT[type.replace(`_${level}_room`, "")],
    marks: [{ text: "", className: `roomQuality ${level}` }],
    className,
  };
  const time = hunts(castle.hunts_remaining);
  // During a chase the warning takes the place of the noise reading, and the bar is dropped.
  if (castle.is_boss_chase) return { ...face, lines: [time, "You're being chased!"] };
  // The text shows the noise itself against its maximum, while the bar uses the ready percentage
  // against 100.
  return {
    ...face,
    lines: [time, `${short(noise_level)} / ${max_noise_level}`],
    progress: [castle.noise_level_percent, 100],
  };
}
