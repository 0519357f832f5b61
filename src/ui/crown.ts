import type { Badge } from "#models/UserMouseModel";
import type { Packed } from "#ui/art";

/** What a hunter gets for many catches of one breed. */
export const CROWNS: Record<Badge, Packed> = {
  bronze: () => import("~icons/ember/laurel-crown?raw"),
  silver: () => import("~icons/iron/laurel-crown?raw"),
  gold: () => import("~icons/gold/laurel-crown?raw"),
  platinum: () => import("~icons/ice/laurel-crown?raw"),
  diamond: () => import("~icons/night/laurel-crown?raw"),
};
