/*
 * Checks the beanstalk outside and inside its castle. `CASTLE` sets the inside through `stats`;
 * the outside rows pass empty `stats` or none.
 */
import { checkScreens } from "../checkScreens";

const CASTLE = JSON.stringify({ in_castle: true, floor: "ballroom_floor", noise: 40 });

checkScreens([
  ["?location=bountiful_beanstalk&title=fabled&stats={}#/tasks", ".climbPath"],
  ["?location=bountiful_beanstalk&title=fabled#/tasks", ".vineTile", ".plantVineButton"],
  [`?location=bountiful_beanstalk&title=fabled&stats=${CASTLE}#/tasks`, ".noiseMeter"],
  [
    `?location=bountiful_beanstalk&title=fabled&stats=${CASTLE}#/tasks`,
    ".harpMeter",
    ".harpButton",
  ],
]);
