import { html } from "lit-html";
import type { MessageBoxButton, MessageBoxOptions } from "#core/Dispatcher";
import { closeThen, showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { OwnedItem } from "#models/ownedItem";
import { picture } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import "./itemBox.css";

interface ItemBox extends MessageBoxOptions {
  /** Default: the item's description. */
  text?: Content;
  /** Stands below the text, such as where to find the item. */
  more?: Content;
  /** The words before the number that the player has. */
  owned?: string;
}

/** Tells about an item: how it looks, how many the player has, and what it is for. */
export function showItem(
  item: OwnedItem,
  { text, more, owned = "You have", ...box }: ItemBox = {},
): void {
  const record = globals.objectFactory.getItem(item.type);
  if (!record) return;
  const name = record.get("name");
  const about = html`
    <div class="itemBox">
      ${picture(record.get("large") || record.get("thumbnail"), name)}
      <p>${owned} <b>${numberFormat(item.quantity)}</b></p>
      <p class="caption">${text ?? markup(record.get("description"))}${more && html`<br><br>${more}`}</p>
    </div>`;
  showBox(markup(name), about, { showCloseButton: true, ...box });
}

/** Tells what was done with an item, below its picture. */
export const itemNews = (item: ItemModel, words: Content): Content => html`
  <div class="itemBox">
    ${picture(item.get("large") || item.get("thumbnail"), item.get("name"))}
    <p>${words}</p>
  </div>`;

interface ItemSwitch {
  isOn: boolean;
  /** The button's text to switch the item on, and off. Default: "Toggle On", "Toggle Off". */
  labels?: readonly [on: string, off: string];
  text?: Content;
  /** The player can try even without any of the item: the server decides. */
  canTry?: boolean;
  toggle: () => void;
  /** Where to get more: an address, or what the button "Buy" does. */
  buy?: Omit<MessageBoxButton, "buttonText">;
}

/**
 * Tells about an item that works as long as it is switched on. Without any of it, it can only be switched
 * off.
 */
export function showItemSwitch(item: OwnedItem, options: ItemSwitch): void {
  const { isOn, labels = ["Toggle On", "Toggle Off"], text, canTry, toggle, buy } = options;
  const colour = isOn ? "blue" : item.quantity > 0 ? "gold" : canTry ? "grey" : "disabled";
  // A box has only one golden button.
  const buyColour = colour === "gold" ? "green" : "gold";
  showItem(item, {
    text,
    buttonText: labels[isOn ? 1 : 0],
    buttonClassName: `${colour} medium fluid`,
    buttonCallback: closeThen(toggle),
    extraButtons: buy && [
      { buttonText: "Buy", buttonClassName: `${buyColour} medium fluid`, ...buy },
    ],
  });
}
