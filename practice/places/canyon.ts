import { BIG_ZOZ_SPICE_RACK, type EventData } from "#models/EventData";
import type { LocationStats } from "#models/UserRecord";
import type { Call } from "../call";

/** The spice rack of the event tells it, too. */
export function toggleTonic(stats: LocationStats, { player }: Call): void {
  const isOn = !stats.is_wild_tonic_active;
  Object.assign(stats, { is_wild_tonic_active: isOn, is_wild_tonic_enabled: isOn });
  const event = (player.user.event_data as EventData)[BIG_ZOZ_SPICE_RACK];
  if (event) event.is_wild_tonic_active = isOn;
}

const actions = { toggle_tonic: toggleTonic };

/** The river, the plains and the quarry answer to each other's names. */
export const CANYON_QUESTS = {
  queso_river: actions,
  queso_plains: actions,
  queso_quarry: actions,
};
