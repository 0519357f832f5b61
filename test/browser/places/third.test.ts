/*
 * Checks that all buttons can be reached in the third quarter of the places.
 */
import { checkPlaces } from "./reachButtons";

checkPlaces("3/4");
