/*
 * Runs a climb up a beanstalk and a raid on a giant's castle. The fields of Way are the true
 * state; update turns them into the paths, rooms, noise forecasts, prices and multipliers for the
 * client. hunted then reads some of these derived values, so an update has to come before a hunt.
 * Twenty steps lead to a boss and a better zone. Planting a vine moves the player into the castle,
 * where noise grows until the giant wakes, and meeting him leads back to the foot of the stalk.
 */
import type {
  BeanstalkStep,
  BountifulBeanstalkLocationStats,
  CastleRoom,
} from "#models/locationStats/bountiful_beanstalk";
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import { type PlaceHunt, place, times, type Visit } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import type { Written } from "../written";
import { burn, FOREST_QUEST, FOREST_RECORD, firstForest, leaveBait, updateForest } from "./forest";

/** The player's way up the stalk and through the castle, from which everything else is worked out. */
interface Way {
  /** The number of steps that the player has climbed in this zone. */
  climbed: number;
  /** The quality of the zone, from 0. */
  zone: number;
  /** The castle's floor; "" on the stalk. */
  floor: string;
  /** The number of hunts since the hall door. */
  walked: number;
  /**
   * Grows with the hunts in the castle, and harp strings raise or lower it. It may pass the
   * floor's limit.
   */
  noise: number;
  /** The number of hunts until the giant catches the player; 0: he is there. Null: he sleeps. */
  flight: number | null;
  taken: string[];
}

type Stalk = Written<BountifulBeanstalkLocationStats> & Way;

const FERTILIZER = "fabled_fertilizer_stat_item";
const STRING = "golden_harp_string_stat_item";
const KEY = "giant_golden_key_stat_item";
const FEATHER = "golden_goose_feather_stat_item";
const RUBY = "royal_ruby_bean_stat_item";

/**
 * These three lists go together by quality, from 0 to 3: quality 2 is extreme and multiplies by 4.
 * The names end in a space, so that quality 0 can add nothing at all.
 */
const QUALITIES = ["standard", "super", "extreme", "ultimate"];
const MULTIPLIERS = [1, 2, 4, 8];
const NAMES = ["", "Super ", "Extreme ", "Ultimate "];

const STEPS = 20;
const ROOM = 5;
/** The player's head start before a giant. */
const HEAD_START = 5;

/** The loot of each kind of room. */
const ROOMS: Record<string, [name: string, loot: string[]]> = {
  magic_bean: ["Magic Bean", ["magic_bean_stat_item"]],
  lapis_bean: ["Lapis Bean", ["lavish_lapis_bean_stat_item"]],
  ruby_bean: ["Ruby Bean", [RUBY]],
  string: ["Harp String", [STRING]],
  egg: ["Golden Egg", ["golden_goose_egg_stat_item"]],
  mystery: ["Mystery", ["magic_bean_stat_item", STRING, FEATHER]],
};
const LOOT_NAMES: Record<string, string> = {
  magic_bean_stat_item: "Magic Bean",
  lavish_lapis_bean_stat_item: "Lavish Lapis Bean",
  [RUBY]: "Royal Ruby Bean",
  [STRING]: "Golden Harp String",
  golden_goose_egg_stat_item: "Golden Goose Egg",
  [FEATHER]: "Golden Goose Feather",
};

/**
 * The noise is the level from which a catch wakes the giant. The rooms come round again in this
 * order once the player has passed the last.
 */
const FLOORS: Record<string, { name: string; noise: number; rooms: string[] }> = {
  dungeon_floor: {
    name: "Dungeon Floor",
    noise: 60,
    rooms: ["magic_bean", "string", "magic_bean", "mystery"],
  },
  ballroom_floor: {
    name: "Ballroom Floor",
    noise: 90,
    rooms: ["lapis_bean", "string", "egg", "mystery"],
  },
  great_hall_floor: {
    name: "Great Hall Floor",
    noise: 120,
    rooms: ["ruby_bean", "egg", "lapis_bean", "ruby_bean"],
  },
};

