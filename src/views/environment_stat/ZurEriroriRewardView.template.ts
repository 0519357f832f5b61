/*
 * Draws the popup with the loot that an egg may hold: a scrolling list by category, and below it
 * the player's own egg with a button to crack it open. The view does the sorting into categories
 * and handles the button.
 */
import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { itemRow } from "#ui/item";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import "./ZurEriroriRewardView.css";

interface EggLoot {
  egg: OwnedItem;
  categories: { name: string; items: { thumb: string; name: string }[] }[];
}

/**
 * A category without items is dropped together with its heading, so callers may pass empty ones.
 */
export const eggLoot = ({ egg, categories }: EggLoot): TemplateResult => html`
  ${popupTitle("Zurerirori")}
  <p>Use shovels to dig up eggs. Crack the eggs open and you might find the following rewards!</p>
  <div class="lootList boxList" tabindex="0">
    ${categories
      .filter(({ items }) => items.length > 0)
      .map(
        ({ name, items }) => html`
          <h3>${name}</h3>
          <ul>${items.map(item => html`<li class="panel">${picture(item.thumb, item.name)} <b>${markup(item.name)}</b></li>`)}</ul>`,
      )}
  </div>
  ${itemRow(egg, {
    class_name: "panel",
    side: aquaButton({ text: "Crack Open", class_name: "crackButton gold small" }),
  })}`;
