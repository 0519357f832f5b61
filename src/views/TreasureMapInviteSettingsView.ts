/*
 * Lets a map's owner edit the invite mode and the listing on a draft, and saves both in one
 * request. The taps change only the view's own fields and render again. The model takes the new
 * values after the server has accepted them, so Cancel has nothing to undo.
 */
import { actOnMap } from "#actions/treasureMap";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";
import { mapSettings } from "#templates/views/TreasureMapInviteSettingsView";
import { View } from "#ui/View";

/** The mode in which nobody can ask for a seat, so that the map can't be listed. */
const CLOSED = "closed";

/** The settings for the owner of a map: who may join, and whether others find the map in the list. */
export class TreasureMapInviteSettingsView extends View<{ saved: []; failed: [] }> {
  protected override taps = {
    ".modeRow": this.selectSetting,
    ".listedSwitch": this.onToggleSwitchClicked,
    ".cancelButton": () => this.close(),
    ".saveButton": this.saveSettings,
  };

  private readonly model: TreasureMapRecord;
  private mode: string;
  private isListed: boolean;
  private canList: boolean;

  constructor({ model }: { model: TreasureMapRecord }) {
    super("treasureMapInviteSettingsView");
    this.model = model;
    this.mode = model.invite_mode;
    this.isListed = model.is_listed;
    // A map that is listed already keeps a working switch whatever its mode, so that its owner can
    // take it off the list.
    this.canList = this.isListed || this.mode !== CLOSED;
  }

  protected override content() {
    const { model, mode, isListed, canList } = this;
    return mapSettings({ model, mode, isListed, canList });
  }

  private selectSetting({ dataset }: HTMLElement): void {
    this.mode = dataset.mode ?? "";
    this.canList = this.mode !== CLOSED;
    // Closing the map also unlists it, and choosing another mode afterwards doesn't bring the
    // listing back: listed, then "closed", then an open mode ends as unlisted with the switch
    // enabled.
    if (!this.canList) this.isListed = false;
    this.render();
  }

  private onToggleSwitchClicked(): void {
    this.isListed = !this.isListed;
    this.render();
  }

  private saveSettings(): void {
    // These constants make the success callback write exactly the values that were sent.
    const { model, mode, isListed } = this;
    this.close();
    actOnMap(
      "save_map_settings",
      { treasure_map_id: model.id, invite_mode: mode, listing_state: isListed },
      {
        message: "Saving...",
        refusal: "Oops",
        refusalText: "Try again later",
        // The model changes before "saved" is triggered, so listeners already read the new
        // settings.
        success: () => {
          model.invite_mode = mode;
          model.is_listed = isListed;
          this.trigger("saved");
        },
        reload: () => this.trigger("failed"),
      },
    );
  }
}
