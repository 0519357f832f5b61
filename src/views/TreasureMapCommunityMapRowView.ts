/*
 * A row for a map that the player can ask to join. Tapping sends or cancels the request, and the
 * outcome is written to the listing itself, so other rows that share the listing object find it
 * there when drawn.
 */
import { actOnMap, cancelRequest } from "#actions/treasureMap";
import { showReason } from "#core/screen/showBox";
import type { CommunityMapListing } from "#models/TreasureMapRecord";
import { communityMap } from "#templates/views/TreasureMapCommunityMapRowView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";

export class TreasureMapCommunityMapRowView extends View<{ click: [tap: unknown] }> {
  protected override taps = {
    ".requestButton": this.onJoinButtonClicked,
    ".cancelButton": this.cancel,
  };

  /**
   * Set while a request for a seat is under way; cancelling doesn't use it.
   */
  private isBusy = false;

  constructor(private readonly map: CommunityMapListing) {
    super();
  }

  protected override content() {
    return communityMap(this.map, this.isBusy);
  }

  private onJoinButtonClicked(): void {
    const { map } = this;
    this.isBusy = true;
    this.render();
    actOnMap(
      "request_invite",
      { treasure_map_id: map.map_id },
      {
        refusal: "Oops",
        // Marks the listing but leaves the row busy. `ended` is what clears that, so both
        // callbacks are needed.
        success: () => {
          map.is_requested = true;
          this.render();
        },
        ended: () => {
          this.isBusy = false;
          this.render();
        },
      },
    );
  }

  private cancel(): void {
    const { map } = this;
    const answers = { yes: "Yes", yesClassName: "red medium fluid", no: "No" };
    // Shared by success and refusal: a refused cancellation also counts as no request left, so the
    // row offers "Request" again.
    const end = () => {
      map.is_requested = false;
      this.render();
    };
    ask("Cancel Map Request", "Cancel this treasure map request?", answers, () =>
      cancelRequest(map.map_id, {
        message: "Canceling request...",
        success: end,
        // The row is put right before the reason is shown. `||` also replaces an empty reason with
        // the standard text.
        refused: reason => {
          end();
          showReason("Oops", reason || "You have already cancelled this request.");
        },
      }),
    );
  }
}
