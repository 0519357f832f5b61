import { checkScreens } from "../checkScreens";

const CASTLE = JSON.stringify({ in_castle: true, floor: "ballroom_floor", noise: 40 });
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
  ["?location=bountiful_beanstalk&title=fabled&stats={}#/tasks", ".climbPath"],
  ["?location=bountiful_beanstalk&title=fabled#/tasks", ".vineTile", ".plantVineButton"],
  [`?location=bountiful_beanstalk&title=fabled&stats=${CASTLE}#/tasks`, ".noiseMeter"],
  [
    `?location=bountiful_beanstalk&title=fabled&stats=${CASTLE}#/tasks`,
    ".harpMeter",
    ".harpButton",
  ],
]);
