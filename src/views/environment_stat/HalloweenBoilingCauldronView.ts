/*
 * Runs the main page of the hut: it gathers the data for the template, and answers taps with a
 * tip, a box or a request to the server. Two fields steer the drawing: which tip is open, and
 * whether a brew is being sent. The class's own render() closes the tip, so methods that want to
 * keep it call super.render() instead. Starting a brew sets the flag, draws, posts, and lifts the
 * flag only after the reply has been drawn.
 */
import { goTo } from "#core/screen/goTo";
import { nameScreen } from "#core/screen/nameScreen";
import { showBox } from "#core/screen/showBox";
import {
  type BoilingCauldronLocationStats,
  look,
  readBoilingCauldrons,
  readBrewRewards,
  readSpookyClaim,
} from "#models/locationStats/halloween_event_location";
import {
  type Brewable,
  brewing,
  type Cauldron,
  cauldronsOf,
  FINAL_BREW,
  INCENSE,
  QUEST,
  REAGENT,
  TIERS,
} from "#models/places/boilingCauldrons";
import {
  type Brewing,
  boilingCauldrons,
  texts,
} from "#templates/views/environment_stat/HalloweenBoilingCauldronView";
import { ask } from "#ui/ask";
import { showItem, showItemSwitch } from "#ui/itemBox";
import { showPopup } from "#ui/showPopup";
import { markup } from "#utils/markup";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { MessageHalloweenBoilingCauldronRewardsView } from "#views/environment_stat/MessageHalloweenBoilingCauldronRewardsView";
import { showSpookyReward } from "#views/environment_stat/showSpookyReward";
import { MessageVezazaTipsPopupView } from "#views/MessageVezazaTipsPopupView";

/**
 * The name is encoded for the path, so "Reactive Reagent" becomes "Reactive%20Reagent". The result
 * has no "#/": goTo() takes it bare, and links put it in front themselves.
 */
const shopFor = (name: string): string => `shops/premium/search/${encodeURIComponent(name)}`;
const MORE_REAGENT = shopFor("Reactive Reagent");
const MORE_INCENSE = shopFor("Insidious Incense");

/**
 * A hut with two cauldrons, which should never be empty: mice drop the ingredients, and the brewed cheese
 * attracts more of them.
 */
export class HalloweenBoilingCauldronView extends HeadsUpDisplayView<BoilingCauldronLocationStats> {
  protected override readStats = readBoilingCauldrons;
  protected override taps = {
    ".brewable": ({ dataset }: HTMLElement) => this.toggleTip(dataset.recipe),
    ".brewButton": ({ dataset }: HTMLElement) => this.brew(dataset.slot),
    ".finishButton": ({ dataset }: HTMLElement) =>
      this.askToFinish(this.getCauldrons()[Number(dataset.slot)]),
    ".reagent": () =>
      showItem(this.owned(REAGENT), {
        buttonText: "Buy More",
        buttonHref: `#/${MORE_REAGENT}`,
      }),
    ".incense": this.showIncense,
    ".claimButton": this.claim,
    ".rewardsButton": this.showAllRewards,
    ".aboutButton": () =>
      showBox(
        "Welcome to Baba Dori's Hut!",
        this.stats.is_final_shutdown ? texts.lastDays : texts.event,
        { showCloseButton: true },
      ),
    ".tipsButton": () =>
      showPopup(
        new MessageVezazaTipsPopupView({ environment_id: this.type, buttonText: "Ahhhhhhh!" }),
      ),
    ".place": (_: HTMLElement, { target }: Event) => {
      // A tap beside the tip closes it, since render() drops it. Taps in the tip or on a brewable
      // item are left out, because the handlers of those decide about the tip themselves.
      if (this.tip && !(target as Element).closest(".brewTip, .brewable")) this.render();
    },
  };
  /** The recipe whose tip is shown. */
  private tip: string | undefined;
  /**
   * True from the tap on a brew button until its reply has been drawn. It blocks a second brew and
   * a change of tip, and makes render() keep the tip.
   */
  private isBrewing = false;
  protected override readonly waitsForStory = true;

  protected override begin(): void {
    super.begin();
    nameScreen({ back: false, title: "Boiling Cauldron" });
  }

  /** Draws the hut without the tip: only a brew from the tip leaves it open. */
  override render(): this {
    // Any redraw from outside, such as one for new stats, passes here as well. Without the flag it
    // would close the tip in the middle of a brew.
    if (!this.isBrewing) this.tip = undefined;
    return super.render();
  }

  protected override content() {
    const { stats } = this;
    const reagent = this.owned(REAGENT);
    const { item, ...track } = stats.reward_track;
    // The final brew is put last so that the slices below can part it from the tiers: all but the
    // last are tiers, and at(-1) is the final brew.
    const brewables = [...TIERS, FINAL_BREW].map(each => this.describe(each));
    // A brew with 15 hunts left can be finished with 15 reagents, not with 12. In the final
    // shutdown the button shows even then, and the box behind it offers to buy more.
    return boilingCauldrons({
      look: look(this.stats, this.model),
      stats,
      cauldrons: this.getCauldrons().map(cauldron => ({
        ...cauldron,
        canFinish:
          cauldron.isBrewing && (reagent.quantity >= cauldron.hunts || stats.is_final_shutdown),
      })),
      reagent,
      incense: this.owned(INCENSE),
      tiers: brewables.slice(0, -1),
      finalBrew: brewables.at(-1),
      isBrewing: this.isBrewing,
      track,
      nextReward: item ? this.owned(item.type) : undefined,
    });
  }

