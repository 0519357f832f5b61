/*
 * Opens a box that describes a forest item and offers to craft it, in the plain way or with magic
 * essence where there is a second recipe. The chosen button leads to askHowMany, which finds the
 * recipe in the shop data and hands over to craftHere.
 */
import { html, nothing } from "lit-html";
import type { MessageBoxButton } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { globals } from "#globals";
import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";
import { ownedItem } from "#models/ownedItem";
import { showItem } from "#ui/itemBox";
import { markup } from "#utils/markup";
import { craftHere } from "#views/environment_stat/craftHere";

type Shop = FolkloreForestLocationStats["shop"];

/**
 * Asks how to craft a thing, and how often. `pack`: the same with magic essence, which makes twice as much.
 */
export function craftForestItem(shop: Shop, type: string, pack: string | undefined): void {
  const item = globals.objectFactory.getItem(type);
  if (!item) return;
  // The last line tells what the item is good for here.
  const about = item
    .get("description")
    ?.split(/<br ?\/?>|\n/)
    .at(-1);
  // The last argument decides what is made: type for the plain recipe, pack for the doubled one.
  // Both buttons otherwise work alike.
  const button = (text: string, colour: string, what: string): MessageBoxButton => ({
    buttonText: text,
    buttonClassName: `${colour} medium fluid`,
    buttonCallback: () => askHowMany(shop, what),
  });
  const craft = button("Craft", "blue", type);
  // With a pack, Craft+ is the main button and Craft moves to the extra ones; without it, Craft is
  // the main button.
  showItem(ownedItem(getPlayer(), type), {
    title: html`Craft<br>${markup(item.get("name"))}`,
    text: html`${markup(about)} ${about && pack ? html`<br><br>` : nothing}
      ${pack ? "Add a little Magic Essence to double your yield!" : nothing}`,
    ...(pack ? { ...button("Craft+", "gold", pack), extraButtons: [craft] } : craft),
  });
}

function askHowMany({ bait, crafting_item }: Shop, type: string): void {
  // The shop keeps its recipes in two records. Items classified as stat are looked up in
  // crafting_item and all others in bait, including those the catalogue doesn't know.
  const isStat = globals.objectFactory.getItem(type)?.get("classification") === "stat";
  craftHere(type, (isStat ? crafting_item : bait)[type]);
}
