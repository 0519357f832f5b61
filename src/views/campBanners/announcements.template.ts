/*
 * Builds three event banners as constants when the module loads, each from a title button, icons
 * and a line of text. They take no user or event data, so every display uses the same template.
 */
import { html } from "lit-html";
import { eventBanner, wideButton } from "#templates/views/campBanners/banner";
import anchor from "~icons/game-icons/anchor?raw";
import wave from "~icons/game-icons/big-wave?raw";
import blackBelt from "~icons/game-icons/black-belt?raw";
import graveyard from "~icons/game-icons/graveyard?raw";
import kraken from "~icons/game-icons/kraken-tentacle?raw";
import moon from "~icons/game-icons/moon-bats?raw";
import pagoda from "~icons/game-icons/pagoda?raw";
import zombie from "~icons/game-icons/shambling-zombie?raw";

/**
 * The class given to wideButton is the hook for finding a tap on the title, so renaming it means
 * renaming the matching tap selector as well.
 */
export const dojoDoubleLootBanner = eventBanner({
  className: "dojoDoubleLoot",
  title: wideButton("dojoDoubleLootContainer", "Furoma Double Loot"),
  scenery: [pagoda, blackBelt],
  content: html`<p>Students drop double the tokens!</p>`,
});

export const zombieInvasionBanner = eventBanner({
  className: "zombieInvasion",
  title: wideButton("zombieInvasionContainer", "Zombie Invasion!"),
  scenery: [zombie, moon, graveyard],
  content: html`<p>They are rising from their graves!</p>`,
});

export const sunkenCityLootBanner = eventBanner({
  className: "sunkenCityLoot",
  title: wideButton("sunkenCityLootContainer", "Sunken City Loot"),
  scenery: [kraken, anchor, wave],
  content: html`<p>The oceans have started to stir!</p>`,
});
