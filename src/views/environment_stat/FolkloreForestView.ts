/*
 * Builds the shared page of the forest's places from the player's stats and handles the taps on
 * it. `content` gathers items, upgrades and warnings and passes them to the template, together
 * with what a subclass supplies through `area` and `multiplier`. Taps come back by class name and
 * lead to popups, to the upgrades page or to requests. `busy` links the two directions: it is set
 * while an item is being switched, blocks a second switch and shows in the next redraw.
 */
import { arm, disarm } from "#actions/arm";
import { globals } from "#globals";
import type {
  BaitSetting,
  FolkloreForestLocationStats,
} from "#models/locationStats/folklore_forest";
import {
  BOOK_PLACES,
  CHUM,
  FOREST,
  FOREST_STANDARD_CHEESES,
  type ForestPlace,
  FUEL,
  LEAPING_CHEESE,
  packOf,
} from "#models/places/folkloreForest";
import {
  type Cheese,
  forest,
  type Multiplier,
  type Resource,
} from "#templates/views/environment_stat/FolkloreForestView";
import { showItemSwitch } from "#ui/itemBox";
import { showPopup } from "#ui/showPopup";
import { type Content, markup } from "#utils/markup";
import { FolkloreForestEnvironmentInventoryPopupView } from "#views/environment_stat/FolkloreForestEnvironmentInventoryPopupView";
import { FolkloreForestTravelPopupView } from "#views/environment_stat/FolkloreForestTravelPopupView";
import { craftForestItem } from "#views/environment_stat/folkloreForestCrafting";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { MessageBaitSettingView } from "#views/environment_stat/MessageBaitSettingView";
import { replay } from "#views/environment_stat/shake";
import { MessageVezazaTipsPopupView } from "#views/MessageVezazaTipsPopupView";

/**
 * The parts that the four places of the forest share: links between them, upgrades, fuel, resources and
 * cheeses. Each place adds its own `area`.
 */
export abstract class FolkloreForestView<
  Stats extends FolkloreForestLocationStats,
