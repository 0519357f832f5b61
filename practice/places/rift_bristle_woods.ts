/*
 * Runs a maze of chambers in which hunting earns the way through one of three doors. Entering a
 * door resets the chamber's progress and deals new doors, catches then work the progress down to
 * zero, and that opens the doors for the next choice. Some chambers also change a minigame after a
 * hunt, and the acolyte's chamber replaces progress with a duel that has its own two phases.
 * Everything lives in one state object, which the hunt and the quests change and from which the
 * update derives names and percentages.
 */
import type {
  BristleWoodsPortal,
  ChamberType,
  RiftBristleWoodsLocationStats,
} from "#models/locationStats/rift_bristle_woods";
import { type PlaceHunt, place, times } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";

/**
 * State that the shared model lacks. The count takes the place of a random number: the same count
 * in the same chamber gives the same three doors.
 */
interface Memory {
  /** The number of times that doors have been dealt. */
  deals: number;
}

type Woods = Required<RiftBristleWoodsLocationStats> & Memory;

const ACOLYTE = "acolyte_chamber";
const OBELISK_MAX = 100;
const QUARTZ = "rift_quantum_quartz_stat_item";
const SAND = "rift_hourglass_sand_stat_item";
const HOURGLASS = "rift_hourglass_stat_item";
const SCRAMBLER = "rift_scramble_portals_stat_item";
const KEY = "rift_portal_warmer_stat_item";
/**
 * A status's index is its number of strikes, so the order must stay as it is.
 */
const STRIKES = ["", "one_strike", "two_strikes", "three_strikes"];
const CHEESES = [
  "marble_string_cheese",
  "swiss_string_cheese",
  "brie_string_cheese",
  "magical_string_cheese",
  "ancient_string_cheese",
  "runic_string_cheese",
];

/** The chambers, each with its name, its description, and the loot that opens its doors. */
const CHAMBERS: Record<ChamberType, [name: string, description: string, goal: number]> = {
  basic_chamber: ["Gearworks", "Everything turns. Nothing <i>does</i> anything.", 6],
  guard_chamber: ["Guard Barracks", "Beds, boots and a bell. Don&#39;t ring the bell.", 8],
  icebreak_chamber: ["Furnace Room", "Warm enough to thaw a door, or two.", 6],
  icy_chamber: ["Frozen Alcove", "The last hunter is still here. Say hello.", 8],
  ingress_chamber: ["Ingress Chamber", "Something wants to follow you out.", 8],
  lucky_chamber: ["Lucky Tower", "Four leaves on everything, even on the mice.", 8],
  magic_chamber: ["Runic Laboratory", "The walls are written on. The writing moves.", 10],
  potion_chamber: ["Ancient Lab", "Three thousand years without washing up.", 10],
  silence_chamber: ["Silence Chamber", "", 8],
  stalker_chamber: ["Stalker Mousoleum", "There is one grave too many. It has your name.", 8],
  timewarp_chamber: ["Timewarp Chamber", "You leave before you come in. Mind yourself.", 8],
  treasury_chamber: ["Hidden Treasury", "It isn&#39;t hidden well.", 12],
  acolyte_chamber: ["Acolyte Chamber", "He has been waiting for you. He says so every time.", 0],
};
/**
 * The order of the table above decides which doors are dealt, so moving a row changes the
 * sequence.
 */
const TYPES = Object.keys(CHAMBERS) as ChamberType[];

const portalTo = (type: ChamberType, status: string): BristleWoodsPortal => ({
  type,
  status,
  name: CHAMBERS[type][0],
  description: CHAMBERS[type][1],
});

/** Deals three new doors, none of them to the present chamber. */
function deal(woods: Woods, status: string): void {
  woods.deals += 1;
  // The present chamber must already be set here. It is one of the 13 types, so 12 others remain,
  // and steps of 0, 4 and 8 can't meet on the same one.
  const others = TYPES.filter(type => type !== woods.chamber_type);
  // On the first deal in the basic chamber the indices are 5, 9 and 13 % 12 = 1, which gives the
  // magic, timewarp and icebreak chambers.
  woods.portals = [0, 4, 8]
    .flatMap(step => others[(woods.deals * 5 + step) % others.length] ?? [])
    .map(type => portalTo(type, status));
}

/**
 * Starts a chamber afresh, with its full goal still to be done. The doors are left to the caller.
 */
