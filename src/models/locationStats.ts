/** Loads the readers of all places together, in one file: they are small, and the camp needs nearly all. */
import.meta.glob("./locationStats/*.ts", { eager: true });
