/*
 * Renders the pillowcase event: the player's tickets with a button for the game, then the doors of
 * each region. The button's spookyShuffleButton class is what the view listens for, so both must
 * change together.
 */
import { html, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./MessageHalloweenView.css";

/**
 * Name and thumbnail may be missing, but id, status and isOpen are required, because the link, the
 * classes and the choice of element depend on them.
 */
type Door = Partial<Pick<EnvironmentRecord, "name" | "thumbnail">> & {
  id: string;
  status: string;
  isOpen: boolean;
};

export const pillowcaseEvent = (
  tickets: number,
  regions: { name: string; places: Door[] }[],
): TemplateResult => html`
  ${popupTitle("Pillowcase Event!")}
  <p>Hunt anywhere to fill your pillowcase! Each neighbourhood hands out different treats!</p>
  <div class="playRow panel">
    <p>Play the Zodure Zuzavuv and win prizes! <br><i>You have <b> ${numberFormat(tickets)}</b> Zodure Zuzavuv Tickets!</i></p>
    ${aquaButton({ text: "Play!", class_name: "small spookyShuffleButton gold fluid" })}
  </div>
  <div class="doorRegions boxList" tabindex="0">
    ${regions.map(
      ({ name, places }) => html`
        <section>
          <h3>${markup(name)}</h3>
          <div class="doors">${places.map(door)}</div>
        </section>`,
    )}
  </div>`;

/**
 * An open door is a link to its map address. A shut one has the same content in a span, so there
 * is nothing to follow. The status is used as a class in both cases.
 */
const door = ({ id, name, thumbnail, status, isOpen }: Door): TemplateResult => {
  const content = html`${picture(thumbnail, name)} <span>${markup(name)}</span>`;
  return isOpen
    ? html`<a class="door ${status}" href="#/map/${id}">${content}</a>`
    : html`<span class="door ${status} shut">${content}</span>`;
};
