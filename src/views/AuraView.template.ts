import { html, type TemplateResult } from "lit-html";
import type { Aura } from "#models/UserRecord";
import { picture } from "#ui/art";
import { markup } from "#ui/markup";
import "./AuraView.css";

export const auraList = (auras: readonly Aura[]): TemplateResult => html`
  <ul class="card">
    ${auras.map(
      ({ thumbnail, name, activeDescription, expiry }) => html`
        <li>
          ${picture(thumbnail, name, "gold")}
          <div>
            <h2>${markup(name)}</h2>
            <p>${markup(activeDescription)}</p>
            <p class="caption">Expires on ${expiry}</p>
          </div>
        </li>`,
    )}
  </ul>`;
