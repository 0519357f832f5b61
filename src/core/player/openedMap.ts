import { onPlayerLeft } from "#core/player/onPlayerLeft";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";

let latest: TreasureMapRecord | undefined;

/**
 * The map that the player has opened last. Its chest, its invitations and its requests have pages of their
 * own.
 */
export const openedMap = {
  get: () => latest,
  keep(map: TreasureMapRecord): void {
    latest = map;
  },
};

onPlayerLeft(() => {
  latest = undefined;
});
