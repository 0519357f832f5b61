/*
 * Checks the camp with its menu, the journal and the titles, and the card of a hunt begun with
 * `Sound!`.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["?event=all&date=2022-12-20&title=duke_dutchess", ".bigZozSpiceRack"],
  ["#/camp", "Tap to edit trap"],
  ["#/camp", ".extendedNavigation.show", ".navigationBar .more"],
  ["#/journal", ".journalEntryView"],
  ["#/journaltheme", ".journalThemeSelectorView"],
  ["#/titles", ".titlesView"],
  ["?hunt=catchsuccess&horn=60&seed=3", ".huntCard", "Sound!"],
]);
