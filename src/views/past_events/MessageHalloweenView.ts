/*
 * Collects the doors of the pillowcase event from the player's record, adding to each the
 * attributes of its environment, and opens the shuffle game from the button. Both the doors and
 * the game's board are read from the model at the moment they are needed.
 */
import { globals } from "#globals";
import { eventsOf, SPOOKY_SHUFFLE } from "#models/EventData";
import { readHalloween2016 } from "#models/halloween2016";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { pillowcaseEvent } from "#templates/views/past_events/MessageHalloweenView";
import { View } from "#ui/View";
import { SHUFFLE_TICKET } from "#vars/gameItems";
import { showShuffle } from "#views/environment_stat/playGame";

/** The neighbours at whose doors the player can knock with a pillowcase. */
export class MessageHalloweenView extends View {
  protected override taps = { ".spookyShuffleButton": () => this.play() };

  constructor(private readonly options: { model: UserModel }) {
    super("halloweenView");
  }

  protected override content() {
    const { model } = this.options;
    const popup = model.read("halloween2016", readHalloween2016).pillowcase_event_popup;
    // Without popup data there is nothing to list, so the template isn't called.
    if (!popup) return undefined;
    return pillowcaseEvent(
      ownedItem(model, SHUFFLE_TICKET).quantity,
      popup.regions.map(({ name, environments }) => ({
        name,
        places: Object.entries(environments).flatMap(([id, { status, error }]) => {
          const place = globals.objectFactory.getEnvironment(id)?.attributes;
          // The fields after the spread win over attributes of the same name, so id stays the
          // record's key. A door is open when its error is falsy. An environment that isn't found
          // gives no door.
          return place ? [{ ...place, id, status, isOpen: !error }] : [];
        }),
      })),
    );
  }

  /** Opens the game, whose board is in the player's record already. */
  private play(): void {
    // The entry needn't be a board. The second test is needed because typeof null is "object" too.
    // Without a board the tap does nothing.
    const board = eventsOf(this.options.model)[SPOOKY_SHUFFLE];
    if (typeof board === "object" && board) showShuffle(board);
  }
}
