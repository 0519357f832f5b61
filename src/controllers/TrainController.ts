import { openScreen } from "#controllers/openScreen";
import { getHunter } from "#core/player/getHunter";
import type { TournamentRecord } from "#models/TournamentRecord";
import { isFilled } from "#utils/ObjectUtil";

export const TrainController = {
  showTrain: (id: string): Promise<void> =>
    openScreen<{ tournaments?: TournamentRecord }>({
      title: "Trains",
      back: true,
      navButton: "train",
      request: { path: `get/tournament/${encodeURIComponent(id)}`, is_recoverable: true },
      view: async ({ tournaments }) => {
        if (!isFilled(tournaments)) return undefined;
        const { TrainView } = await import("#views/TrainView");
        return new TrainView({ model: getHunter(), data: tournaments });
      },
    }),
};
