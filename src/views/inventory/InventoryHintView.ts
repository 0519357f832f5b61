/*
 * Gathers what the hint page shows for one slot of the trap and redraws it as the trap, the
 * inventory or the trap's power level changes. The suggestions arrive ready and sorted, and are
 * only cut to numShown here. That number grows by a page with each tap on the button, and falls
 * back to the first page when an item comes or goes or a part of the trap is exchanged.
 */
import { armTaps } from "#actions/armAndShow";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { TrapSlot } from "#models/TrapModel";
import { trapComponent } from "#models/trapComponent";
import type { UserModel } from "#models/UserModel";
import { type SkinsBox, suggestions } from "#templates/views/inventory/InventoryHintView";
import { View } from "#ui/View";

interface Options {
  user: UserModel;
  /** The part of the trap. */
  classification: TrapSlot;
  /** Items that suit the place, the best first. */
  collection: readonly ItemModel[];
}

/**
 * The size of one step. Of 20 suggestions 8 are shown, then 16, then all; by then numShown is 24
 * and the button is gone.
 */
const PAGE = 8;

/** The armed item of one part of the trap, and better ones for this place. */
export class InventoryHintView extends View {
  private numShown = PAGE;
  /** Chooses the skin in the picture, which stays the same while the page is open. */
  private readonly chance = Math.random();

  protected override taps = {
    ...armTaps(),
    ".showMore": () => {
      this.numShown += PAGE;
      this.render();
    },
  };

  constructor(private readonly options: Options) {
    super("inventoryHintView screen");
    const inventory = options.user.getInventory();
    // Only sets the number back. Drawing is left to the listeners that call redraw.
    const startOver = () => {
      this.numShown = PAGE;
    };
    this.listenTo(inventory, "add", startOver);
    this.listenTo(inventory, "remove", startOver);
    this.listenTo(inventory, "update", this.redraw);
    this.listenTo(options.user, "change:golem_trap_power_level_percent", this.redraw);
    this.listenTo(options.user.getTrap(), "change", names => {
      // Other changes of the trap redraw too, but keep the suggestions that the player has already
      // opened.
      if (names.some(name => name.endsWith("_id"))) startOver();
      this.redraw();
    });
  }

  protected override content() {
    const { user, classification, collection } = this.options;
    const armed = this.getArmed();
    return suggestions({
      slot: classification,
      armed: armed && trapComponent(user, armed),
      isUseless: user.getTrap().isUseless(classification),
      skins: classification === "weapon" ? this.getSkinsBox() : undefined,
      rows: collection.slice(0, this.numShown).map(item => trapComponent(user, item)),
      hasMore: collection.length > this.numShown,
      canUseCharms: user.hasConduit(),
      ownsSome: user.getInventory().hasAnyOfClassification(classification),
    });
  }

  /**
   * Bait and charms are checked before the trap is asked for its part: bait needs user.hasBait(),
   * and a charm needs both the conduit and user.hasTrinket(). Otherwise the slot counts as empty.
   */
  private getArmed(): ItemModel | undefined {
    const { user, classification } = this.options;
    if (classification === "bait" && !user.hasBait()) return undefined;
    if (classification === "trinket" && !(user.hasConduit() && user.hasTrinket())) return undefined;
    return user.getTrap().getPart(classification);
  }

  private getSkinsBox(): SkinsBox | undefined {
    const trap = this.options.user.getTrap();
    // Without a weapon the list is empty, and so there is no box.
    const skins = trap.getWeapon()?.getSkins() ?? [];
    if (skins.length === 0) return undefined;
    // An armed skin is the one pictured. Otherwise chance picks from the list: with 3 skins and a
    // chance of 0.4, Math.round(0.4 * 2) gives index 1. As chance is below 1, the index never
    // passes the last skin.
    const armed = trap.getWeaponSkin();
    const shown =
      armed ??
      globals.objectFactory.getItem(skins[Math.round(this.chance * (skins.length - 1))], "skin");
    return { skin: shown?.attributes ?? {}, isArmed: armed !== undefined, count: skins.length };
  }
}
