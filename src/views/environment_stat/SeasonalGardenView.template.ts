/*
 * Draws the garden's page from values that the caller has worked out: the scene with the gauge, a
 * card about the amplifier's charge, and a card with power types and a countdown. `seasons` is the
 * table from which the caller takes `season` and the pairs behind `bonuses`.
 */
import { html, type TemplateResult } from "lit-html";
import { look, type SeasonalGardenLocationStats } from "#models/locationStats/seasonal_garden";
import type { PowerTypeRecord } from "#models/PowerTypeModel";
import place from "#scenes/seasonal_garden";
import { amplifierGauge } from "#templates/views/environment_stat/AmplifierEnvironmentView";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { helpLink } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import { markup } from "#utils/markup";
import "./SeasonalGardenView.css";

interface Season {
  /** The name of the next season. */
  next: string;
  /**
   * The level ends up in a class name: `["shdw", 3]` is drawn with "powerType level3".
   */
  bonuses: [powerType: string, level: number][];
}

export const seasons: Record<NonNullable<SeasonalGardenLocationStats["season"]>, Season> = {
  sg: {
    next: "Summer",
    bonuses: [
      ["phscl", 3],
      ["tctcl", 3],
    ],
  },
  sr: {
    next: "Fall",
    bonuses: [["tctcl", 3]],
  },
  fl: {
    next: "Winter",
    bonuses: [
      ["shdw", 3],
      ["tctcl", 2],
    ],
  },
  wr: {
    next: "Spring",
    bonuses: [
      ["hdr", 3],
      ["tctcl", 2],
    ],
  },
};

interface Garden {
  stats: SeasonalGardenLocationStats;
  season: Season;
  /**
   * Partial, because a power type that isn't found leaves nothing but the level.
   */
  bonuses: (Partial<PowerTypeRecord> & { level: number })[];
  /**
   * lit-html places this very element, not a copy, so its owner can go on changing it.
   */
  countdown: HTMLElement;
}

export const seasonalGarden = ({ stats, season, bonuses, countdown }: Garden): TemplateResult => {
  // Full means exactly equal to the maximum. The charged card then offers the way to the map
  // instead of the advice.
  const isCharged = stats.amplifier === stats.max_amplifier;
  return html`
    ${sceneFrame([drawing(place(look(stats))), amplifierGauge(stats), helpLink])}
    <section class="card notice tip ${isCharged ? "charged" : ""}">
      ${
        isCharged
          ? html`<h2>Amplifier fully charged!</h2> ${aquaButton({ text: "Travel", class_name: "gold medium fluid", href: "#/map" })}`
          : html`<p>Charge the Amplifier by catching mice in the Seasonal Garden.</p>`
      }
    </section>
    <section class="card season">
      <div>${bonuses.map(
        ({ name, icon, level }) =>
          html`<span class="powerType level${level}">${picture(icon, name)} ${markup(name)}</span>`,
      )}</div>
      <p>${season.next} in:<br><b>${countdown}</b></p>
    </section>`;
};
