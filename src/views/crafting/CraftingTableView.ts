import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import { readCraftReply } from "#models/CraftReply";
import type { UserModel } from "#models/UserModel";
import { craftingTable } from "#templates/views/crafting/CraftingTableView";
import { itemRewards } from "#ui/itemRewards";
import { rewardsOf } from "#ui/rewards";
import { View } from "#ui/View";
import { itemHref } from "#utils/link";
import { sentence } from "#utils/markup";

/** An ingredient on the table, and how much of it. */
export interface CraftingSlot {
  itemID: number;
  amount: number;
}

interface Options {
  /** The player, whose title says how many places the table has. */
  model: UserModel;
  /** The ingredients by their places, null for an empty one. */
  slotObjects: readonly (CraftingSlot | null)[];
}

/**
 * The table on which the player combines ingredients freely; the server decides whether they make something.
 */
export class CraftingTableView extends View<{
  slotClick: [place: number];
  craftButtonClick: [];
  reset: [];
}> {
  /** The most places that a table can have. A smaller table shows one more, which a higher title opens. */
  static readonly maximumPossibleSlots = 12;

  protected override taps = {
    ".slot": ({ dataset }: HTMLElement) => {
      this.trigger("slotClick", Number(dataset.index));
    },
    ".clearAllButton": () => this.trigger("reset"),
    ".craftButton": () => this.trigger("craftButtonClick"),
  };

  constructor(private readonly options: Options) {
    super("screen craftingTableView");
    this.listenTo(options.model, "change:title_id", () => this.trigger("reset"));
  }

  protected override content() {
    const { model, slotObjects } = this.options;
    return craftingTable({
      title: model.getTitle()?.attributes,
      places: slotObjects.map(
        slot =>
          slot && {
            ...globals.objectFactory.getItem(slot.itemID)?.attributes,
            quantity: slot.amount,
          },
      ),
      hasLockedPlace: slotObjects.length < CraftingTableView.maximumPossibleSlots,
    });
  }

  postCraftingAction(parts: Record<string, number>): void {
    runAction("action/craft", {
      read: readCraftReply,
      data: { parts },
      message: "Crafting...",
      bag: Object.fromEntries(Object.entries(parts).map(([type, amount]) => [type, -amount])),
      success: ({ success, itemType, amount, title, message }) => {
        if (success) showCraftingResult(itemType, amount);
        else showBox(sentence(title), sentence(message));
      },
      withoutReply: ([made]) => made && showCraftingResult(...made),
      refusal: "Hmm.",
    });
  }
}

function showCraftingResult(itemType: string | number, amount: number): void {
  const id = globals.objectFactory.getItem(itemType)?.get("item_id");
  showBox(
    "Great! You've crafted:",
    html`${itemRewards(rewardsOf([[itemType, amount]]))}
      <p>Use your Recipe Book to craft this item much faster next time!</p>`,
    { extraButtons: id === undefined ? [] : [viewItem(id)] },
  );
}

export const viewItem = (id: number) => ({
  buttonText: "View Item",
  buttonClassName: "green medium fluid",
  buttonHref: itemHref(id),
});
