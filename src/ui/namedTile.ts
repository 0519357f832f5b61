import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { picture } from "#ui/art";
import { keepInside } from "#ui/keepInside";
import type { Handlers } from "#ui/View";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { type List, toList } from "#utils/ObjectUtil";
import "./namedTile.css";

interface Named {
  name: string;
  image: Content;
  /** In its corner. */
  count: string;
  class_name?: string;
  /** Small pictures above it. */
  badges?: Content;
}

/** A picture that a tap makes say its name for two seconds. The view needs `taps = { ...nameTaps }`. */
export const namedTile = ({
  name,
  image,
  count,
  class_name = "",
  badges = nothing,
}: Named): TemplateResult => html`
  <button type="button" class="namedTile pictureTile ${class_name}" aria-label="${plainText(name)}: ${count}">
    ${image} <b class="count">${count}</b> ${badges}
    <span class="bubble" aria-hidden="true">${markup(name)}</span>
  </button>`;

interface Loot {
  type: string;
  /** Default: that of the catalogue. */
  name?: string;
  quantity: number;
  /** What made it more. */
  boosts?: List<{ thumbnail: string }>;
}

/** An item by its type. One that has no name anywhere is left out. */
export function lootTile({ type, quantity, boosts, ...loot }: Loot): Content {
  const item = globals.objectFactory.getItem(type);
  const name = loot.name ?? item?.get("name");
  if (!name) return nothing;
  return namedTile({
    name,
    image: picture(item?.get("thumbnail"), name),
    count: numberFormat(quantity),
    badges:
      toList(boosts).length > 0
        ? html`<span class="boosts">${toList(boosts).map(({ thumbnail }) => picture(thumbnail))}</span>`
        : nothing,
  });
}

const hush = (): void => {
  for (const tile of document.querySelectorAll(".namedTile.told")) tile.classList.remove("told");
};

/** One name at a time; a tap elsewhere on the box ends it. */
export const nameTaps: Handlers = {
  ".namedTile": (tile, tap) => {
    tap.stopPropagation();
    hush();
    // Asked for its size, the browser also sees that it was gone.
    keepInside(tile.querySelector(".bubble"), tile.closest(".namesTiles"));
    tile.classList.add("told");
  },
  ".namesTiles": hush,
};
