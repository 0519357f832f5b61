/*
 * Runs the rift's display: it turns the location's stats and the player's items into data for the
 * template, and taps into boxes, plans and posted actions. Battery levels count from zero, and the
 * energy a level requires includes all levels below it, so a single battery's share is a
 * difference of two levels. Tapping a battery sets the chosen index and renders; content() then
 * works out the plan afresh from current stats. Entering, constructing and recalling all pass
 * through askTo, which asks first and drops the choice on success.
 */
import { arm } from "#actions/arm";
import { closeThen, showBox } from "#core/screen/showBox";
import { canPay, costsOf } from "#models/cost";
import { type FuromaRiftLocationStats, readFuromaRift } from "#models/locationStats/rift_furoma";
import type { OwnedItem } from "#models/ownedItem";
import {
  type BaitSet,
  type Battery,
  furomaRift,
  help,
  type Plan,
} from "#templates/views/environment_stat/FuromaRiftView";
import { showItem } from "#ui/itemBox";
import { showPopup } from "#ui/showPopup";
import { clamp, numberFormat, safeMathOperation } from "#utils/MathUtil";
import { confirmAction } from "#utils/NativeUIUtil";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { MessageGenericSelectorView } from "#views/MessageGenericSelectorView";

const QUEST = "rift_furoma";
/**
 * The stock of this item is the energy outside the pagoda; inside, remaining_energy from the stats
 * takes its place for the batteries.
 */
const ENERCHI = "combat_energy_stat_item";
/**
 * The same type is written out as a key in RECIPES, so both must change together.
 */
const ENERCHI_CHARM = "rift_furoma_energy_trinket";
const MATERIALS = ["rift_battery_piece_crafting_item", "rift_circuitry_stat_item"];
const STOCK_UP = "#/shops/premium/rift_furoma";

/** Items for hunting here. The first of each set stands for it. */
const SETS: Record<string, { name: string; types: readonly string[] }> = {
  trinkets: { name: "Charms", types: [ENERCHI_CHARM] },
  string: {
    name: "String",
    types: [
      "maki_string_cheese",
      "magical_string_cheese",
      "brie_string_cheese",
      "swiss_string_cheese",
      "marble_string_cheese",
    ],
  },
  master: {
    name: "Master",
    types: ["rift_master_cheese", "rift_combat_cheese", "rift_glutter_cheese", "rift_susheese"],
  },
  pinnacle: { name: "Rumble", types: ["rift_rumble_cheese"] },
  onyx: { name: "Onyx", types: ["rift_onyx_cheese"] },
};

/** Cheese → its recipe, and the one with magic essence. */
const RECIPES: Record<string, readonly string[]> = {
  maki_string_cheese: ["string_maki_cheese_recipe"],
  rift_furoma_energy_trinket: ["rift_furoma_energy_trinket_recipe"],
  rift_glutter_cheese: ["rift_glutter_cheese_recipe", "rift_glutter_cheese_recipe_magic_essence"],
  rift_susheese: ["rift_susheese_recipe", "rift_susheese_recipe_magic_essence"],
  rift_combat_cheese: ["rift_combat_cheese_recipe", "rift_combat_cheese_recipe_magic_essence"],
  rift_master_cheese: ["rift_master_cheese_recipe", "rift_master_cheese_magic_essence_recipe"],
  rift_rumble_cheese: ["rift_rumble_cheese_recipe", "rift_rumble_cheese_recipe_magic_essence"],
  rift_onyx_cheese: ["rift_onyx_cheese_recipe", "rift_onyx_cheese_recipe_magic_essence"],
};

/**
 * A type without an entry here gets no "Buy" button.
 */
const SHOPS: Record<string, string> = {
  maki_string_cheese: STOCK_UP,
  magical_string_cheese: STOCK_UP,
  brie_string_cheese: "#/shops/bait",
  swiss_string_cheese: "#/shops/bait",
  marble_string_cheese: "#/shops/bait",
};

