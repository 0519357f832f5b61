/*
 * Runs the geyser's screen: it reads the stats, prepares corks, materials and warnings for the
 * quesoGeyser template, and opens the boxes that lead to an action. Building a cork and claiming
 * the nest follow the same path: a tap opens a box, its button closes the box, and postActionQuest
 * sends the action with a proof taken from the stats. A claim may first buy dust, and ends with a
 * popup of the rewards if the answer holds them.
 */
import { html } from "lit-html";
import { buyProduct } from "#actions/trade";
import { closeThen, showBox } from "#core/screen/showBox";
import { storeProduct } from "#core/store/storeProduct";
import { canPay } from "#models/cost";
import { getHeat } from "#models/locationStats/queso_canyon";
import {
  type QuesoGeyserLocationStats,
  readGeyserClaim,
  readQuesoGeyser,
} from "#models/locationStats/queso_geyser";
import {
  type Cork,
  claimText,
  geyserText,
  helpText,
  quesoGeyser,
  tonicText,
} from "#templates/views/environment_stat/QuesoGeyserView";
import type { Advice } from "#ui/advice";
import { showPopup } from "#ui/showPopup";
import { markup } from "#utils/markup";
import { BLAND, QUESOS, QuesoBaseView, WILDFIRE } from "#views/environment_stat/QuesoBaseView";
import { QuesoGeyserRewardPopupView } from "#views/environment_stat/QuesoGeyserRewardPopupView";

const QUEST = "queso_geyser";
const DRACONIC = "drcnc";
const DUST = "magic_cork_dust_stat_item";
/**
 * The order here is the order of the tiles on the screen.
 */
const MATERIALS = [
  "cork_bark_crafting_item",
  "rubber_crafting_item",
  "geyserite_crafting_item",
  "tungsten_crafting_item",
];
/** Cheeses that the mice here eat. */
const SPICY = [...QUESOS.filter(cheese => cheese !== BLAND), WILDFIRE];

/**
 * A geyser of cheese, which is corked until it erupts; then dragons come, and their loot lies in the nest.
 */
export class QuesoGeyserView extends QuesoBaseView<QuesoGeyserLocationStats> {
  protected override readStats = readQuesoGeyser;
  /**
   * The cork's type travels through the row's data attribute. A row without one gives an empty
   * type, and offerCork() stops if no cork has that key.
   */
  protected override taps = {
    ".geyser": () => showBox("Queso Geyser", geyserText(this.stats)),
    ".cork": ({ dataset }: HTMLElement) => this.offerCork(dataset.type ?? ""),
    ".pickQueso": () => this.offerToArm("Arm Queso Cheese", SPICY),
    ".claimButton": () => this.offerLoot(),
  };
  protected readonly help = ["Queso Geyser", helpText] as const;
  protected readonly magic = "Use Magic Essence";
  protected readonly wildfireUse = "Equip this in the Queso Geyser during an Epic Eruption";

  protected override content() {
    // MATERIALS.map passes `owned` as a bare function, along with the index, so it must be bound
    // to the view and ignore further arguments.
    return quesoGeyser({
      stats: this.stats,
      // The wildfire cheese counts as the hottest only here: elsewhere it attracts nobody.
      heat: this.armed("bait")?.type === WILDFIRE ? "flaming" : getHeat(this.model),
      warning: this.getWarning(),
      materials: MATERIALS.map(this.owned),
      corks: this.getCorks(),
      tonic: this.tonic,
      blends: this.getBlends(),
      wildfire: this.getWildfire(),
    });
  }

  /**
   * The stat and the action have other names than in the canyon: is_wild_tonic_enabled and
   * toggle_wild_tonic here, is_wild_tonic_active and toggle_tonic there.
   */
  protected override getTonic() {
    return {
      isOn: this.stats.is_wild_tonic_enabled,
      quest: QUEST,
      action: "toggle_wild_tonic",
      message: "Toggling Wild Tonic...",
      refusal: "Could not toggle Wild Tonic.",
      text: tonicText,
    };
  }

