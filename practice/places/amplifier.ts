import type { Amplifier } from "#models/locationStats/amplifier";
import { statsOf } from "../here";
import type { Visit } from "../place";

/** Charges or drains the amplifier, which the garden and the tower share. */
export function chargeAmplifier(stats: Amplifier, percent: number, { player, world }: Visit): void {
  const { amplifier = 0, max_amplifier = 0 } = stats;
  const charged = Math.max(0, Math.min(max_amplifier, amplifier + percent));
  for (const place of ["seasonal_garden", "zugzwang_tower"])
    Object.assign(statsOf(player, world, place), { amplifier: charged, max_amplifier });
}
