/*
 * Fetches one tournament by its id and shows its trains, loading the page's code once the reply
 * has come.
 */
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { readTournament } from "#models/TournamentRecord";

export const TrainController = {
  showTrain(id: string): Promise<void> {
    return openScreen({
      title: "Trains",
      back: true,
      navButton: "train",
      request: {
        path: `get/tournament/${encodeURIComponent(id)}`,
        read: readTournament,
        is_recoverable: true,
      },
      view: async ({ tournaments }) => {
        // A reply without tournaments ends here with no view, before the page's code is loaded.
        if (!tournaments) return undefined;
        const { TrainView } = await import("#views/TrainView");
        return new TrainView({ model: getPlayer(), data: tournaments });
      },
    });
  },
};
