/*
 * Shows a popup whose buttons smash or craft one part at a time. A tap goes through a common step
 * that locks the button, starts the request and unlocks it when the request has ended. The panels
 * are computed anew from the user's stats and inventory at each drawing, so the popup follows
 * changes to either without keeping counts itself.
 */
import { buy } from "#actions/trade";
import { type Action, runAction } from "#core/server/runAction";
import { readWinterHunt } from "#models/locationStats/winter_hunt";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { recycler } from "#templates/views/environment_stat/winter_hunt/WinterHuntGolemRecycleView";
import { View } from "#ui/View";
import { winterItem } from "#views/environment_stat/winter_hunt/showWinterItem";
import { PARTS, SNOW } from "#views/environment_stat/winter_hunt/WinterHuntUtil";

/** Turns spare golem parts into Animated Snow, and snow into the parts that are missing. */
export class WinterHuntGolemRecycleView extends View {
  /**
   * The answers are spread last, so that what the common step supplies wins over settings of the
   * same name given here.
   */
  protected override taps = {
    ".smashButton": ({ dataset }: HTMLElement) =>
      this.run(`smash ${dataset.type}`, answers =>
        runAction(`action/smash/${this.idOf(dataset.type)}/1`, {
          refusal: "Couldn't smash items",
          refusalText: "Please ensure that you have enough of this item to smash",
          ...answers,
        }),
      ),
    ".craftButton": ({ dataset }: HTMLElement) =>
      this.run(`craft ${dataset.type}`, answers =>
        buy(this.idOf(dataset.type), 1, {
          message: undefined,
          refusal: "Couldn't craft items",
          refusalText: "Please ensure that you have enough pieces to craft this item",
          ...answers,
        }),
      ),
  };
  /** Buttons that wait for their reply. */
  private readonly busy = new Set<string>();

  /**
   * Listens to both sources: yields and costs come from the location's stats, quantities from the
   * inventory.
   */
  constructor(private readonly model: UserModel) {
    super("golemRecycler");
    this.listenTo(model, "change:location_stats", this.redraw);
    this.listenTo(model.getInventory(), "update", this.redraw);
  }

  protected override content() {
    const { recycle } = this.model.read("location_stats", readWinterHunt);
    const snow = ownedItem(this.model, SNOW);
    return recycler(
      winterItem(this.model, SNOW),
      Object.keys(PARTS).map(type => {
        // A part that the server gives no recycling data for is shown with a yield and a cost of
        // 0.
        const { smash_yield = 0, craft_cost = 0 } = recycle[type] ?? {};
        return {
          ...winterItem(this.model, type),
          smash_yield,
          craft_cost,
          canSmash: ownedItem(this.model, type).quantity > 0,
          canCraft: snow.quantity >= craft_cost,
          isSmashing: this.busy.has(`smash ${type}`),
          isCrafting: this.busy.has(`craft ${type}`),
        };
      }),
    );
  }

  /**
   * An item without an id gives 0, so the address of the request stays well-formed.
   */
  private idOf(type = ""): number {
    return ownedItem(this.model, type).id ?? 0;
  }

  /**
   * The name joins action and type, as in "smash" plus the part. A second tap on a waiting button
   * is dropped, while the same part's other button and the other parts stay usable.
   */
  private run(name: string, action: (answers: Omit<Action, "read">) => void): void {
    if (this.busy.has(name)) return;
    this.busy.add(name);
    this.render();
    action({
      isOnTop: true,
      // Unlocking hangs on the end of the request, not on its success; otherwise a refused one
      // would leave the button locked for as long as the popup is open.
      ended: () => {
        this.busy.delete(name);
        this.redraw();
      },
    });
  }
}
