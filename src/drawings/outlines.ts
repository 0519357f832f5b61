export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** An icon in a square of 512. */
export interface Outline {
  path: string;
  /** What fills its holes. */
  holes: string;
  box: Box;
}

/** By the name of their icon: those that the loaded scenes name. The build packs them with each scene. */
const outlines: Record<string, Outline> = {};

export const addOutlines = (more: Record<string, Outline>): void => {
  Object.assign(outlines, more);
};

let findElsewhere = (_name: string): Outline | undefined => undefined;

/** Tools and the practice server draw whatever icon there is: they look it up. */
export const lookUpWith = (find: typeof findElsewhere): void => {
  findElsewhere = find;
};

export function getOutline(name: string): Outline {
  const outline = outlines[name] ?? findElsewhere(name);
  if (!outline) throw new Error(`There is no drawing "${name}".`);
  return outline;
}
