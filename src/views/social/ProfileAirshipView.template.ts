/*
 * Draws a hunter's airship hangar: the present ship in large, then a list of small ones. The list
 * begins with the plain barge, followed by the sets whose is_complete is 1.
 */
import { html, type TemplateResult } from "lit-html";
import type { AirshipHangar, AirshipSet } from "#models/AirshipHangar";
import {
  type Airship,
  dirigible,
} from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import { markup } from "#utils/markup";
import "./ProfileAirshipView.css";

export const airshipHangar = ({ name, airship, cosmetics }: AirshipHangar): TemplateResult => html`
  <section class="card hangar" tabindex="0">
    <h2><span class="owner">${name}</span>'s Airship Hangar</h2>
    <div class="hall">${dirigible({ airship, width: 200 })}</div>
    <ul>
      ${ship("Beginner’s Barge", null)}
      ${cosmetics.filter(set => set.is_complete === 1).map(set => ship(set.name, dress(set)))}
    </ul>
  </section>`;

/**
 * Gives the set's type to each of its three parts. A part's own fields come later and would win
 * over it.
 */
const dress = ({ type, balloon, hull, sail }: AirshipSet): Airship => ({
  balloon: { type, ...balloon },
  hull: { type, ...hull },
  sail: { type, ...sail },
});

/**
 * Null stands for the ship without any set.
 */
const ship = (name: string, airship: Airship | null): TemplateResult =>
  html`<li>${dirigible({ airship, width: 110 })} <b>${markup(name)}</b></li>`;