> extends HeadsUpDisplayView<Stats> {
  /** The type of the item that is being armed, taken off or scattered. */
  private busy: string | undefined;
  protected override readonly waitsForStory = true;

  constructor(options: PlaceOptions) {
    super(options);
    this.element.classList.add("folkloreForestView");
    // The handlers are arrow functions that read `this.place` and `this.stats` at the moment of
    // the tap, so they see the current values and not those from construction.
    this.addTaps({
      ".forestTravelButton": () => showPopup(new FolkloreForestTravelPopupView(this.place)),
      ".forestTipsButton": () =>
        showPopup(new MessageVezazaTipsPopupView({ environment_id: this.place })),
      ".forestUpgradesButton": () => this.openUpgrades(this.place),
      ".fuelButton": () => this.showFuel(),
      ".forestBagButton": () => this.showBag(),
      ".cheeseButton": button => this.switchCheese(button),
      ".changeButton": () => this.changeCheese(),
      ".craftButton": ({ dataset }) =>
        craftForestItem(this.stats.shop, dataset.type ?? "", dataset.pack),
      ".chumButton": () => this.switchChum(),
    });
  }

  /**
   * The cast isn't checked. `FOREST[this.place]` is read without a guard in many methods, so this
   * view must be created for the forest's places alone.
   */
  protected get place(): ForestPlace {
    return this.type as ForestPlace;
  }

  /** The place's picture, and what there is to do only there. */
  protected abstract area(): Content;

  /** The factor for the loot, shown in place of the links to the other places. */
  protected multiplier(): Multiplier | undefined {
    // Undefined selects the layout with the travel and upgrade buttons. A subclass that returns a
    // value gets the other layout.
    return undefined;
  }

  /**
   * Collects the template's data anew at each render. The first cheese is a plain one, followed by
   * the place's own cheeses, so a place without cheeses in `FOREST` ends up with one entry and the
   * template draws it as a full row.
   */
  protected override content() {
    const { stats, place } = this;
    const isAtStalk = place === "bountiful_beanstalk";
    // The armed plain cheese is preferred. If none of them is armed, the player's
    // `standard_bait_choice` stands in for it below. `this.owned` is handed over without its
    // object, so it mustn't depend on the caller's `this`.
    const standard = FOREST_STANDARD_CHEESES.map(this.owned).find(({ isArmed }) => isArmed);
    const cheeses = [
      {
        ...(standard ?? this.owned(stats.standard_bait_choice)),
        isStandard: true,
      },
      ...FOREST[place].cheeses.map(this.owned),
    ].map(cheese => this.getCheese(cheese));
    // Worked out for all places but used at the beanstalk alone, and there only if the item has an
    // id.
    const leaping = this.getCheese(this.owned(LEAPING_CHEESE));
    return forest({
      area: this.area(),
      name: FOREST[place].name,
      multiplier: this.multiplier(),
      upgrades: stats.upgrades.filter(({ environment }) => environment === place),
      canUpgrade: stats.can_upgrade_anything,
      fuel: this.owned(FUEL),
      isBurning: stats.is_fuel_enabled,
      warning: this.getWarning(),
      resources: this.getResources(place),
      hasBag: !isAtStalk,
      chum: place === "prologue_pond" ? this.getCheese(this.owned(CHUM)) : undefined,
      isChumHighlighted: stats.items[CHUM]?.is_highlighted === true,
      isChumActive: stats.is_chum_enabled,
      canScatter: stats.can_enable_chum,
      cheeses,
      fullCheese: isAtStalk && leaping.id !== undefined ? leaping : undefined,
      isBusy: this.busy !== undefined,
    });
  }

  /**
   * Adds the busy mark and the crafting details to an item. `isStandard` has to be set beforehand,
   * since it decides whether crafting is considered.
   */
  private getCheese(item: Omit<Cheese, "isBusy" | "craft">): Cheese {
    const { type, isStandard } = item;
    const {
      shop: { bait, crafting_item },
      items,
    } = this.stats;
    // Plain cheeses never get a craft button here, even if the shop lists them. Other items need
    // an entry under `bait` or `crafting_item`. The pack is passed on only if the shop's `bait`
    // has an entry for it.
    const isCrafted = !isStandard && (type in bait || type in crafting_item);
    return {
      ...item,
      isBusy: this.busy === type,
      craft: isCrafted
        ? {
            pack: packOf(type) in bait ? packOf(type) : undefined,
            isPossible: items[type]?.can_purchase === true,
          }
        : undefined,
    };
  }

  /** Types of this place's upgrades that the player has built. */
  protected getBuilt(): string[] {
    // Returning an empty array from `flatMap` drops the entry, so filtering and picking the type
    // happen in one pass.
    return this.stats.upgrades.flatMap(({ environment, type, is_unlocked }) =>
      environment === this.place && is_unlocked ? type : [],
    );
  }

  /**
   * Takes the place as a parameter instead of using `this.place`, because the bag asks for the
   * resources of the other places too.
   */
  private getResources(place: ForestPlace): Resource[] {
    return FOREST[place].resources.map(type => ({
      ...this.owned(type),
      isHighlighted: this.stats.items[type]?.is_highlighted === true,
    }));
  }

  /** The most important fault of the trap. */
  private getWarning(): { text: Content; href?: string } | undefined {
    // A warning about the power type comes first, then bait, then the first of the others. The
    // power type is compared with the trap in the model, and the message is dropped if that trap
    // fits.
    const { power_type, bait, misc } = this.stats.trap_warnings;
    if (power_type) {
      const type = this.model.getTrap().getPowerType();
      const name = globals.objectFactory.getPowerType(type)?.get("name");
      // An entry of `valid_types` may match either the power type's key or its displayed name.
      return power_type.valid_types.some(valid => valid === type || valid === name)
        ? undefined
        : { text: markup(power_type.message), href: "#/inventory/hint/weapon" };
    }
    if (bait.message) return { text: markup(bait.message), href: "#/inventory/hint/bait" };
    const [first] = misc;
    // With an empty `misc`, `first` is undefined and so is the result, which means no warning.
    return first && { text: markup(first.message) };
  }

  /** Opens the upgrades. `upgrade`: the one to which the player is led. */
  protected openUpgrades(tab: ForestPlace, upgrade?: string): void {
    this.openPage({
      title: "Upgrades",
      address: "tasks/upgrades",
      navButton: "folklore_forest",
      scrollerClassNames: ["wood"],
      // The module of the upgrades page is loaded when the page is opened, not together with this
      // one.
      view: async () => {
        const { FolkloreForestUpgradeView } = await import(
          "#views/environment_stat/FolkloreForestUpgradeView"
        );
        return new FolkloreForestUpgradeView(this.samePlace, tab, upgrade);
      },
    });
  }

  /**
   * Opens the fuel's item box with a switch. The label, the text and the messages use the item's
   * own name, or "fuel" if it has none.
   */
  private showFuel(): void {
    const item = this.owned(FUEL);
    const { name = "fuel" } = item;
    showItemSwitch(item, {
      isOn: this.stats.is_fuel_enabled,
      labels: ["Ignite", "Extinguish"],
      text: markup(`Use ${name} to get ahead!<br><br>${FOREST[this.place].fuel}`),
      // The proof watches `is_fuel_enabled`, the same flag that sets the switch and the button's
      // "Burning..." state.
      toggle: () =>
        this.postActionQuest("toggle_fuel", "folklore_forest", {
          message: markup(`Toggling ${name}...`),
          refusal: markup(name),
          refusalText: markup(`Could not toggle ${name}.`),
          proof: this.proofBy(({ is_fuel_enabled }) => is_fuel_enabled),
        }),
      buy: { buttonHref: "#/shops/premium/search/Condensed%20Creativity" },
    });
  }

  /**
   * Shows the resources of each place in `BOOK_PLACES`, in that order, and marks the current one.
   */
  private showBag(): void {
    showPopup(
      new FolkloreForestEnvironmentInventoryPopupView(
        BOOK_PLACES.map(place => ({
          name: FOREST[place].name,
          isHere: place === this.place,
          items: this.getResources(place),
        })),
      ),
    );
  }

  /**
   * Arms the tapped cheese, or takes it off if it is armed already. Taps are ignored while another
   * item is being switched and for items without an id.
   */
  private async switchCheese(button: HTMLElement): Promise<void> {
    const { type = "" } = button.dataset;
    const { id, quantity, isArmed } = this.owned(type);
    if (this.busy !== undefined || id === undefined) return;
    const count = button.querySelector<HTMLElement>(".count");
    // Clears the mark of an earlier tap before deciding whether it is needed again.
    count?.classList.remove("notEnoughCheese");
    // Nothing to arm, so no request is sent. If the button has a count and isn't a plain cheese,
    // the count is animated to show why nothing happened.
    if (quantity === 0) {
      if (count && !button.classList.contains("standard")) replay([count], "notEnoughCheese");
      return;
    }
    // Has to come before the request, so that a second tap meets the guard above. `ended` clears
    // it again.
    this.setBusy(type);
    await (isArmed ? disarm : arm)(id, {
      message: undefined,
      ended: () => this.setBusy(undefined),
    });
  }

  /**
   * Each change of `busy` must go through here: the redraw is what makes the loading marks appear
   * and vanish.
   */
  private setBusy(busy: string | undefined): void {
    this.busy = busy;
    this.redraw();
  }

  private changeCheese(): void {
    // Places with a text about super brie attach it to both kinds, the plain and the toxic one.
    // Elsewhere the cheeses are offered without notes.
    const about = FOREST[this.place].superBrie;
    this.offerToArm(
      "Arm Cheese",
      FOREST_STANDARD_CHEESES,
      about ? { super_brie_cheese: about, toxic_super_brie_cheese: about } : {},
    );
  }

  /**
   * Shares `busy` with the cheeses, so chum and bait can't be switched at the same time. `CHUM` as
   * the value lets `getCheese` put the loading mark on the chum's button.
   */
  private async switchChum(): Promise<void> {
    if (this.busy !== undefined) return;
    this.setBusy(CHUM);
    await this.postActionQuest("toggle_chum", "prologue_pond", {
      message: undefined,
      proof: this.proofBy(({ is_chum_enabled }) => is_chum_enabled),
    });
    this.setBusy(undefined);
  }

  /** Asks what happens to the bait later on. `quest`: the place whose setting it is. */
  protected askForBaitSetting(
    quest: string,
    question: string,
    getSetting: (stats: Stats) => BaitSetting,
  ): void {
    // `getSetting` is used twice: for the setting shown in the popup, and to tell from the stats
    // whether the request took effect. It must therefore read the stats it is given and not a
    // stored copy.
    const toggle = () =>
      this.postActionQuest("toggle_disarm_bait_preference", quest, {
        message: "Toggling bait setting...",
        proof: this.proofBy(getSetting),
      });
    showPopup(new MessageBaitSettingView(question, getSetting(this.stats), toggle));
  }
}
