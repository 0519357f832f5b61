export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** An icon in a square of 512. */
export interface Outline {
  path: string;
  /** The path that fills the icon's holes. */
  holes: string;
  box: Box;
}

/**
 * The outlines of icons by their names: those that the loaded scenes use. The build packs them with each
 * scene.
 */
const outlines: Record<string, Outline> = {};

export const addOutlines = (more: Record<string, Outline>): void => {
  Object.assign(outlines, more);
};

let findElsewhere = (_name: string): Outline | undefined => undefined;

/** Lets tools and the practice server draw any icon: they look it up. */
export const lookUpWith = (find: typeof findElsewhere): void => {
  findElsewhere = find;
};

export function getOutline(name: string): Outline {
  const outline = outlines[name] ?? findElsewhere(name);
  if (!outline) throw new Error(`There is no drawing "${name}".`);
  return outline;
}
