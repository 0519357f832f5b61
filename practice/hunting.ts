/*
 * Plays out one hunt on the player's record, from counting the turn to the journal entry. The
 * mouse and its outcome come from an arranged beginner's hunt, from the settings or from chance;
 * then the meeting, a possible second mouse and the rules of the place fill one shared activity.
 * All draws of a hunt come from one source, so with a seed their order is part of the result: one
 * draw more or less shifts those after it.
 */
import { createHash } from "node:crypto";
import type { MouseRecord } from "#models/MouseModel";
import { getArticle } from "#utils/StringUtil";
import { arrangeHunt } from "./firstHour";
import { findPrey, placeHere, statsHere } from "./here";
import { writeHunt } from "./journal";
import { NEIGHBOURS } from "./neighbours";
import type { Visit } from "./place";
import { give, owned, type Player, take } from "./player";
import type { Settings } from "./settings";
import { chanceToCatch, measureTrap, type Trap } from "./trap";
import type { World } from "./world";
import type { HuntActivity } from "./written";

/** Tells who sounded the horn: the player, a friend, or nobody. */
type Kind = "active" | "linked" | "passive";

/**
 * The order matters: if the settings name several outcomes, the first in this list wins. The
 * beginnings matter, too, as the code tests for "catchsuccess" and "attraction" as prefixes.
 */
const OUTCOMES = [
  "catchsuccess",
  "catchsuccessloot",
  "catchsuccessprize",
  "catchfailure",
  "catchfailuredamage",
  "attractionfailure",
  "attractionfailurestale",
] as const;
type Outcome = (typeof OUTCOMES)[number];

/** The result of a hunt. Without a mouse nobody came. */
export type Activity = Omit<HuntActivity, "mouse_id"> & { mouse_id?: number };

type Chance = () => number;

/** Makes a source of numbers from 0 to 1. With a seed, the same occasion always brings the same numbers. */
export function makeChance(seed: string, occasion: string): Chance {
  if (!seed) return Math.random;
  let turn = 0;
  return () => {
    turn += 1;
    // The running number makes each draw of an occasion differ. Four bytes divided by 2 ** 32 give
    // at least 0 and less than 1, so a draw times a length never reaches the length.
    const hash = createHash("sha256").update(`${seed} ${occasion} ${turn}`);
    return hash.digest().readUInt32BE() / 2 ** 32;
  };
}

/**
 * Makes a hunt with the armed trap and its bait. It changes all that a hunt changes in the player, and
 * returns the mice that were caught.
 */
export function hunt(
  { world, settings }: { world: World; settings: Pick<Settings, "seed" | "hunt"> },
  player: Player,
  kind: Kind,
  timestamp: number,
): MouseRecord[] {
  const { user } = player;
  const turns = `num_${kind}_turns` as const;
  // Uses the count before this hunt: the first active one has the occasion "active 0".
  const chance = makeChance(settings.seed, `${kind} ${user[turns]}`);
  // Must come before arrangeHunt, which adds up the counters: a new player's first hunt is number
  // 1 there.
  user[turns] += 1;

  const visit = { player, world, now: timestamp };
  // Kept now, because the rules of the place may move the player before the journal is written.
  const environmentId = user.environment_id;
  const trap = measureTrap(visit);
  const prey = findPrey(visit);
  const arranged = arrangeHunt(player, world, trap.weapon?.power ?? 0);
  // An arranged mouse comes even if the bait attracts nobody.
  const mouse = arranged?.mouse ?? (prey.length > 0 ? pick(prey, chance) : undefined);
  const wanted = OUTCOMES.find(outcome => settings.hunt.split(" ").includes(outcome));
  // Without a mouse, even an outcome from the settings gives way to "attractionfailure".
  const outcome = mouse
    ? (wanted ?? arranged?.outcome ?? decide(trap, mouse, chance))
    : "attractionfailure";
  // The loot needs an object of its own. The spread copies only the reference in NOTHING, so find
  // would gather the loot of all hunts there.
  const activity: Activity = {
    ...NOTHING,
    class_name: `${kind} ${outcome}`,
    timestamp,
    loot_items: {},
  };
  const isCaught = outcome.startsWith("catchsuccess");
  const caught: MouseRecord[] = mouse && isCaught ? [mouse] : [];

  // Only a plain "attractionfailure" spares the bait; a stale one costs a piece as well.
  if (trap.bait && outcome !== "attractionfailure") take(player, trap.bait.item_id);
  if (mouse && !outcome.startsWith("attraction")) meet(visit, activity, mouse, outcome, chance);
  if (isCaught && trap.charm) take(player, trap.charm.item_id);
  // Gold above 0 without an arrangement means that a mouse from the prey was caught, so the prey
  // can't be empty for the second pick.
  if (!arranged && activity.gold > 0 && chance() < 0.1)
    caught.push(...huntAgain(player, activity, prey, chance));
  if (kind === "linked") Object.assign(activity, pickFriend(chance));
  placeHere(player, world).hunted?.(statsHere(player, world), {
    ...visit,
    mouse: activity.mouse_id === undefined ? undefined : mouse,
    isCaught,
    bait: trap.bait?.type ?? "",
    charm: trap.charm?.type ?? "",
    chance,
    // Loot found by the place's rules lands in the same activity, which is why they run before it
    // is stored and told.
    find: (type, quantity = 1) => find(visit, activity, type, quantity),
  });
  player.trap.last_activity = activity;
  writeHunt(visit, activity, environmentId);
  return caught;
}

