import { oneOf, or, type Read, yes } from "#utils/read";

const forge = { is_active: yes };
const rhythm = or(oneOf("odd", "even"), "odd");

/** What tells how the golem workshop looks. The server changes the rhythms from hunt to hunt. */
export const workshopSigns = {
  head: forge,
  torso: forge,
  limb: forge,
  is_workshop_active: yes,
  active_rhythm: rhythm,
  inactive_rhythm: rhythm,
};
type Signs = Read<typeof workshopSigns>;

/** The picture of each forge. While the workshop sleeps, all are cold. */
export function getForges(workshop: Signs) {
  const lookOf = ({ is_active }: Signs["head"]) =>
    workshop.is_workshop_active && is_active
      ? (`hot-${workshop.active_rhythm}` as const)
      : (`cold-${workshop.inactive_rhythm}` as const);
  return {
    head: lookOf(workshop.head),
    torso: lookOf(workshop.torso),
    limb: lookOf(workshop.limb),
  };
}
