import { html, type TemplateResult } from "lit-html";
import { until } from "lit-html/directives/until.js";
import { html as staticHtml, unsafeStatic } from "lit-html/static.js";
import type { Painting } from "#drawings/scene";
import { type Content, plainText } from "#utils/markup";
import { findHunterIn } from "#utils/ProfilePictureUtil";
import "./art.css";

/**
 * A packed drawing. A sign beside words has the colour of the text; a thing (a trap, a cheese) is drawn in colours:
 *
 *     import book from "~icons/game-icons/open-book";
 *     import trap from "~icons/iron/wolf-trap";
 *
 * `tools/drawings/packed.ts` tells what there is, and `MATERIALS` of `#drawings/thing` of what things are made. A
 * drawing that few players see loads when it is first shown: `const train = () => import("~icons/iron/steam-locomotive")`.
 */
export type Packed = string | Painting | (() => Promise<{ default: string }>);

/** The template of each packed drawing, made when it is first shown. */
const drawings = new Map<Packed, Content>();

export function drawing(packed: Packed): Content {
  if (typeof packed === "object") return painting(packed);
  const known = drawings.get(packed);
  if (known) return known;
  if (typeof packed !== "string") return until(load(packed), room);
  // Hidden from screen readers, because the text beside it says the same. Static: parsed once, then copied.
  const made = staticHtml`${unsafeStatic(packed.replace("<svg", '<svg aria-hidden="true"'))}`;
  drawings.set(packed, made);
  return made;
}

const painting = ({ address, width, height, isWhole }: Painting): TemplateResult => html`
  <svg aria-hidden="true" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid ${isWhole ? "meet" : "slice"}">
    <image width=${width} height=${height} href=${address}></image>
  </svg>`;

/** Keeps the room of a drawing that is still to come. */
const room = html`<svg aria-hidden="true" width="1.2em" viewBox="0 0 1 1"></svg>`;

/** Loads a drawing. One that fails is missing until it is shown again. */
async function load(packed: Exclude<Packed, string | Painting>): Promise<Content> {
  try {
    const made = drawing((await packed()).default);
    drawings.set(packed, made);
    return made;
  } catch {
    return room;
  }
}

/** The colour of a tile. */
export type Tint = "gold" | "sky" | "wood" | "moss" | "berry" | "steel" | "parchment" | "night";

/**
 * A medal, such as a title's or a power type's, is round and has an edge of its own. A header is the picture
 * above the game in a place: its left two thirds, because the horn covers the rest.
 */
type Shape = "medal" | "header";

/** A hunter without a picture gets a drawn face. */
const replace = async (event: Event): Promise<void> => {
  const image = event.target as HTMLImageElement;
  const { src } = image;
  image.hidden = true;
  const hunter = findHunterIn(src);
  if (hunter === undefined) return;
  const painter = await import("#drawings/hunter").catch(() => undefined);
  // The same element may show somebody else by now.
  if (!painter || image.src !== src) return;
  const portrait = painter.portrait(decodeURIComponent(hunter));
  image.src = `data:image/svg+xml,${encodeURIComponent(portrait)}`;
};
const show = (event: Event): void => {
  (event.target as HTMLImageElement).hidden = false;
};

/**
 * A record's picture on its tile. Where there is no picture, or none arrives, the tile shows
 * the first letter of the name. The name beside the picture says what it is, so it has no text.
 */
export const picture = (
  address: string | null | undefined,
  name?: string | null,
  look: Tint | Shape = "parchment",
): TemplateResult => html`<span class="tile ${look}" data-letter=${firstLetter(name)}>
  ${address ? html`<img src=${address} alt="" loading="lazy" decoding="async" @error=${replace} @load=${show}>` : ""}
</span>`;

/** The picture of an item, a mouse, a place or a hunter. */
export const pictureOf = (
  thing: { thumbnail?: string | undefined; name?: string | undefined } | undefined,
  look?: Tint | Shape,
): TemplateResult => picture(thing?.thumbnail, thing?.name, look);

const firstLetter = (name: string | null | undefined): string =>
  plainText(name).trimStart().charAt(0);

export const drawnTile = (packed: Packed, tint: Tint = "parchment"): TemplateResult =>
  html`<span class="tile ${tint}">${drawing(packed)}</span>`;
