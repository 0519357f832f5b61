/*
 * Leads hunters through adventures: sets of goals with a reward at the end. An adventure's status
 * is not stored but worked out at each request from the player's points, items and catches, and
 * from two lists in the record, the claimed adventures and the mice caught for them. Each hunt
 * adds to the second list, and claiming adds to the first, pays the reward and moves the camp on
 * to another adventure. The replies show the same status in three forms: the one in the camp, the
 * list by titles and the full page.
 */
import { award, type Rewards } from "../award";
import type { Call } from "../call";
import type { TitleType } from "../catalogue/titles";
import { feature, own } from "../feature";
import { owned, type Player } from "../player";
import { refuse } from "../protocol";
import { isWorth } from "../titles";
import type { AdventureGoal } from "../written";

/**
 * The title sorts an adventure in the list but doesn't lock it; only `needs` does. The Long Way
 * Round stands under "hero" and has no needs, so it is open to everyone.
 */
interface Adventure {
  name: string;
  about: string;
  /** The title of the hunters for whom the adventure is meant. */
  title: TitleType;
  /** Types of the adventure's places. The first one gives it its picture. */
  places: string[];
  /**
   * For display only; no check looks at the trap.
   */
  power_types: string[];
  /** Requirements for beginning it. */
  needs?: AdventureGoal[];
  /**
   * Heading → its goals. The order decides which goal the camp shows next, but the goals can be
   * reached in any order.
   */
  goals: Record<string, AdventureGoal[]>;
  rewards: Rewards;
}

/**
 * A mouse goal, and the base of the two other kinds, which replace its category and type. The
 * blank thumb and name can be overwritten, as the goal with the Deck Swabber does.
 */
const catchMouse = (type: string, qty?: number): AdventureGoal => ({
  category: "mouse",
  type,
  custom: { thumb: "", name: "" },
  qty,
});
/**
 * With a list of types, any one of them will do.
 */
const getItem = (type: string | string[], qty?: number): AdventureGoal => ({
  ...catchMouse("", qty),
  category: "item",
  type,
});
const beCalled = (type: TitleType): AdventureGoal => ({
  ...catchMouse(""),
  category: "min_title",
  type,
});

/** The adventures, in their order. */
const ADVENTURES: Record<string, Adventure> = {
  complete_town_of_duvidaz_bounties_adv: {
    name: "Most Wanted",
    about:
      "Four hundred chimneys, and behind each of them somebody whom the King would like to meet.",
    title: "recruit",
    places: ["town_of_duvidaz"],
    power_types: [],
    goals: { "Behind bars": [catchMouse("pickpocket"), catchMouse("night_visitor")] },
    rewards: { gold_stat_item: 1500, brie_cheese: 10 },
  },
  catch_captain_croissant_adv: {
    name: "Bread Before Battle",
    about: "The sails stand still, and the kingdom has had no toast for a week.",
    title: "apprentice",
    places: ["windmill"],
    power_types: ["phscl"],
    goals: {
      "Clear the bakery": [
        catchMouse("dough_kneader"),
        catchMouse("flour_duster"),
        getItem("flour_stat_item"),
      ],
      "Then the one who gives the orders": [catchMouse("captain_croissant")],
    },
    rewards: { gold_stat_item: 2500, super_brie_cheese: 5, power_trinket: 3 },
  },
  a_taste_of_the_sea_adventure: {
    name: "A Taste of the Sea",
    about: "Salt, pirates &amp; stilton. <b>Bring a towel.</b>",
    title: "apprentice",
    places: ["harbour", "windmill", "town_of_duvidaz"],
    power_types: ["hdr", "phscl"],
    goals: {
      "Learn to swim": [
        {
          ...catchMouse("deck_swabber"),
          custom: { thumb: "", name: "Ask the <b>Deck Swabber</b> where the ship went" },
        },
        catchMouse("pirate"),
      ],
      "Eat like a sailor": [getItem(["swiss_cheese", "marble_cheese", "cheddar_cheese"])],
    },
    rewards: { gold_stat_item: 12_500, super_power_trinket: 1 },
  },
  complete_birthday_2023_adv: {
    name: "Piece of Cake",
    about: "Four rooms, one pipe, and a magician who has hidden the candles.",
    title: "apprentice",
    places: ["super_brie_factory"],
    power_types: [],
    goals: {
      "Join the party": [catchMouse("birthday_baker"), catchMouse("clockmaker")],
      "Find the candles": [catchMouse("vincent_the_magnificent")],
    },
    rewards: { red_velvet_cake_base: 1 },
  },
  catch_granite_adv: {
    name: "Sitting Stone",
    about: "He sat down a hundred years ago to think. Ask him what about.",
    title: "initiate",
    places: ["mountain"],
    power_types: ["phscl", "arcn", "drcnc"],
    goals: { "Up there": [catchMouse("granite"), catchMouse("echo")] },
    rewards: { gold_stat_item: 5000 },
  },
  the_long_way_round_adventure: {
    name: "The Long Way Round",
    about: "Twelve places, one pair of boots.",
    title: "hero",
    places: ["mountain", "harbour", "laboratory", "meadow"],
    power_types: ["tctcl"],
    goals: {
      "On the road": [catchMouse("haystack"), catchMouse("mountain"), catchMouse("first_mate")],
    },
    rewards: { gold_stat_item: 40_000, point_stat_item: 10_000 },
  },
  deep_water_adventure: {
    name: "Deep Water",
    about: "Down there is a city. It has been waiting for somebody who can hold his breath.",
    title: "knight",
    places: ["sunken_city"],
    power_types: ["hdr"],
    needs: [beCalled("knight"), catchMouse("pirate", 10), getItem("super_brie_cheese", 3)],
    goals: { "Mind the step": [beCalled("baron_baroness")] },
    rewards: { gold_stat_item: 80_000 },
  },
};

