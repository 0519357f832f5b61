import { globals } from "#globals";
import type { ShapeReward, SnowballShowdownBoard } from "#models/BoardGames";
import { isYes } from "#models/Model";
import { shapePrizes } from "#templates/views/environment_stat/SnowballShowdownMessageBoxView";
import { View } from "#ui/View";
import { toList } from "#utils/ObjectUtil";

/** The prizes of the game's shapes: those of this board, and all others. */
export class SnowballShowdownMessageBoxView extends View {
  constructor(private readonly options: { model: SnowballShowdownBoard }) {
    super("snowballShowdownPrizes");
  }

  protected override content() {
    const { rewards, possible_shapes, is_upgraded } = this.options.model;
    const current = toList(rewards);
    const describe = (reward: ShapeReward | undefined) => ({
      reward: reward?.name,
      quantity: Number(reward?.qty ?? 0),
      thumbnail: globals.objectFactory.getItem(reward?.type)?.get("thumbnail"),
    });
    return shapePrizes({
      current: current.map(
        ({ type = "", name, status, reward_name, reward_qty, reward_thumb }) => ({
          type,
          name,
          isFound: status === "complete",
          reward: reward_name,
          quantity: Number(reward_qty ?? 0),
          thumbnail: reward_thumb,
        }),
      ),
      others: toList(possible_shapes)
        .filter(({ type }) => !current.some(prize => prize.type === type))
        .map(({ type, name, reward, upgraded_reward }) => ({
          type,
          name,
          ...describe(isYes(is_upgraded) ? upgraded_reward : reward),
        })),
    });
  }
}
