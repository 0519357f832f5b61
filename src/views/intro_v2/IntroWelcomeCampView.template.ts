/*
 * Draws the camp before there is a trap, with an empty spot in the clearing.
 */
import { html } from "lit-html";
import { diorama } from "#ui/diorama";
import tent from "~icons/bone/camping-tent";
import campfire from "~icons/ember/campfire";
import tree from "~icons/leaf/fruit-tree";
import pine from "~icons/leaf/pine-tree";
import "./IntroWelcomeCampView.css";

/**
 * The login screen shows this same picture on arrival, so a change appears in both places.
 */
export const noTrap = html`
  <section class="card">
    <div class="clearing panel">
      ${diorama([
        [pine, 8, 40, 6.4],
        [pine, 22, 44, 4.6],
        [tree, 92, 36, 8],
        [tent, 70, 26, 9],
        [campfire, 15, 14, 4.4],
      ])}
      <div class="spot"></div>
    </div>
    <h2>No trap yet.</h2>
  </section>`;
