/*
 * Gathers the stock for the wind and rain panel and answers taps on the torch and the pictures.
 * The torch can be switched by its button or from the box that showTorch opens, and both ways end
 * in toggleTorch. The boxes take their purchase buttons from purchase, which relies on skuOf to
 * learn whether an item is on sale and redraws the view after buying.
 */
import { closeThen, showBox } from "#core/screen/showBox";
import { storeSku } from "#core/store/storeProduct";
import { globals } from "#globals";
import {
  type MoussuPicchuLocationStats,
  readMoussuPicchu,
} from "#models/locationStats/moussu_picchu";
import { moussuPicchu } from "#templates/views/environment_stat/MoussuPicchuView";
import { showItem } from "#ui/itemBox";
import { markup, plainText } from "#utils/markup";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

const FUEL = "tiki_fuel_stat_item";
const MATERIALS = [
  "arcanevine_crafting_item",
  "shadowvine_crafting_item",
  "dragon_scale_crafting_item",
];
/**
 * Each entry has either a potion or recipes, and that decides whether its row offers "Brew" or the
 * craft buttons. Recipes are listed from small to large because the template labels them by
 * position.
 */
const CHEESES = [
  {
    type: "glowing_gruyere_cheese",
    recipes: ["glowing_gruyere_cheese_3_pieces", "glowing_gruyere_cheese_5_pieces"],
  },
  { type: "wind_cheese", potion: "wind_cheese_potion" },
  { type: "rain_cheese", potion: "rain_cheese_potion" },
  { type: "dragonvine_cheese", recipes: ["dragonvine_small_recipe", "dragonvine_large_recipe"] },
];
/** Items for this place that the phone's store sells. */
const PRODUCTS: Record<string, string | undefined> = {
  glowing_gruyere_cheese: "100glowing_gruyere",
  [FUEL]: "15torch_fuel",
};

/**
 * Gives undefined for an item that isn't listed, such as rain_cheese, without asking storeSku, and
 * also when storeSku itself has no answer.
 */
const skuOf = (type: string): string | undefined => PRODUCTS[type] && storeSku(PRODUCTS[type]);

/**
 * A mountain with wind and rain, which rise with the mice that are hunted. When both are high there is a
 * storm, and dragons fly in it.
 */
export class MoussuPicchuView extends HeadsUpDisplayView<MoussuPicchuLocationStats> {
  protected override readStats = readMoussuPicchu;
  protected override taps = {
    ".tikiTorchButton": () => this.toggleTorch(),
    ".tikiTorch": () => this.showTorch(),
    ".itemThumbnail": ({ dataset }: HTMLElement) => this.showThing(dataset.type ?? ""),
  };

  override canRender(): boolean {
    return this.isTold;
  }

  protected override content() {
    return moussuPicchu({
      stats: this.stats,
      materials: MATERIALS.map(this.owned),
      fuel: this.owned(FUEL),
      cheeses: CHEESES.map(({ type, potion, recipes = [] }) => ({
        cheese: this.owned(type),
        potion: potion ? this.owned(potion) : undefined,
        recipes,
      })),
    });
  }

  /**
   * The same action lights the torch and puts it out; the present state changes just the message.
   * The stock of fuel isn't tested here.
   */
  private toggleTorch(): void {
    this.postActionQuest("toggle_torch", "moussu_picchu", {
      message: this.stats.is_torch_active ? "Extinguishing..." : "Lighting...",
      proof: this.proofBy(({ is_torch_active }) => is_torch_active),
    });
  }

  private showTorch(): void {
    const fuel = this.owned(FUEL);
    // The sentence in the box needs the name as plain text, while the title keeps its markup.
    const name = plainText(fuel.name);
    const purchase = { buttonText: "Purchase", ...this.purchase(FUEL) };
    // Without fuel there is nothing to light, so the box offers just the purchase. With fuel it
    // describes the item and offers the switch as well.
    if (fuel.quantity === 0)
      showBox(markup(fuel.name), `You need ${name} to light the Fire Bowl.`, {
        showCloseButton: true,
        extraButtons: [purchase],
      });
    else {
      // Read once when the box opens, for the label and the colour. toggleTorch reads the state
      // again for its message.
      const isLit = this.stats.is_torch_active;
      showItem(fuel, {
        owned: "You have:",
        buttonText: isLit ? "Extinguish" : "Light",
        buttonClassName: `${isLit ? "blue" : "gold"} medium fluid`,
        buttonCallback: closeThen(() => this.toggleTorch()),
        extraButtons: [purchase],
      });
    }
  }

  private showThing(type: string): void {
    // An item that can't be bought gets no purchase button at all, whereas the fuel's box keeps a
    // grey one.
    const isSold = skuOf(type) !== undefined;
    showItem(this.owned(type), {
      showCloseButton: false,
      extraButtons: isSold ? [{ buttonText: "Purchase", ...this.purchase(type) }] : undefined,
    });
  }

  /** The button to buy an item. A web page has no store, so there it is grey. */
  private purchase(type: string) {
    // Looked up once, so the colour of the button and what a tap does can't disagree.
    const externalSku = skuOf(type);
    return {
      buttonClassName: `${externalSku ? "gold" : "disabled"} medium fluid`,
      buttonCallback: (close: () => void) => {
        // A tap on the grey button leaves the box open. Otherwise the box closes before the
        // purchase starts, and a successful purchase redraws the view so that the new stock can
        // show.
        if (!externalSku) return;
        close();
        globals.purchaseManager.purchase({ externalSku, success: this.redraw });
      },
    };
  }
}
