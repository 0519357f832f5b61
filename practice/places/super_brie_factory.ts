/*
 * Fills a crate catch by catch, brings in the boss once it is full, and lets the player claim the
 * crate after catching him. `update` derives speed, remaining hunts, the boss warning and possible
 * upgrades from the saved progress and levels; `lure` and `hunted` rely on those results, so they
 * need a fresh `update`. `claim` empties the crate for the next round. Parts found in a room pay
 * for its upgrades, and tokens from the break room buy snack packs.
 */
import type {
  Factory,
  FactoryRoom,
  FactoryRoomLevel,
  SnackPack,
  SuperBrieFactoryLocationStats,
} from "#models/locationStats/super_brie_factory";
import { DAY, HOUR } from "#utils/DateUtil";
import { award, charge } from "../award";
import { place, times, type Visit } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import type { World } from "../world";

/**
 * Makes the optional fields required, so the hooks below can read them without checks.
 */
interface Stats extends Required<SuperBrieFactoryLocationStats> {
  factory_atts: Required<Factory>;
}

const CHEESE = "coggy_colby_cheese";
const SPEEDY = "speed_coggy_colby_cheese";
const CHARM = "birthday_factory_trinket";
const TOKEN = "vending_machine_token_stat_item";
const TICKET = "birthday_factory_golden_ticket_stat_item";
const BOSS = "vincent_the_magnificent";
/** Litres in a crate, and in a catch. */
const CRATE = 100;
/**
 * Indexed by the level of the pumping room minus one: level 1 adds 20 litres, and level 5 fills a
 * crate with one catch.
 */
const SPEEDS = [20, 25, 34, 50, 100];

/**
 * The room key becomes part of the item type: `break_room` gives
 * `birthday_factory_break_room_stat_item`. Renaming a room key therefore changes the item it pays
 * out and costs.
 */
const materialOf = (room: string): string => `birthday_factory_${room}_stat_item`;

interface Room {
  name: string;
  description: string;
  mice: string[];
  effects: FactoryRoomLevel[];
}

/** The parts for each level: those of its own room, and from the third one on of the next room, too. */
const levels = (
  own: string,
  other: string,
  effects: [name: string, effects?: Record<string, number>][],
): FactoryRoomLevel[] =>
  effects.map(([effect_name, values = {}], index) => ({
    effect_name,
    effects: values,
    cost:
      index === 0
        ? {}
        : {
            [materialOf(own)]: index * 12,
            ...(index > 1 && { [materialOf(other)]: index * 5 }),
            ...(index > 3 && { [TICKET]: 1 }),
          },
  }));

/**
 * One entry per level; the same number feeds both the text and the effect of that level.
 */
const HOURS = [1, 1.5, 2, 3, 4];

/**
 * The entry at index i describes level i + 1, and its cost is the price of reaching that level.
 * Level 4 costs 36 parts of the room and 15 of the other one; level 5 costs 48, 20 and a ticket.
 * The first level is free because every room starts there.
 */
const ROOMS: Record<string, Room> = {
  quality_assurance_room: {
    name: "Quality Assurance Room",
    description: "Every crate is tasted here. <b>Most</b> of it is left afterwards.",
    mice: ["birthday_baker", "clockmaker"],
    effects: levels(
      "quality_assurance_room",
      "mixing_room",
      HOURS.map(hours => [
        `Each crate brings ${hours}hr of aura, and a stamp`,
        { qa_aura_extension: hours * HOUR },
      ]),
    ),
  },
  break_room: {
    name: "Break Room",
    description: "Ten minutes, a vending machine, and nobody who knows the time.",
    mice: ["lucky_sweepstake", "birthday_baker"],
    effects: levels("break_room", "quality_assurance_room", [
      ["1 token with a catch"],
      ["2 tokens with a catch"],
      ["3 tokens with a catch, and a chair"],
      ["4 tokens with a catch, and a sofa"],
      ["5 tokens with a catch, and a nap"],
    ]),
  },
  mixing_room: {
    name: "Mixing Room",
    description: "In goes the milk, out comes the noise.",
    mice: ["birthday_baker", "costumed_rabbit"],
    effects: levels("mixing_room", "pumping_room", [
      ["5 Coggy Colby in a crate"],
      ["10 Coggy Colby in a crate"],
      ["15 Coggy Colby in a crate, some of it speedy"],
      ["20 Coggy Colby in a crate, some of it speedy"],
      ["25 Coggy Colby in a crate, some of it speedy"],
    ]),
  },
  pumping_room: {
    name: "Pumping Room",
    description: "Whoever leans on the lever is promoted.",
    mice: ["treasurer_of_the_feast", "birthday_baker"],
    effects: levels(
      "pumping_room",
      "break_room",
      SPEEDS.map(speed => [`${speed} litres with a catch`]),
    ),
  },
};
/**
 * This order is also the order of `room_data`, and it sets the levels in the `claim` state: 2 for
 * quality assurance, 3 for the break room, 4 for mixing and 5 for pumping.
 */
