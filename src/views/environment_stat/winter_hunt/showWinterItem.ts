/*
 * Shows the box about an item of the event with the actions that suit it. Counts come from the
 * place's record through `winterItem`. The Festive Spirit gets a switch that posts a request, and
 * other items get an item box with buttons to arm or buy where these apply.
 */
import { html } from "lit-html";
import { arm, disarm } from "#actions/arm";
import { postQuest } from "#actions/quest";
import type { MessageBoxButton } from "#core/Dispatcher";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { readWinterHunt } from "#models/locationStats/winter_hunt";
import { type OwnedItem, ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { showItem, showItemSwitch } from "#ui/itemBox";
import { type Content, markup, plainText } from "#utils/markup";
import { removeLastWord } from "#utils/StringUtil";
import {
  BELL,
  HAILSTONE,
  HAT,
  QUEST,
  SPIRIT,
} from "#views/environment_stat/winter_hunt/WinterHuntUtil";

export const PECORINI = ["pecan_pecorino_cheese", "glazed_pecan_pecorino_cheese"];
/**
 * Items that get a "Buy" button.
 */
const SOLD = [HAT, BELL, SPIRIT, ...PECORINI];

/** An item with the number that the place's record tells. */
export function winterItem(model: UserModel, type: string): OwnedItem {
  const { items } = model.read("location_stats", readWinterHunt);
  const item = ownedItem(model, type);
  // `??` lets a 0 in the record stand; only a missing number falls back to the player's own item.
  return { ...item, quantity: items[type]?.quantity ?? item.quantity };
}

/** Tells about an item of the event, and lets the player use it. */
export function showWinterItem(model: UserModel, type: string): void {
  const stats = model.read("location_stats", readWinterHunt);
  const item = winterItem(model, type);
  const buy = SOLD.includes(type) ? { buttonHref: shopOf(item) } : undefined;
  if (type === SPIRIT)
    showItemSwitch(item, {
      isOn: stats.is_fuel_enabled,
      labels: ["Uncork", "Recork"],
      canTry: true,
      toggle: () => toggleSpirit(model, markup(item.name)),
      buy,
    });
  else {
    const buttons: MessageBoxButton[] = [
      ...(PECORINI.includes(type) ? [armingButton(item)] : []),
      ...(buy ? [{ buttonText: "Buy", buttonClassName: "gold medium fluid", ...buy }] : []),
    ];
    const description = globals.objectFactory.getItem(type)?.get("description");
    const text =
      type === HAILSTONE && stats.has_enough_hailstones
        ? html`<b>You have enough hailstones to break the Ice Fortress shield!</b><br>${markup(description)}`
        : undefined;
    // The first button becomes the box's main one, the rest go beside it. With no buttons,
    // spreading undefined adds nothing.
    showItem(item, { text, ...buttons[0], extraButtons: buttons.slice(1) });
  }
}

/**
 * The name loses its markup before it is encoded. For the pecorini the last word is dropped as
 * well, so the search is wider.
 */
const shopOf = ({ name = "", type }: OwnedItem): string => {
  const words = plainText(name);
  return `#/shops/premium/search/${encodeURIComponent(PECORINI.includes(type) ? removeLastWord(words) : words)}`;
};

/** Switches the Festive Spirit, or says why that can't be done. */
function toggleSpirit(model: UserModel, name: Content): void {
  // A function, because the proof must read the record afresh and compare it with `wasOn`.
  const readStats = () => model.read("location_stats", readWinterHunt);
  const { can_enable_fuel, is_fuel_enabled: wasOn } = readStats();
  // `== null` catches both null and undefined.
  if (can_enable_fuel == null) showBox(name, "It can't be uncorked or recorked now.");
  else
    postQuest("toggle_fuel", QUEST, {
      message: "Toggling Festive Spirit...",
      refusal: name,
      proof: () => readStats().is_fuel_enabled !== wasOn,
    });
}

/**
 * A bait that isn't armed looks disabled at quantity 0, while an armed one can be disarmed at any
 * quantity.
 */
const armingButton = ({ id, isArmed, quantity }: OwnedItem): MessageBoxButton => ({
  buttonText: isArmed ? "Disarm" : "Arm",
  buttonClassName: `medium fluid ${isArmed ? "red" : quantity > 0 ? "green" : "disabled"}`,
  buttonCallback: close => {
    // Without an id there is nothing to arm, and the box stays open.
    if (id === undefined) return;
    close();
    (isArmed ? disarm : arm)(id);
  },
});
