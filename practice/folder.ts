import { join } from "node:path";

/** The project's folder. A build of the practice server stands elsewhere, so its modules ask here. */
export const PROJECT = join(import.meta.dirname, "..");
