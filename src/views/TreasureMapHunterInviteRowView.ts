/*
 * A row for a hunter who can be invited to a map. The row doesn't send the invitation itself: it
 * fires `click` with callbacks, and the listener reports the outcome through them. Cancelling and
 * marking a favourite are started from the row directly. Results are written to the hunter's
 * record, from which the row is drawn.
 */
import { markHunter } from "#actions/markHunter";
import { actOnMap, fetchMap } from "#actions/treasureMap";
import { globals } from "#globals";
import { findSeat, type InvitableHunterRecord } from "#models/TreasureMapRecord";
import { answers } from "#ui/answers";
import { ask } from "#ui/ask";
import { View } from "#ui/View";
import { mapHunterRow } from "#views/treasure_map/mapHunterRow";

/** A hunter whom the owner of a map can invite. */
export interface InvitableHunter extends InvitableHunterRecord {
  /** The hunter is on the map already. */
  on_map: boolean;
  /**
   * Goes with the star, the cancellation and the fetch in `reload`, so it must be the map that the
   * invitation is for.
   */
  map_id: number;
}

/**
 * What a listener needs to send the invitation. It has to call `ended`, or the row stays busy.
 */
export interface InviteTap {
  snuid: string;
  name: string;
  /** Runs when the invitation has been sent. */
  callback: () => void;
  /** Runs in every case. */
  ended: () => void;
  /** Shows what has become of the hunter, if the invitation wasn't sent. */
  reload: () => void;
}

export class TreasureMapHunterInviteRowView extends View<{ click: [tap: InviteTap] }> {
  protected override taps = {
    ".inviteButton": this.invite,
    ".cancelButton": this.cancel,
    ".favouriteStar": () => markHunter(this.hunter, this.hunter.map_id, () => this.render()),
  };

  private isBusy = false;

  constructor(private readonly hunter: InvitableHunter) {
    super();
  }

  protected override content() {
    const { is_invited, on_map, environment_id, environment_name } = this.hunter;
    // The name known to the object factory comes first, and the one sent with the record is the
    // fallback. An unknown environment has no icon.
    const place = globals.objectFactory.getEnvironment(environment_id);
    const cancel = { text: "Cancel", class_name: "cancelButton red" };
    const invite = { text: "Invite", class_name: "inviteButton green" };
    // An invitation outweighs a seat: if both flags are set, the row says "Invited" and offers
    // "Cancel". A hunter who is just on the map gets a label and no button.
    return mapHunterRow(
      {
        ...this.hunter,
        place: { name: place?.get("name") ?? environment_name, icon: place?.get("thumbnail") },
      },
      answers({
        given: is_invited ? "Invited" : on_map ? "On Map" : undefined,
        isBusy: this.isBusy,
        buttons: is_invited ? [cancel] : on_map ? [] : [invite],
      }),
    );
  }

  private invite(): void {
    const { sn_user_id: snuid, name } = this.hunter;
    this.show(true);
    // On success the row goes from busy to invited through `callback`, and `ended` then frees its
    // buttons. If nothing was sent, `reload` sets both flags from the map.
    this.trigger("click", {
      snuid,
      name,
      callback: () => {
        this.hunter.is_invited = true;
        this.render();
      },
      ended: () => this.show(false),
      reload: () => this.reload(),
    });
  }

  /** The hunter may have come onto the map meanwhile, or left it. */
  private async reload(): Promise<void> {
    const { hunter } = this;
    // The empty handler keeps a failure silent, and the row then stays as it is.
    const map = await fetchMap(hunter.map_id, { error: () => {} });
    if (!map) return;
    // Both flags are derived from the fetched map, so neither can keep a stale value. A hunter
    // with no seat and no pending entry gets the "Invite" button again.
    hunter.on_map = findSeat(map, hunter.sn_user_id) !== undefined;
    hunter.is_invited = map.pending_hunters.includes(hunter.sn_user_id);
    this.render();
  }

  private show(isBusy: boolean): void {
    this.isBusy = isBusy;
    this.render();
  }

  private cancel(): void {
    const { hunter } = this;
    const { map_id, sn_user_id, name } = hunter;
    const answers = { yes: "Yes", yesClassName: "red medium fluid", no: "No" };
    ask("Cancel Map Invite", `Cancel invite for ${name}?`, answers, () =>
      actOnMap(
        "cancel_invite",
        { treasure_map_id: map_id, sn_user_id },
        {
          message: "Cancelling...",
          refusal: "Oops",
          restriction: "Treasure Maps Unavailable",
          // Known without a fetch, so the flag is changed locally. After a refusal `reload` asks
          // the server instead.
          success: () => {
            hunter.is_invited = false;
            this.render();
          },
          reload: () => this.reload(),
        },
      ),
    );
  }
}
