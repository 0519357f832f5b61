/*
 * Renders the contents of a pillowcase: a panel with the gains, then a panel for each
 * neighbourhood. Treats that come from a mouse are listed under that mouse, the others follow in
 * one list, and both kinds share the same line renderer. A heading is left out along with its list
 * when there is nothing to list.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Aura } from "#models/getActiveAuras";
import type { Pillowcase, Treat } from "#models/halloween2016";
import type { OwnedItem } from "#models/ownedItem";
import { picture, pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./MessageHalloweenRewardView.css";

/**
 * The aura may be undefined; its row still appears, with nothing passed for picture and expiry.
 * The ticket supplies just a picture, as the 2 days and the 2 tickets are fixed text.
 */
export const pillowcase = (
  { neighborhoods }: Pillowcase,
  aura: Aura | undefined,
  ticket: OwnedItem,
): TemplateResult => html`
  ${popupTitle("Inside your pillowcase you find:")}
  <p>Keep opening pillowcases to extend your Sugar Rush Aura!</p>
  <div class="gains">
    <p>${picture(aura?.thumbnail, "Sugar Rush", "night")} <b>+2 days Sugar Rush Aura</b> <span>Expires on ${markup(aura?.expiry)}</span></p>
    <p>${pictureOf(ticket, "gold")} <b>2 Zodure Zuzavuv Tickets</b></p>
  </div>
  <div class="neighborhoods boxList" tabindex="0">
    ${neighborhoods.map(
      ({ name, mice: sweets, items: treats }) => html`
        <section class="panel">
          <h3>${markup(name)}</h3>
          ${
            sweets.length > 0
              ? html`
                <h4>Sweet Treats</h4>
                ${sweets.map(
                  mouse => html`
                    <div class="donor">${picture(mouse.thumb, mouse.name)} <b>${markup(mouse.name)}</b></div>
                    <ul>${mouse.items.map(treatLine)}</ul>`,
                )}`
              : nothing
          }
          ${treats.length > 0 ? html`<h4>Regular Treats</h4><ul>${treats.map(treatLine)}</ul>` : nothing}
        </section>`,
    )}
  </div>`;

/**
 * Gold reads as an amount and other things as a count: 5 gives "5 Gold", but "5x" before another
 * name.
 */
const treatLine = ({ quantity, name, thumb }: Treat): TemplateResult =>
  html`<li>${picture(thumb, name)} <span>${numberFormat(quantity)}${name === "Gold" ? " " : "x "}${markup(name)}</span></li>`;
