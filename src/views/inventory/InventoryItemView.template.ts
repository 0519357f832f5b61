import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import { drawing } from "#ui/art";
import { itemPortrait } from "#ui/itemPortrait";
import { statBar } from "#ui/statBar";
import { type Content, markup } from "#utils/markup";
import compass from "~icons/game-icons/compass?raw";
import "./InventoryItemView.css";

/** What the page of a kind says besides what it says of every item. */
export interface Told {
  /** Under the name. */
  subtitle?: Content;
  /** "You have 3 …". Default "of these". False: the number says nothing, and there is no button. */
  noun?: string | false;
  /** The "3" of that, where it is written in another way. */
  count?: string;
  /** The button of what one does with it. */
  button?: Content;
  /** Why one can't. */
  obstacle?: Content;
  hasStats?: boolean;
  facts?: Content;
  /** Default: the item's own. */
  description?: string;
}

export const itemPage = (
  item: Partial<ItemRecord>,
  quantity: number,
  { noun = "of these", ...told }: Told,
  part: HTMLElement | undefined,
): TemplateResult => html`
  <article class="card">
    <header>
      <h2>${markup(item.name)}</h2>
      ${told.subtitle ? html`<p class="caption">${told.subtitle}</p>` : nothing}
    </header>
    <div class="exhibit">
      ${itemPortrait(item, true)}
      ${
        noun === false
          ? description(item, told)
          : html`
            <div class="use">
              <p class="owned">You have <b>${told.count ?? quantity}</b> ${noun}</p>
              ${told.button}
            </div>`
      }
    </div>
    ${told.obstacle ? html`<p class="obstacle">${told.obstacle}</p>` : nothing}
    ${told.hasStats ? html`<div class="panel">${statBar(item)}</div>` : nothing}
    ${told.facts}
    ${noun === false ? nothing : description(item, told)}
    ${item.obtain_hint ? source(item.obtain_hint) : nothing}
  </article>
  ${part}`;

const description = (item: Partial<ItemRecord>, told: Told): TemplateResult =>
  html`<p class="description">${markup(told.description ?? item.description)}</p>`;

const source = (hint: string): TemplateResult => html`
  <section class="source panel">
    ${drawing(compass)}
    <div><h3>Primary Source</h3> <p>${markup(hint)}</p></div>
  </section>`;
