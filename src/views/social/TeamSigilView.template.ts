import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { EmblemLayer, LayeredEmblem, TeamEmblem } from "#models/TeamEmblem";
import "./TeamSigilView.css";

const LAYERS = ["background", "middle", "sigil"] as const;

/** A team's emblem: background, pattern and sign over one another. Without one there is an outline. */
export const teamSigil = (emblem: TeamEmblem | LayeredEmblem): TemplateResult =>
  html`<span class="teamSigil">${addressesOf(emblem).map(address =>
    address ? html`<img src=${address} alt="" loading="lazy">` : nothing,
  )}</span>`;

function addressesOf(emblem: TeamEmblem | LayeredEmblem): (string | undefined)[] {
  if ("layers" in emblem) {
    const images = emblem.layers.map(({ category, image }) => [category, image] as const);
    return LAYERS.map(name => new Map<string, string>(images).get(name));
  }
  return LAYERS.map(name =>
    emblem[name].colour ? getLayerPicture(name, emblem[name]) : undefined,
  );
}

/** The picture of a layer. Undefined for a pattern or a sign that is "none". */
export function getLayerPicture(
  name: (typeof LAYERS)[number],
  { type, colour }: EmblemLayer,
): string | undefined {
  if (type === "none") return undefined;
  const folder = name === "background" ? name : `${name}/${type}`;
  return `${globals.callbackurl}images/teams/${folder}/_${colour}.png`;
}
