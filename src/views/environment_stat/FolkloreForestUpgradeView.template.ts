/*
 * Renders the upgrades page: a row of tabs, one for each place, and below it a row for each
 * upgrade it is given. The caller has already picked the upgrades for the open tab and reduced
 * their flags to one `state`. Taps are found by class and data: `.unlockButton` carries the
 * upgrade's type.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { tabRow } from "#ui/tabRow";
import { upgradeRow } from "#ui/upgradeRow";
import { type Content, markup, plainText } from "#utils/markup";
import "./FolkloreForestUpgradeView.css";

export interface ForestUpgrade {
  type: string;
  name: string;
  description: string;
  large: string;
  state: "canUnlock" | "unlocked" | "locked";
  /** The upgrade to which the player was led. */
  isWanted: boolean;
  /**
   * An empty list leaves out the whole "Requirements:" part, heading included.
   */
  requirements: { name: string; meets_requirement: boolean }[];
  costs: Cost[];
}

/** `numReady`: the number of upgrades that can be unlocked now. */
export const forestUpgrades = (
  places: readonly { type: string; name: string; numReady: number }[],
  tab: string,
  upgrades: readonly ForestUpgrade[],
): TemplateResult => html`
  ${tabRow(
    places.map(({ type, name, numReady }) => ({
      name: type,
      title: html`<span class="forestTab">${name}</span>
        ${numReady > 0 ? html`<b class="numReady" aria-label="${numReady} can be unlocked">${numReady}</b>` : nothing}`,
    })),
    tab,
  )}
  ${upgrades.map(forestUpgrade)}`;

/**
 * `state` serves twice: as a class of the row, and to choose between the "Unlocked" label and the
 * button. A locked upgrade keeps its button, with the class "disabled". The class "highlight" is
 * what the view looks for when it scrolls to the wanted upgrade.
 */
function forestUpgrade(upgrade: ForestUpgrade): TemplateResult {
  const { type, name, state, isWanted } = upgrade;
  return upgradeRow({
    class_name: `${type} ${state} ${isWanted ? "highlight" : ""}`,
    image: picture(upgrade.large, name),
    name: markup(name),
    description: html`${markup(upgrade.description)} ${requirements(upgrade)}`,
    costs: upgrade.costs,
    showsOwned: true,
    isDone: state === "unlocked",
    side:
      state === "unlocked"
        ? html`<span class="state good">Unlocked</span>`
        : aquaButton({
            text: "Unlock",
            class_name: `unlockButton small ${state === "canUnlock" ? "gold" : "disabled"}`,
            data: { type },
            aria_label: plainText(name),
          }),
  });
}

const requirements = ({ requirements: all }: ForestUpgrade): Content =>
  all.length > 0
    ? html`<span class="requirements">Requirements:
        ${all.map(
          ({ name, meets_requirement: isMet }) =>
            html`<span class=${isMet ? "meetsRequirement" : ""}>${isMet ? "✔" : "✖"} ${markup(name)}</span>`,
        )}</span>`
    : nothing;
