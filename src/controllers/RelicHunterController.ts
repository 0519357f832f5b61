/*
 * Opens the relic hunter page: it requests the treasure map info and passes on just the hint,
 * renamed from the server's spelling to the view's.
 */
import { openScreen } from "#controllers/openScreen";
import { readTreasureMapInfo } from "#models/TreasureMapInfo";

export const RelicHunterController = {
  showRelicHunter(): Promise<void> {
    return openScreen({
      title: "Relic Hunter",
      back: true,
      request: { path: "get/treasuremapinfo", read: readTreasureMapInfo },
      view: async ({ relic_hunter_hint: relicHunterHint }) => {
        const { RelicHunterView } = await import("#views/RelicHunterView");
        return new RelicHunterView({ relicHunterHint });
      },
    });
  },
};
