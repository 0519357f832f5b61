/*
 * Builds the display for the Valour Rift tower and handles the taps on it. content() gathers
 * location stats, owned items and power-ups into one object for the riftValour template, and the
 * taps table ties selectors in that markup to the private methods. Entering, retreating, claiming,
 * toggling fuel and upgrading all go through postActionQuest under the same quest name, each with
 * a proof function that picks the stat the action bears on. Cheese, crafting and fuel purchases
 * use their own helpers and pass this.redraw as the callback.
 */
import { arm, disarm } from "#actions/arm";
import { buyProduct } from "#actions/trade";
import { closeThen, showBox } from "#core/screen/showBox";
import { storeProduct } from "#core/store/storeProduct";
import { globals } from "#globals";
import { canPay, listedCosts } from "#models/cost";
import {
  type RiftValourLocationStats,
  readClimbResult,
  readRiftValour,
} from "#models/locationStats/rift_valour";
import {
  activeAugmentations,
  levelTable,
  type PowerUp,
  riftValour,
  texts,
} from "#templates/views/environment_stat/RiftValourView";
import { ask } from "#ui/ask";
import { showItemSwitch } from "#ui/itemBox";
import { showPopup } from "#ui/showPopup";
import { markup } from "#utils/markup";
import { optional, record } from "#utils/read";
import { craftHere } from "#views/environment_stat/craftHere";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { MessageRiftValourEnterGauntletView } from "#views/environment_stat/MessageRiftValourEnterGauntletView";
import { MessageRiftValourRewardView } from "#views/environment_stat/MessageRiftValourRewardView";

const QUEST = "rift_valour";
const STRINGS = [
  "magical_string_cheese",
  "brie_string_cheese",
  "swiss_string_cheese",
  "marble_string_cheese",
];
const GAUNTLET = "gauntlet_string_cheese";
/** The pack that magic essence makes: it holds two. */
const PACK = "2_pack_gauntlet_string_cheese_convertible";
const FUEL = "rift_gauntlet_fuel_stat_item";
/**
 * content() passes this list to map with this.owned as a bare function, so owned has to work
 * without its receiver and ignore the index and array that map adds. The order here is the order
 * in which the template receives the resources.
 */
const RESOURCES = [
  "rift_gaunt_upgrade_a_stat_item",
  "rift_gaunt_upgrade_b_stat_item",
  "shade_eclipse_resource_stat_item",
  "total_eclipse_resource_stat_item",
];

/**
 * The climb result is optional, so an answer without it can still be read; claim() then shows no
 * reward popup.
 */
const readCache = record({ result: { data: optional(readClimbResult) } });

/** A tower without a top. The player climbs as long as there are hunts left, and then gets a cache. */
export class RiftValourView extends HeadsUpDisplayView<RiftValourLocationStats> {
  protected override readStats = readRiftValour;
  /**
   * The handlers are arrow functions that look up this.stats when tapped, so a box opened later
   * shows the stats of that moment and not those of construction.
   */
  protected override taps = {
    ".doorButton": () => this.openDoor(),
    ".claimButton": () => this.claim(),
    ".floorBar": () => this.explainFloor(),
    ".augmentations": () =>
      showBox("Active Augmentations", activeAugmentations(this.stats), { showCloseButton: true }),
    ".retreatButton": () =>
      ask("Retreat", texts.retreat, { yes: "Retreat" }, () =>
        this.postActionQuest("retreat", QUEST, {
          message: "Retreating...",
          proof: this.proofBy(({ state }) => state),
        }),
      ),
    ".riftCheese": () => this.offerToArm("Arm Rift String Cheese", STRINGS),
    ".gauntletCheese": () => this.switchGauntletCheese(),
    ".exchangeButton": () => this.offerToCraft(),
    ".fuel": () => this.offerFuel(),
    ".powerUp": ({ dataset }: HTMLElement) => this.offerUpgrade(dataset.type ?? ""),
    ".towerHelp": () => showBox("Valour Rift", texts.help, { showCloseButton: true }),
  };

  /**
   * Read once, when the view is built. It stays put while stats.floor moves on, and the template
   * gets both values.
   */
  private readonly firstFloor = this.stats.floor;

  protected override get spot() {
    return this.stats.state;
  }

  /**
   * The rift cheese row shows the armed bait if it is one of STRINGS, and otherwise the player's
   * entry for the first of them, so another armed cheese doesn't appear in this row.
   */
  protected override content() {
    const bait = this.armed("bait");
    return riftValour({
      stats: this.stats,
      firstFloor: this.firstFloor,
      boss: this.getBoss(),
      hunter: this.model.get("thumbnail"),
      riftCheese: bait && STRINGS.includes(bait.type) ? bait : this.owned(STRINGS[0] ?? ""),
      gauntletCheese: this.owned(GAUNTLET),
      elixir: this.owned("gauntlet_elixir_stat_item"),
      fuel: this.owned(FUEL),
      powerUps: this.getPowerUps(),
      resources: RESOURCES.map(this.owned),
    });
  }

  /**
   * Eclipse mode swaps the boss type. Both the tower drawing and the floor text ask here, so they
   * name the same mouse.
   */
  private getBoss() {
    return globals.objectFactory.getMouseByType(
      this.stats.is_eclipse_mode ? "rift_gaunt_final_eclipse" : "rift_gaunt_eclipse",
    );
  }

