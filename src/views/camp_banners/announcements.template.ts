/*
 * Builds the banners of three events once, at import, as constants. The text is fixed, so showing
 * a banner again reuses the same template. Icons are passed as imported, in the order of each
 * scenery list.
 */
import { html } from "lit-html";
import { eventBanner, wideButton } from "#templates/views/camp_banners/banner";
import moon from "~icons/bone/moon-bats";
import pagoda from "~icons/cloth/pagoda";
import wave from "~icons/ice/big-wave";
import anchor from "~icons/iron/anchor";
import graveyard from "~icons/iron/graveyard";
import zombie from "~icons/leaf/shambling-zombie";
import blackBelt from "~icons/night/black-belt";
import kraken from "~icons/petal/kraken-tentacle";

/**
 * The first argument of wideButton is the class that the banner's tap selector looks for; the two
 * must change together.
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