/**
 * plant_vine reads the floor and the price by their positions 2 and 3, so the order has to stay.
 */
const VINES: [type: string, name: string, floor: string, fertilizer: number][] = [
  ["short_vine", "Short Vine", "dungeon_floor", 10],
  ["medium_vine", "Medium Vine", "ballroom_floor", 25],
  ["tall_vine", "Tall Vine", "great_hall_floor", 60],
];

const EMBELLISHMENTS: [
  type: string,
  name: string,
  about: string,
  item: string,
  itemName: string,
  quantity: number,
  floor: string,
][] = [
  [
    "golden_key",
    "Giant Key",
    "Opens the better rooms. They smell of goose.",
    KEY,
    "Giant Golden Key",
    1,
    "",
  ],
  [
    "golden_feather",
    "Soft Soles",
    "Feathers under your boots: you make half the noise.",
    FEATHER,
    "Golden Goose Feather",
    2,
    "",
  ],
  [
    "ruby_remover",
    "Ruby Remover",
    "Nobody knows what it removes. Rubies, one hopes.",
    RUBY,
    "Royal Ruby Bean",
    3,
    "ballroom_floor",
  ],
];

/** The noise of a hunt with each cheese. */
const LOUDNESS: Record<string, number> = {
  beanster_cheese: 4,
  lavish_beanster_cheese: 6,
  leaping_lavish_beanster_cheese: 6,
  royal_beanster_cheese: 9,
};

const zoneAt = (quality: number) => ({
  name: `${NAMES[quality]}Zone`,
  level: QUALITIES[quality] ?? "",
  loot_multiplier: MULTIPLIERS[quality] ?? 1,
});

function roomAt(
  { floor, taken }: Stalk,
  number: number,
): CastleRoom & { kind: string; quality: number } {
  // On the stalk the floor is empty and so is this list; the index below is then NaN, and the kind
  // falls back to magic_bean. update relies on that, since it works out the castle there too.
  const rooms = FLOORS[floor]?.rooms ?? [];
  const kind = rooms[number % rooms.length] ?? "magic_bean";
  // Quality rises by 1 with every second room and by 1 more with the golden key, up to 3. Number
  // 3, the fourth room, gives 1 + 1 = 2 with the key: an extreme room.
  const quality = Math.min(3, Math.floor(number / 2) + (taken.includes("golden_key") ? 1 : 0));
  const [name = "", loot = []] = ROOMS[kind] ?? [];
  return {
    kind,
    quality,
    type: `${kind}_${QUALITIES[quality]}_room`,
    name: `${NAMES[quality]}${name} Room`,
    level: QUALITIES[quality] ?? "",
    loot_multiplier: MULTIPLIERS[quality] ?? 1,
    loot: { items: loot.map(type => ({ name: LOOT_NAMES[type] ?? "" })) },
  };
}

const pathOf = (length: number, here: number): BeanstalkStep[] =>
  Array.from({ length }, (_, id) => ({
    id,
    state: id < here ? "past" : id === here ? "current" : "future",
    marker_state: id === here,
    boss_state: false,
  }));

/** The steps of a flight: the player runs back to the door, and the giant follows two steps at a time. */
function flightOf({ flight }: Stalk): BeanstalkStep[] {
  // A flight of 3 puts the player on step 5 and the giant on 8; one hunt later they are on 4 and
  // 6, and at 0 both are on 2. While the giant is farther off, his step is held at 9, the last of
  // the path.
  const here = 2 + (flight ?? 0);
  return Array.from({ length: 2 * ROOM }, (_, id) => ({
    id,
    state: id === here ? "chase_current" : id > here ? "chase_past" : "future",
    marker_state: id === here,
    boss_state: id === Math.min(2 * ROOM - 1, here + (flight ?? 0)),
  }));
}

const baitOf = ({ player, world }: Visit): string =>
  world.findItem(player.trap.bait_id)?.type ?? "";

