import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import shelves from "~icons/game-icons/bookshelf?raw";
import egg from "~icons/game-icons/easter-egg?raw";
import place from "~icons/game-icons/position-marker?raw";
import present from "~icons/game-icons/present?raw";
import map from "~icons/game-icons/treasure-map?raw";
import "./TasksView.css";

const label = (sign: string, word: string): TemplateResult => html`${drawing(sign)} ${word}`;

/** The tabs' labels by their names. */
export const labels = {
  hud: label(place, "Place"),
  treasure: label(map, "Map"),
  daily: label(present, "Daily"),
  dovivezodad: label(egg, "Eggs"),
  crystalLibrary: label(shelves, "Library"),
};
