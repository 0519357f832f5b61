import type { Badge } from "#models/UserMouseModel";
import type { Packed } from "#ui/art";

/** Crowns that a hunter gets for many catches of one breed. */
export const CROWNS: Record<Badge, Packed> = {
  bronze: () => import("~icons/things/crown-bronze?raw"),
  silver: () => import("~icons/things/crown-silver?raw"),
  gold: () => import("~icons/things/crown-gold?raw"),
  platinum: () => import("~icons/things/crown-platinum?raw"),
  diamond: () => import("~icons/things/crown-diamond?raw"),
};
