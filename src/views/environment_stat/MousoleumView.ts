/*
 * Supplies the graveyard's panel with data and carries out building, repairing and destroying the
 * barricade. build and repair look at the stock and the health first and explain in a box why
 * nothing can be done; otherwise they go through confirm, as the destroy button does, which asks
 * the player and then sends the action. The craft button opens CrimsonCheeseView as a popup of its
 * own.
 */
import { showBox } from "#core/screen/showBox";
import { costsOf } from "#models/cost";
import { look, type MousoleumLocationStats, readMousoleum } from "#models/locationStats/mousoleum";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import {
  crimsonRecipes,
  mousoleum,
  retreat,
  slats,
} from "#templates/views/environment_stat/MousoleumView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { askToTravel } from "#views/environment_stat/askToTravel";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

const SLAT = "mousoleum_wall_stat_item";
const CURD = "crimson_curd_crafting_item";

/** Recipes for crimson cheese: the number of pieces, the price and the name. */
const RECIPES: { pieces: number; price: Record<string, number>; recipe: string }[] = [
  {
    pieces: 6,
    price: { [CURD]: 6, magic_essence_craft_item: 1 },
    recipe: "crimson_cheese_magic_essence_recipe",
  },
  { pieces: 3, price: { [CURD]: 6 }, recipe: "crimson_cheese_recipe" },
];

/**
 * Takes the user model and not finished data, so the stock and the costs are worked out each time
 * the content is drawn.
 */
class CrimsonCheeseView extends View {
  constructor(private readonly user: UserModel) {
    super("crimsonCheeseView");
  }

  protected override content() {
    // The price is swapped for costs that are made with the user's model, while pieces and recipe
    // pass through unchanged. The order of RECIPES must survive, because the template labels by
    // position.
    return crimsonRecipes(
      ownedItem(this.user, "crimson_cheese"),
      RECIPES.map(({ price, ...recipe }) => ({ ...recipe, costs: costsOf(this.user, price) })),
    );
  }
}

/** A graveyard with a barricade, behind which crimson cheese attracts other mice. */
export class MousoleumView extends HeadsUpDisplayView<MousoleumLocationStats> {
  protected override readStats = readMousoleum;
  protected override taps = {
    ".buildButton": this.build,
    ".repairButton": this.repair,
    ".destroyButton": () =>
      this.confirm("Destroy Barricade?", retreat, "Retreat", ["destroy_wall", "Destroying..."]),
    ".craftButton": () => showPopup(new CrimsonCheeseView(this.model), { title: "Crimson Cheese" }),
    ".travelButton": () => askToTravel("laboratory"),
  };

  protected override content() {
    const { wall_health, max_wall_health } = this.stats;
    const { power_type_warning, bait_warning } = this.stats;
    return mousoleum({
      look: look(this.stats, this.model),
      health: wall_health,
      maxHealth: max_wall_health,
      hasWrongWeapon: power_type_warning,
      hasWrongBait: bait_warning,
      slats: this.owned(SLAT),
      curd: this.owned(CURD),
      cheeses: [this.owned("radioactive_blue_cheese"), this.owned("crimson_cheese")],
    });
  }

  private build(): void {
    const { max_wall_health } = this.stats;
    // The barricade can't be built in part: with a maximum of 30, a player with 29 slats gets the
    // explanation and one with 30 gets the question.
    if (this.owned(SLAT).quantity < max_wall_health)
      showBox(
        "Build Barricade",
        `You have to collect ${max_wall_health} Cemetery Slats in order to build the barricade.`,
      );
    else
      this.confirm("Build Barricade", slats(max_wall_health, "build"), "Build", [
        "build_wall",
        "Building...",
      ]);
  }

  private repair(): void {
    const { wall_health, max_wall_health } = this.stats;
    const owned = this.owned(SLAT).quantity;
    const missing = max_wall_health - wall_health;
    // Full health is tested before the stock, so a player with a whole barricade and no slats is
    // told that it is whole, not that slats are lacking.
    if (missing <= 0) showBox("Repair Barricade", "The barricade is already fully repaired!");
    else if (owned === 0)
      showBox("Repair Barricade", "You ran out of Cemetery Slats to repair the barricade.");
    else
      this.confirm("Repair Barricade", slats(Math.min(owned, missing), "repair"), "Repair", [
        "repair_wall",
        "Repairing...",
      ]);
  }

  /**
   * The last parameter keeps an action together with the loading message that belongs to it.
   * Nothing is sent until ask calls back.
   */
  private confirm(
    title: string,
    message: Content,
    yes: string,
    [action, loader]: [action: string, loader: string],
  ): void {
    ask(title, message, { yes }, () =>
      this.postActionQuest(action, "mousoleum", { message: loader }),
    );
  }
}
