import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { EmblemLayer, LayeredEmblem, TeamEmblem } from "#models/TeamEmblem";
import { toList } from "#utils/ObjectUtil";
import "./TeamSigilView.css";

const LAYERS = ["background", "middle", "sigil"] as const;

/** A team's emblem: background, pattern and sign over one another. Without one the place stays empty. */
export const teamSigil = (emblem: TeamEmblem | LayeredEmblem | null | undefined): TemplateResult =>
  html`<span class="teamSigil">${addressesOf(emblem).map(address =>
    address ? html`<img src=${address} alt="" loading="lazy">` : nothing,
  )}</span>`;

function addressesOf(
  emblem: TeamEmblem | LayeredEmblem | null | undefined,
): (string | undefined)[] {
  if (!emblem) return [];
  if ("layers" in emblem) {
    const images = toList(emblem.layers).map(({ category, image }) => [category, image] as const);
    return LAYERS.map(name => new Map<string, string>(images).get(name));
  }
  return LAYERS.map(name => {
    const layer = emblem[name];
    return layer?.colour === undefined ? undefined : getLayerPicture(name, layer);
  });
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
