/*
 * Runs a lantern that climbs by one candle per successful hunt and yields rewards at set heights.
 * The event record holds the number of candles burnt and the last height claimed; `climb` derives
 * the other progress fields from these two, so hunts and claims both go through it. Stockpiles
 * supply the lantern, the dumplings and the candles. Lighting the lantern picks the candle that
 * later hunts use up, and the light goes out with the last one.
 */
import { LUNAR_NEW_YEAR } from "#models/EventData";
import type { LunarNewYear } from "#models/events/lunarNewYear";
import { award } from "../award";
import type { Call } from "../call";
import { byAction, feature } from "../feature";
import { typeHere } from "../here";
import { give, owned, type Player, take } from "../player";
import { refuse } from "../protocol";
import type { World } from "../world";
import { eventOf } from "./events";

const LANTERN = "lny_2023_lantern_stat_item";
/** The candle's type → the lantern's state. */
const FLAMES: Record<string, string> = {
  lny_unlit_lantern_stat_item: "double",
  lny_unlit_lantern_2018_stat_item: "triple",
};
/**
 * The order matters: the first dumpling brings the first candle in `FLAMES`, the second brings the
 * other.
 */
const DUMPLINGS = ["lunar_new_year_2017_cheese", "lunar_new_year_2018_cheese"];
const STOCKPILES = [
  "windmill",
  "harbour",
  "mountain",
  "dojo",
  "sunken_city",
  "desert_oasis",
  "fort_rox",
  "floating_islands",
];
/** The number of candles for a row. */
const ROW = 10;
const ROWS = 25;
/** Height → an item and its number. Every other row brings luck. */
const REWARDS: Record<number, [type: string, quantity: number]> = {
  30: ["super_brie_cheese", 10],
  60: ["firecracker_trinket", 15],
  100: ["lunar_new_year_2018_cheese", 12],
  130: ["rare_map_dust_stat_item", 2],
  160: ["cny_nitropop_trinket", 10],
  200: ["golden_shield_convertible", 1],
  250: ["toy_box_skin", 1],
};

/** The lantern's record after a number of candles. */
function climb(candles: number, last_claimed_height: number) {
  // Object keys are strings, so the heights become numbers before they are compared.
  const reached = Object.keys(REWARDS)
    .map(Number)
    .filter(height => height <= candles);
  // With 47 candles and 30 claimed, the luck is 4, the row is 4 (counted from 0) and the position
  // is 7. At exactly 50 the luck is 5, yet the row is still 4 with position 0, since rounding up
  // keeps a full row current. The outer maximum keeps the row at 0 when no candle has burnt.
  return {
    lit_lantern: candles,
    lantern_height: candles * 3,
    luck: Math.min(ROWS, Math.floor(candles / ROW)),
    current_row: Math.max(0, Math.min(ROWS, Math.ceil(candles / ROW)) - 1),
    row_position: candles % ROW,
    last_claimed_height,
    can_claim: reached.some(height => height > last_claimed_height),
  };
}

/**
 * `has_stockpile` is left out because it depends on where the player is; `events` adds it to each
 * answer.
 */
const makeEvent = (candles: number, claimed: number): Omit<LunarNewYear, "has_stockpile"> => ({
  ...climb(candles, claimed),
  is_lantern_active: false,
  lantern_status: "",
  max_luck: ROWS,
  candle_per_bonus: ROW,
  rewards: Object.fromEntries(
    Object.entries(REWARDS).map(([height, reward]) => [height, [reward.map(String)]]),
  ),
  event_status: "",
  stockpile_locations: STOCKPILES,
});

const eventFor = (player: Player) =>
  player.user.event_data?.[LUNAR_NEW_YEAR] as LunarNewYear | undefined;

const isAtStockpile = (player: Player, world: World): boolean =>
  STOCKPILES.includes(typeHere(player, world));

