import { html, nothing, type TemplateResult } from "lit-html";
import balloon from "./airship/balloon.svg";
import hull from "./airship/hull.svg";
import rocket from "./airship/rocket.svg";
import sail from "./airship/sail.svg";
import "./FloatingIslandsDirigibleView.css";

interface Part {
  /** The part's type. Without one it is the part that every airship has at first. */
  type: string;
  image: string;
}

export type Airship = Partial<Record<"balloon" | "hull" | "sail", Part>>;

interface Dirigible {
  airship: Airship | null | undefined;
  /** In pixels of a page that is 320 wide. */
  width: number;
  /** The airship bobs in the wind. */
  animate?: boolean;
  /** The airship has its rocket boosters. */
  is_vault_island?: boolean | undefined;
}

const PARTS = { hull, balloon, sail };

/** A hunter's airship. A screen where a part can be tapped finds the part by its class and "data-tab". */
export const dirigible = ({
  airship,
  width,
  animate,
  is_vault_island,
}: Dirigible): TemplateResult => html`
  <span class="floatingIslands-dirigibleContainer ${animate ? "shipBob" : ""}" style="--width: ${width / 10}rem">
    ${Object.entries(PARTS).map(([name, plain]) => {
      const { type, image } = airship?.[name as keyof typeof PARTS] ?? {};
      return html`<img class="dirigiblePart ${name}" data-tab=${name} src=${(type && image) || plain} alt="">`;
    })}
    ${is_vault_island ? ["left", "right"].map(side => html`<img class="dirigiblePart rocket ${side}" src=${rocket} alt="">`) : nothing}
  </span>`;
