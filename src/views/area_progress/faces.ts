import "#models/locationStats";
import type { MakeFace } from "#views/area_progress/face";

const files = import.meta.glob<MakeFace>("./places/*.ts", { eager: true, import: "face" });

/** The faces of all places that have one. Each is in the file of the place's type. */
export const faces: Record<string, MakeFace | undefined> = Object.fromEntries(
  Object.entries(files).map(([path, face]) => [
    path.slice("./places/".length, -".ts".length),
    face,
  ]),
);
