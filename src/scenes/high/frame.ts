/** A vista is as wide as a scene, whose own picture lies between 0 and 220. */
export const WIDTH = 350;
export const TOP = -900;
export const FOOT = 420;
