/*
 * Draws the team form: a row of tabs, the content of the active tab, and the buttons to save or
 * disband. The name tab has text fields and a switch, while the other three share an emblem
 * preview with two colour arrows. The templates keep no state; class names, field names and data
 * attributes are what TeamEditView uses to react to the player.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { TeamEmblem } from "#models/TeamEmblem";
import { getLayerPicture, teamSigil } from "#templates/views/social/TeamSigilView";
import { aquaButton } from "#ui/aqua_button";
import { textArea, textField } from "#ui/form";
import { switchRow } from "#ui/switch";
import { tabRow } from "#ui/tabRow";
import { tappable } from "#ui/tile";
import "./TeamEditView.css";

/** A choice of one among several. */
export interface Choice {
  types: readonly string[];
  /**
   * The index of the chosen entry in types.
   */
  position: number;
}

interface Editor {
  tab: string;
  texts: { name: string; motto: string; description: string; isOpen: boolean };
  emblem: TeamEmblem;
  /** The choice of signs or of patterns. */
  strip: Choice | undefined;
  /**
   * False while a team is being founded, as there is nothing to disband yet.
   */
  canDisband: boolean;
}

const TABS = [
  { name: "name", title: "Name" },
  { name: "sigil", title: "Sigil" },
  { name: "pattern", title: "Pattern" },
  { name: "background", title: "Background" },
];

/**
 * Just one tab's content is in the page at a time, so text typed in the name tab must be kept
 * outside the fields.
 */
export const teamEditor = (editor: Editor): TemplateResult => html`
  ${tabRow(TABS, editor.tab)}
  ${editor.tab === "name" ? nameTab(editor) : emblemTab(editor)}
  ${aquaButton({ text: "Save", class_name: "saveButton gold medium fluid" })}
  ${
    editor.canDisband
      ? aquaButton({ text: "Disband", class_name: "disbandButton red small fluid" })
      : nothing
  }`;

/**
 * The field names equal the keys of texts, because TeamEditView copies the form's values into
 * texts by these names.
 */
const nameTab = ({ texts }: Editor) => html`
  <section class="card form">
    ${textField({ label: "Team Name", name: "name", value: texts.name })}
    ${textField({ label: "Team Motto", name: "motto", value: texts.motto })}
    ${textArea({ label: "Team Description", name: "description", value: texts.description })}
  </section>
  <section class="card">
    <h3>Team Settings</h3>
    ${switchRow({ label: "Open Sign Up", isOn: texts.isOpen, class_name: "openSwitch" })}
    <p class="caption">If enabled, any Zanderfeller can join this team.</p>
  </section>`;

/**
 * The background tab has no strip: there the arrows alone make the choice. The tab's name becomes
 * a class of the strip.
 */
const emblemTab = ({ tab, emblem, strip }: Editor) => html`
  <section class="card emblemDesk">
    <h2>Design an Emblem</h2>
    <div class="preview">
      <button type="button" class="previousColour quickTaps" aria-label="Previous colour"></button>
      ${teamSigil(emblem)}
      <button type="button" class="nextColour quickTaps" aria-label="Next colour"></button>
    </div>
    ${strip ? html`<div class="strip ${tab}">${strip.types.map((type, position) => thumbnail(tab, type, position, strip.position))}</div>` : nothing}
  </section>`;

/** The colour in which all of them are shown. */
const SAMPLE_COLOUR = "11";

/**
 * Position travels as a data attribute and comes back with the tap. A type without a picture still
 * gets a tile that can be chosen, just an empty one.
 */
function thumbnail(tab: string, type: string, position: number, active: number): TemplateResult {
  const address = getLayerPicture(tab === "sigil" ? "sigil" : "middle", {
    type,
    colour: SAMPLE_COLOUR,
  });
  return tappable(
    html`<span class="tile parchment">${address ? html`<img src=${address} alt="" loading="lazy" decoding="async">` : nothing}</span>`,
    type.replaceAll("_", " "),
    { class_name: position === active ? "active" : "", data: { position } },
  );
}