function enter(woods: Woods, chamber: ChamberType): void {
  const [, , goal] = CHAMBERS[chamber];
  Object.assign(woods, {
    chamber_type: chamber,
    chamber_status: "closed",
    cleaver_status: chamber === "silence_chamber" ? "hidden" : "available",
    progress_goal: goal,
    progress_remaining: goal,
  });
  // The acolyte's entry is left out on purpose of the reset: the obelisk keeps its charge when the
  // player goes through other chambers.
  Object.assign(woods.minigame, {
    ingress_chamber: { status: "" },
    guard_chamber: { status: "level_1" },
    icy_chamber: { percent: 80, temperature: -8 },
  });
}

function openPortals(woods: Woods): void {
  woods.chamber_status = "open";
  // Frozen doors are passed over and stay shut until they are thawed, even though the chamber
  // itself now counts as open.
  for (const portal of woods.portals) if (portal.status === "disabled") portal.status = "open";
}

/** Chambers that threaten the player, each with what a hunt changes there. */
const DANGERS: Partial<Record<ChamberType, (woods: Woods, hunt: PlaceHunt) => void>> = {
  // A strike falls only when the pursuer gets away. With "one_strike" the index is 1, so the next
  // status is "two_strikes"; the third strike also marks the player as stalked, and further ones
  // stay at three.
  ingress_chamber({ minigame, status_effects }, { mouse, isCaught }) {
    const { ingress_chamber: pursuit } = minigame;
    if (!pursuit || mouse?.type !== "portal_pursuer" || isCaught) return;
    const strikes = Math.min(3, STRIKES.indexOf(pursuit.status ?? "") + 1);
    pursuit.status = STRIKES[strikes] ?? "";
    if (strikes === 3) status_effects.st = "active";
  },
  // The alarm rises by one with every hunt here, up to 6, unless a paladin is caught, which brings
  // it back to 1. From "level_4" a miss leads to "level_5".
  guard_chamber({ minigame }, { mouse, isCaught }) {
    const { guard_chamber: alarm } = minigame;
    if (!alarm) return;
    // Reads just the last character, which works because levels stay below 10.
    const level = Number(alarm.status?.slice(-1)) || 1;
    const isCalm = isCaught && mouse?.type === "portal_paladin";
    alarm.status = `level_${isCalm ? 1 : Math.min(6, level + 1)}`;
  },
  // Frost grows with every hunt, caught or not. From 80 percent it takes eight hunts to reach 0,
  // and the temperature has then gone from -8 to -40.
  icy_chamber({ minigame, portals: [first] }) {
    const { icy_chamber: frost } = minigame;
    if (!frost) return;
    frost.percent = Math.max(0, (frost.percent ?? 0) - 10);
    frost.temperature = (frost.temperature ?? 0) - 4;
    // At 0 this repeats with each further hunt, so a first door that has been thawed freezes again
    // while the player stays.
    if (frost.percent === 0 && first) first.status = "frozen";
  },
};

/**
 * Continues the duel: first the obelisk is charged with the player's sand, then the acolyte's sand has to run
 * out.
 */
function duel(
  woods: Woods,
  { player, world, mouse, isCaught, find }: PlaceHunt,
  loot: number,
): void {
  const fight = woods.minigame.acolyte_chamber ?? {};
  const sand = world.idOf(SAND);
  // The second phase. The acolyte loses 4 sand per hunt, even on a miss, so 45 sand last for 12
  // hunts. Catching him pays out and returns the fight to the first phase with an empty obelisk.
  if (fight.acolyte_status === "obelisk_full") {
    if (isCaught && mouse?.type === "absolute_acolyte") {
      find("runic_string_cheese_potion", 2);
      Object.assign(fight, { acolyte_status: "charging", obelisk_charge: 0 });
    } else woods.acolyte_sand = Math.max(0, woods.acolyte_sand - 4);
    return;
  }
  // While the obelisk charges, one sand passes from the player to the acolyte per hunt, caught or
  // not. Misses therefore make the second phase longer without adding charge.
  if (owned(player, sand) > 0) {
    take(player, sand);
    woods.acolyte_sand += 1;
  }
  // A catch adds 10, a boosted one 20, and a miss nothing. From a charge of 40 that is six plain
  // catches or three boosted ones.
  fight.obelisk_charge = Math.min(OBELISK_MAX, (fight.obelisk_charge ?? 0) + 10 * loot);
  if (fight.obelisk_charge === OBELISK_MAX) fight.acolyte_status = "obelisk_full";
}

