import type { Badge } from "#models/UserMouseModel";
import type { Packed } from "#ui/art";

/** Crowns that a hunter gets for many catches of one breed. */
export const CROWNS: Record<Badge, Packed> = {
  bronze: () => import("~icons/things/crown-bronze"),
  silver: () => import("~icons/things/crown-silver"),
  gold: () => import("~icons/things/crown-gold"),
  platinum: () => import("~icons/things/crown-platinum"),
  diamond: () => import("~icons/things/crown-diamond"),
};
