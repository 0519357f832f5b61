import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { picture } from "#ui/art";
import { countText } from "#ui/item";
import { keepInside } from "#ui/keepInside";
import { cornerCount } from "#ui/tile";
import type { Handlers } from "#ui/View";
import { type Content, markup, plainText } from "#utils/markup";
import "./namedTile.css";

interface Named {
  name: string;
  image: Content;
  /** What stands in the tile's corner. */
  count: number | string;
  class_name?: string;
  /** Small pictures above the tile. */
  badges?: Content;
}

/**
 * A picture that shows its name for two seconds when it is tapped. The view needs `taps = { ...nameTaps }`.
 */
export const namedTile = ({
  name,
  image,
  count,
  class_name = "",
  badges = nothing,
}: Named): TemplateResult => html`
  <button type="button" class="namedTile pictureTile ${class_name}" aria-label="${plainText(name)}: ${countText(count)}">
    ${image} ${cornerCount(count)} ${badges}
    <span class="bubble" aria-hidden="true">${markup(name)}</span>
  </button>`;

interface Loot {
  type: string;
  /** Default: the catalogue's name. */
  name?: string;
  quantity: number;
  /** Lets the loot stand out. */
  isHighlighted?: boolean;
  /** The things that made the loot more. */
  boosts?: readonly { thumbnail: string }[];
}

/** A piece of loot by its item's type. An item without a name, here and in the catalogue, is left out. */
export function lootTile({ type, quantity, isHighlighted, boosts = [], ...loot }: Loot): Content {
  const item = globals.objectFactory.getItem(type);
  const name = loot.name ?? item?.get("name");
  if (!name) return nothing;
  return namedTile({
    name,
    image: picture(item?.get("thumbnail"), name),
    count: quantity,
    class_name: isHighlighted ? "highlight" : "",
    badges:
      boosts.length > 0
        ? html`<span class="boosts">${boosts.map(({ thumbnail }) => picture(thumbnail))}</span>`
        : nothing,
  });
}

const hush = (): void => {
  for (const tile of document.querySelectorAll(".namedTile.told")) tile.classList.remove("told");
};

/** Taps on named tiles: they show one name at a time, and a tap elsewhere on the box hides it. */
export const nameTaps: Handlers = {
  ".namedTile": (tile, tap) => {
    tap.stopPropagation();
    hush();
    // Asking for the name's size makes the browser notice that it was hidden, so that it appears anew.
    keepInside(tile.querySelector(".bubble"), tile.closest(".panel, .namesTiles"));
    tile.classList.add("told");
  },
  ".namesTiles": hush,
};
