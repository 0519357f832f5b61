import { HOUR } from "#utils/DateUtil";
import { moveTo } from "../here";
import { place, times } from "../place";

/** The gate opens every 20 hours, for 16. */
const CYCLE = 20 * HOUR;
const OPEN = 16 * HOUR;
const REALM = "acolyte_realm";
const RIPPER = "realm_ripper";

const isOpen = (now: number): boolean => now % CYCLE < OPEN;

export const forbidden_grove = place({
  /** The time when the gate shuts behind a player who came while it was open; 0 for others. */
  first: { closing_timestamp: 0 },

  entered(grove, { now }) {
    grove.closing_timestamp = isOpen(now) ? now - (now % CYCLE) + OPEN : 0;
  },
  update({ closing_timestamp }, visit) {
    if (closing_timestamp > 0 && visit.now >= closing_timestamp) moveTo(visit, REALM);
  },

  lure(_, { locals, now }) {
    const keepers = locals.filter(type => type !== RIPPER);
    return isOpen(now) ? keepers : [...keepers, ...times(keepers.length, RIPPER)];
  },

  hunted(_, hunt) {
    if (!hunt.isCaught) return;
    if (hunt.mouse?.type === RIPPER) moveTo(hunt, REALM);
    else if (isOpen(hunt.now)) hunt.find("rune_craft_item");
  },
});
