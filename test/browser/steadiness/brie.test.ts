/*
 * Runs the tapping test with the seed "brie", which steers its choices.
 */
import { tapAround } from "./tapAround";

tapAround("brie");
