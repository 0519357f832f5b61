import { html, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { markup } from "#ui/markup";
import { progressBar } from "#ui/progressBar";
import "./MouseGroupView.css";

interface Group {
  headline: string | undefined;
  description: string | undefined;
  numCaught: number;
  total: number;
  mice: Mouse[];
}

interface Mouse {
  href: string;
  name?: string;
  thumbnail?: string;
  thumbnail_grey?: string;
  isCaught: boolean;
}

export const mouseGroup = (group: Group): TemplateResult => html`
  <details class="card">
    <summary>
      <q>${markup(group.headline)}</q>
      <p class="caption">You've caught ${group.numCaught} of ${group.total} of these mice.</p>
      ${progressBar(group.numCaught, group.total)}
    </summary>
    <p class="description">${markup(group.description)}</p>
  </details>
  <nav class="mice" aria-label="Mice">${group.mice.map(thumbnail)}</nav>`;

const thumbnail = (mouse: Mouse): TemplateResult => html`
  <a class=${mouse.isCaught ? "caught" : ""} href=${mouse.href}>
    ${picture(mouse.isCaught ? mouse.thumbnail : mouse.thumbnail_grey, mouse.name)}
    <span>${markup(mouse.name)}</span>
  </a>`;