  private getCauldrons(): Cauldron[] {
    return cauldronsOf(this.model, this.stats);
  }

  /**
   * Joins an item with the player's stock and the stats. An item without an entry fits no
   * cauldron, and a recipe without a cost needs 0. Only the first part of the cost is used, as the
   * tip has room for a single ingredient.
   */
  private describe({ type, ingredient, recipe }: Brewable): Brewing {
    const { recipes, items } = this.stats;
    const { can_brew_0 = false, can_brew_1 = false } = items[type] ?? {};
    const cost = recipes.cheese.find(each => each.type === recipe)?.cost;
    return {
      recipe,
      made: this.owned(type),
      ingredient: this.owned(ingredient),
      needed: cost?.[0]?.quantity ?? 0,
      fits: [can_brew_0, can_brew_1],
      isOpen: this.tip === recipe,
    };
  }

  /**
   * A tap on the open item closes its tip, and a tap on another moves the tip there. The drawing
   * must go through super.render(), because render() would clear the tip that was just set.
   */
  private toggleTip(recipe: string | undefined): void {
    if (this.isBrewing) return;
    this.tip = this.tip === recipe ? undefined : recipe;
    super.render();
    // On a small phone the tip may end below the visible part.
    this.element
      .querySelector(".brewTip")
      ?.scrollIntoView({ block: "nearest", behavior: "smooth" });
  }

  private async brew(slot: string | undefined): Promise<void> {
    if (this.isBrewing) return;
    // Set before the drawing, which disables the buttons, and before the await, so that a second
    // tap returns at once.
    this.isBrewing = true;
    super.render();
    // The order matters: `message` comes after the spread and so overrides one that brewing() may
    // give. The open tip names the recipe, which is why it has to stay set until here.
    await this.postActionQuest("brew_recipe", QUEST, {
      ...brewing(this.stats, slot, this.tip),
      message: undefined,
    });
    // The timeout ends after all changes of the reply have been drawn.
    this.later(0, () => {
      // Lifted first, so that the buttons come back with this drawing. super.render() leaves the
      // tip open for another brew.
      this.isBrewing = false;
      super.render();
    });
  }

  private askToFinish(cauldron: Cauldron | undefined): void {
    if (!cauldron) return;
    const { slot, hunts, name } = cauldron;
    const reagent = this.owned(REAGENT);
    // The price is one reagent for each hunt left, and is compared when the box opens: with 20
    // hunts left, 20 reagents offer the brew and 19 lead to the shop. The same value picks text,
    // button and action, so these can't disagree.
    const canPay = reagent.quantity >= hunts;
    ask(
      "Instantly Finish This Brew",
      canPay ? texts.finish(hunts, reagent.name, name) : texts.tooFew(hunts),
      { yes: canPay ? "Instant Brew" : "Buy Some", no: "Cancel" },
      () =>
        canPay
          ? this.postActionQuest("instant_finish_brew", QUEST, {
              data: { slot },
              // A friend's horn makes it cheaper.
              bag: { [REAGENT]: -1 },
            })
          : goTo(MORE_REAGENT),
    );
  }

  /**
   * Either phase of the shutdown leaves just a box with an explanation. Before that, the box has a
   * switch that lights or puts out the incense.
   */
  private showIncense(): void {
    const incense = this.owned(INCENSE);
    const { is_fuel_enabled, is_shutdown, is_final_shutdown } = this.stats;
    const name = markup(incense.name);
    if (is_shutdown || is_final_shutdown)
      showItem(incense, { more: texts.disabled(incense.name), buttonText: undefined });
    else
      showItemSwitch(incense, {
        isOn: is_fuel_enabled,
        labels: ["Ignite", "Extinguish"],
        buy: { buttonHref: `#/${MORE_INCENSE}` },
        toggle: () =>
          this.postActionQuest("toggle_fuel", QUEST, {
            message: ["Toggling ", name, "..."],
            refusal: name,
            refusalText: ["Could not toggle ", name, "."],
            proof: this.proofBy(stats => stats.is_fuel_enabled),
          }),
      });
  }

  private claim(): void {
    this.postActionQuest("claim_reward", QUEST, {
      message: "Claiming...",
      read: readSpookyClaim,
      // Each reward has a goal of its own.
      proof: this.proofBy(({ reward_track }) => reward_track.goal),
      success: showSpookyReward,
    });
  }

  /**
   * The list of rewards comes with the reply and is not taken from the stats, so the popup is
   * opened only on success.
   */
  private showAllRewards(): void {
    this.postActionQuest("get_rewards_track", QUEST, {
      read: readBrewRewards,
      refusal: "Rewards Info Unavailable",
      refusalText: "The rewards track information is currently unavailable",
      success: ({ result }) =>
        showPopup(
          new MessageHalloweenBoilingCauldronRewardsView({
            model: this.model,
            reward_track_data: result.reward_track_data,
          }),
        ),
    });
  }
}
