import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { itemCard } from "#templates/views/environment_stat/HeadsUpDisplayView";
import type { Standing } from "#ui/diorama";
import { scene } from "#ui/scene";
import gate from "~icons/iron/dungeon-gate?raw";
import rune from "~icons/iron/rune-stone?raw";
import oak from "~icons/leaf/oak?raw";
import willow from "~icons/leaf/willow-tree?raw";
import deadTree from "~icons/night/dead-wood?raw";
import ripper from "~icons/own/mouse?raw";
import portal from "~icons/petal/magic-portal?raw";
import doors from "~icons/wood/closed-doors?raw";
import "./ForbiddenGroveView.css";

interface Grove {
  isOpen: boolean;
  countdown: HTMLElement;
  items: OwnedItem[];
}

/** Runes lie about while one can get in. */
const OPEN: Standing[] = [
  [willow, 10, 22, 9],
  [oak, 90, 22, 10],
  [gate, 50, 14, 11],
  [rune, 24, 6, 3.4],
  [rune, 72, 4, 4],
  [rune, 84, 9, 2.8],
];
const CLOSED: Standing[] = [
  [deadTree, 10, 22, 9],
  [deadTree, 90, 22, 10],
  [doors, 50, 15, 7.2],
  [gate, 50, 14, 11],
  [portal, 77, 5, 6],
  [ripper, 77, 3, 5, "ripper"],
];

export const forbiddenGrove = ({ isOpen, countdown, items }: Grove): TemplateResult => html`
  <div class=${isOpen ? "open" : "closed"}>${scene(isOpen ? OPEN : CLOSED)}</div>
  <section class="card notice">
    <h2>${isOpen ? "Open for:" : "Closed for:"} <b>${countdown}</b></h2>
    ${
      isOpen
        ? html`<p>Collect Runes before the Grove closes! When it does, you'll be transported to another realm.</p>`
        : html`<p><b>Realm Ripper is on the loose!</b><br>Capture one to be transported to another realm.</p>`
    }
  </section>
  ${itemCard(items)}`;