/** A droid with batteries. The player charges it outside, and it fights its way through the pagoda. */
export class FuromaRiftView extends HeadsUpDisplayView<FuromaRiftLocationStats> {
  protected override readStats = readFuromaRift;
  /**
   * The selectors are class names from the template. A dataset holds strings, so choose() gets a
   * converted number, while askTo() passes the index on as it is.
   */
  protected override taps = {
    ".helpButton": () =>
      showBox("Furoma Rift", help, {
        showCloseButton: true,
        buttonText: "Stock up!",
        buttonClassName: "gold small fluid",
        buttonHref: STOCK_UP,
      }),
    ".battery": ({ dataset }: HTMLElement) => this.choose(Number(dataset.index)),
    ".enter": ({ dataset }: HTMLElement) =>
      this.askTo("enter", dataset.index, {
        title: "Enter Pagoda",
        question: "Are you sure you want to send your Combat Droid into the Grand Pagoda?",
        message: "Charging...",
      }),
    ".construct": ({ dataset }: HTMLElement) =>
      this.askTo("construct", dataset.index, {
        title: "Construct Battery",
        question: "Are you sure you want to construct this battery?",
        message: "Constructing...",
      }),
    ".leave-button": () => this.askToRecall(),
    ".flag-set": ({ dataset }: HTMLElement) => this.openSet(dataset.mode ?? ""),
  };
  /** The battery whose plan is open. */
  private chosen: number | undefined;
  /** The last plan, which can still be read while it slides away. */
  private lastPlan: Plan | undefined;

  protected override get spot() {
    return this.stats.in_pagoda;
  }

  /**
   * The plan is worked out once and shared by the batteries and the plan page. When it becomes
   * undefined, isPlanOpen turns false but lastPlan still supplies the old text.
   */
  protected override content() {
    const { stats } = this;
    const plan = this.chosen === undefined ? undefined : this.plan(this.chosen);
    if (plan) this.lastPlan = plan;
    return furomaRift({
      stats,
      enerchi: this.enerchi,
      isCharged: this.enerchi >= this.chargeOf(stats.unlocked_charge_level ?? 0),
      usage: this.getUsage(),
      batteries: this.getBatteries(plan),
      plan: this.lastPlan,
      isPlanOpen: plan !== undefined,
      sets: Object.entries(SETS).map(([mode, set]) => this.getSet(mode, set)),
      materials: MATERIALS.map(this.owned),
    });
  }

  private get enerchi(): number {
    return this.owned(ENERCHI).quantity;
  }

  /** The energy that fills this battery and all below it. */
  private chargeOf(level: number): number {
    // A level without an entry gives 0. The callers rely on this for level -1: it makes the lower
    // bound of the first battery zero.
    return this.stats.droid[level]?.requiredCombatEnergy ?? 0;
  }

  /** The use of the battery that drives the droid in the pagoda. */
  private getUsage() {
    const { charge_level, remaining_energy } = this.stats;
    const below = this.chargeOf(charge_level - 1);
    // If the level below requires 100, this one 250, and 180 are left, the battery holds 80 of
    // 150.
    return { left: remaining_energy - below, capacity: this.chargeOf(charge_level) - below };
  }

  /** The battery that is being filled, or drained. */
  private getWorkingLevel(): number {
    const { in_pagoda, charge_level, unlocked_charge_level: best = 0 } = this.stats;
    if (in_pagoda) return charge_level;
    // Climbs past each battery that the stored energy fills, but never above the highest one
    // built. With levels at 50, 120 and 250, all built, and 130 stored, it stops at index 2. If
    // only the first two are built it stops at index 1, although that one is full.
    let level = 0;
    while (level < best && this.enerchi >= this.chargeOf(level)) level += 1;
    return level;
  }

