/*
 * Pairs an icon with a word for each tab of the tasks screen.
 */
import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import shelves from "~icons/game-icons/bookshelf";
import egg from "~icons/game-icons/easter-egg";
import place from "~icons/game-icons/position-marker";
import present from "~icons/game-icons/present";
import map from "~icons/game-icons/treasure-map";
import "./TasksView.css";

/**
 * Has to stand before `labels`, which calls it while the module loads; placed below, that call
 * would throw.
 */
const label = (sign: string, word: string): TemplateResult => html`${drawing(sign)} ${word}`;

/** The tabs' labels by their names. */
export const labels = {
  hud: label(place, "Place"),
  treasure: label(map, "Map"),
  daily: label(present, "Daily"),
  dovivezodad: label(egg, "Eggs"),
  crystalLibrary: label(shelves, "Library"),
};
