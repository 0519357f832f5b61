/*
 * Draws one hunter's request to join a map and sends the owner's choice to the server. A tap on
 * Accept or Decline runs answer(), which leads to show() on success and to explain() on a refusal.
 * The final outcome is kept as text in the request object, and the next render puts that text
 * where the buttons were.
 */
import { markHunter } from "#actions/markHunter";
import { actOnMap, fetchMap } from "#actions/treasureMap";
import { showBox } from "#core/screen/showBox";
import { findSeat, type MapJoinRequest } from "#models/TreasureMapRecord";
import { answers } from "#ui/answers";
import { View } from "#ui/View";
import { mapHunterRow } from "#views/treasure_map/mapHunterRow";

/** A hunter who has asked for a seat on the player's map. */
interface JoinRequest extends MapJoinRequest {
  sn_user_id: string;
  map_id: number;
  /** The answer of the map's owner, or what has become of the request without one. */
  answer?: string;
}

export class TreasureMapHunterRequestRowView extends View<{ click: [tap: unknown] }> {
  protected override taps = {
    ".acceptButton": () =>
      this.answer(
        "accept_invite_request",
        "Accepting...",
        "Accepted",
        "This user is currently on another map.",
      ),
    ".declineButton": () =>
      this.answer("decline_invite_request", "Declining...", "Declined", "Try again later"),
    ".favouriteStar": () => markHunter(this.request, this.request.map_id, () => this.render()),
  };

  constructor(private readonly request: JoinRequest) {
    super();
  }

  protected override content() {
    // Any non-empty answer removes both buttons. Every text but "Accepted" counts as a no, so
    // "Declined" and "Withdrawn" are drawn alike.
    const { environment_name, environment_icon, answer } = this.request;
    return mapHunterRow(
      { ...this.request, place: { name: environment_name, icon: environment_icon } },
      answers({
        given: answer,
        isNo: answer !== "Accepted",
        buttons: answer
          ? []
          : [
              { text: "Decline", class_name: "declineButton red" },
              { text: "Accept", class_name: "acceptButton green" },
            ],
      }),
    );
  }

  private answer(
    action: "accept_invite_request" | "decline_invite_request",
    message: string,
    answer: string,
    refusalText: string,
  ): void {
    const { map_id, sn_user_id } = this.request;
    actOnMap(
      action,
      { treasure_map_id: map_id, sn_user_id },
      {
        message,
        // A refusal alone doesn't tell what became of the request, so the map is fetched again
        // before anything is shown.
        refused: () => this.explain(refusalText),
        restriction: "Treasure Map Unavailable",
        success: () => this.show(answer),
      },
    );
  }

  /** Shows why the server refuses the answer: mostly because the hunter doesn't ask any more. */
  private async explain(refusalText: string): Promise<void> {
    const { map_id, sn_user_id } = this.request;
    const map = await fetchMap(map_id, { message: "Loading...", is_recoverable: true });
    // Without a map nothing is known: the row stays as it is, with its buttons, and the owner can
    // tap again.
    if (!map) return;
    // The seat is checked first, and it decides even after a tap on Decline: a hunter who already
    // sits on the map shows as "Accepted". Only a request that is still open gets the refusal
    // text, and its buttons stay.
    if (findSeat(map, sn_user_id)) this.show("Accepted");
    else if (Object.hasOwn(map.requested_hunters, sn_user_id)) showBox("Oops", refusalText);
    else this.show("Withdrawn");
  }

  private show(answer: string): void {
    this.request.answer = answer;
    this.render();
  }
}
