/*
 * Leads the player from plain bait to the Monster Mouse. The place has no record of its own, so
 * what it shows comes from the player's items and from what is armed. `content` collects these for
 * the template, and `getHint` picks the one hint that fits the furthest step. The taps offer a
 * plain cheese to arm or ask about travelling on.
 */
import { globals } from "#globals";
import { GREATER_POTION, look, POTION } from "#models/locationStats/laboratory";
import { laboratory } from "#templates/views/environment_stat/LaboratoryView";
import type { Content } from "#utils/markup";
import { STANDARD_CHEESES } from "#vars/standardCheeses";
import { askToTravel } from "#views/environment_stat/askToTravel";
import { HeadsUpDisplayView, noRecord } from "#views/environment_stat/HeadsUpDisplayView";

const CHEESE = "radioactive_blue_cheese";
const MAP_PIECE = "tattered_mousoleum_map_piece";

/** A laboratory whose potions turn plain cheese into radioactive cheese, which attracts the Monster. */
export class LaboratoryView extends HeadsUpDisplayView {
  /**
   * Gives an empty object as the stats; `look` therefore gets the model as well.
   */
  protected override readStats = noRecord;
  protected override taps = {
    ".selectButton": () =>
      this.offerToArm("Arm Cheese", STANDARD_CHEESES, {
        super_brie_cheese: "Attracts mice that drop more Radioactive Blue Potions!",
      }),
    ".travelButton": () => askToTravel("mousoleum"),
  };

  protected override content() {
    // `owned` is an arrow function in the base class, so it can be passed to `map` without losing
    // `this`. If none of the standard cheeses is armed, Brie takes the row below.
    const standard = STANDARD_CHEESES.map(this.owned).find(item => item.isArmed);
    const potions = [this.owned(POTION), this.owned(GREATER_POTION)];
    return laboratory({
      look: look(this.stats, this.model),
      ...this.getHint(),
      potions,
      standard: standard ?? this.owned("brie_cheese"),
      cheese: this.owned(CHEESE),
    });
  }

  /** The hint for the furthest step that the player has reached. */
  private getHint(): { picture: string | undefined; hint: Content; canTravel?: boolean } {
    // The tests run from the last step to the first, and the first match wins. In reverse order, a
    // leftover potion would hide that the player already holds the map piece.
    const [piece, cheese, potion] = [MAP_PIECE, CHEESE, POTION].map(this.owned);
    if (piece?.quantity)
      return { picture: piece.thumbnail, hint: "Travel to the Mousoleum!", canTravel: true };
    // Has to come before the test of the quantity: armed cheese that is in stock would otherwise
    // get the advice to arm it.
    if (cheese?.isArmed)
      return {
        picture: globals.objectFactory.getMouseByType("monster")?.get("thumbnail"),
        hint: "Get ready to enounter the Monster Mouse!",
      };
    if (cheese?.quantity)
      return {
        picture: cheese.thumbnail,
        hint: "Arm your Radioactive Blue Cheese to attract the Monster Mouse.",
      };
    // Either potion will do for the text, while the picture is that of the usual one, even if the
    // player has only the greater.
    const hasPotion = Boolean(potion?.quantity || this.owned(GREATER_POTION).quantity);
    return {
      picture: potion?.thumbnail,
      hint: hasPotion
        ? "Use potion to convert bait into powerful Radioactive Blue Cheese!"
        : "Use basic baits to attract mice that drop valuable potions!",
    };
  }
}