  /**
   * Joins each requirement with what the player has. The requirement's quantity is renamed to
   * `needed`, so that it doesn't overwrite the owned one: a need of 30 with 10 owned gives
   * quantity 10, needed 30.
   */
  private getCorks(): Cork[] {
    return Object.entries(this.stats.corks).map(([type, cork]) => ({
      type,
      name: cork.name,
      canBuild: cork.can_build,
      costs: cork.build_requirements.map(({ item_type, quantity }) => ({
        ...this.owned(item_type),
        needed: quantity,
      })),
    }));
  }

  private getWarning(): Advice | undefined {
    const bait = this.armed("bait")?.type ?? "";
    const isUnderPressure = this.stats.state === "corked" || this.stats.state === "eruption";
    // Bland queso passes only while no pressure is involved: in the collecting state it gives no
    // warning, but once the geyser is corked or erupting it does. The spicy cheeses pass in each
    // state, and other baits in none.
    if (!SPICY.includes(bait) && (bait !== BLAND || isUnderPressure))
      return { text: "Mice here don't like this cheese!", class_name: "pickQueso" };
    // Reached only when the bait is accepted, so the player is told of one problem at a time, the
    // cheese first.
    if (this.model.getTrap().getPowerType() === DRACONIC) return undefined;
    return { text: "Arm a Draconic Trap in this area!", href: "#/inventory/hint/weapon" };
  }

  /**
   * Counts the costs against the player's items instead of reading the can_build flag that marks
   * the row. An unknown type gives false.
   */
  private canBuildCork(type: string): boolean {
    return this.getCorks().some(cork => cork.type === type && canPay(cork.costs));
  }

  private offerCork(type: string): void {
    // The type comes from the page, so it may match no cork; then no box opens.
    const cork = this.stats.corks[type];
    if (!cork) return;
    const { name, max_hunts, max_pressure } = cork;
    showBox(
      markup(name),
      html`A ${markup(name)} lasts for ${max_hunts} hunts and can withstand up to ${max_pressure} kPa.`,
      {
        showCloseButton: true,
        extraButtons: [{ buttonText: "Cancel", buttonClassName: "blue medium fluid" }],
        buttonText: "Build",
        buttonClassName: `medium fluid ${this.canBuildCork(type) ? "gold" : "disabled"}`,
        buttonCallback: closeThen(() =>
          this.postActionQuest("build_cork", QUEST, {
            data: { cork_type: type },
            message: "Building...",
            proof: this.proofBy(({ state }) => state),
          }),
        ),
      },
    );
  }

  /**
   * Offers a plain claim or a dusted one. The dusted one is open to a player who owns dust or for
   * whom the store has the product; otherwise its button looks disabled.
   */
  private offerLoot(): void {
    const dust = this.owned(DUST);
    const product = storeProduct("1_magic_cork_dust");
    const canDust = dust.quantity > 0 || product !== undefined;
    showBox("Claim Nest Loot", claimText(this.stats, dust), {
      showCloseButton: true,
      extraButtons: [
        {
          buttonText: "Claim",
          buttonClassName: "green medium fluid",
          buttonCallback: closeThen(() => this.claim("claim")),
        },
      ],
      buttonText: "Dust",
      buttonClassName: `${canDust ? "gold" : "disabled"} medium fluid`,
      buttonCallback: closeThen(() => {
        // Owned dust is used before more is bought.
        if (dust.quantity > 0) this.claim("claim_dusted");
        else
          buyProduct(product, {
            // The claim waits for the purchase to succeed, because claim_dusted relies on the dust
            // being there.
            success: () => this.claim("claim_dusted"),
          });
      }),
    });
  }

  /**
   * Both kinds of claim share the reader, the proof and the popup; only the name of the action
   * differs.
   */
  private claim(action: "claim" | "claim_dusted"): void {
    this.postActionQuest(action, QUEST, {
      message: "Claiming...",
      read: readGeyserClaim,
      proof: this.proofBy(({ can_claim }) => can_claim),
      success: ({ result }) => {
        const { model } = this;
        const { rewards } = result;
        // An answer without rewards opens no popup.
        if (rewards) showPopup(new QuesoGeyserRewardPopupView({ model, rewards }));
      },
    });
  }
}
