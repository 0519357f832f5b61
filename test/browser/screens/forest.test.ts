/*
 * Checks the farm, the pond and the library with what their buttons open. The same address often
 * comes again with another button.
 */
import { checkScreens } from "../checkScreens";

/**
 * A book in the making, with 700 words after 9 hunts. The row of `.writeButton` passes empty
 * `stats` instead.
 */
const WRITING = JSON.stringify({ show_book: true, is_writing: true, words: 700, hunts: 9 });

checkScreens([
  ["?location=foreword_farm&title=fabled#/tasks", ".plots"],
  ["?location=foreword_farm&title=fabled#/tasks", ".plantRecipe", ".plotButton >> nth=0"],
  ["?location=foreword_farm&title=fabled#/tasks", ".unlockButton", ".forestUpgradesButton"],
  ["?location=prologue_pond&title=fabled#/tasks", ".pond"],
  ["?location=prologue_pond&title=fabled#/tasks", ".namedTile", ".forestBagButton"],
  ["?location=prologue_pond&title=fabled&stats={}#/tasks", ".travelButton", ".forestTravelButton"],
  [`?location=table_of_contents&title=fabled&stats=${WRITING}#/tasks`, ".row"],
  ["?location=table_of_contents&title=fabled&stats={}#/tasks", ".cheeseOption", ".writeButton"],
  ["?location=table_of_contents&title=fabled#/tasks", ".shelf", ".tocLibraryButton"],
]);
