/*
 * Offers a cheese of the Floating Islands singly or as a double pack made with Magic Essence. The
 * box only settles which item is made; craftHere then asks for the number and does the crafting.
 */
import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { FloatingIslandsLocationStats } from "#models/locationStats/floating_islands";
import { markup } from "#utils/markup";
import { craftHere } from "#views/environment_stat/craftHere";

interface Cheese {
  /** The pack that magic essence makes: it holds two. */
  pack: string;
  about: string;
}

/**
 * Keyed by the item type of the single cheese. A type that isn't listed here opens no box.
 */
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

/**
 * Asks whether to craft one or two at once, and how many times. `ended`: for a screen that isn't redrawn when
 * the bag changes.
 */
export function craftSkyCheese(
  type: string,
  { shop }: FloatingIslandsLocationStats,
  ended: () => void,
): void {
  const cheese = CHEESES[type];
  if (!cheese) return;
  // Returns a handler, so nothing starts while the box is being built. The price is looked up on
  // the tap, and craftHere shows an error box if there is none.
  const craft = (what: string) => () => craftHere(what, shop.bait[what], { ended });
  // "Craft 1" passes on the cheese itself, "Craft 2" its pack. The number asked for next counts
  // packs in the second case, so 5 packs make 10 cheeses.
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
