/*
 * Gathers the data for the boulder's panel and answers its taps. content settles first whether the
 * player may use charms at all, and only then collects bosses, charms, cheeses and ingredients for
 * the template. Taps on charms and cheeses meet in arm, which redraws when the action has ended.
 * claim sends a quest action and shows the rewards that come back through readRubble.
 */
import { arm, disarm } from "#actions/arm";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import { look, type MountainLocationStats, readMountain } from "#models/locationStats/mountain";
import type { Found } from "#models/OpenedItem";
import { ranksAbove } from "#models/ranksAbove";
import { charmMaker, mountain } from "#templates/views/environment_stat/MountainView";
import { showItem } from "#ui/itemBox";
import { showRewards } from "#ui/rewards";
import { list, number, record, text } from "#utils/read";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

/**
 * The order of these lists is the order on the screen.
 */
const CHARMS = ["weak_power_trinket", "power_trinket", "super_power_trinket"];
const CHEESES = ["cheddar_cheese", "brie_cheese", "super_brie_cheese", "cheddore_cheese"];
const INGREDIENTS = [
  "ice_curd_crafting_item",
  "faceted_sugar_crafting_item",
  "magic_essence_craft_item",
];
const LESSER_BOSSES = ["craggy_ore", "slope_swimmer", "mountain"];
const BOSS = "abominable_snow";

const readRubble = record({
  /** Items by their types, or ids. */
  result: { rewards: list({ item: text, qty: number }) },
});

/** A boulder that charms wear down. Behind it wait three bosses, and then a fourth. */
export class MountainView extends HeadsUpDisplayView<MountainLocationStats> {
  protected override readStats = readMountain;
  /**
   * Methods named here without an arrow function, such as claim, use this, so they depend on the
   * base class calling them with the view as this.
   */
  protected override taps = {
    ".armButton": ({ dataset }: HTMLElement) => this.arm(dataset.type, dataset.action === "arm"),
    ".suggestedThumbnail": this.onCharmTapped,
    ".craftingThumbnail": ({ dataset }: HTMLElement) => showItem(this.owned(dataset.type ?? "")),
    ".charmWarningThumbnail": () =>
      showBox("No Charm Armed", "Arm a Power Charm to damage the boulder!", {
        showCloseButton: true,
      }),
    ".charmShoppeButton": () => {
      WexholtEventTracker.logEvent("click_visit_charm_shop");
      goTo("shops/trinket");
    },
    ".claimButton": this.claim,
  };

  override canRender(): boolean {
    return this.isTold;
  }

  protected override content() {
    const seen = look(this.stats, this.model);
    // Leaving early keeps the charm and boss data out of the page that sends the player to the
    // shop.
    if (seen.pass === "shop") return charmMaker(seen);
    const { state, boulder_percent, boulder_status, mice } = this.stats;
    const { objectFactory } = globals;
    // A mouse the player has caught shows its picture, any other just its silhouette. If the mouse
    // is unknown, name and picture stay undefined and the template has to cope.
    const portrait = (type: string) => {
      const mouse = objectFactory.getMouseByType(type);
      return {
        name: mouse?.get("name"),
        picture: mouse?.get(this.hasCaught(type) ? "image_large" : "silhouette_large"),
        difficulty: mice[type]?.difficulty,
      };
    };
    // owned goes straight to map, so it must keep its own this and ignore the index that map adds.
    // Ingredients without an id are dropped, while charms and cheeses stay in their rows even at
    // quantity 0.
    return mountain({
      look: seen,
      health: boulder_percent,
      canClaim: boulder_status === "can_claim",
      bosses:
        state === "bait" ? LESSER_BOSSES.map(portrait) : state === "boss" ? [portrait(BOSS)] : [],
      charm: this.armed("trinket"),
      power: this.model.getTrap().getTrinket()?.getStat("power") ?? 0,
      charms: CHARMS.map(this.owned),
      cheeses: CHEESES.map(this.owned),
      asiago: this.owned("abominable_asiago_cheese"),
      ingredients: INGREDIENTS.map(this.owned).filter(({ id }) => id),
      laboratoryId: this.canTravel()
        ? objectFactory.getEnvironment("laboratory")?.get("environment_id")
        : undefined,
    });
  }

  /**
   * Both conditions must hold: a ranksAbove result of 0 or more and at least one map piece. If
   * either fails, laboratoryId stays undefined and the travel button is grey.
   */
  private canTravel(): boolean {
    return ranksAbove(this.model, "master") >= 0 && this.owned("laboratory_map_piece").quantity > 0;
  }

  /** Arms or disarms an item by its type, as the server wants it here. */
  private arm(type = "", isArming: boolean): void {
    (isArming ? arm : disarm)(type, { ended: this.redraw });
  }

  private onCharmTapped({ dataset }: HTMLElement): void {
    const { type, isArmed, quantity } = this.owned(dataset.type ?? "");
    // An armed charm can be taken off even with none left, while an unarmed one needs at least one
    // in stock. Otherwise the tap does nothing.
    if (isArmed || quantity > 0) this.arm(type, !isArmed);
  }

  private claim(): void {
    this.postActionQuest("claim", "mountain", {
      message: "Claiming...",
      read: readRubble,
      proof: this.proofBy(({ boulder_status }) => boulder_status),
      success: ({ result }) => {
        const found = result.rewards.map(({ item, qty }): Found => [item, qty]);
        // An empty list of rewards opens no box.
        if (found.length > 0)
          showRewards("I look through the rubble of the boulder and find:", found);
      },
    });
    // Logged without waiting for the success callback, so it counts attempts to claim and not
    // rewards received.
    WexholtEventTracker.logEvent("claim_boulder_reward");
  }
}
