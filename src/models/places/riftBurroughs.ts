/** The levels at which the green zone of the mist and the red one begin. */
export const GREEN_MIST = 6;
export const RED_MIST = 19;

/** The zone in which the mist stands. */
export const getMistZone = (level: number): "none" | "yellow" | "green" | "red" =>
  level >= RED_MIST ? "red" : level >= GREEN_MIST ? "green" : level > 0 ? "yellow" : "none";
