import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, type Packed } from "#ui/art";
import { itemRow, itemTile } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import { formatShortHand } from "#utils/MathUtil";
import { type Content, plainText } from "#utils/markup";
import map from "~icons/gold/treasure-map";
import "./QuesoBaseView.css";

/** The heat of the armed cheese. */

/** A cheese, and the spice that makes it from the milder one. */
export interface Blend {
  title: string;
  cheese: OwnedItem;
  /** The cheese's spice. Undefined: the pump brings the cheese. */
  spice?: OwnedItem;
}

export interface Wildfire {
  root: OwnedItem;
  cheese: OwnedItem;
  stone: OwnedItem;
}

/** The picture of the place. `more`: content that lies over it. */
export const quesoScene = (picture: Packed, more: Content = nothing): TemplateResult =>
  sceneFrame([
    drawing(picture),
    more,
    html`<button type="button" class="helpButton quesoHelpButton" aria-label="Help"></button>`,
    html`
      <button type="button" class="travel" aria-label="Travel across the canyon!">${drawing(map)} Travel</button>`,
  ]);

export const tonicRow = (
  tonic: OwnedItem,
  isOn: boolean,
  format?: (count: number) => string,
): TemplateResult =>
  itemRow(tonic, {
    format,
    class_name: `tonic leadsOn ${isOn ? "active" : ""}`,
    data: { type: tonic.type },
    side: html`<span class="state ${isOn ? "good" : ""}">${isOn ? "On" : "Off"}</span>`,
  });

export const quesoCheeses = (
  blends: readonly Blend[],
  wildfire: Wildfire | undefined,
  isBlandArmable: boolean,
): TemplateResult => html`
  <section class="card cheeses">
    ${blends.map(blend => blendRow(blend, isBlandArmable))}
    ${wildfire ? wildfireRow(wildfire) : nothing}
  </section>`;

const blendRow = ({ title, cheese, spice }: Blend, isBlandArmable: boolean): TemplateResult => html`
  <div class="blend ${cheese.type}">
    ${itemTile(cheese, { format: formatShortHand, ...itemInfo(cheese) })}
    <div><h3>${title}</h3> ${spice || isBlandArmable ? armButton(cheese) : nothing}</div>
    ${
      spice
        ? html`${itemTile(spice, { format: formatShortHand, ...itemInfo(spice) })} ${blendButton(cheese, spice)}`
        : nothing
    }
  </div>`;

/** The wildfire cheese, which is made of a root and a stone and attracts a single mouse. */
const wildfireRow = ({ root, cheese, stone }: Wildfire): TemplateResult => html`
  <div class="blend ${cheese.type}">
    ${itemTile(cheese, { format: String, class_name: "wildfireInfo", data: {} })}
    <div><h3>Wildfire</h3> ${armButton(cheese)}</div>
    <div class="embers">${[root, stone].map(ember => itemTile(ember, { format: String, ...itemInfo(ember) }))}</div>
    ${blendButton(cheese, cheese)}
  </div>`;

const blendButton = (cheese: OwnedItem, spice: OwnedItem): TemplateResult =>
  aquaButton({
    text: "Blend",
    class_name: "blendButton blue small fluid",
    data: { cheese_type: cheese.type, spice_type: spice.type },
    aria_label: plainText(cheese.name),
  });

/** The text about the wildfire cheese. `where`: the one place where it is eaten. */
export const wildfireText = (where: string): TemplateResult => html`
  Who thought a bowl of cheese could be so truly fearsome and terrifying?&nbsp;Were it not for the magical fusion of the Ember Root and Ember Stone,&nbsp;this fire of absolute rage would certainly spread and consume the entire&nbsp;Vurazedu Kingdom!<br><br>The only thing more terrifying than this cheese&nbsp;is imagining the mouse that would actually consume it...<br><br><i>${where} and prepare yourself...</i>`;
