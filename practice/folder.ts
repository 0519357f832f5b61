import { join } from "node:path";

/** The project's. A build of the practice server stands elsewhere, so its modules ask here. */
export const PROJECT = join(import.meta.dirname, "..");