function updateCastle(stalk: Stalk, visit: Visit): void {
  const { floor, walked, noise, flight, taken } = stalk;
  const most = FLOORS[floor]?.noise ?? 60;
  const number = Math.floor(walked / ROOM);
  const room = roomAt(stalk, number);
  const isChase = flight !== null;
  const parts = [
    { name: "Room", value: room.loot_multiplier, is_active: true },
    { name: "Condensed Creativity", value: 2, is_active: stalk.is_fuel_enabled },
    { name: "Giant", value: 2, is_active: isChase },
  ];
  const soft = taken.includes("golden_feather") ? 0.5 : 1;
  const loudness = (LOUDNESS[baitOf(visit)] ?? 3) * (stalk.is_fuel_enabled ? 2 : 1);
  // The feathers halve the sum of cheese, fuel and room, which is then rounded up. Royal cheese
  // with fuel in a room of quality 1 makes 18 + 1 = 19, or 10 with feathers. A catch makes this
  // much noise, a miss a third of it.
  const actual_max = Math.ceil(soft * (loudness + room.quality));
  const actual_min = Math.ceil(actual_max / 3);
  const percent = (level: number): number => Math.min(100, Math.round((100 * level) / most));
  const position = walked % ROOM;
  // Inactive parts stay in the list for the client but count as 1. A super room with fuel during a
  // flight gives 2 × 2 × 2 = 8.
  stalk.loot_multipliers = {
    total: parts.reduce((total, part) => total * (part.is_active ? part.value : 1), 1),
    math: parts,
  };
  // During a flight the counters show the hunts until the giant arrives, not the place in the
  // room. Without one, 7 hunts walked mean position 2 with 3 hunts left.
  stalk.castle = {
    current_floor: { type: floor, name: FLOORS[floor]?.name ?? "", boss_name: "Light Sleeper" },
    current_room: room,
    next_room: roomAt(stalk, number + 1),
    noise_level: noise,
    max_noise_level: most,
    noise_level_percent: percent(noise),
    projected_noise: {
      min: percent(noise + actual_min),
      max: percent(noise + actual_max),
      actual_min,
      actual_max,
    },
    path: isChase ? flightOf(stalk) : pathOf(2 * ROOM, walked % (2 * ROOM)),
    boss_walk_state: (flight ?? 0) % 2 ? "odd" : "even",
    is_boss_chase: isChase,
    is_boss_encounter: flight === 0,
    hunts_remaining: isChase ? flight : ROOM - position,
    room_position: isChase ? flight : position,
    room_length: ROOM,
  };
}

function updateClimb(stalk: Stalk): void {
  const { climbed, zone } = stalk;
  const current_zone = zoneAt(zone);
  const is_boss_encounter = climbed === STEPS - 1;
  stalk.loot_multipliers = {
    total: current_zone.loot_multiplier * (stalk.is_fuel_enabled ? 2 : 1),
    math: [
      { name: "Zone", value: current_zone.loot_multiplier, is_active: true },
      { name: "Condensed Creativity", value: 2, is_active: stalk.is_fuel_enabled },
    ],
  };
  stalk.beanstalk = {
    path: pathOf(STEPS, climbed),
    current_zone,
    next_zone: zoneAt(Math.min(3, zone + 1)),
    hunts_remaining: is_boss_encounter ? 1 : STEPS - 1 - climbed,
    is_boss_encounter,
    zone_length: STEPS,
    zone_position: climbed,
  };
}