  /**
   * Only the working battery has a partial fill; those below it show 100 and those above it 0. The
   * partial fill runs from 7 to 88: half full gives 81 * 0.5 + 7 = 47.5, rounded down to 47.
   */
  private getBatteries(plan: Plan | undefined): Battery[] {
    const { droid, in_pagoda, charge_level, remaining_energy } = this.stats;
    const working = this.getWorkingLevel();
    const below = this.chargeOf(working - 1);
    const capacity = this.chargeOf(working) - below;
    const content = (in_pagoda ? remaining_energy : this.enerchi) - below;
    // Stored energy can exceed what the built batteries hold, so the share is capped at 1. Without
    // the check of capacity, a level that requires no energy would divide by zero.
    const part = capacity > 0 ? clamp(content / capacity, 0, 1) : 0;
    return droid.map((_, index) => {
      // A plan to charge marks the planned battery and all smaller ones, so index 2 marks 0, 1 and
      // 2. Other plans mark just their own battery, and without a plan nothing matches.
      const isChosen = plan?.isPreview
        ? index <= plan.index && !(in_pagoda && index <= charge_level)
        : index === plan?.index;
      return {
        index,
        // The ends of a battery hide a little of its charge.
        fill: index === working ? Math.floor(81 * part + 7) : index < working ? 100 : 0,
        state: this.getState(index),
        isChosen,
        isPreview: isChosen && Boolean(plan?.isPreview),
      };
    });
  }

  /**
   * Without unlocked_charge_level the best level counts as 0, so the first battery is taken as
   * built.
   */
  private getState(index: number): Battery["state"] {
    const { in_pagoda, charge_level, starting_charge_level } = this.stats;
    const { unlocked_charge_level: best = 0 } = this.stats;
    // The droid drains from the top down. Having started at level 3 and now at level 1, battery 0
    // is "selected", 1 is "using", 2 and 3 are "spent", and 4 has the empty state.
    if (in_pagoda) {
      if (index === charge_level) return "using";
      return index < charge_level ? "selected" : index <= starting_charge_level ? "spent" : "";
    }
    if (index <= best) return "usable";
    // Only the battery right after the best one can be bought, and only when its costs can be
    // paid; later ones stay unbuilt however rich the player is.
    return index === best + 1 && canPay(this.getCosts(index)) ? "purchasable" : "";
  }

  private getCosts(index: number) {
    return costsOf(this.model, this.stats.droid[index]?.unlockRequirements ?? null);
  }

  /** The actions for a battery. Undefined while it is in use. */
  private plan(index: number): Plan | undefined {
    const { in_pagoda, charge_level, unlocked_charge_level: best = 0, droid } = this.stats;
    // Answers for every built battery in the pagoda, so a plan to charge is never made there.
    // Batteries not yet built go on to the checks below.
    if (in_pagoda && index <= best)
      return index <= charge_level ? undefined : { kind: "spent", index };
    // This must come before the check for later batteries, which would also match the next one.
    if (index === best + 1) {
      const { power = 0, luck = 0 } = droid[index] ?? {};
      return { kind: "construct", index, costs: this.getCosts(index), power, luck };
    }
    if (index > best) return { kind: "later", index };
    const needed = this.chargeOf(index);
    // With 120 needed and 90 stored, 30 are missing and the plan is "short"; at exactly 120
    // nothing is missing and it is "ready".
    const missing = needed - this.enerchi;
    return { kind: missing > 0 ? "short" : "ready", index, needed, missing, isPreview: true };
  }

  /**
   * A second tap on the same battery closes its plan, and so does a tap on a battery that has
   * none.
   */
  private choose(index: number): void {
    this.chosen = index === this.chosen || !this.plan(index) ? undefined : index;
    this.render();
  }

  private getSet(mode: string, { name, types }: (typeof SETS)[string]): BaitSet {
    const items = types.map(this.owned);
    // The armed item stands for its set; without one the first item does, which makes the order in
    // SETS matter.
    const armed = items.find(({ isArmed }) => isArmed);
    const [first] = items;
    const { thumbnail, quantity = 0 } = armed ?? first ?? {};
    // A number is shown for the armed item, or if there is only one: for several it would mean nothing.
    const isCounted = armed !== undefined || types.length === 1;
    return {
      mode,
      name,
      thumbnail,
      quantity: isCounted ? quantity : undefined,
      isActive: armed !== undefined,
      isCharm: first?.type === ENERCHI_CHARM,
    };
  }

