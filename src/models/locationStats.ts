/** The readers of all places load together, in one file: they are small, and the camp needs nearly all. */
import.meta.glob("./locationStats/*.ts", { eager: true });