declare module "../player" {
  interface Player {
    /**
     * Status is missing here on purpose of the design: statusOf derives it from these fields and
     * the rest of the record.
     */
    adventures: {
      /** The type of the adventure that the player's camp shows. */
      current: string | null;
      claimed: string[];
      /** "adventure mouse" for each mouse that the player has caught for an adventure. */
      caught: string[];
    };
  }
}

/**
 * Drops the headings and keeps the order of the goals.
 */
const goalsOf = ({ goals }: Adventure): AdventureGoal[] => Object.values(goals).flat();

/**
 * Whether a goal is reached. A mouse counts from the day on which the adventure is open; all else as it
 * stands now.
 */
function isDone(call: Call, player: Player, adventure: string, goal: AdventureGoal): boolean {
  const { world } = call;
  // A goal has one type or a list. Only item goals look at the whole list; the others take the
  // first.
  const types = [goal.type].flat();
  const qty = goal.qty ?? 1;
  if (goal.category === "min_title")
    return isWorth(player.user.points, world.catalogue.titles, types[0]);
  // The amount has to be there in a single type, as nothing is added up. For swiss, marble and
  // cheddar with no qty, one piece of any of them is enough.
  if (goal.category === "item") return types.some(type => owned(player, world.idOf(type)) >= qty);
  // The list holds pairs and no numbers, so a single catch reaches a mouse goal.
  return player.adventures.caught.includes(`${adventure} ${types[0]}`);
}

function isUnlocked({ world }: Call, player: Player, { needs = [] }: Adventure): boolean {
  // Without needs, every() is true and the adventure is open. Unlike goals, these count all
  // catches on record: Deep Water asks for the title of knight, 10 catches of the pirate and 3
  // super brie in possession. As possession is read anew each time, an adventure can lock again
  // when the cheese is gone.
  return needs.every(({ category, type, qty = 1 }) => {
    if (category === "min_title")
      return isWorth(player.user.points, world.catalogue.titles, String(type));
    if (category === "item") return owned(player, world.idOf(String(type))) >= qty;
    const mouse = world.findMouse(String(type));
    // A mouse without a record counts as 0 catches.
    return (player.mice[mouse?.mouse_id ?? 0]?.num_catches ?? 0) >= qty;
  });
}

function statusOf(call: Call, player: Player, type: string, adventure: Adventure): string {
  // Has to come first: a claimed adventure stays claimed even if its items are spent or its needs
  // no longer hold.
  if (player.adventures.claimed.includes(type)) return "claimed";
  if (!isUnlocked(call, player, adventure)) return "locked";
  // "completed" isn't kept either. If the flour for Bread Before Battle is used up before the
  // claim, the adventure is "available" again.
  return goalsOf(adventure).every(goal => isDone(call, player, type, goal))
    ? "completed"
    : "available";
}

const pictureOf = ({ places }: Adventure): string => `/images/environments/whole/${places[0]}.svg`;

function describeCurrent(player: Player, call: Call) {
  const type = player.adventures.current;
  const adventure = own(ADVENTURES, type ?? "");
  // Null stands for a camp without an adventure, as a guest has it, and for a type that isn't in
  // the table.
  if (!type || !adventure) return null;
  return {
    type,
    name: adventure.name,
    status: statusOf(call, player, type, adventure),
    header_image: pictureOf(adventure),
    goal: goalsOf(adventure).find(goal => !isDone(call, player, type, goal)) ?? null,
  };
}

