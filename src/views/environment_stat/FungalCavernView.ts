import { globals } from "#globals";
import {
  BOSS_MOUSE,
  CHEESE_DIAMOND,
  findTier,
  look,
  SETUPS,
} from "#models/locationStats/fungal_cavern";
import {
  fungalCavern,
  type Loot,
  type Tier,
  welcome,
} from "#templates/views/environment_stat/FungalCavernView";
import { keepUnderThumb } from "#ui/keepUnderThumb";
import { STANDARD_CHEESES } from "#vars/standardCheeses";
import {
  type Change,
  HeadsUpDisplayView,
  noRecord,
  type Tip,
} from "#views/environment_stat/HeadsUpDisplayView";

/** Kits that the shop sells. They hold the loot of the first tier. */
const KITS = ["nightshade_basket_convertible", "fungal_farming_kit_convertible"];

/** A cave of several tiers: the better the stones in the cheese, the deeper live the mice that eat it. */
export class FungalCavernView extends HeadsUpDisplayView {
  protected override readStats = noRecord;
  protected override readonly follows: readonly Change[] = ["bag", "trap"];
  protected override taps = {
    ".tierTitle": ({ dataset }: HTMLElement) => this.turn(dataset.tier ?? ""),
  };
  /** The tier that the player looks at; undefined: that of the armed cheese, null: none. */
  private chosen: string | null | undefined;

  /** Draws the place, and shows the tier of the armed cheese again. */
  override render(): this {
    this.chosen = undefined;
    return super.render();
  }

  protected override content() {
    return fungalCavern({
      look: look(this.stats, this.model),
      tiers: Object.keys(SETUPS)
        .filter(cheese => cheese === "" || this.owned(cheese).id !== undefined)
        .map(cheese => this.getTier(cheese)),
    });
  }

  protected override getTip(): Tip {
    return { message: welcome };
  }

  private get opened(): string | null | undefined {
    return this.chosen === undefined ? findTier(this.model.getBait()) : this.chosen;
  }

  private turn(tier: string): void {
    this.chosen = this.opened === tier ? null : tier;
    keepUnderThumb(
      () => this.element.querySelector(`[data-tier="${tier}"]`),
      () => super.render(),
    );
  }

  private getTier(cheese: string): Tier {
    const {
      items,
      rare_items = [],
      recipe_small,
      recipe_large,
      ...powers
    } = SETUPS[cheese] ?? {
      items: [],
    };
    const bait = this.armed("bait");
    const { objectFactory } = globals;
    return {
      key: cheese,
      isOpen: this.opened === cheese,
      powers: Object.values(powers).flatMap(
        type => objectFactory.getPowerType(type)?.attributes ?? [],
      ),
      cheese: cheese
        ? this.owned(cheese)
        : STANDARD_CHEESES.includes(bait?.type ?? "")
          ? bait
          : undefined,
      recipes: { Craft: recipe_small, "Craft+": recipe_large },
      loot: [
        this.getLoot("Lootable", items),
        this.getLoot("Rare", rare_items),
        ...(cheese === "" ? [this.getLoot("Premium Shoppe", KITS)] : []),
      ],
      behemoth: cheese === CHEESE_DIAMOND ? this.getBehemoth() : undefined,
    };
  }

  /** A group of loot. It is left out if the catalogue lacks one of its items. */
  private getLoot(label: string, types: readonly string[]): Loot {
    const items = types.map(this.owned);
    return { label, items: items.every(({ id }) => id !== undefined) ? items : [] };
  }

  private getBehemoth(): Tier["behemoth"] {
    const mouse = globals.objectFactory.getMouseByType(BOSS_MOUSE);
    if (!mouse) return undefined;
    const catches = this.model.getUserMouseCollection().getNumCatches(mouse.get("mouse_id"));
    return { mouse, catches };
  }
}