export const rift_bristle_woods = place<RiftBristleWoodsLocationStats & Memory>({
  first: {
    chamber_type: "entrance_chamber",
    chamber_name: "",
    chamber_description: "",
    chamber_status: "closed",
    cleaver_status: "available",
    progress_remaining: 6,
    progress_goal: 6,
    progress_percent: 0,
    loot_boost: false,
    portals: [
      portalTo("icy_chamber", "disabled"),
      portalTo("treasury_chamber", "disabled"),
      portalTo(ACOLYTE, "disabled"),
    ],
    status_effects: { ng: "", un: "", ac: "", fr: "active", ex: "removed", st: "" },
    status_data: {
      ng: { name: "Night Guard", tooltip: "They know your face. <b>+1</b> alert in the barracks." },
      un: { name: "Unlucky", tooltip: "A clover with thorns." },
      ac: { name: "Acolyte&#39;s Eye", tooltip: "He sees you. Wave." },
      fr: { name: "Frostbite", tooltip: "Doors freeze sooner when your paws are cold." },
      ex: { name: "Extra Pockets", tooltip: "Room for <b>one more</b> of everything." },
      st: { name: "Stalked", tooltip: "Two sets of footsteps, and one of you." },
    },
    minigame: {
      ingress_chamber: { status: "" },
      guard_chamber: { status: "level_1" },
      icy_chamber: { percent: 80, temperature: -8 },
      acolyte_chamber: {
        acolyte_status: "charging",
        acolyte_percent: 0,
        obelisk_charge: 0,
        obelisk_max: OBELISK_MAX,
      },
    },
    acolyte_sand: 0,
    obelisk_percent: 0,
    deals: 0,
  },
  states: {
    gearworks: { chamber_type: "basic_chamber", progress_remaining: 2, loot_boost: true },
    frozen: {
      chamber_type: "icy_chamber",
      chamber_status: "open",
      cleaver_status: "found",
      progress_remaining: 0,
      portals: [
        portalTo("lucky_chamber", "frozen"),
        portalTo("magic_chamber", "open"),
        portalTo("stalker_chamber", "open"),
      ],
    },
    guard: {
      chamber_type: "guard_chamber",
      cleaver_status: "hidden",
      minigame: { guard_chamber: { status: "level_4" } },
    },
    ingress: {
      chamber_type: "ingress_chamber",
      minigame: { ingress_chamber: { status: "two_strikes" } },
    },
    acolyte: {
      chamber_type: ACOLYTE,
      acolyte_sand: 12,
      minigame: { acolyte_chamber: { obelisk_charge: 40 } },
    },
    summoned: {
      chamber_type: ACOLYTE,
      acolyte_sand: 45,
      minigame: {
        acolyte_chamber: { acolyte_status: "obelisk_full", obelisk_charge: OBELISK_MAX },
      },
    },
  },
  supplies: {
    [QUARTZ]: 12,
    [HOURGLASS]: 1,
    [SAND]: 38,
    [SCRAMBLER]: 3,
    [KEY]: 1,
    magical_string_cheese: 40,
    ancient_string_cheese: 9,
    runic_string_cheese: 0,
    ancient_string_cheese_potion: 2,
    runic_string_cheese_potion: 1,
  },

  // Fills in the fields that follow from others, so that hunts and quests needn't keep them in
  // step.
  update(woods) {
    const { chamber_type, progress_goal, progress_remaining, acolyte_sand, minigame } = woods;
    // The entrance isn't among the chambers and has no row in the table, hence its own name here.
    const [name, description] =
      chamber_type === "entrance_chamber" ? ["Rift Acolyte Tower", ""] : CHAMBERS[chamber_type];
    const charge = minigame.acolyte_chamber?.obelisk_charge ?? 0;
    // With 6 of 8 loot remaining, progress is 25 percent. The acolyte's chamber has a goal of 0,
    // and the check before the division then gives 0 instead of NaN.
    Object.assign(woods, {
      chamber_name: name,
      chamber_description: description,
      progress_percent: progress_goal && 100 * (1 - progress_remaining / progress_goal),
      obelisk_percent: (100 * charge) / OBELISK_MAX,
    });
    // Just the percentage is capped; the sand itself may go beyond 100.
    Object.assign(minigame.acolyte_chamber ?? {}, { acolyte_percent: Math.min(100, acolyte_sand) });
  },

  lure({ chamber_type, cleaver_status, minigame, acolyte_sand }, { bait }) {
    if (!CHEESES.includes(bait) || chamber_type === "entrance_chamber") return [];
    if (chamber_type === ACOLYTE) {
      const isOpen = minigame.acolyte_chamber?.acolyte_status === "obelisk_full";
      // The acolyte comes when the obelisk is full and his sand has run out. Before that, catches
      // of greasers move the duel on.
      return isOpen && acolyte_sand === 0 ? ["absolute_acolyte"] : ["gearworks_greaser"];
    }
    const keepers: Partial<Record<ChamberType, string>> = {
      ingress_chamber: "portal_pursuer",
      guard_chamber: "portal_paladin",
      timewarp_chamber: "chronomaster",
    };
    // Four greasers stand against three of the chamber's keeper and at most one cleaver. Where no
    // keeper is named, greasers take those three places too. A cleaver that is hidden or found
    // stays away.
    return [
      ...times(4, "gearworks_greaser"),
      ...times(3, keepers[chamber_type] ?? "gearworks_greaser"),
      ...(cleaver_status === "available" ? ["chamber_cleaver"] : []),
    ];
  },

  // Works out the loot first, since both the duel and the chamber's progress depend on it: 0 for a
  // miss, 1 for a catch, 2 for a catch with quartz.
  hunted(woods, hunt) {
    const { player, world, mouse, isCaught, chance, find } = hunt;
    const quartz = world.idOf(QUARTZ);
    // Quartz is spent on catches alone. When it runs out the boost stays switched on, but a catch
    // counts once.
    const isBoosted = isCaught && woods.loot_boost && owned(player, quartz) > 0;
    if (isBoosted) take(player, quartz);
    const loot = isCaught ? (isBoosted ? 2 : 1) : 0;
    if (woods.chamber_type === ACOLYTE) return duel(woods, hunt, loot);
    if (woods.chamber_type === "entrance_chamber") return;
    if (isCaught) {
      find(SAND, loot);
      if (mouse?.type === "chronomaster") find(HOURGLASS);
      if (chance() < 0.1) find(SCRAMBLER);
      // The floor of 0 matters when a boosted catch brings 2 with 1 remaining.
      woods.progress_remaining = Math.max(0, woods.progress_remaining - loot);
      if (mouse?.type === "chamber_cleaver") woods.cleaver_status = "found";
      // A found cleaver opens the doors at once, however much progress is left.
      if (woods.progress_remaining === 0 || woods.cleaver_status === "found") openPortals(woods);
    }
    // Comes after the doors have opened, so the frost can still freeze the first door in the very
    // hunt that opened it.
    DANGERS[woods.chamber_type]?.(woods, hunt);
  },

  quests: {
    rift_bristle_woods: {
      enter_portal(woods, { form }) {
        const wanted = form.text("chamber_type");
        const portal = woods.portals.find(({ type }) => type === wanted);
        const isOutside = woods.chamber_type === "entrance_chamber";
        // From outside, the one way in is the basic chamber, whatever doors are listed. Inside,
        // the wanted type must match an open door. Either way the name is then a known chamber,
        // which the cast below relies on.
        if (isOutside ? wanted !== "basic_chamber" : portal?.status !== "open")
          refuse("That door is closed.");
        enter(woods, wanted as ChamberType);
        // Must follow the entering, because the deal leaves out the chamber that is current by
        // then.
        deal(woods, "disabled");
      },
      // One key thaws all frozen doors together.
      unfreeze(woods, { player, world }) {
        const frozen = woods.portals.filter(({ status }) => status === "frozen");
        if (frozen.length === 0) refuse("Nothing here is frozen.");
        take(player, world.idOf(KEY));
        // In a chamber that is still closed, thawed doors go back to waiting and open with the
        // others later.
        for (const portal of frozen)
          portal.status = woods.chamber_status === "open" ? "open" : "disabled";
      },
      scramble_portals(woods, { player, world }) {
        if (woods.chamber_status !== "open") refuse("No portals to scramble.");
        take(player, world.idOf(SCRAMBLER));
        // The new doors are open from the start, since the chamber has already been finished.
        // Frozen doors are replaced as well.
        deal(woods, "open");
      },
      toggle_loot_boost(woods, { player, world }) {
        // Quartz is needed for switching on; switching off is possible without any.
        if (!woods.loot_boost && owned(player, world.idOf(QUARTZ)) === 0)
          refuse("You don't own any Quantum Quartz.");
        woods.loot_boost = !woods.loot_boost;
      },
      retreat(woods) {
        if (woods.chamber_type !== ACOLYTE) refuse("The only way out is through a door.");
        // Sand and obelisk charge are untouched, so the duel can be resumed later.
        woods.chamber_type = "entrance_chamber";
      },
    },
  },
});
