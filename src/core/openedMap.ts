import { Dispatcher } from "#core/Dispatcher";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";

let latest: TreasureMapRecord | undefined;

/** The map that the player has unrolled last. Its chest, its invitations and its requests have pages of their own. */
export const openedMap = {
  get: () => latest,
  keep(map: TreasureMapRecord): void {
    latest = map;
  },
};

// However the player has left, the next one has other maps.
for (const event of ["session.starting", "session.logout"] as const)
  Dispatcher.on(event, () => {
    latest = undefined;
  });
