import { html, type TemplateResult } from "lit-html";
import type { SeasonalGardenLocationStats } from "#models/locationStats/seasonal_garden";
import type { PowerTypeRecord } from "#models/PowerTypeModel";
import { aquaButton } from "#templates/snippets/aqua_button";
import { amplifierGauge } from "#templates/views/environment_stat/AmplifierEnvironmentView";
import { helpLink } from "#templates/views/environment_stat/HeadsUpDisplayView";
import { picture } from "#ui/art";
import type { Standing } from "#ui/diorama";
import { markup } from "#ui/markup";
import { scene } from "#ui/scene";
import leaf from "~icons/ember/maple-leaf?raw";
import fallTree from "~icons/ember/oak?raw";
import sunflower from "~icons/gold/sunflower?raw";
import snowTree from "~icons/ice/pine-tree?raw";
import snowman from "~icons/ice/snowman?raw";
import fruitTree from "~icons/leaf/fruit-tree?raw";
import oak from "~icons/leaf/oak?raw";
import bird from "~icons/own/mouse?raw";
import tulip from "~icons/petal/flowers?raw";
import "./SeasonalGardenView.css";

interface Season {
  name: string;
  /** What comes after it. */
  next: string;
  bonuses: [powerType: string, level: number][];
  garden: Standing[];
}

export const seasons: Record<NonNullable<SeasonalGardenLocationStats["season"]>, Season> = {
  sg: {
    name: "spring",
    next: "Summer",
    bonuses: [
      ["phscl", 3],
      ["tctcl", 3],
    ],
    garden: [
      [oak, 20, 20, 11],
      [oak, 52, 24, 8],
      [tulip, 9, 4, 5],
      [tulip, 36, 3, 6],
      [tulip, 62, 5, 5],
      [bird, 48, 6, 5],
    ],
  },
  sr: {
    name: "summer",
    next: "Fall",
    bonuses: [["tctcl", 3]],
    garden: [
      [fruitTree, 20, 20, 11],
      [fruitTree, 52, 24, 8],
      [sunflower, 8, 4, 6],
      [sunflower, 35, 3, 7],
      [sunflower, 62, 5, 6],
      [bird, 48, 6, 5],
    ],
  },
  fl: {
    name: "fall",
    next: "Winter",
    bonuses: [
      ["shdw", 3],
      ["tctcl", 2],
    ],
    garden: [
      [fallTree, 20, 20, 11],
      [fallTree, 52, 24, 8],
      [leaf, 9, 5, 3.4],
      [leaf, 33, 3, 4],
      [leaf, 62, 6, 3],
      [bird, 48, 6, 5],
    ],
  },
  wr: {
    name: "winter",
    next: "Spring",
    bonuses: [
      ["hdr", 3],
      ["tctcl", 2],
    ],
    garden: [
      [snowTree, 18, 20, 10],
      [snowTree, 52, 24, 8],
      [snowman, 34, 4, 7],
      [bird, 54, 6, 5],
    ],
  },
};

interface Garden {
  stats: SeasonalGardenLocationStats;
  season: Season;
  bonuses: (Partial<PowerTypeRecord> & { level: number })[];
  countdown: HTMLElement;
}

export const seasonalGarden = ({ stats, season, bonuses, countdown }: Garden): TemplateResult => {
  const isCharged = stats.amplifier === stats.max_amplifier;
  return html`
    <div class=${season.name}>${scene(season.garden, [amplifierGauge(stats), helpLink])}</div>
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
