/*
 * Checks that all buttons can be reached in the last quarter of the places.
 */
import { checkPlaces } from "./reachButtons";

checkPlaces("4/4");