/**
 * Refuses an unknown type, so callers can go on with a real adventure.
 */
const find = (type = ""): Adventure =>
  own(ADVENTURES, type) ?? refuse("Nobody has heard of that adventure.");

export const adventures = feature({
  // The record and its lists are made anew in each call, so no two hunters share them.
  first: () => ({
    adventures: {
      current: "catch_captain_croissant_adv",
      claimed: ["complete_town_of_duvidaz_bounties_adv"],
      caught: [],
    },
  }),
  beginner: () => ({ adventures: { current: null, claimed: [], caught: [] } }),

  told: (player, call) => ({ most_relevant_adventure: describeCurrent(player, call) }),

  hunted(call, caught) {
    const { player } = call;
    const types = caught.map(({ type }) => type);
    for (const [type, adventure] of Object.entries(ADVENTURES)) {
      // Catches count only while an adventure is open. A mouse caught while it is locked has to be
      // caught again for it.
      if (statusOf(call, player, type, adventure) !== "available") continue;
      // Every open adventure collects, not just the one in the camp. An echo, for instance, is
      // noted as "catch_granite_adv echo".
      const found = goalsOf(adventure)
        .filter(
          ({ category, type: mouse }) => category === "mouse" && types.includes(String(mouse)),
        )
        .map(({ type: mouse }) => `${type} ${mouse}`);
      // The set keeps each pair once, however often the mouse is caught.
      player.adventures.caught = [...new Set([...player.adventures.caught, ...found])];
    }
  },

  paths: {
    "get/adventure/me/all"(call) {
      const { world, player } = call;
      return world.catalogue.titles.flatMap(({ type, name, icon, display_order }) => {
        // In this callback `own` is a list and hides the imported function of that name.
        const own = Object.entries(ADVENTURES).filter(([, { title }]) => title === type);
        const adventures = own.map(([type, adventure]) => ({
          type,
          name: adventure.name,
          header_image: pictureOf(adventure),
          state: statusOf(call, player, type, adventure),
        }));
        // flatMap drops the empty list, so titles without adventures don't appear.
        return adventures.length > 0 ? { type, name, icon, display_order, adventures } : [];
      });
    },

    "get/adventure/me/:type"(call) {
      const { player, params, world } = call;
      const { type = "" } = params;
      const adventure = find(type);
      // Copies the goal before adding its status, because the table's goals are shared by all
      // players.
      const tell = (goal: AdventureGoal) => ({
        ...goal,
        status: isDone(call, player, type, goal) ? "complete" : "",
      });
      // The rewards turn from a record into a list: 5000 gold becomes one entry with its type and
      // a qty of 5000. A place that the world doesn't know is left out of the environments.
      return {
        name: adventure.name,
        status: statusOf(call, player, type, adventure),
        header_image: pictureOf(adventure),
        description: adventure.about,
        requirements: adventure.needs ?? [],
        goals: Object.entries(adventure.goals).map(([name, goals]) => ({
          name,
          goals: goals.map(tell),
          status: goals.every(goal => isDone(call, player, type, goal)) ? "complete" : "",
        })),
        rewards: Object.entries(adventure.rewards).map(([type, qty]) => ({ type, qty })),
        power_types: adventure.power_types,
        environments: adventure.places.flatMap(
          place => world.findEnvironment(place)?.environment_id ?? [],
        ),
      };
    },

    "action/claimadventurerewards"(call) {
      const { player, form } = call;
      const type = form.text("adventure_type");
      const adventure = find(type);
      // This also stops a second claim, since the status is "claimed" by then.
      if (statusOf(call, player, type, adventure) !== "completed")
        refuse("There is still something to do.");
      // Before the search below, which would otherwise find this adventure again as "completed".
      player.adventures.claimed.push(type);
      award(call, adventure.rewards);
      // Claiming another adventure than the camp's leaves the camp as it is.
      if (player.adventures.current !== type) return;
      const next = Object.entries(ADVENTURES).find(([type, adventure]) =>
        ["available", "completed"].includes(statusOf(call, player, type, adventure)),
      );
      // The first open or completed adventure in the table's order follows. If there is none, the
      // claimed one stays.
      player.adventures.current = next?.[0] ?? type;
    },

    "action/adventure/changefavourite/:type"(call) {
      const { player, params } = call;
      const { type = "" } = params;
      // An unknown type is refused by find before its status is asked. Locked, completed and
      // claimed adventures can't be chosen.
      if (statusOf(call, player, type, find(type)) !== "available")
        refuse("That can't be your adventure.");
      player.adventures.current = type;
    },
  },
});
