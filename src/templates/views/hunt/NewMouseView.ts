import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import "./NewMouseView.css";

export interface Firework {
  colour: "orange" | "blue";
  /** In pixels of a 320 wide page. */
  top: number;
  left: number;
}

/** A new firework is a new element, so that it bursts from the start. */
export const newMouse = (firework: Firework | undefined): TemplateResult => html`
  <div class="fireworks">
    ${
      firework
        ? keyed(
            firework,
            html`<i class="firework ${firework.colour}"
              style="top: ${firework.top / 10}rem; left: ${firework.left / 10}rem"></i>`,
          )
        : nothing
    }
  </div>
  <h2 class="newMouseBanner">New mouse!</h2>`;
