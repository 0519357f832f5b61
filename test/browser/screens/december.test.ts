/*
 * Checks three events from the camp. Each row fixes the date, as the calendar row looks for
 * `December 5: openable`.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  [
    "?event=advent_calendar&date=2022-12-05#/camp",
    ".giftPictures",
    "Claim!",
    "December 5: openable",
  ],
  ["?event=kings_giveaway_active&date=2022-12-05#/camp", ".prizePack", ".kingsGiveawayContainer"],
  [
    "?event=labyrinth_lost_chest&date=2022-12-05&title=duke_dutchess#/camp",
    ".pieceList",
    "Great!",
    ".messageBox .aquaButton",
    ".labyrinthLostChestContainer",
  ],
]);