function updatePlants(stalk: Stalk, { player, world }: Visit): void {
  const count = (type: string): number => owned(player, world.idOf(type));
  // The set drops repeated rooms, and the rarity goes by the place among those left: the great
  // hall keeps three kinds and has no rare one, while the ballroom keeps four and its mystery room
  // is rare.
  stalk.vines = VINES.map(([type, name, floor, fertilizer]) => ({
    type,
    name,
    destination_name: FLOORS[floor]?.name ?? "",
    destination_type: floor,
    max_noise_level: FLOORS[floor]?.noise ?? 0,
    can_plant: count(FERTILIZER) >= fertilizer,
    cost: [{ type: FERTILIZER, quantity: fertilizer }],
    rooms: [...new Set(FLOORS[floor]?.rooms)].map((kind, index) => ({
      type: kind,
      name: `${ROOMS[kind]?.[0]} Room`,
      rarity: ["Guaranteed", "Common", "Common", "Rare"][index] ?? "",
    })),
  }));
  stalk.embellishments = EMBELLISHMENTS.map(
    ([type, name, description, item, itemName, quantity, floor_requirement]) => ({
      type,
      name,
      description,
      is_active: stalk.taken.includes(type),
      can_activate: count(item) >= quantity,
      floor_requirement,
      cost: [
        {
          type: item,
          name: itemName,
          cost_quantity: quantity,
          user_quantity: count(item),
          image_url: `/images/item/transparent/${item}.svg`,
        },
      ],
    }),
  );
}

/**
 * loot and plant_vine assign a clone, so that a record gets its own list for taken. climbed and
 * zone are not in here and survive unless the caller sets them.
 */
const ON_STALK = { floor: "", walked: 0, noise: 0, flight: null, taken: [], in_castle: false };

function climb(stalk: Stalk, { mouse, isCaught, bait, find, chance }: PlaceHunt): void {
  const number = stalk.loot_multipliers.total;
  if (isCaught) find("magic_bean_stat_item", number * (2 + Math.floor(chance() * 4)));
  // A mouse that escapes still lets the player climb. The cap keeps the leaping cheese from
  // jumping past the boss: 17 + 5 becomes 19.
  if (stalk.climbed < STEPS - 1) {
    const steps = bait === "leaping_lavish_beanster_cheese" ? 5 : 1;
    stalk.climbed = Math.min(STEPS - 1, stalk.climbed + steps);
  } else if (isCaught && mouse?.type === "vinneus") {
    // Only a caught Vinneus opens the next zone; after a miss the player stays on this step. The
    // highest zone repeats.
    find(FERTILIZER, 5);
    Object.assign(stalk, { climbed: 0, zone: Math.min(3, stalk.zone + 1) });
  }
}

function loot(stalk: Stalk, visit: PlaceHunt): void {
  const { isCaught, chance, find } = visit;
  const { castle, loot_multipliers } = stalk;
  const { actual_min, actual_max } = castle.projected_noise;
  // walked stands still during a flight, so the room and its kind of loot stay the same until the
  // end.
  const { kind } = roomAt(stalk, Math.floor(stalk.walked / ROOM));
  if (isCaught)
    for (const type of ROOMS[kind]?.[1] ?? [])
      find(type, loot_multipliers.total * (1 + Math.floor(chance() * 2)));
  // With the giant there, this hunt ends the castle visit whether he is caught or not, but only a
  // catch gives the key. The zone is kept, and the climb starts at 0 again.
  if (stalk.flight === 0) {
    if (isCaught) find(KEY);
    Object.assign(stalk, structuredClone(ON_STALK), { climbed: 0 });
    leaveBait(stalk, visit);
  } else if (stalk.flight !== null) stalk.flight -= 1;
  else if (isCaught && stalk.noise >= castle.max_noise_level) stalk.flight = HEAD_START;
  else {
    // Reached only while the giant sleeps on. A miss adds noise even above the limit, as it takes
    // a catch to wake him.
    stalk.noise += isCaught ? actual_max : actual_min;
    stalk.walked += 1;
  }
}

const inCastle = (floor: string, way: Partial<Way> = {}) => ({
  in_castle: true,
  floor,
  walked: 7,
  noise: 24,
  ...way,
});

