/*
 * Opens the adventure book, on one adventure or on the list, and keeps the fetched list between
 * visits. The view gets `fetchAll` to load the list and `forget` to drop it, so that the next call
 * asks the server again.
 */
import { openScreen } from "#controllers/openScreen";
import { Client } from "#core/Client";
import { getPlayer } from "#core/player/getPlayer";
import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { askHere } from "#core/screen/currentScreen";
import { type AdventureTitleGroup, readAllAdventures } from "#models/AdventureRecord";

/** The adventures of one player, from one version of the game. */
let all: { version: unknown; groups: readonly AdventureTitleGroup[] } | undefined;

const forget = () => {
  all = undefined;
};
// The list belongs to the player who asked for it: kept any longer, it would be shown to the next
// one.
onPlayerLeft(forget);

async function fetchAll(): Promise<readonly AdventureTitleGroup[] | undefined> {
  const version = Client.getGameVersion();
  if (all?.version === version) return all?.groups;
  const groups = await askHere("get/adventure/me/all", {
    read: readAllAdventures,
    is_recoverable: true,
  });
  // A request without a result isn't kept, so the next call tries again.
  if (groups) all = { version, groups };
  return groups;
}

export const AdventureBookController = {
  /**
   * Mode "adventure" shows the adventure of the type, or the player's present one; "browser" shows the list.
   */
  showAdventureBook(mode: "adventure" | "browser", type?: string): Promise<void> {
    const model = getPlayer();
    // Mode "browser" ignores a given type. In mode "adventure" this is still undefined when there
    // is neither a type nor a present adventure.
    const adventure =
      mode === "adventure" ? (type ?? model.get("most_relevant_adventure")?.type) : undefined;
    return openScreen({
      title: "Adventure Book",
      back: true,
      message: adventure ? "Reading..." : "Loading Adventures...",
      view: async () => {
        const { AdventureBookView } = await import("#views/adventure_book/AdventureBookView");
        return new AdventureBookView({ model, adventure, fetchAll, claimed: forget });
      },
      showHeader: false,
    });
  },
};
