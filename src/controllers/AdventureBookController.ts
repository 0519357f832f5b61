import { openScreen } from "#controllers/openScreen";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { getHunter } from "#core/player/getHunter";
import { askHere } from "#core/screen/markPlace";
import type { AdventureTitleGroup } from "#models/Adventure";
import { type List, toList } from "#utils/ObjectUtil";

/** The adventures of one player, from one version of the game. */
let all: { version: unknown; groups: readonly AdventureTitleGroup[] } | undefined;

const forget = () => {
  all = undefined;
};
Dispatcher.on("session.started", forget);

async function fetchAll(): Promise<readonly AdventureTitleGroup[] | undefined> {
  const version = Client.getGameVersion();
  if (all?.version === version) return all?.groups;
  const reply = await askHere<List<AdventureTitleGroup>>("get/adventure/me/all", {
    is_recoverable: true,
  });
  if (reply === undefined) return undefined;
  all = { version, groups: toList(reply) };
  return all.groups;
}

export const AdventureBookController = {
  /**
   * Mode "adventure" shows the adventure of the type, or the player's present one; "browser" shows the list.
   */
  showAdventureBook: (mode: "adventure" | "browser", type?: string): Promise<void> =>
    openScreen({
      title: "Adventure Book",
      back: true,
      view: async () => {
        const { AdventureBookView } = await import("#views/adventure_book/AdventureBookView");
        const model = getHunter();
        const adventure =
          mode === "adventure" ? (type ?? model.get("most_relevant_adventure")?.type) : undefined;
        return new AdventureBookView({ model, adventure, fetchAll, claimed: forget });
      },
      options: { showHeader: false },
    }),
};