export const bountiful_beanstalk = place<Stalk>({
  record: FOREST_RECORD,
  first: {
    ...firstForest,
    ...ON_STALK,
    climbed: 6,
    zone: 1,
    // The next three come with each update.
    ...({} as Pick<Stalk, "beanstalk" | "castle" | "loot_multipliers">),
    vines: [],
    embellishments: [],
    bait_disarm_preference: "standardBait",
  },
  states: {
    "before Vinneus": { climbed: 19, zone: 2 },
    "in the dungeon": inCastle("dungeon_floor", { taken: ["golden_key", "golden_feather"] }),
    "too loud": inCastle("ballroom_floor", { walked: 13, noise: 97 }),
    chased: inCastle("great_hall_floor", { walked: 16, noise: 126, flight: 3 }),
    "the giant is there": inCastle("ballroom_floor", { walked: 16, noise: 96, flight: 0 }),
  },
  supplies: {
    [FERTILIZER]: 40,
    [STRING]: 30,
    [KEY]: 1,
    [FEATHER]: 3,
    [RUBY]: 2,
    magic_bean_stat_item: 1250,
    lavish_lapis_bean_stat_item: 90,
    golden_goose_egg_stat_item: 12,
    golden_goose_stat_item: 1,
    beanster_cheese: 40,
    lavish_beanster_cheese: 15,
    royal_beanster_cheese: 4,
    leaping_lavish_beanster_cheese: 10,
  },

  update(stalk, visit) {
    updateForest("bountiful_beanstalk", stalk, visit);
    updatePlants(stalk, visit);
    // Runs on the stalk too, so that castle is filled there. updateClimb has to follow, because it
    // replaces the multipliers that this sets.
    updateCastle(stalk, visit);
    if (!stalk.in_castle) updateClimb(stalk);
  },

  lure({ in_castle, climbed, flight }, { bait }) {
    if (in_castle) {
      if (flight === 0) return ["light_sleeper"];
      return ["gilded_goose_herd", ...(LOUDNESS[bait] ? ["bean_counter"] : ["plot_hole"])];
    }
    return climbed === STEPS - 1 ? ["vinneus"] : ["bean_counter", ...times(2, "crop_troll")];
  },

  hunted(stalk, visit) {
    // Stands before the check and so runs even when nobody came; noise, steps and flight change
    // only with a mouse.
    burn(stalk, visit);
    if (!visit.mouse) return;
    if (stalk.in_castle) loot(stalk, visit);
    else climb(stalk, visit);
  },

  quests: {
    folklore_forest: { toggle_fuel: FOREST_QUEST.toggle_fuel },
    bountiful_beanstalk: {
      use_harp_strings(stalk, { player, world, form }) {
        const quantity = form.number("quantity");
        if (!stalk.in_castle || stalk.flight !== null) refuse("This is no time for music.");
        if (quantity < 1) refuse("Not a single string?");
        take(player, world.idOf(STRING), quantity);
        // One string changes the noise by 1, down to 0 at the least. Nothing holds it at the
        // floor's limit, so strings can also bring on the giant at the next catch.
        stalk.noise = Math.max(
          0,
          stalk.noise + (form.flag("increase_noise") ? quantity : -quantity),
        );
      },
      plant_vine(stalk, { player, world, form }) {
        const vine = VINES.find(([type]) => type === form.text("type")) ?? refuse("Plant what?");
        const taken = form.list("embellishments");
        if (stalk.in_castle) refuse("You are in the castle already.");
        take(player, world.idOf(FERTILIZER), vine[3]);
        for (const [type, , , item, , quantity, floor] of EMBELLISHMENTS) {
          if (!taken.includes(type)) continue;
          if (floor && floor !== vine[2]) refuse("That is of no use on this floor.");
          take(player, world.idOf(item), quantity);
        }
        // The castle starts at its door, without noise. climbed stays as it is until the giant has
        // been met, which sets it to 0.
        Object.assign(stalk, structuredClone(ON_STALK), {
          in_castle: true,
          floor: vine[2],
          taken,
          bait_disarm_preference: form.text("bait_disarm_preference") as BaitSetting,
        });
      },
      toggle_disarm_bait_preference(stats) {
        // Any setting but disarm turns into disarm, so switching back gives standardBait and not
        // the setting from before.
        stats.bait_disarm_preference =
          stats.bait_disarm_preference === "disarm" ? "standardBait" : "disarm";
      },
    },
  },
});
