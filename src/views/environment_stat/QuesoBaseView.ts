/*
 * Holds what the views of the canyon's places have in common: the taps, the lists of cheeses and
 * the boxes for tonic and blending. A subclass supplies its texts and `getTonic`, and this class
 * reads them when the player taps. `getBlends` and `getWildfire` pair the fixed item types with
 * what the player owns, ready for the templates. Tapped elements name their items in their data,
 * from which `offerToBlend` looks up the recipes.
 */
import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import type { QuesoStats } from "#models/locationStats/queso_canyon";
import {
  type Blend,
  type Wildfire,
  wildfireText,
} from "#templates/views/environment_stat/QuesoBaseView";
import { showItem, showItemSwitch } from "#ui/itemBox";
import { showPopup } from "#ui/showPopup";
import { type Content, markup } from "#utils/markup";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { QuesoCanyonTravelPopupView } from "#views/environment_stat/QuesoCanyonTravelPopupView";

export const BLAND = "bland_queso_cheese";
export const WILDFIRE = "queso_river_boss_cheese";

/**
 * The keys are the titles on the page, and their order is the order of the rows.
 */
const BLENDS = {
  Bland: { cheese: BLAND, spice: undefined },
  Mild: { cheese: "mild_queso_cheese", spice: "mild_spice_crafting_item" },
  Medium: { cheese: "medium_queso_cheese", spice: "medium_spice_crafting_item" },
  Hot: { cheese: "hot_queso_cheese", spice: "hot_spice_crafting_item" },
  Flaming: { cheese: "flaming_queso_cheese", spice: "flaming_spice_crafting_item" },
};
/**
 * Runs from bland to flaming. The wildfire cheese isn't among them.
 */
export const QUESOS = Object.values(BLENDS).map(({ cheese }) => cheese);

/** The tonic's name in a place, and its use. */
interface Tonic {
  /**
   * The state at the moment of the call. `offerTonic` calls `getTonic` again to learn whether it
   * has changed.
   */
  isOn: boolean;
  quest: string;
  action: string;
  message: string;
  refusal: string;
  text: Content;
}

/**
 * Base class of the canyon and its geyser, which share a tonic, cheeses from bland to flaming, and links
 * between the places.
 */
export abstract class QuesoBaseView<Stats extends QuesoStats> extends HeadsUpDisplayView<Stats> {
  protected abstract readonly help: readonly [title: string, text: Content];
  /** The beginning of the line that tells what the magic recipe adds. */
  protected abstract readonly magic: string;
  /** Tells how to use the wildfire cheese. */
  protected abstract readonly wildfireUse: string;

  /**
   * The handlers must read `help` and `wildfireUse` only when tapped: the fields of a subclass get
   * their values after this constructor has returned.
   */
  constructor(options: PlaceOptions) {
    super({ ...options, className: `${options.className ?? ""} quesoBaseView` });
    this.addTaps({
      ".quesoHelpButton": () => showBox(...this.help),
      ".travel": () => showPopup(new QuesoCanyonTravelPopupView(this.model)),
      ".tonic": () => this.offerTonic(),
      ".wildfireInfo": () =>
        showItem(this.owned(WILDFIRE), { text: wildfireText(this.wildfireUse) }),
      ".blendButton": ({ dataset }) =>
        this.offerToBlend(dataset.cheese_type ?? "", dataset.spice_type ?? ""),
    });
  }

  override canRender(): boolean {
    return this.isTold;
  }

  protected abstract getTonic(): Tonic;

  protected getBlends(): Blend[] {
    return Object.entries(BLENDS).map(([title, { cheese, spice }]) => ({
      title,
      cheese: this.owned(cheese),
      spice: spice === undefined ? undefined : this.owned(spice),
    }));
  }

  protected getWildfire(): Wildfire {
    return {
      root: this.owned("ember_root_crafting_item"),
      cheese: this.owned(WILDFIRE),
      stone: this.owned("ember_stone_crafting_item"),
    };
  }

  protected get tonic() {
    return this.owned("wild_tonic_stat_item");
  }

  /**
   * `isOn` keeps the state from when the box was opened.
   */
  private offerTonic(): void {
    const { isOn, quest, action, message, refusal, text } = this.getTonic();
    showItemSwitch(this.tonic, {
      isOn,
      text,
      toggle: () =>
        this.postActionQuest(action, quest, {
          message,
          refusal: markup(this.tonic.name),
          refusalText: refusal,
          // Compares a fresh state with the kept one, so it serves both directions: opened at
          // false, it holds once the tonic is on.
          proof: () => this.getTonic().isOn !== isOn,
        }),
      buy: { buttonHref: "#/shops/premium/search/Wild%20Tonic" },
    });
  }

  /**
   * For the wildfire cheese, cheese and spice are the same type, which is how its special text is
   * chosen below.
   */
  private offerToBlend(cheese: string, spice: string): void {
    // The first recipe is the plain one, the second the magic one. For a cheese without recipes
    // both are undefined, and so are the addresses of the two buttons.
    const [plain, magic] = this.stats.blend_recipes[cheese] ?? [];
    const recipe = (type: string | undefined) => ({
      buttonHref: type === undefined ? undefined : `#/crafting/recipe/${type}`,
    });
    showItem(this.owned(spice), {
      text: spice === WILDFIRE ? wildfireText(this.wildfireUse) : undefined,
      more: html`${this.magic} to blend more ${markup(this.owned(cheese).name)}!`,
      extraButtons: [
        { buttonText: "Blend", buttonClassName: "blue medium fluid", ...recipe(plain) },
      ],
      buttonText: "Blend+",
      ...recipe(magic),
    });
  }
}
