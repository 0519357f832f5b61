import { actOnMap } from "#actions/treasureMap";
import { communityMap } from "#templates/views/TreasureMapCommunityMapRowView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";

/** A map whose owner looks for companions. */
export interface CommunityMapListing {
  map_id: number;
  map_name: string;
  thumbnail: string;
  owner_name: string;
  owner_sn_user_id: string;
  num_goals_found: number;
  num_goals_total: number;
  num_hunters_active: number;
  num_hunters_total: number;
  /** The player has asked for a seat on the map. */
  is_requested: boolean;
}

export class TreasureMapCommunityMapRowView extends View<{ click: [tap: unknown] }> {
  protected override taps = {
    ".requestButton": this.onJoinButtonClicked,
    ".cancelButton": this.cancel,
  };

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
    ask("Cancel Map Request", "Cancel this treasure map request?", answers, () =>
      actOnMap(
        "cancel_invite_request",
        { treasure_map_id: map.map_id },
        {
          message: "Canceling request...",
          refusal: "Oops",
          success: () => {
            map.is_requested = false;
            this.render();
          },
        },
      ),
    );
  }
}
