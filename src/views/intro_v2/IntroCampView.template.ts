/*
 * Draws the camp of the tutorial from one plain object. IntroCampView.ts builds that object anew
 * for each render and hands in two ready elements, the trap and the last hunt, which are placed as
 * they are. Steps that the player hasn't reached are left out or lose their link. trapGoal adds
 * the bar for the next trap, and only when gold is given.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import { keyed } from "lit-html/directives/keyed.js";
import { drawing, pictureOf } from "#ui/art";
import { diorama } from "#ui/diorama";
import { numberFormat } from "#utils/MathUtil";
import type { Stage } from "#views/intro_v2/IntroCampView";
import tent from "~icons/bone/camping-tent";
import cheese from "~icons/game-icons/cheese-wedge";
import tree from "~icons/leaf/fruit-tree";
import pine from "~icons/leaf/pine-tree";
import "../../ui/editTrap.css";
import "../../ui/trapPart.css";
import "./IntroCampView.css";

/** The gold at which the bar is full. */
const TRAP_PRICE = 3000;

interface IntroCamp {
  stage: Stage;
  trapImage: HTMLElement;
  /** The last hunt. Absent before the first one. */
  lastHunt?: HTMLElement;
  /** The instructor has just told about the first catch. */
  hasShownCatch: boolean;
  /**
   * When false, ifDefined drops the href, so the panel stays visible but is no link.
   */
  canEditTrap: boolean;
  canChooseBait: boolean;
  bait: { thumbnail?: string; name?: string };
  /**
   * A changed number is a new key for keyed, which replaces the count's element instead of
   * updating its text.
   */
  numBait: number;
  /** The player's gold, while they save for the next trap. */
  gold?: number;
}

export const introCamp = (camp: IntroCamp): TemplateResult => html`
  <section class="trapSetup card ${camp.stage}">
    <a class="trapLink panel clearing" href=${ifDefined(camp.canEditTrap ? "#/trap" : undefined)}>
      ${diorama([
        [pine, 10, 44, 5.4],
        [tent, 30, 42, 5.2],
        [tree, 90, 40, 6.6],
      ])}
      ${camp.trapImage}
      ${camp.canEditTrap ? html`<span class="editTrap">Tap to edit trap</span>` : nothing}
    </a>
    <a class="baitLink panel" href=${ifDefined(camp.canChooseBait ? "#/inventory/hint/bait" : undefined)}>
      <span class="caption">Cheese</span>
      ${keyed(camp.numBait, html`<b class="count">${numberFormat(camp.numBait)}</b>`)}
      ${camp.bait.name === undefined ? html`<span class="tile missingPart">${drawing(cheese)}</span>` : pictureOf(camp.bait, "gold")}
    </a>
    ${camp.gold === undefined ? nothing : trapGoal(camp.gold)}
  </section>
  ${
    camp.lastHunt
      ? html`<section class="recentActivity ${camp.hasShownCatch ? "animateTrapActivity" : ""}">
          <h2>Recent Trap Activity</h2>
          ${camp.lastHunt}
        </section>`
      : nothing
  }`;

/**
 * 600 gold gives 0.2 and red, 750 gives 0.25 and yellow, 1,500 gives 0.5 and green. At 4,500 the
 * bar stops at 1, while the text still shows the whole amount.
 */
const trapGoal = (gold: number): TemplateResult => {
  const part = Math.min(1, gold / TRAP_PRICE);
  const colour = part < 0.25 ? "red" : part < 0.5 ? "yellow" : "green";
  return html`
    <div class="trapGoal panel">
      <h3>Next Trap</h3>
      <div class="goalBar ${colour}" style="--part: ${part}"></div>
      <p><b>${numberFormat(gold)}</b>/3,000<br>gold</p>
    </div>`;
};