  /**
   * A set with a single item skips the selection and opens that item at once. Only the charms get
   * the "More" button, which leads to the inventory.
   */
  private openSet(mode: string): void {
    const types = SETS[mode]?.types ?? [];
    const [only = ""] = types;
    if (types.length < 2) this.showBait(this.owned(only), mode === "trinkets");
    else this.offerBaits(types.map(this.owned));
  }

  private offerBaits(items: readonly OwnedItem[]): void {
    showPopup(
      new MessageGenericSelectorView({
        title: "Select",
        items: items.map(({ name, thumbnail, quantity }) => ({
          name,
          thumbnail,
          quantity: `You have ${numberFormat(quantity)}`,
        })),
        // The index refers to the list as passed in, so the order must not change in between.
        // Without an index, -1 finds no item and nothing happens.
        callback: index => {
          const item = items[index ?? -1];
          if (item) this.showBait(item);
        },
      }),
    );
  }

  /** Tells about a bait, where to get more of it, and lets the player arm it. */
  private showBait(item: OwnedItem, hasMore = false): void {
    const { id, type, quantity } = item;
    // The order in RECIPES counts: the first entry becomes "Craft", the second "Craft+".
    const [recipe, magicRecipe] = RECIPES[type] ?? [];
    // Returns a list of one button or none, so that spreading it below leaves out a button without
    // a target.
    const button = (buttonText: string, buttonClassName: string, buttonHref: string | undefined) =>
      buttonHref ? [{ buttonText, buttonClassName, buttonHref }] : [];
    showItem(item, {
      extraButtons: [
        ...button("More", "small blue fluid", hasMore ? "#/inventory/hint/trinket" : undefined),
        ...button("Craft", "small brown fluid", recipe && `#/crafting/recipe/${recipe}`),
        ...button("Craft+", "small brown fluid", magicRecipe && `#/crafting/recipe/${magicRecipe}`),
        ...button("Buy", "small gold fluid", SHOPS[type]),
      ],
      buttonText: "Arm",
      buttonClassName: `small fluid ${quantity > 0 ? "green" : "disabled"}`,
      buttonCallback: closeThen(() => {
        // An item without an id cannot be armed, so the button then sends nothing.
        if (id !== undefined) arm(id, { ended: this.redraw });
      }),
    });
  }

  private askToRecall(): void {
    const { remaining_energy, recover_percent } = this.stats;
    // The refund is rounded down for the question: 101 left at a rate of 0.5 gives 50.5, shown as
    // 50 Enerchi and 50%.
    const back = Math.floor(safeMathOperation(remaining_energy * recover_percent));
    const percent = Math.round(100 * recover_percent);
    // A recall concerns no single battery, hence the empty index.
    this.askTo("leave", "", {
      title: "Recall Droid From Pagoda",
      question: `Are you sure you want to recall your Combat Droid? You'll get back ${back} Enerchi (${percent}% of your Droid's remaining Enerchi)`,
      message: "Recalling...",
    });
  }

  /**
   * Shared path of the three actions. The proof is built from the pagoda flag and the best level,
   * the values that entering, recalling and constructing are about.
   */
  private askTo(
    action: string,
    index: string | undefined,
    { title, question, message }: Record<"title" | "question" | "message", string>,
  ): void {
    confirmAction({
      title,
      message: question,
      confirm_btn_text: "Yes",
      // Nothing is posted before the player confirms.
      callback: () =>
        this.postActionQuest(action, QUEST, {
          data: { index },
          message,
          proof: this.proofBy(stats => [stats.in_pagoda, stats.unlocked_charge_level]),
          // The choice is dropped because its plan no longer fits the new state; the next
          // content() then closes the plan page.
          success: () => {
            this.chosen = undefined;
          },
        }),
    });
  }
}
