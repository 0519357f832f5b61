/** The number of lights on the droid's chest, which stand for all batteries. */
const LIGHTS = 3;

/** How many of them shine. */
export const getLights = (charged: number, batteries: number): number =>
  Math.ceil((LIGHTS * charged) / (batteries || 1));
