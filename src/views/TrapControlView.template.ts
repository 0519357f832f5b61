import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import type { TrapSlot } from "#models/TrapModel";
import { picture } from "#ui/art";
import { plainText } from "#ui/markup";
import "./TrapControlView.css";

export interface Part {
  slot: TrapSlot;
  item?: Partial<ItemRecord>;
  /** What has just left this place. */
  old?: Partial<ItemRecord>;
}

interface TrapControl {
  trapImage: HTMLElement;
  parts: Part[];
}

export const trapControl = ({ trapImage, parts }: TrapControl): TemplateResult => html`
  <section class="workbench">
    <a class="trapBox card" href="#/shield">${trapImage}</a>
    ${parts.map(partBox)}
  </section>`;

const partBox = ({ slot, item, old }: Part): TemplateResult => html`
  <div class="slot ${slot}">
    ${old ? html`<span class="outgoing">${picture(old.thumbnail, old.name)}</span>` : nothing}
    <a class=${old ? "incoming" : ""} href="#/inventory/hint/${slot}"
      aria-label="Currently armed: ${plainText(item?.name ?? "")}">${picture(item?.thumbnail, item?.name)}</a>
  </div>`;
