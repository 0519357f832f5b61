/*
 * Checks the games of three events: their boards, prizes and help. The rows of one game share an
 * address and differ in the buttons they name.
 */
import { checkScreens } from "../checkScreens";

const SNOW = "?event=snowball_showdown:last&date=2022-12-20#/camp";
const PLAY = ".snowballShowdownPlayButton";
/**
 * With `:last` a field is already begun; the row without it finds the start button.
 */
const EGGS = "?event=springegghunt:last&date=2022-04-05#/tasks/zurerirori";
const CARDS = "?event=spooky_shuffle&date=2022-10-20#/camp";
/**
 * The `>` takes only a button directly in the box, none deeper inside.
 */
const CLOSE = ".messageBox > .closeButton";

checkScreens([
  [SNOW, ".hit", PLAY],
  [SNOW, ".snowballShowdownPrizes", PLAY, ".rewardContainer"],
  // The page before a field is begun.
  ["?event=springegghunt&date=2022-04-05#/tasks/zurerirori", ".startGameButton"],
  [EGGS, ".zurEriroriHelp", ".helpButton", "Next"],
  [EGGS, ".zurEriroriRewards", CLOSE, ".rewardButton"],
  [EGGS, ".clue1"],
  [CARDS, ".newGameButton", ".spookyShufflePlayButton"],
  [CARDS, ".rewardTierItem", ".rewardTiersSelector"],
  [CARDS, ".upgradeButton", "Back", "New Upgraded Game"],
  [CARDS, ".cardButton", "Back", "New Basic Game"],
]);
