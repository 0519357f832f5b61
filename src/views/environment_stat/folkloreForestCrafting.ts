import { html } from "lit-html";
import { buy } from "#actions/trade";
import type { MessageBoxButton } from "#core/Dispatcher";
import { getHunter } from "#core/getHunter";
import { globals } from "#globals";
import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";
import { ownedItem } from "#models/ownedItem";
import { showItem } from "#ui/itemBox";
import { markup } from "#ui/markup";
import { showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { MessageQuantitySelectView } from "#views/MessageQuantitySelectView";

type Shop = NonNullable<FolkloreForestLocationStats["shop"]>;

/** Asks which way it is made, and how often. `pack`: the same with a little magic, which makes twice as much. */
export function craftForestItem(shop: Shop, type: string, pack: string | undefined): void {
  const item = globals.objectFactory.getItem(type);
  if (!item) return;
  // The last line says what it is good for here.
  const about = item
    .get("description")
    ?.split(/<br ?\/?>|\n/)
    .at(-1);
  const button = (text: string, colour: string, what: string): MessageBoxButton => ({
    buttonText: text,
    buttonClassName: `${colour} medium fluid`,
    buttonCallback: () => askHowMany(shop, what),
  });
  const craft = button("Craft", "blue", type);
  showItem(ownedItem(getHunter(), type), {
    title: html`Craft<br>${markup(item.get("name"))}`,
    text: html`${markup(about)}
      ${pack ? html`<br><br>Add a little Magic Essence to double your yield!` : ""}`,
    ...(pack ? { ...button("Craft+", "gold", pack), extraButtons: [craft] } : craft),
  });
}

function askHowMany({ bait, crafting_item }: Shop, type: string): void {
  const item = globals.objectFactory.getItem(type);
  if (!item) return;
  const shelf = item.get("classification") === "stat" ? crafting_item : bait;
  const { cost = 0, item_costs = {} } = shelf?.[type] ?? {};
  const id = item.get("item_id") ?? 0;
  showPopup(
    new MessageQuantitySelectView({
      itemID: id,
      howManyPromptAction: "craft",
      confirmButtonAction: "Craft",
      preSetButtonNumbers: [1, 5, 10, 15],
      showMaxButton: true,
      gold_cost: Math.max(0, cost),
      item_cost: item_costs,
      callback: quantity =>
        buy(id, quantity, {
          message: "Crafting...",
          success: () => showRewards("You crafted:", [[type, quantity]]),
        }),
    }),
  );
}
