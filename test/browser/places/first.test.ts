/*
 * Checks that all buttons can be reached in the first quarter of the places.
 */
import { checkPlaces } from "./reachButtons";

checkPlaces("1/4");
