/*
 * Lets a player spend prize credits on rewards for the King's chests and choose which unlocked
 * cheese they hold. The reward list is rebuilt from the two tables on each call, joined with names
 * and pictures from the catalogue. The player's own state is just the chosen cheese and a list of
 * unlocked slots; totals for gold and gifts are derived from that list when answering. The action
 * finds a reward, checks it against this state, changes the state and returns the fresh record.
 */
import type { CalibratorReward, KingsCalibratorRecord } from "#models/KingsCalibrator";
import type { Call } from "../call";
import { feature } from "../feature";
import { take } from "../player";
import { refuse } from "../protocol";
import { isWorth } from "../titles";

declare module "../player" {
  interface Player {
    /** The results of the player's calibrator: the type of a cheese, and the unlocked slots. */
    calibrator: { cheese: string; unlocked: string[] };
  }
}

/**
 * A cheese uses its type as its slot, so cheeses and steps can share the one `unlocked` list.
 */
const cheese = (type: string, title: string, cost: number) => ({ slot: type, type, title, cost });

/**
 * The free cheese must stay first, because `calibratorOf` splits off the first reward as the
 * default.
 */
const CHEESES = [
  cheese("brie_cheese", "novice", 0),
  cheese("gouda_cheese", "journeyman", 40),
  cheese("super_brie_cheese", "hero", 120),
  cheese("glowing_gruyere_cheese", "lord_lady", 150),
  cheese("crimson_cheese", "count_countess", 200),
];

/** Each step needs the one before it. */
const STEPS = [
  { slot: "gold_1", title: "novice", cost: 25, gold: 500 },
  { slot: "gold_2", title: "hero", cost: 60, gold: 1500 },
  { slot: "gold_3", title: "count_countess", cost: 150, gold: 5000 },
  { slot: "gift_1", title: "novice", cost: 30, gifts: 5 },
  { slot: "gift_2", title: "hero", cost: 90, gifts: 10 },
];

/**
 * The daily number of gifts before any step. With both gift steps unlocked it is 15 + 5 + 10 = 30.
 */
const GIFTS = 15;

/**
 * Cheeses come before steps. A step whose slot ends in 1 starts a chain; another requires the row
 * above it, so `gold_2` needs `gold_1`. Rows of a chain must therefore stay adjacent and in order.
 */
const rewardsOf = ({ world }: Call): CalibratorReward[] => [
  ...CHEESES.map(reward => {
    const item = world.findItem(reward.type);
    return {
      ...reward,
      category: "cheese",
      img: item?.thumbnail ?? "",
      name: item?.name ?? "",
      desc: "",
      required_slot: "",
    };
  }),
  ...STEPS.map(({ slot, title, cost, gold, gifts }, index) => ({
    slot,
    title,
    cost,
    category: gold ? "gold" : "gift",
    type: "",
    img: world.findItem(gold ? "gold_stat_item" : "small_gift")?.thumbnail ?? "",
    name: "",
    desc: gold ? `+${gold} gold in every chest` : `Send and claim ${gifts} more gifts each day`,
    required_slot: slot.endsWith("1") ? "" : (STEPS[index - 1]?.slot ?? ""),
  })),
];

function calibratorOf(call: Call): KingsCalibratorRecord {
  const { cheese, unlocked } = call.player.calibrator;
  const [defaultCheese, ...rewards] = rewardsOf(call);
  // Filtering the step table leaves out the cheeses in `unlocked`, which add neither gold nor
  // gifts. With `gold_1` and `gold_2` unlocked, the gold is 500 + 1500 = 2000.
  const steps = STEPS.filter(({ slot }) => unlocked.includes(slot));
  const gifts = steps.reduce((sum, step) => sum + (step.gifts ?? 0), GIFTS);
  return {
    selectedCheese: cheese,
    defaultCheese,
    rewards,
    unlocked: Object.fromEntries(unlocked.map(slot => [slot, true])),
    unlockedGold: steps.reduce((sum, step) => sum + (step.gold ?? 0), 0),
    unlockedSendGift: gifts,
    unlockedClaimGift: gifts,
  };
}

export const kingsCalibrator = feature({
  first: () => ({ calibrator: { cheese: "brie_cheese", unlocked: [] } }),

  paths: {
    "get/kingscalibrator/me": call => ({ calibrator: calibratorOf(call) }),

    "action/kingscalibrator"(call) {
      const { player, world, form } = call;
      const { calibrator } = player;
      const isSelecting = form.text("action") === "select";
      // Selecting looks a reward up by type and buying by slot, since steps have no type of their
      // own. An action other than "select" counts as buying.
      const reward =
        rewardsOf(call).find(({ slot, type }) =>
          isSelecting ? type === form.text("type") : slot === form.text("slot"),
        ) ?? refuse("There is no such reward.");
      const { slot, type, title, cost, required_slot } = reward;
      // A free reward counts as unlocked without being in the list, so the first cheese can be
      // selected from the start and can't be bought.
      const isUnlocked = cost === 0 || calibrator.unlocked.includes(slot);
      if (isSelecting) {
        if (!isUnlocked || type === calibrator.cheese) refuse("The chests can't give that.");
        calibrator.cheese = type;
      } else {
        if (isUnlocked) refuse("You have that already.");
        if (!isWorth(player.user.points, world.catalogue.titles, title))
          refuse("That takes a higher title.");
        if (required_slot && !calibrator.unlocked.includes(required_slot))
          refuse("One step at a time.");
        // The price is taken before the slot is recorded, so if the payment throws, the slot stays
        // locked.
        take(player, world.idOf("prize_credit_stat_item"), cost);
        calibrator.unlocked.push(slot);
      }
      return { calibrator: calibratorOf(call) };
    },
  },
});
