import { html, nothing, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import "./TrapImageView.css";

const shield = () => import("~icons/gold/checked-shield");

/** A layer of the trap's picture. All numbers are pixels of a page that is 320 wide. */
interface Layer {
  image: string | undefined;
  size: number;
  top: number;
  left: number;
}

interface Trap {
  weapon: Layer;
  base: Layer;
  /** The bait has the place of the base, moved inside its box. */
  bait: { image: string | undefined; right: number; down: number };
  /** The badge of a limited edition. */
  hasShield: boolean;
}

/** The trap's picture, from the ground up. */
export const trapImage = ({ weapon, base, bait, hasShield }: Trap): TemplateResult => html`
  ${layer("base", base)} ${layer("weapon", weapon)}
  ${layer("bait", { ...base, ...bait }, `translate: ${bait.right / 10}rem ${bait.down / 10}rem`)}
  ${hasShield ? html`<span class="trapImage shield">${drawing(shield)}</span>` : nothing}`;

const layer = (name: string, { image, size, top, left }: Layer, shift = "") =>
  image
    ? html`<img class="trapImage ${name}" src=${image} alt=""
        style="width: ${size / 10}rem; height: ${size / 10}rem; top: ${top / 10}rem; left: ${left / 10}rem; ${shift}">`
    : nothing;
