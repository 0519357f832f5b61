/*
 * Supplies the slides about the Fiery Warpath, found through the file name desert_warpath. Texts
 * are built on import, while the icons of the first slides wait behind functions until somebody
 * calls them.
 */
import { html } from "lit-html";
import type { SlideShow } from "#views/SlideShowView";

/**
 * The streak has to be explained before the Gargantua Mouse and the Crimson Commander, since both
 * slides measure their effect by its length.
 */
export const slideShow: SlideShow = {
  title: "Fiery Warpath",
  slides: [
    {
      text: html`An army marches across the desert in <b>four waves</b>, each with mice of its own. Catch <b>all of a wave</b>, and the next one comes.`,
      // A function, not a promise: without the arrow, the icon would be requested as soon as this
      // module loads.
      drawing: () => import("~icons/cloth/flying-flag"),
    },
    {
      text: html`Catch the <b>same mouse</b> several times in a row, and it counts as a <b>streak</b>.`,
      // The path stays a literal so that the bundler can resolve it.
      drawing: () => import("~icons/gold/crossed-swords"),
    },
    {
      text: html`With every <b>third</b> catch of a streak (3, 6, 9, 12) <b>more</b> mice of that kind run away.`,
      // By this rule a streak of 7 has had two such catches, the 3rd and the 6th.
      drawing: () => import("~icons/fur/paw-print"),
    },
    {
      text: html`The longer your streak, the sooner the <b>Gargantua Mouse</b> comes out to end it.`,
      mouse: "desert_beast",
    },
    {
      text: html`Catch the <b>Crimson Commander</b>, and some of <b>every</b> kind give up: as many as your streak is long.`,
      mouse: "desert_general",
    },
    {
      text: html`Don't let a <b>Caravan Guard</b> get away. He brings <b>reinforcements</b>.`,
      mouse: "desert_supply",
    },
    {
      text: html`A tip: <b>VEZEV|orez+</b> attracts more Crimson Commanders and fewer Caravan Guards.`,
      item: "super_brie_cheese",
    },
    {
      text: html`The fourth wave is the last one. <b>Warmonger Mice</b> lead it.`,
      mouse: "desert_boss",
    },
    {
      text: html`Nobody catches a Warmonger while <b>Theurgy Wardens</b> stand round him. Defeat <b>all of them</b> first.`,
      mouse: "desert_elite_gaurd",
    },
    {
      text: html`It's worth it: the Warmonger carries what the <b>strongest traps</b> are made of.`,
    },
    { text: "Good luck out there, hunter. Keep your streak, and your head down!" },
  ],
};
