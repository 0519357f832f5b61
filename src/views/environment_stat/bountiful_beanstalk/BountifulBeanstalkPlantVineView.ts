/*
 * Lets the player put together a visit to the castle: a vine, its embellishments and the bait
 * setting for afterwards. Taps change three fields and render again, and `content` joins these
 * with the stats into flags for the template. Plant opens a popup for confirmation, and only its
 * callback sends the request. If that succeeds, the page goes back to the one before.
 */
import { goBack } from "#core/screen/goBack";
import type { Fields } from "#core/server/form";
import {
  type BountifulBeanstalkLocationStats,
  type CastleEmbellishment,
  readBountifulBeanstalk,
} from "#models/locationStats/bountiful_beanstalk";
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import type { OwnedItem } from "#models/ownedItem";
import { inStock } from "#models/places/folkloreForest";
import {
  type Embellishment,
  plantVine,
} from "#templates/views/environment_stat/bountiful_beanstalk/BountifulBeanstalkPlantVineView";
import { showPopup } from "#ui/showPopup";
import { MessageBountifulBeanstalkConfirmPlantVineView } from "#views/environment_stat/bountiful_beanstalk/MessageBountifulBeanstalkConfirmPlantVineView";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

const FERTILIZER = "fabled_fertilizer_stat_item";
const STOCK = [
  FERTILIZER,
  "giant_golden_key_stat_item",
  "golden_goose_feather_stat_item",
  "royal_ruby_bean_stat_item",
];

/**
 * Takes the place of a missing price: nothing needed and nothing owned, so 0 < 0 is false and no
 * shortage is reported.
 */
const NOTHING = { type: "", name: "", cost_quantity: 0, user_quantity: 0 };

/**
 * The choice of a vine. Each leads to another floor of the castle, and embellishments make the visit easier.
 */
export class BountifulBeanstalkPlantVineView extends HeadsUpDisplayView<BountifulBeanstalkLocationStats> {
  protected override readStats = readBountifulBeanstalk;
  protected override taps = {
    ".vineTile": ({ dataset }: HTMLElement) => {
      // Kept as a type and not as the vine itself, so the vine is looked up in the present stats
      // each time.
      this.vine = dataset.type;
      // Embellishments may require the floor that a vine leads to, so a new vine starts without
      // any.
      this.taken = [];
      this.render();
    },
    ".embellishmentTile": ({ dataset: { type = "" } }: HTMLElement) => {
      // A second tap takes the embellishment out again; a new one goes to the end.
      this.taken = this.taken.includes(type)
        ? this.taken.filter(each => each !== type)
        : [...this.taken, type];
      this.render();
    },
    ".baitSettingOption": ({ dataset }: HTMLElement) => {
      this.setting = dataset.preference as BaitSetting;
      this.render();
    },
    ".cancelButton": goBack,
    ".plantButton": () => this.plant(),
  };
  private vine: string | undefined;
  /** Types of the chosen embellishments, in the order of the taps. */
  private taken: string[] = [];
  /**
   * Undefined until the player taps an option. Until then the preference from the stats applies,
   * both on the page and in the request.
   */
  private setting: BaitSetting | undefined;

  protected override content() {
    const { vines, embellishments, bait_disarm_preference } = this.stats;
    const fertilizer = this.count(FERTILIZER);
    // Without fertilizer no tile is shown as chosen, though the tapped types are still remembered.
    const hasAny = fertilizer.quantity > 0;
    return plantVine({
      stock: STOCK.map(type => this.count(type)),
      fertilizer,
      vines: vines.map(vine => ({ ...vine, isChosen: hasAny && vine.type === this.vine })),
      embellishments: embellishments.map(each => this.read(each, hasAny)),
      setting: this.setting ?? bait_disarm_preference,
      canPlant: this.chosen?.can_plant === true,
    });
  }

  /**
   * Passes the owned item through `inStock` with the stats, so that all quantities on this page
   * are obtained in the same way.
   */
  private count(type: string): OwnedItem {
    return inStock(this.owned(type), this.stats);
  }

  /**
   * Undefined before the first tap, and also if the stats no longer list that type.
   */
  private get chosen() {
    return this.stats.vines.find(({ type }) => type === this.vine);
  }

  /**
   * Works out the state of one embellishment for the present vine. The rule for `ruby_remover` is
   * tested before the price, so its message also hides a shortage. With 2 owned and 3 needed,
   * another type reports that more are needed.
   */
  private read(embellishment: CastleEmbellishment, hasAny: boolean): Embellishment {
    const { type, can_activate, floor_requirement, cost } = embellishment;
    // Only the first price counts, for the quantity, the picture and the error alike.
    const [price = NOTHING] = cost;
    const { cost_quantity: needed } = price;
    const item = this.count(price.type);
    // No requirement fits every vine. Otherwise the chosen vine has to lead to that very floor,
    // which can't be the case while none is chosen.
    const fits = !floor_requirement || floor_requirement === this.chosen?.destination_type;
    return {
      ...embellishment,
      item,
      needed,
      isOpen: this.vine !== undefined && can_activate && fits,
      isChosen: hasAny && this.taken.includes(type),
      error:
        type === "ruby_remover" && this.vine !== "medium_vine"
          ? "Can only be used with Medium Vines"
          : price.user_quantity < needed
            ? `You need more ${price.name || item.name}s`
            : "",
    };
  }

  private plant(): void {
    const { chosen, taken } = this;
    // Without a vine there is nothing to confirm or to send.
    if (!chosen) return;
    const setting = this.setting ?? this.stats.bait_disarm_preference;
    // Turns the types into full entries for the popup, in the order of the taps. A type that the
    // stats don't list yields an empty array, which `flatMap` drops.
    const embellishments = taken.flatMap(
      type => this.stats.embellishments.find(each => each.type === type) ?? [],
    );
    // The vine, the types and the setting are captured here, so the request matches what the popup
    // shows even if the fields change meanwhile.
    showPopup(
      new MessageBountifulBeanstalkConfirmPlantVineView(chosen, embellishments, setting, () =>
        this.climb({ type: chosen.type, embellishments: taken, bait_disarm_preference: setting }),
      ),
    );
  }

  private async climb(data: Fields): Promise<void> {
    const isDone = await this.postActionQuest("plant_vine", "bountiful_beanstalk", {
      data,
      message: "Planting...",
      // A function, so that it reads the stats at the time of the call and not those from before
      // the planting.
      proof: () => this.stats.in_castle,
    });
    // The player may have left during the request. Going back then would close whatever page came
    // after this one.
    if (isDone && !this.isClosed) goBack();
  }
}
