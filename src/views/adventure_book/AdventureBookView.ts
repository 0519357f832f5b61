/*
 * Shows a player's current adventure in one tab and the list of all adventures in another. Both
 * tabs build their view only when they open, through openAdventure() or openList(), which fetch
 * the data first and then import the view's module. A foreign adventure asked for at the start
 * takes the place of the list once.
 */
import { askHere } from "#core/screen/currentScreen";
import { type AdventureTitleGroup, readAdventure } from "#models/AdventureRecord";
import type { UserModel } from "#models/UserModel";
import { TabsView } from "#ui/TabsView";
import type { View } from "#ui/View";

interface Options {
  model: UserModel;
  /**
   * The type of an adventure that isn't the player's own. It stands where the list does, until the player
   * goes there.
   */
  adventure: string | undefined;
  /**
   * Runs each time the list opens. Undefined means that there is nothing to show.
   */
  fetchAll: () => Promise<readonly AdventureTitleGroup[] | undefined>;
  claimed: () => void;
}

/** The tabs for the player's adventure and for all others. */
export class AdventureBookView extends TabsView {
  private wanted: string | undefined;

  constructor(private readonly options: Options) {
    const { model, adventure } = options;
    // A function and not a value, so that the tab finds the adventure that is current when it
    // opens, which may have changed since the view was made.
    const getCurrent = () => model.get("most_relevant_adventure")?.type;
    const isCurrent = adventure !== undefined && adventure === getCurrent();
    super(
      [
        {
          name: "current",
          title: "Current",
          address: "adventurebook",
          message: "Reading...",
          view: () => {
            const type = getCurrent();
            // A player without a current adventure gets the list in this tab too.
            return type ? this.openAdventure(type) : this.openList();
          },
        },
        {
          name: "browser",
          title: "All Adventures",
          address: "adventurebook/browser",
          message: "Loading Adventures...",
          view: () => {
            const type = this.wanted;
            // Cleared before the adventure opens, so it shows once: with "a" wanted, the first
            // opening shows "a" and the next one the list.
            this.wanted = undefined;
            return type ? this.openAdventure(type) : this.openList();
          },
        },
      ],
      isCurrent ? "current" : "browser",
    );
    // With no adventure given this stays undefined, and the browser tab starts with the list.
    if (!isCurrent) this.wanted = adventure;
  }

  private async openAdventure(adventure_type: string): Promise<View | undefined> {
    const { model, claimed } = this.options;
    // The type becomes one segment of the path, so characters such as a slash have to be encoded.
    const path = `get/adventure/me/${encodeURIComponent(adventure_type)}`;
    const adventure = await askHere(path, { read: readAdventure });
    if (!adventure) return undefined;
    const { AdventureView } = await import("#views/adventure_book/AdventureView");
    // Passes the adventure's "claimed" event on to the owner of this view, from whichever tab it
    // was opened.
    return new AdventureView({ model, adventure_type, adventure }).on("claimed", claimed);
  }

  private async openList(): Promise<View | undefined> {
    const collection = await this.options.fetchAll();
    if (!collection) return undefined;
    const { AdventureListView } = await import("#views/adventure_book/AdventureListView");
    return new AdventureListView({ model: this.options.model, collection });
  }
}
