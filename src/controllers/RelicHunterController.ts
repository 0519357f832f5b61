import { openScreen } from "#controllers/openScreen";
import type { TreasureMapInfo } from "#models/TreasureMapInfo";

export const RelicHunterController = {
  showRelicHunter: (): Promise<void> =>
    openScreen<TreasureMapInfo>({
      title: "Relic Hunter",
      back: true,
      request: { path: "get/treasuremapinfo" },
      view: async ({ relic_hunter_hint: relicHunterHint }) => {
        const { RelicHunterView } = await import("#views/RelicHunterView");
        return new RelicHunterView({ relicHunterHint });
      },
    }),
};