/** The event of the lantern, which climbs with each catch as long as a candle burns in it. */
export const lunarNewYear = feature({
  stages: () => {
    // At 47 candles the reward at 30 is claimed and the next is at 60, so this stage has nothing
    // to claim. The `reward` stage has 64 candles and can claim the one at 60.
    const dark = makeEvent(47, 30);
    return {
      [LUNAR_NEW_YEAR]: {
        dark,
        white: { ...dark, is_lantern_active: true, lantern_status: "double" },
        red: { ...dark, is_lantern_active: true, lantern_status: "triple" },
        reward: makeEvent(64, 30),
        first: makeEvent(0, 0),
        /** Here the lantern hangs at the end of a row. */
        turn: makeEvent(50, 30),
        top: makeEvent(250, 200),
        valentines: { ...dark, event_status: "valentines" },
        games: { ...dark, event_status: "games" },
      },
    };
  },

  events(player, { world }) {
    const event = eventFor(player);
    const has_stockpile = isAtStockpile(player, world) ? "found" : "";
    return event ? { [LUNAR_NEW_YEAR]: { ...event, has_stockpile } } : {};
  },

  hunted({ player, world }, caught) {
    const event = eventFor(player);
    if (!event || caught.length === 0) return;
    // This comes before the check of the light, so a stockpile pays out even while the lantern is
    // dark. A catch with a dumpling as bait gives two candles; one with other bait gives a
    // dumpling.
    if (isAtStockpile(player, world)) {
      const [white = "", red = ""] = Object.keys(FLAMES);
      const bait = world.findItem(player.trap.bait_id)?.type ?? "";
      if (DUMPLINGS.includes(bait))
        give(player, world.idOf(bait === DUMPLINGS[0] ? white : red), 2);
      else give(player, world.idOf(DUMPLINGS[0] ?? ""));
    }
    if (!event.is_lantern_active) return;
    // The event stores the flame rather than the candle, so the candle's type is found by looking
    // `FLAMES` up backwards.
    const candle = Object.keys(FLAMES).find(type => FLAMES[type] === event.lantern_status) ?? "";
    // The climb ends at 25 rows of 10, which is 250 candles.
    const candles = Math.min(ROWS * ROW, event.lit_lantern + 1);
    Object.assign(event, climb(candles, event.last_claimed_height));
    take(player, world.idOf(candle));
    // Checked after the candle is taken, so the last candle still lifts the lantern before the
    // light goes out.
    if (owned(player, world.idOf(candle)) === 0)
      Object.assign(event, { is_lantern_active: false, lantern_status: "" });
  },

  paths: {
    "action/lunarnewyearlantern": byAction({
      claimLantern(call) {
        const { player, world } = call;
        eventOf(call, LUNAR_NEW_YEAR);
        if (!isAtStockpile(player, world)) refuse("There are no lanterns here.");
        if (owned(player, world.idOf(LANTERN)) > 0) refuse("You have a lantern already.");
        give(player, world.idOf(LANTERN));
      },

      toggleLight(call) {
        const { player, world, form } = call;
        const event = eventOf(call, LUNAR_NEW_YEAR);
        const type = form.text("candle_type");
        const flame = FLAMES[type] ?? refuse("That doesn't burn.");
        if (owned(player, world.idOf(LANTERN)) === 0) refuse("You have no lantern.");
        // A candle is needed for lighting alone; the lantern can be put out without one.
        if (!event.is_lantern_active && owned(player, world.idOf(type)) === 0)
          refuse("You have no such candle.");
        // The status must be set before the flag flips, as it reads the old value to tell lighting
        // from putting out.
        event.lantern_status = event.is_lantern_active ? "" : flame;
        event.is_lantern_active = !event.is_lantern_active;
      },

      claimReward(call: Call) {
        const event = eventOf(call, LUNAR_NEW_YEAR) as LunarNewYear;
        if (!event.can_claim) refuse("There is nothing to claim yet.");
        const candles = event.lit_lantern;
        // Collects each unclaimed reward up to the current height, so several can be claimed at
        // once. Integer keys come in ascending order, which makes the last one found the highest.
        const found = Object.entries(REWARDS).filter(
          ([height]) => Number(height) <= candles && Number(height) > event.last_claimed_height,
        );
        const rewards = found.map(([, reward]) => reward);
        // Types become keys here, so two rewards of the same type in one claim would collapse into
        // one.
        award(call, Object.fromEntries(rewards));
        // Moves the claimed height up and recomputes `can_claim`. With 64 candles and 30 claimed,
        // the reward at 60 is paid, 60 is stored and nothing is left to claim.
        Object.assign(event, climb(candles, Number(found.at(-1)?.[0] ?? 0)));
        return { reward: rewards.map(([item, qty]) => ({ item, qty })) };
      },
    }),
  },
});
