/*
 * Lets the player unlock calibrator rewards of one type with credits, or select an owned cheese.
 * The view keeps its own copy of the calibrator record, and each draw derives groups and states
 * from it. A tap turns the button's index back into a reward and sends the change to the server.
 * Replies and reloads both pass through take(), which stores the record and renders.
 */
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import {
  type CalibratorReward,
  CREDIT,
  isUnlocked,
  type KingsCalibratorRecord,
  listCalibratorRewards,
  readCalibrator,
} from "#models/KingsCalibrator";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import {
  type Choice,
  calibratorSelect,
} from "#templates/views/inventory/InventoryKingsCalibratorSelectView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";

interface Options {
  user: UserModel;
  calibrator: KingsCalibratorRecord;
  /** "cheese", "gold" or "gift". */
  type: string;
}

interface Rank {
  order: number;
  name: string | undefined;
  icon: string | undefined;
  isOutOfReach: boolean;
}

/** Rewards of one kind that King's Credits unlock, from the lowest title to the highest. */
export class InventoryKingsCalibratorSelectView extends View {
  /**
   * Starts as the record from the options and is replaced by take(). Read this field, not
   * options.calibrator, which stays as it was at the start.
   */
  private calibrator: KingsCalibratorRecord;

  /**
   * The index is looked up in a list made anew at the tap, so getRewards() has to keep the order
   * it had when the page was drawn.
   */
  protected override taps = {
    ".unlockButton": ({ dataset }: HTMLElement) =>
      this.unlock(this.getRewards()[Number(dataset.index)]),
    ".selectButton": ({ dataset }: HTMLElement) =>
      this.change({ action: "select", type: this.getRewards()[Number(dataset.index)]?.type }, [
        "Can't Select",
        "Is this cheese already selected?",
      ]),
  };

  constructor(private readonly options: Options) {
    super("kingsCalibratorSelect screen");
    this.calibrator = options.calibrator;
    // The credits are an item of the inventory, so a change there can alter both the amount shown
    // and which prices are within reach.
    this.listenTo(options.user.getInventory(), "update", this.redraw);
  }

  protected override content() {
    const { user, type } = this.options;
    if (!this.calibrator) return [];
    const ranks = new Map<number, { rank: Rank; choices: Choice[] }>();
    // The index is taken before rewards are grouped and sorted. It thus stays a position in
    // getRewards(), not a position on the page.
    for (const [index, reward] of this.getRewards().entries()) {
      const rank = this.rankOf(reward);
      // Titles of equal rank share one group, and the first reward met gives the group its name
      // and icon.
      const group = ranks.get(rank.order) ?? { rank, choices: [] };
      ranks.set(rank.order, group);
      group.choices.push(this.makeChoice(reward, index, rank));
    }
    return calibratorSelect({
      type,
      credits: ownedItem(user, CREDIT),
      groups: [...ranks.values()].sort((one, other) => one.rank.order - other.rank.order),
    });
  }

  private getRewards(): CalibratorReward[] {
    return listCalibratorRewards(this.calibrator, this.options.type);
  }

  private makeChoice(reward: CalibratorReward, index: number, { isOutOfReach }: Rank): Choice {
    const isCheese = this.options.type === "cheese";
    const isSelected = isCheese && reward.type === this.calibrator?.selectedCheese;
    // Without a record of unlocked slots, only the selected cheese can count as owned. Beyond
    // that, a reward has to be free or have its slot unlocked: one that costs 0 needs no slot.
    const isOwned =
      (Boolean(this.calibrator?.unlocked) || isSelected) &&
      (reward.cost === 0 || isUnlocked(this.calibrator, reward.slot));
    // The tests run from the strongest to the weakest. An owned cheese that isn't selected is
    // "owned" and can be selected, while an owned reward of another type is "upgraded" and offers
    // nothing more.
    return {
      ...reward,
      index,
      text: isCheese ? reward.name : reward.desc,
      state: !isOwned ? "locked" : isSelected ? "selected" : isCheese ? "owned" : "upgraded",
      isOutOfReach,
    };
  }

  /**
   * An unknown title counts as rank 0, and so does a player without a title. A reward is out of
   * reach only if its rank is strictly higher: rank 5 is open to a player of rank 5 but not to one
   * of rank 4.
   */
  private rankOf({ title: id }: CalibratorReward): Rank {
    const { user } = this.options;
    const title = globals.objectFactory.getTitle(id);
    const order = title?.getRank() ?? 0;
    return {
      order,
      name: title?.getTitle(user.getGender()),
      icon: title?.getTitleIcon(user.getGender()),
      isOutOfReach: order > (user.getTitle()?.getRank() ?? 0),
    };
  }

  /**
   * An index that matches no reward does nothing. A missing earlier upgrade is reported before the
   * question, so no request is sent for it.
   */
  private unlock(reward: CalibratorReward | undefined): void {
    if (!reward) return;
    const { slot, cost, required_slot } = reward;
    if (required_slot && !isUnlocked(this.calibrator, required_slot)) {
      showBox("Can't Unlock", "You need to unlock a previous upgrade before unlocking this");
      return;
    }
    ask("Unlock", `Unlock for ${cost} King's Credits?`, { yes: "Unlock" }, () =>
      this.change({ action: "unlock", slot }, ["Can't Unlock", "Do you have enough Kings Credit?"]),
    );
  }

  /**
   * Shared by both actions. Unlocking passes a slot and selecting passes a type, and proof tells
   * the two apart by whether there is a slot.
   */
  private change(
    data: { action: string; slot?: string; type?: string },
    refusal: [title: string, message: string],
  ): void {
    const { slot, type } = data;
    runAction("action/kingscalibrator", {
      read: readCalibrator,
      message: "Loading...",
      data,
      success: ({ calibrator }) => this.take(calibrator),
      refused: () => showBox(...refusal),
      // Judges by a freshly loaded record whether the change took effect: the slot is unlocked, or
      // the selected cheese is the one asked for. Without a record the result is falsy, so nothing
      // counts as proven.
      proof: async () => {
        const now = await this.reload();
        return now && (slot ? isUnlocked(now, slot) : now.selectedCheese === type);
      },
      reload: () => this.reload(),
    });
  }

  private take(calibrator: KingsCalibratorRecord): void {
    // A load that brought no record keeps the previous one, so the page doesn't go blank.
    this.calibrator = calibrator ?? this.calibrator;
    this.render();
  }

  /**
   * The error handler is empty, so a failed load shows no message from here. The result can then
   * be undefined, which proof checks for.
   */
  private async reload(): Promise<KingsCalibratorRecord> {
    const { reply } = RESTClient.post("get/kingscalibrator/me", {
      read: readCalibrator,
      error: () => {},
    });
    const calibrator = (await reply)?.calibrator;
    this.take(calibrator);
    return calibrator;
  }
}
