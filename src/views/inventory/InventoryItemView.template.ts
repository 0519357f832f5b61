import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import { drawing } from "#ui/art";
import { itemPortrait } from "#ui/itemPortrait";
import { statBar } from "#ui/statBar";
import { type Content, markup } from "#utils/markup";
import compass from "~icons/game-icons/compass";
import "./InventoryItemView.css";

/** Texts and buttons that the page of one kind of items adds. */
export interface ItemNotes {
  /** A line under the name. */
  subtitle?: Content;
  /** The words after "You have 3". Default: "of these". False: the number says nothing, and isn't shown. */
  noun?: string | false;
  /** The number, where it is written in another way. */
  count?: string;
  button?: Content;
  /** The reason why the player can't use it. */
  obstacle?: Content;
  hasStats?: boolean;
  facts?: Content;
  /** Default: the item's own description. */
  description?: string;
}

export const itemPage = (
  item: Partial<ItemRecord>,
  quantity: number,
  { noun = "of these", ...notes }: ItemNotes,
  part: HTMLElement | undefined,
): TemplateResult => html`
  <article class="card">
    <header>
      <h2>${markup(item.name)}</h2>
      ${notes.subtitle ? html`<p class="caption">${notes.subtitle}</p>` : nothing}
    </header>
    <div class="exhibit">
      ${itemPortrait(item, true)}
      ${
        noun === false
          ? description(item, notes)
          : html`
            <div class="use">
              <p class="owned">You have <b>${notes.count ?? quantity}</b> ${noun}</p>
              ${notes.button}
            </div>`
      }
    </div>
    ${notes.obstacle ? html`<p class="obstacle">${notes.obstacle}</p>` : nothing}
    ${notes.hasStats ? html`<div class="panel">${statBar(item)}</div>` : nothing}
    ${notes.facts}
    ${noun === false ? nothing : description(item, notes)}
    ${item.obtain_hint ? source(item.obtain_hint) : nothing}
  </article>
  ${part}`;

const description = (item: Partial<ItemRecord>, notes: ItemNotes): TemplateResult =>
  html`<p class="description">${markup(notes.description ?? item.description)}</p>`;

const source = (hint: string): TemplateResult => html`
  <section class="source panel">
    ${drawing(compass)}
    <div><h3>Primary Source</h3> <p>${markup(hint)}</p></div>
  </section>`;