/** The friend who has sounded the horn. */
function pickFriend(chance: Chance): Pick<Activity, "friend" | "friend_snuid"> {
  const friends = [...NEIGHBOURS].filter(([, { isStranger }]) => !isStranger);
  const [friend_snuid, { name }] = pick(friends, chance);
  return { friend: name, friend_snuid };
}

/** Decides what becomes of a mouse at the trap, and of the player's things. */
function meet(
  visit: Visit,
  activity: Activity,
  mouse: MouseRecord,
  outcome: string,
  chance: Chance,
): void {
  const { player, world } = visit;
  const { mouse_id, name, image, thumbnail, gold, points } = mouse;
  const article = getArticle(name);
  Object.assign(activity, { mouse_id, mouse: name, article, image, thumbnail });
  // Gold and points stay 0 unless the mouse is caught. The second mouse and the journal rely on
  // that.
  if (outcome.startsWith("catchsuccess")) {
    catchMouse(player, mouse, chance);
    Object.assign(activity, { gold, points });
  } else tallyOf(player, mouse).num_misses += 1;
  if (outcome === "catchsuccessloot") findLoot(visit, activity, mouse, chance);
  if (outcome === "catchsuccessprize") activity.prize = winPrize(player, world);
  if (outcome === "catchfailuredamage") Object.assign(activity, steal(player, mouse, chance));
}

/** Lets a second mouse come for the first one. Returns it if it is caught, too. */
function huntAgain(
  player: Player,
  activity: Activity,
  prey: MouseRecord[],
  chance: Chance,
): MouseRecord[] {
  const mouse = pick(prey, chance);
  const isCaught = chance() < 0.5;
  Object.assign(activity, {
    is_bonus_hunt: true,
    is_bonus_hunt_success: isCaught,
    bonus_mouse_name: mouse.name,
  });
  // A second mouse that escapes isn't counted as a miss. If caught, its gold goes to the player,
  // while the activity keeps the amounts of the first.
  if (!isCaught) return [];
  catchMouse(player, mouse, chance);
  return [mouse];
}

const NOTHING: Activity = {
  class_name: "",
  timestamp: 0,
  mouse: null,
  article: "",
  image: "",
  thumbnail: "",
  gold: 0,
  points: 0,
  loot_items: {},
  prize: "",
  damage_type: "",
  damage_value: null,
  is_bonus_hunt: false,
  is_bonus_hunt_success: false,
  bonus_mouse_name: "",
  friend: "",
  friend_snuid: "",
};

/**
 * With five choices, a draw of 0.5 gives index 2. An empty list would give undefined in spite of
 * the type, so callers check first.
 */
function pick<Choice>(choices: Choice[], chance: Chance): Choice {
  return choices[Math.floor(chance() * choices.length)] as Choice;
}

/**
 * Draws in stages: does a mouse come, is it caught, what does it bring. With an attraction of
 * 0.05, a draw of 0.95 exceeds 0.9 and nobody comes; from 0.15 on, somebody always does.
 */
