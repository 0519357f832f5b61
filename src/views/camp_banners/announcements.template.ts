import { html } from "lit-html";
import { eventBanner, wideButton } from "#templates/views/camp_banners/banner";
import moon from "~icons/bone/moon-bats?raw";
import pagoda from "~icons/cloth/pagoda?raw";
import wave from "~icons/ice/big-wave?raw";
import anchor from "~icons/iron/anchor?raw";
import graveyard from "~icons/iron/graveyard?raw";
import zombie from "~icons/leaf/shambling-zombie?raw";
import blackBelt from "~icons/night/black-belt?raw";
import kraken from "~icons/petal/kraken-tentacle?raw";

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
