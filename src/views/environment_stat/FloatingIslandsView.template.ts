import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { stockCell } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { itemHref } from "#utils/link";
import "./FloatingIslandsView.css";

/** All items that matter among the islands. `secrets`: items that the player can't know yet. */
export const satchel = (
  items: readonly OwnedItem[],
  secrets: readonly string[],
): TemplateResult => html`
  <section class="satchel">
    <h2>Skyfarer's Satchel</h2>
    ${[items.slice(0, 6), items.slice(6, 11), items.slice(11)].map(
      row => html`
        <div class="pockets">
          ${row.map(item =>
            secrets.includes(item.type)
              ? html`<span class="pictureTile secret" role="img" aria-label="Unknown"><span class="tile night" data-letter="?"></span></span>`
              : stockCell(item, { href: itemHref(item.id) }),
          )}
        </div>`,
    )}
  </section>`;
