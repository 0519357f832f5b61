/*
 * Draws three rows, for cheese, gold and gifts, each with its present setting and a link to the
 * screen that changes it. The caller supplies the numbers and whether a category is complete;
 * choice() gives the rows their common shape.
 */
import type { TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, pictureOf } from "#ui/art";
import { row } from "#ui/row";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import coins from "~icons/things/coins";
import present from "~icons/things/gift";
import "./InventoryKingsCalibratorView.css";

interface Calibrator {
  /**
   * May be undefined when the item isn't found; the row is then drawn without a name.
   */
  cheese: Partial<ItemRecord> | undefined;
  gold: number;
  isGoldComplete: boolean;
  /** The number of gifts a day. Absent: the same as for all players. */
  gifts: { send: number; claim: number } | undefined;
  areGiftsComplete: boolean;
}

/**
 * The cheese button always reads "Change", since a selection can be made again. The other two
 * switch from "Upgrade" to "Upgraded" when complete.
 */
export const calibrator = ({ cheese, gold, gifts, ...chests }: Calibrator): TemplateResult[] => [
  choice("cheese", "Cheese", pictureOf(cheese), markup(cheese?.name), "Change"),
  choice(
    "gold",
    "Gold",
    drawnTile(coins, "gold"),
    `+${numberFormat(gold)} more gold to your Daily Loyalty Chest Rewards`,
    chests.isGoldComplete ? "Upgraded" : "Upgrade",
  ),
  choice(
    "gift",
    "Gift",
    drawnTile(present, "berry"),
    gifts
      ? `Able to send ${numberFormat(gifts.send)} gifts and claim ${numberFormat(gifts.claim)} each day`
      : "No Upgrades",
    chests.areGiftsComplete ? "Upgraded" : "Upgrade",
  ),
];

/**
 * The colour follows from the button's wording: exactly "Upgraded" is green, anything else blue,
 * so the two have to change together. The type ends the link's address and tells the next screen
 * which rewards to list.
 */
const choice = (type: string, name: string, image: Content, text: Content, button: string) =>
  row(image, name, {
    class_name: "card",
    text,
    side: aquaButton({
      text: button,
      class_name: `small fluid ${button === "Upgraded" ? "green" : "blue"}`,
      href: `#/kingscalibrator/${type}`,
      aria_label: name,
    }),
  });
