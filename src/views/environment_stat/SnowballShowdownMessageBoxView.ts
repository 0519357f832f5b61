/*
 * Turns the board it was given into the two lists that the template draws. Current rewards come
 * with all their data, while the others are put together from the possible shapes and the item
 * records.
 */
import { globals } from "#globals";
import type { SnowballShowdownBoard } from "#models/BoardGames";
import { shapePrizes } from "#templates/views/environment_stat/SnowballShowdownMessageBoxView";
import { View } from "#ui/View";

/** The prizes of the game's shapes: those of this board, and all others. */
export class SnowballShowdownMessageBoxView extends View {
  constructor(private readonly options: { model: SnowballShowdownBoard }) {
    super("snowballShowdownPrizes");
  }

  protected override content() {
    // The two lists don't overlap by type. With current types A and B and possible shapes A, B and
    // C, just C goes to the others.
    const { rewards: current, possible_shapes, is_upgraded } = this.options.model;
    return shapePrizes({
      current: current.map(({ type, name, status, reward_name, reward_qty, reward_thumb }) => ({
        type,
        name,
        isFound: status === "complete",
        reward: reward_name,
        quantity: reward_qty,
        thumbnail: reward_thumb,
      })),
      others: possible_shapes
        .filter(({ type }) => !current.some(prize => prize.type === type))
        .map(({ type, name, ...shape }) => {
          // Each possible shape carries two rewards, and the kind of board decides which one is
          // shown.
          const reward = is_upgraded ? shape.upgraded_reward : shape.reward;
          // An unknown item gives no thumbnail, but the row keeps its name and quantity.
          const thumbnail = globals.objectFactory.getItem(reward.type)?.get("thumbnail");
          return { type, name, reward: reward.name, quantity: reward.qty, thumbnail };
        }),
    });
  }
}