const TYPES = Object.keys(ROOMS);

/** Packs of snacks: type → name, tokens, and what may be inside, the rare things first. */
const PACKS: Record<string, [name: string, price: number, about: string, ...contents: string[]]> = {
  crunchy: [
    "Crunchy Curds",
    3,
    "Loud enough to wake the night shift.",
    "super_brie_cheese",
    CHEESE,
    "brie_cheese",
    "gouda_cheese",
  ],
  fizzy: [
    "Fizzy Fondue",
    4,
    "Shake before opening. Stand back while opening.",
    "super_soap_trinket",
    "radioactive_blue_cheese",
    "grilled_cheese",
    "swiss_cheese",
  ],
  sweet: [
    "Sprinkled Surprise",
    5,
    "The sprinkles are the surprise. <b>So is the rest.</b>",
    "rare_map_dust_stat_item",
    CHARM,
    "super_power_trinket",
    SPEEDY,
    "power_trinket",
  ],
  royal: [
    "The Director&#39;s Lunch",
    12,
    "His name is on it. Nobody has ever asked twice.",
    "red_velvet_cake_base",
    "golden_shield_convertible",
    "super_brie_cheese",
    TICKET,
  ],
};
/**
 * Items in one pack. The purchase below counts in slots, and its cycle of 30 is ten packs of this
 * size, so the two have to change together.
 */
const SLOTS = 3;

/**
 * The first item of the contents is marked as epic, which is why the rare thing must stay in front
 * in PACKS.
 */
export const listSnackPacks = ({ findItem }: World): SnackPack[] =>
  Object.entries(PACKS).map(([type, [name, price, description, ...contents]]) => ({
    type,
    name,
    description,
    large_image: `/images/snack_pack/${type}.svg`,
    price,
    num_slots: SLOTS,
    contents: contents.map((item, index): SnackPack["contents"][number] => {
      // An item that isn't found is listed with an empty name and picture instead of breaking the
      // whole list.
      const { name: known = "", thumbnail = "" } = findItem(item) ?? {};
      return { name: known, thumb: thumbnail, is_epic: index === 0 };
    }),
  }));

/**
 * An empty or missing cost counts as payable. This only looks at what the player owns and takes
 * nothing.
 */
const canPay = ({ player, world }: Visit, cost: Record<string, number> = {}): boolean =>
  Object.entries(cost).every(([type, count]) => owned(player, world.idOf(type)) >= count);

/**
 * Levels count from 1, also for a room without an entry, so lookups in SPEEDS subtract one.
 */
const levelOf = ({ factory_atts }: Stats, room: string): number => factory_atts.level[room] ?? 1;

/**
 * Room names come from the client's form. Only the keys of ROOMS pass, so nobody can travel back
 * to "none" or upgrade a room that doesn't exist.
 */
const roomOf = (type: string): string =>
  TYPES.includes(type) ? type : refuse("The door is painted on.");

/** A date that stays the same, however often the client asks. */
const date = (seconds: number): string =>
  new Date(Math.floor(seconds / DAY) * DAY * 1000).toISOString();

