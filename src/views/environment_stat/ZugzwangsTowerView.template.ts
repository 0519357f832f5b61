/*
 * Draws the page of the tower: the scene with the amplifier's gauge, a line of news, a row of
 * chess pieces for each of the two sides, and the button to retreat. The view hands in the stats
 * together with the tip and state it has worked out from them, so the only thing decided here is
 * which pieces are lit. Both rows use the same list of sixteen pieces, whose order and length give
 * the progress numbers their meaning.
 */
import { html, type TemplateResult } from "lit-html";
import type { ZugzwangTowerLocationStats } from "#models/locationStats/zugzwang_tower";
import place from "#scenes/zugzwang_tower";
import { amplifierGauge } from "#templates/views/environment_stat/AmplifierEnvironmentView";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { helpLink } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import bishop from "~icons/game-icons/chess-bishop";
import king from "~icons/game-icons/chess-king";
import knight from "~icons/game-icons/chess-knight";
import pawn from "~icons/game-icons/chess-pawn";
import queen from "~icons/game-icons/chess-queen";
import rook from "~icons/game-icons/chess-rook";
import "./ZugzwangsTowerView.css";

interface Tower {
  stats: ZugzwangTowerLocationStats;
  tip: string;
  state: "low" | "empty" | "";
}

/** Chess pieces in the order in which they fall. */
const PIECES = [
  ...Array<string>(8).fill(pawn),
  knight,
  knight,
  bishop,
  bishop,
  rook,
  rook,
  queen,
  king,
];

export const zugzwangsTower = ({ stats, tip, state }: Tower): TemplateResult => html`
  ${sceneFrame([drawing(place()), amplifierGauge(stats, state), helpLink])}
  <p class="news">${tip}</p>
  <section class="card factions">
    ${faction("Technic", "technic", stats.tech_progress)} ${faction("Mystic", "mystic", stats.mage_progress)}
  </section>
  ${aquaButton({ text: "Retreat", class_name: "retreatButton red small centered" })}`;

/**
 * `progress` counts pieces from the start of the list: 9 lights the eight pawns and the first
 * knight, and reads 9/16. Missing progress counts as 0, which lights none.
 */
const faction = (name: string, side: string, progress = 0): TemplateResult => html`
  <div class=${side}>
    <h3>${name} <span class="caption">${progress}/${PIECES.length}</span></h3>
    <div class="pieces" aria-hidden="true">
      ${PIECES.map((piece, index) => html`<i class=${index < progress ? "lit" : ""}>${drawing(piece)}</i>`)}
    </div>
  </div>`;
