/*
 * Runs the same tapping test with another seed, "gouda".
 */
import { tapAround } from "./tapAround";

tapAround("gouda");
