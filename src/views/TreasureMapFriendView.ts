/*
 * A popup about a hunter on a map, where the player can mark them as a favourite or make them the
 * owner. It shares the map record with the view that opened it and reports back through two
 * events: `changed` asks for a draw, `transferred` for a fetch.
 */
import { markHunter } from "#actions/markHunter";
import { actOnMap } from "#actions/treasureMap";
import { getPlayer } from "#core/player/getPlayer";
import { ifStillHere } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import { findSeat, type TreasureMapRecord } from "#models/TreasureMapRecord";
import type { UserModel } from "#models/UserModel";
import { hunterCard } from "#templates/views/TreasureMapFriendView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";

interface Options {
  /** The hunter's record, as far as others may know it. */
  hunter: UserModel;
  map: TreasureMapRecord;
  snuid: string;
}

/** A hunter on the player's map, with what the player can do about them. */
export class TreasureMapFriendView extends View<{ changed: []; transferred: [] }> {
  protected override taps = {
    ".favouriteStar": this.toggleFavourite,
    ".transferButton": this.transfer,
  };

  constructor(private readonly options: Options) {
    super("treasureMapFriendView");
  }

  protected override content() {
    // The seat is looked up for each draw, because the shared record may have been filled with
    // newer data since the card was opened.
    return hunterCard({ ...this.options, seat: this.getSeat(), me: getPlayer().get("sn_user_id") });
  }

  /** The hunter's seat. Undefined when they have left the map. */
  private getSeat() {
    return findSeat(this.options.map, this.options.snuid);
  }

  private toggleFavourite(): void {
    const seat = this.getSeat();
    // The template shows the star under the same condition, a seat with a `user_id`.
    if (!seat?.user_id) return;
    // The opener shows the same seat, so it has to draw as well as the card.
    const redraw = () => {
      this.render();
      this.trigger("changed");
    };
    markHunter(seat, this.options.map.id, redraw, { isOnTop: true });
  }

  private transfer(): void {
    const { map, snuid, hunter } = this.options;
    const name = [hunter.get("first_name"), hunter.get("last_name")].filter(Boolean).join(" ");
    ask(
      "Transfer Map Ownership",
      `${name} will immediately become map owner. You cannot undo this action.`,
      { yes: "Yes", no: "No" },
      () => {
        // Taken from the options the card was opened with, so the question and the action concern
        // the same hunter.
        const fields = { treasure_map_id: map.id, new_owner_sn_user_id: snuid };
        // `transferred` is fired by `reload`, not by `success`: the opener answers it by fetching
        // the map quietly. A success leads to another screen instead, provided that the player is
        // still here.
        actOnMap("transfer", fields, {
          message: "Loading...",
          refusal: "Oops",
          success: ifStillHere(() => goTo("")),
          reload: () => this.trigger("transferred"),
        });
      },
    );
  }
}