function decide(trap: Trap, mouse: MouseRecord, chance: Chance): Outcome {
  if (chance() > 0.85 + trap.attraction)
    return chance() < 0.7 + trap.freshness / 20 ? "attractionfailure" : "attractionfailurestale";
  if (chance() > chanceToCatch(trap, mouse))
    return chance() < 0.7 ? "catchfailure" : "catchfailuredamage";
  // Of the catches, 4% bring a prize; the rest is split evenly, 48% each.
  if (chance() < 0.04) return "catchsuccessprize";
  return chance() < 0.5 ? "catchsuccess" : "catchsuccessloot";
}

/**
 * Creates the tally at the first meeting and stores it with the player, so callers can change it
 * in place.
 */
const tallyOf = (player: Player, { mouse_id }: MouseRecord) =>
  (player.mice[mouse_id] ??= {
    num_catches: 0,
    num_misses: 0,
    total_weight: 0,
    heaviest_catch: 0,
  });

function catchMouse(player: Player, mouse: MouseRecord, chance: Chance): void {
  // Whole numbers from 10 to 39.
  const weight = 10 + Math.floor(chance() * 30);
  const tally = tallyOf(player, mouse);
  tally.num_catches += 1;
  tally.total_weight += weight;
  tally.heaviest_catch = Math.max(tally.heaviest_catch, weight);
  player.user.gold += mouse.gold;
  player.user.points += mouse.points;
}

/** The loot of a mouse. Every mouse carries the same few things, more or fewer of them. */
function findLoot(visit: Visit, activity: Activity, mouse: MouseRecord, chance: Chance): void {
  const { crafting_item: things } = visit.world.catalogue.items;
  // The same mouse starts at the same thing. With ten things, mouse 29 starts at index 9, the
  // last, and so brings one kind even if three are drawn.
  const start = mouse.mouse_id % things.length;
  for (const { type } of things.slice(start, start + 1 + Math.floor(chance() * 3)))
    find(visit, activity, type, 1 + Math.floor(chance() * 4));
}

/** Puts loot into the player's bag, as far as they can carry it, and adds it to the story. */
function find({ player, world }: Visit, activity: Activity, type: string, quantity: number): void {
  const item = world.findItem(type);
  if (!item) return;
  const { item_id, max_inventory_quantity } = item;
  // Without a maximum there is endless room. With a maximum of 10 and 8 owned, 4 found become 2.
  const room = (max_inventory_quantity ?? Number.POSITIVE_INFINITY) - owned(player, item_id);
  const found = Math.min(quantity, room);
  if (found <= 0) return;
  give(player, item_id, found);
  activity.loot_items[item_id] = (activity.loot_items[item_id] ?? 0) + found;
  // Only a plain success at the end of the name changes: "active catchsuccess" becomes "active
  // catchsuccessloot", while a prize keeps its class.
  activity.class_name = activity.class_name.replace(/catchsuccess$/, "$&loot");
}

function winPrize(player: Player, { findItem }: World): string {
  const gift = findItem("large_gift");
  if (!gift) return "";
  give(player, gift.item_id);
  return `1 <b>${gift.name}</b>`;
}

function steal(player: Player, mouse: MouseRecord, chance: Chance): Partial<Activity> {
  const { user, trap } = player;
  // The hunt has already taken its piece of bait, so after the last one only gold or points can be
  // stolen.
  const numBait = trap.bait_id ? owned(player, trap.bait_id) : 0;
  const damage_type = pick(numBait > 0 ? ["gold", "points", "bait"] : ["gold", "points"], chance);
  if (damage_type === "bait" && trap.bait_id) {
    const damage_value = Math.min(numBait, 1 + Math.floor(chance() * 3));
    take(player, trap.bait_id, damage_value);
    return { damage_type, damage_value };
  }
  const purse = damage_type === "gold" ? "gold" : "points";
  // A third of the mouse's worth, but no more than the player has: 400 gold cost 133, or 100 if
  // only 100 are left.
  const damage_value = Math.min(user[purse], Math.round(mouse[purse] / 3));
  user[purse] -= damage_value;
  return { damage_type, damage_value };
}