  /**
   * Computed anew on each call from the stats and the model, so offerUpgrade() judges the costs at
   * the time of the tap and not at the last drawing.
   */
  private getPowerUps(): PowerUp[] {
    return Object.entries(this.stats.power_up_data).map(([type, powerUp]) => {
      const { name, description, current_level: level } = powerUp;
      const levels = powerUp.levels.map(({ value, cost }) => ({
        value,
        costs: listedCosts(this.model, cost),
      }));
      // current_level is an index into levels, counted from zero. With three levels and level 1,
      // next is levels[2] and canUpgrade depends on its costs; at level 2 next is undefined, so
      // isTop is true and canUpgrade is false.
      const next = levels[level + 1];
      const canUpgrade = next !== undefined && canPay(next.costs);
      return { type, name, description, level, levels, isTop: !next, canUpgrade };
    });
  }

  /**
   * While a cache waits to be claimed the door doesn't react. Otherwise the popup opens first, and
   * nothing is posted until it calls enter.
   */
  private openDoor(): void {
    const { model, stats } = this;
    if (stats.can_claim) return;
    showPopup(
      new MessageRiftValourEnterGauntletView({
        model,
        stats,
        // The popup supplies only the chosen augmentations; the arrow function keeps this view as
        // the one that posts the action.
        enter: augmentations =>
          this.postActionQuest("enter_tower", QUEST, {
            data: { augmentations },
            message: "Entering Tower...",
            proof: this.proofBy(({ state }) => state),
          }),
      }),
    );
  }

  private claim(): void {
    this.postActionQuest("claim", QUEST, {
      message: "Claiming...",
      read: readCache,
      proof: this.proofBy(({ can_claim }) => can_claim),
      success: ({ result }) => {
        if (result.data) showPopup(new MessageRiftValourRewardView(result.data));
      },
    });
  }

  /**
   * The text gets the steps still to go: with a total of 120 and a current step of 45, that is 75.
   * The boss name may be undefined if the mouse isn't found.
   */
  private explainFloor(): void {
    const { floor, prestige_total_step, prestige_current_step } = this.stats;
    showBox(
      `Floor ${floor}`,
      texts.steps(prestige_total_step - prestige_current_step, this.getBoss()?.get("name")),
      { showCloseButton: true },
    );
  }

  /** Arms the cheese or takes it off: the whole row does what its button does. */
  private switchGauntletCheese(): void {
    // Without an id there is nothing to arm or disarm, so the tap ends here.
    const { id, isArmed, quantity } = this.owned(GAUNTLET);
    if (id === undefined) return;
    // Being armed is tested before the quantity, so an armed cheese can be taken off even when
    // none are left; arming needs at least one.
    if (isArmed) disarm(id, { ended: this.redraw });
    else if (quantity > 0) arm(id, { ended: this.redraw });
  }

  private offerToCraft(): void {
    // Takes the type now and returns the button callback. The shop entry is looked up only when
    // the button is pressed, so it comes from the stats of that moment.
    const craft = (type: string) => () =>
      craftHere(type, this.stats.shop.bait[type], { verb: "buy", ended: this.redraw });
    showBox("Exchange Elixir", texts.exchange, {
      showCloseButton: true,
      extraButtons: [
        {
          buttonText: "Craft 1",
          buttonClassName: "gold medium fluid",
          buttonCallback: craft(GAUNTLET),
        },
      ],
      buttonText: "Craft 2",
      buttonClassName: "blue medium fluid",
      buttonCallback: craft(PACK),
    });
  }

  /**
   * Combines two things in one box: a switch for burning fuel and a button for buying more. The
   * button depends on whether the store knows the product.
   */
  private offerFuel(): void {
    const fuel = this.owned(FUEL);
    const product = storeProduct("100rift_gauntlet_fuel");
    // Does nothing without a product. The buy entry below makes the same test and then shows a
    // disabled button without this callback.
    const buyFuel = () => product && buyProduct(product, { success: this.redraw });
    showItemSwitch(fuel, {
      isOn: this.stats.is_fuel_enabled,
      toggle: () =>
        this.postActionQuest("toggle_fuel", QUEST, {
          message: "Toggling Fuel...",
          refusal: markup(fuel.name),
          refusalText: "Could not toggle Fuel.",
          proof: this.proofBy(({ is_fuel_enabled }) => is_fuel_enabled),
        }),
      // A web page has no store.
      buy: product
        ? { buttonCallback: closeThen(buyFuel) }
        : { buttonClassName: "disabled medium fluid" },
    });
  }

  /**
   * The type comes from the tapped element's data and falls back to an empty string. A type that
   * matches no power-up opens no box.
   */
  private offerUpgrade(type: string): void {
    const powerUp = this.getPowerUps().find(each => each.type === type);
    if (!powerUp) return;
    const { name, isTop, canUpgrade } = powerUp;
    showBox(markup(name), levelTable(powerUp), {
      showCloseButton: true,
      buttonText: isTop ? "Close" : "Upgrade",
      buttonClassName: `medium fluid ${isTop || canUpgrade ? "gold" : "disabled"}`,
      buttonCallback: closeThen(() => {
        // At the top level the button reads "Close", and closing the box is all it does.
        if (!isTop)
          this.postActionQuest(`upgrade_${type}`, QUEST, {
            message: "Upgrading",
            proof: this.proofBy(({ power_up_data }) => power_up_data[type]?.current_level),
          });
      }),
    });
    // Scrolling waits for a later turn, so that the level table can be in the document when the
    // query runs. If no current level is found, nothing scrolls.
    this.later(0, () =>
      document
        .querySelector(".levelTable .thisLevel")
        ?.scrollIntoView({ block: "start", behavior: "smooth" }),
    );
  }
}
