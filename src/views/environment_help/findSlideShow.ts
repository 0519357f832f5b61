import type { SlideShow } from "#views/SlideShowView";

const files = import.meta.glob<SlideShow>("./places/*.ts", { import: "slideShow" });

/** The slides that explain how to hunt in a place, if it has any: they are in the file of the place's type. */
export const findSlideShow = async (place: string): Promise<SlideShow | undefined> =>
  files[`./places/${place}.ts`]?.();
