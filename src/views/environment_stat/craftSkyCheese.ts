import { html } from "lit-html";
import { buy } from "#actions/trade";
import { showBox, showReason } from "#core/showBox";
import { globals } from "#globals";
import type { FloatingIslandsLocationStats } from "#models/locationStats/floating_islands";
import { markup } from "#ui/markup";
import { showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { MessageQuantitySelectView } from "#views/MessageQuantitySelectView";

interface Cheese {
  /** With Magic Essence one gets two. */
  pack: string;
  about: string;
}

const CHEESES: Record<string, Cheese> = {
  sky_cheese: {
    pack: "sky_cheese_pack_small_convertible",
    about:
      "This exquisite dessert is a staple of the Floating Islands diet and is simply irresistible to its denizens.",
  },
  extra_rich_sky_cheese: {
    pack: "extra_rich_sky_cheese_pack_small_convertible",
    about:
      "Extra Rich Cloud Cheesecake has a 20% Power Bonus, +5 Luck, repels Cloud Commoners, and lures more lucrative breeds!",
  },
  sky_pirate_cheese: {
    pack: "pirate_cheese_pack_small_convertible",
    about:
      "Arm this villainous cheese to attract Sky Pirate mice on islands after discovering a Sky Pirate Den!",
  },
};

/** Asks whether to craft one or two at once, and how many times. `ended`: for a screen that doesn't follow the bag. */
export function craftSkyCheese(
  type: string,
  { shop }: FloatingIslandsLocationStats,
  ended: () => void,
): void {
  const cheese = CHEESES[type];
  if (!cheese) return;
  const craft = (what: string) => () => chooseQuantity(what, shop, ended);
  showBox(
    html`Craft<br>${markup(globals.objectFactory.getItem(type)?.get("name"))}`,
    `${cheese.about} Add a little Magic Essence to double your yield!`,
    {
      showCloseButton: true,
      extraButtons: [
        {
          buttonText: "Craft 1",
          buttonClassName: "blue medium fluid",
          buttonCallback: craft(type),
        },
      ],
      buttonText: "Craft 2",
      buttonCallback: craft(cheese.pack),
    },
  );
}

function chooseQuantity(
  type: string,
  shop: FloatingIslandsLocationStats["shop"],
  ended: () => void,
): void {
  const itemID = globals.objectFactory.getItem(type)?.get("item_id");
  const price = shop?.bait?.[type];
  if (itemID === undefined || !price) {
    showReason("Oops!", undefined);
    return;
  }
  showPopup(
    new MessageQuantitySelectView({
      itemID,
      howManyPromptAction: "craft",
      confirmButtonAction: "Craft",
      preSetButtonNumbers: [1, 5, 10, 15],
      showMaxButton: true,
      gold_cost: Math.max(0, Number(price.cost) || 0),
      item_cost: price.item_costs ?? {},
      callback: quantity =>
        buy(itemID, quantity, {
          message: "Crafting...",
          success: () => showRewards("You crafted:", [[type, quantity]]),
          ended,
        }),
    }),
  );
}
