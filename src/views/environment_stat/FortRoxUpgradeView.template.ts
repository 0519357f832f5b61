/*
 * Draws the list of a building's upgrades under a row of tabs. The view picks the tab and prepares
 * the rows, with status and costs filled in; `levelRow` turns them into pictures, texts and either
 * a mark of completion or a button.
 */
import { html, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import type { FortPart, FortUpgrade } from "#models/locationStats/fort_rox";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, type Packed } from "#ui/art";
import { tabRow } from "#ui/tabRow";
import { upgradeRow } from "#ui/upgradeRow";
import { markup, plainText } from "#utils/markup";
import { hasWord } from "#utils/StringUtil";
import wall from "~icons/bone/stone-wall";
import moat from "~icons/ice/big-wave";
import cannon from "~icons/iron/cannon";
import tower from "~icons/petal/evil-tower";
import ballista from "~icons/wood/ballista";

/**
 * One row: the upgrade from the record, joined with what the view looked up for it. `level` is a
 * string because it is a key of the record, and `status` holds words that hasWord looks for.
 */
interface Upgrade extends FortUpgrade {
  part: FortPart;
  level: string;
  status: string;
  costs: Cost[];
}

/**
 * Joins a tab's name to the letter under which the record keeps that building. The view searches
 * this list too, so both agree on the names.
 */
export const fortTabs: { name: string; title: string; part: FortPart }[] = [
  { name: "wall", title: "Wall", part: "w" },
  { name: "ballista", title: "Ballista", part: "b" },
  { name: "cannon", title: "Cannon", part: "c" },
  { name: "moat", title: "Moat", part: "m" },
  { name: "tower", title: "Tower", part: "t" },
];

const PICTURES: Record<FortPart, Packed> = { b: ballista, c: cannon, m: moat, t: tower, w: wall };

export const fortUpgrades = (
  tab: string | undefined,
  upgrades: readonly Upgrade[],
): TemplateResult => html`${tabRow(fortTabs, tab)} ${upgrades.map(levelRow)}`;

function levelRow({ part, level, status, name, description, costs }: Upgrade): TemplateResult {
  // A finished level loses its button. An unfinished one keeps the class `upgradeButton` even when
  // it looks disabled, so that a tap reaches the view, which explains the refusal.
  const isDone = hasWord(status, "complete");
  return upgradeRow({
    image: drawnTile(PICTURES[part], isDone ? "moss" : "parchment"),
    name: markup(name),
    description: markup(description),
    costs,
    isDone,
    side: isDone
      ? html`<span class="state good">Upgraded</span>`
      : aquaButton({
          text: part === "t" ? "Enchant" : "Upgrade",
          class_name: `upgradeButton small fluid ${hasWord(status, "canUpgrade") ? "gold" : "disabled explains"}`,
          data: { category: part, level },
          aria_label: plainText(name),
        }),
  });
}
