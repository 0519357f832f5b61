/*
 * Builds the page of a garden where armed charms gather drops into a tank, and asks before that
 * tank is poured out. The corrupted state decides which collectors are shown and which advice goes
 * with them. The resulting amounts feed the scene, the tank panel and the charm list alike, so the
 * three agree within one rendering. Pouring goes the other way: a tap leads to a question, and the
 * answer posts an action to the server.
 */
import { html } from "lit-html";
import { globals } from "#globals";
import {
  type LivingGardenLocationStats,
  readLivingGarden,
} from "#models/locationStats/desert_oasis";
import { steps } from "#templates/views/environment_stat/LivingGardenBaseView";
import {
  type Drops,
  gardenScene,
  tank,
  tips,
} from "#templates/views/environment_stat/LivingGardenView";
import { confirmAction } from "#utils/NativeUIUtil";
import { LivingGardenBaseView } from "#views/environment_stat/LivingGardenBaseView";

/**
 * Ties an item that counts collected drops to the charm that collects them. Both strings are item
 * types that are looked up with owned().
 */
interface Sponge {
  drops: string;
  charm: string;
  /**
   * The amount at which this kind of drop counts as full.
   */
  capacity: number;
}

const SPONGES: Sponge[] = [{ drops: "dewdrop_stat_item", charm: "sponge_trinket", capacity: 20 }];
/**
 * The twisted garden has a separate limit for each colour, so 10 red drops fill the red part while
 * yellow can still be collected.
 */
const TWISTED_SPONGES: Sponge[] = [
  { drops: "red_drop_stat_item", charm: "red_sponge_trinket", capacity: 10 },
  { drops: "yellow_drop_stat_item", charm: "yellow_sponge_trinket", capacity: 10 },
];
const DUSKSHADE = "duskshade_camembert_cheese";
const LUNARIA = "lunaria_camembert_cheese";

/**
 * A garden whose dew is collected by charms; poured out, it attracts thirsty mice. In the twisted garden
 * there are two colours of dew.
 */
export class LivingGardenView extends LivingGardenBaseView<LivingGardenLocationStats> {
  protected override readStats = readLivingGarden;
  protected override taps = { ".pourButton": () => this.askToPour() };
  protected readonly tips = tips;
  protected readonly charmWarning =
    "This charm won't have any effect when the bucket is full or while you're pouring. Disarm it to avoid wasting any!";

  protected override content() {
    // Both flags are read anew at each rendering, so a change in the stats can swap the whole set
    // of sponges.
    const { is_corrupted, is_pouring } = this.stats;
    const sponges = is_corrupted ? TWISTED_SPONGES : SPONGES;
    // The amount owned comes from the item, the limit from the table, and isCollected from whether
    // the matching charm is armed. The result keeps the order of the sponges, which the charm list
    // below relies on.
    const drops = sponges.map(
      (sponge): Drops => ({
        ...this.owned(sponge.drops),
        capacity: sponge.capacity,
        isCollected: this.owned(sponge.charm).isArmed,
      }),
    );
    return this.page("hdr", {
      scene: gardenScene(this.stats, drops),
      panel: tank(this.stats, drops),
      charms: sponges.map(({ charm }, index) => {
        // The index is the same in both lists because drops was mapped from sponges. The defaults
        // satisfy the type check on indexed access; without an entry, 0 >= 0 would count as full.
        const { quantity = 0, capacity = 0 } = drops[index] ?? {};
        // The condition groups as (is_pouring || quantity >= capacity). With a capacity of 20, 20
        // drops pass false and 19 pass undefined, unless the garden is pouring, which passes false
        // at any amount. Undefined acts like an omitted argument.
        return this.charm(charm, is_pouring || quantity >= capacity ? false : undefined);
      }),
      ...(is_corrupted ? this.twistedWay() : this.livingWay()),
    });
  }

  /**
   * Supplies the bait warning, goal and steps of the ordinary garden, to be spread into the page.
   * The goal stays undefined until the player has the cheese or both of its ingredients.
   */
  private livingWay() {
    const { objectFactory } = globals;
    // Without any bait this is undefined, so the warning appears then too. Duskshade silences it
    // even though it need not carry the standard tag.
    const isStandard = this.model.getBait()?.hasTag("bait_standard");
    return {
      baitWarning:
        !isStandard && !this.isBait(DUSKSHADE) && "Standard bait works best in the Living Garden",
      goal: this.canHave(
        DUSKSHADE,
        "duskshade_petal_crafting_item",
        "dreamfluff_herbs_crafting_item",
      )
        ? [
            steps.arm(this.owned(DUSKSHADE)),
            steps.catchMouse(
              objectFactory.getMouseByType("carmine"),
              this.isBait(DUSKSHADE),
              html`Arm your new cheese and chase <b>Carmine the Apothecary</b>!`,
            ),
          ]
        : undefined,
      steps: [
        steps.collect(this.owned("dewthief_petal_crafting_item"), "s"),
        steps.purchase(this.owned("dewthief_camembert_cheese")),
        steps.travel(
          objectFactory.getEnvironment("lost_city"),
          "Travel",
          html`Take your new cheese to the <b>Lost City</b> or the <b>Sand Dunes</b>!`,
        ),
      ],
    };
  }

  /**
   * The counterpart of livingWay() with the same three keys, so content() can spread either one.
   * Here two cheeses silence the warning, but only Lunaria or its two ingredients bring up the
   * goal.
   */
  private twistedWay() {
    return {
      baitWarning:
        !this.isBait(DUSKSHADE, LUNARIA) &&
        "You must arm Duskshade or Lunaria Camembert here to avoid being thrown back to the Living Garden",
      goal: this.canHave(LUNARIA, "lunaria_petal_crafting_item", "plumepearl_herbs_crafting_item")
        ? [
            steps.arm(this.owned(LUNARIA)),
            steps.search(
              this.owned("living_chest_convertible"),
              html`Arm your new cheese and find the <b>Living Chest</b>!`,
            ),
          ]
        : undefined,
      steps: [
        steps.collect(this.owned("graveblossom_petal_crafting_item"), "s"),
        steps.purchase(this.owned("graveblossom_camembert_cheese")),
        steps.travel(
          globals.objectFactory.getEnvironment("lost_city"),
          "Travel",
          html`Travel to the <b>Cursed City</b> or the <b>Sand Crypts</b>!`,
        ),
      ],
    };
  }

  /** Whether the player has the cheese, or what it is made of. */
  private canHave(cheese: string, ...parts: string[]): boolean {
    // One unit of each part is enough: 3 petals and no herbs give false, 1 of each gives true.
    // Owning the cheese itself makes the parts irrelevant.
    const has = (type: string): boolean => this.owned(type).quantity > 0;
    return has(cheese) || parts.every(has);
  }

  private askToPour(): void {
    // A tap while the tank is already pouring ends here, before any question is asked. An empty
    // tank is not checked at this point; the refusal text covers that case.
    if (this.stats.is_pouring) return;
    confirmAction({
      title: "Pouring",
      message: "Are you sure you want to pour out your tank?",
      confirm_btn_text: "Pour",
      // The request is sent from the callback of the question, not from the tap itself.
      callback: () =>
        // The server knows all places of the desert by this name.
        this.postActionQuest("pour", "lost_city", {
          message: "Pouring...",
          refusalText:
            "Check that your tank isn't empty and that you aren't already pouring your tank, then try again.",
        }),
    });
  }
}