export const super_brie_factory = place<Stats>({
  first: {
    identifier: "super_brie_factory",
    start_date: "",
    end_date: "",
    is_shutdown: false,
    has_speed_boost: false,
    mice: Object.fromEntries(Object.entries(ROOMS).map(([type, { mice }]) => [type, mice])),
    factory_atts: {
      current_room: "none",
      current_progress: 0,
      max_pipe_progress: CRATE,
      pipe_speed: 20,
      hunts_remaining: 5,
      current_claims: 0,
      can_claim: false,
      boss_warning: false,
      room_data: [],
      level: Object.fromEntries(TYPES.map(type => [type, 1])),
      can_upgrade_levels: {},
    },
  },
  states: {
    mixing: { factory_atts: { current_room: "mixing_room", current_progress: 60 } },
    boss: { factory_atts: { current_room: "pumping_room", current_progress: CRATE } },
    claim: {
      factory_atts: {
        current_room: "quality_assurance_room",
        current_progress: CRATE,
        can_claim: true,
        level: Object.fromEntries(TYPES.map((type, index) => [type, index + 2])),
      },
    },
    ended: { is_shutdown: true },
  },
  supplies: {
    [CHEESE]: 60,
    [TOKEN]: 30,
    [materialOf("mixing_room")]: 30,
    [materialOf("pumping_room")]: 14,
    [materialOf("break_room")]: 8,
    // These items are still to be found, or to be bought.
    [materialOf("quality_assurance_room")]: 0,
    [SPEEDY]: 0,
    [CHARM]: 0,
    [TICKET]: 0,
    birthday_fifteen_journal_theme_collectible: 0,
  },

  update(stats, visit) {
    const { factory_atts } = stats;
    const { current_progress, can_claim } = factory_atts;
    const isSpeedy = visit.player.trap.bait_id === visit.world.idOf(SPEEDY);
    // The speedy cheese doubles the litres: 34 at level 3 become 68. A level beyond the table
    // falls back to a whole crate.
    const speed = (SPEEDS[levelOf(stats, "pumping_room") - 1] ?? CRATE) * (isSpeedy ? 2 : 1);
    // Rounds up, as a part of a hunt is still a hunt: with 60 litres in the crate and a speed of
    // 25, the missing 40 take 2. A full crate gives 0.
    const hunts = Math.ceil((CRATE - current_progress) / speed);
    const room_data = TYPES.map((type): FactoryRoom => {
      const { name = "", description = "", effects = [] } = ROOMS[type] ?? {};
      const level = levelOf(stats, type);
      // Levels count from 1 and the array from 0, so this index already points at the next level.
      // At level 5 it is undefined, and no upgrade is offered.
      const next = effects[level];
      return {
        type,
        name,
        description,
        factory_item: materialOf(type),
        level,
        levels: effects,
        can_upgrade: next !== undefined && canPay(visit, next.cost),
      };
    });
    stats.has_speed_boost = isSpeedy;
    // Both dates move along with `now`, so the event always began nine days ago and has twelve
    // left, cut to whole days.
    stats.start_date = date(visit.now - 9 * DAY);
    stats.end_date = date(visit.now + 12 * DAY);
    // The warning needs a full crate that hasn't been won yet. Once the boss is caught,
    // `can_claim` turns it off, and he stays away until the next crate is full.
    Object.assign(factory_atts, {
      pipe_speed: speed,
      hunts_remaining: hunts,
      boss_warning: hunts <= 0 && !can_claim,
      room_data,
      can_upgrade_levels: Object.fromEntries(
        room_data.map(({ type, can_upgrade }) => [type, can_upgrade]),
      ),
    });
  },

  lure({ factory_atts, mice }, { locals }) {
    const { boss_warning, current_room } = factory_atts;
    // Before the first `travel` the room is "none", which has no list of its own, so the local
    // mice step in. The boss is removed from them, because he should come only through the warning
    // below.
    const workers = mice[current_room] ?? locals.filter(type => type !== BOSS);
    return boss_warning ? [...workers, ...times(6, BOSS)] : workers;
  },

  hunted(stats, { mouse, isCaught, charm, chance, find }) {
    const { factory_atts } = stats;
    const { current_room, current_progress, pipe_speed, can_claim } = factory_atts;
    if (!isCaught) return;
    // The boss makes the crate claimable but adds no litres, and while a claim is waiting, other
    // catches add none either. Otherwise the crate stops at its brim: 80 + 34 becomes 100.
    if (mouse?.type === BOSS) {
      factory_atts.can_claim = true;
      find(TICKET);
    } else if (!can_claim)
      factory_atts.current_progress = Math.min(CRATE, current_progress + pipe_speed);
    // Litres count without a room, but parts, tokens and the chance of a ticket need one.
    if (!(current_room in ROOMS)) return;
    find(materialOf(current_room), charm === CHARM ? 6 : 3);
    // The level is the number of tokens, as the texts of the break room promise.
    if (current_room === "break_room") find(TOKEN, levelOf(stats, current_room));
    if (chance() < 0.05) find(TICKET);
  },

  quests: {
    super_brie_factory: {
      claim(stats, call) {
        const { factory_atts } = stats;
        if (!factory_atts.can_claim) refuse("The crate isn't full yet.");
        // The mixing room decides the cheese: level 2 gives 10 and no speedy ones, level 3 gives
        // 15 and 3 speedy ones.
        const level = levelOf(stats, "mixing_room");
        const rewards = {
          [CHEESE]: 5 * level,
          ...(level > 2 && { [SPEEDY]: level }),
          super_brie_cheese: 3,
        };
        award(call, rewards);
        // Flag and progress are reset together. With the flag left on, the same crate could be
        // claimed again; with the progress left at CRATE, the next `update` would call the boss at
        // once.
        Object.assign(factory_atts, {
          can_claim: false,
          current_progress: 0,
          current_claims: factory_atts.current_claims + 1,
        });
        call.player.user.aura.anniversary = {
          status: "active",
          name: "Anniversary Aura",
          activeDescription: "You smell of cake, and mice can&#39;t help it.",
          thumbnail: "/images/ui/auras/birthday.svg",
          expiry: "the evening, or a little later with each crate",
        };
        return { reward: Object.entries(rewards).map(([item, qty]) => ({ item, qty })) };
      },
      upgrade(stats, call) {
        const room = roomOf(call.form.text("type"));
        const level = levelOf(stats, room);
        // Reads the same entry as `next` in `update`, so the price charged is the one shown. At
        // the highest level there is no entry, and the call is refused before anything is charged.
        const { cost } = ROOMS[room]?.effects[level] ?? refuse("There is nothing left to improve.");
        charge(call, cost ?? {});
        stats.factory_atts.level[room] = level + 1;
      },
      // Only the room changes; the litres in the crate come along.
      travel({ factory_atts }, { form }) {
        factory_atts.current_room = roomOf(form.text("type"));
      },
      purchase_snack_pack(_stats, call) {
        const { form, player, world } = call;
        const type = form.text("snack_pack_type");
        const quantity = form.number("snack_pack_quantity");
        // The gaps skip the name and the description; whatever follows the price in the tuple is
        // contents.
        const [, price, , ...contents] = PACKS[type] ?? refuse("That row is empty.");
        // Stops a quantity of zero or less before it gets into the price.
        if (quantity < 1) refuse("How many?");
        take(player, world.idOf(TOKEN), price * quantity);
        // Every tenth pack has the rare thing.
        const [rare = "", ...common] = contents;
        // Collects equal items under one key, so the answer has one row per item with its count.
        const found: Record<string, number> = {};
        for (let slot = 0; slot < quantity * SLOTS; slot += 1) {
          // Slot 29 is the last one of the tenth pack, and the count starts at 0 with each
          // purchase. The other slots go round the common items in turn: a single crunchy pack
          // gives Coggy Colby, brie and gouda, one of each.
          const item = slot % 30 === 29 ? rare : (common[slot % common.length] ?? rare);
          found[item] = (found[item] ?? 0) + 1;
        }
        award(call, found);
        return {
          snack_pack_contents: {
            quantity,
            items: Object.entries(found).map(([item, count]) => {
              const { name = "", thumbnail = "" } = world.findItem(item) ?? {};
              return { name, thumb: thumbnail, is_epic: item === rare, quantity: count };
            }),
          },
        };
      },
    },
  },
});
