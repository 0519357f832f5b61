/*
 * Checks that all buttons can be reached in the second quarter of the places.
 */
import { checkPlaces } from "./reachButtons";

checkPlaces("2/4");
