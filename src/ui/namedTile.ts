import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { picture } from "#ui/art";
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

/** At the edge of the box the name moves inwards. Asked for its size, the browser also sees that it was gone. */
function keepInside(tile: HTMLElement): void {
  const bubble = tile.querySelector<HTMLElement>(".bubble");
  const box = tile.closest(".namesTiles")?.getBoundingClientRect();
  if (!bubble || !box) return;
  bubble.style.marginLeft = "";
  const { left, right } = bubble.getBoundingClientRect();
  const shift = Math.max(0, box.left - left) + Math.min(0, box.right - right);
  bubble.style.marginLeft = `${shift}px`;
}

/** One name at a time; a tap elsewhere on the box ends it. */
export const nameTaps: Handlers = {
  ".namedTile": (tap, tile) => {
    tap.stopPropagation();
    hush();
    keepInside(tile);
    tile.classList.add("told");
  },
  ".namesTiles": hush,
};
