import { getFlame } from "#actions/lunarLantern";
import { Dispatcher } from "#core/Dispatcher";
import { lunarNewYearOf } from "#models/events/lunarNewYear";
import { ownedItem } from "#models/ownedItem";
import { getStart, readTrack, WINDOW } from "#models/places/lanternTrack";
import type { UserModel } from "#models/UserModel";
import { lanternTrack } from "#templates/views/LanternTrackView";
import { pixelSize } from "#ui/pixelSize";
import { View } from "#ui/View";

interface Options {
  model: UserModel;
  /** The track can be scrolled from end to end. Otherwise the part with the lantern is shown. */
  isWhole?: boolean;
}

/** The lantern's way up: rows to the right and to the left, each with something at its end. */
export class LanternTrackView extends View {
  constructor(private readonly options: Options) {
    super(`lanternTrackView ${options.isWhole ? "whole" : ""}`);
    // With a place in the tab order, the track can be scrolled by the arrow keys.
    if (options.isWhole) this.element.tabIndex = 0;
    // Whether the player has read how the last hunt went: only then the lantern moves, so that they see it
    // rise.
    let isTold = true;
    this.listenTo(Dispatcher, "ui.hornResultOverlayOpened", () => {
      isTold = false;
    });
    this.listenTo(Dispatcher, "ui.hornResultOverlayClosed", () => {
      isTold = true;
      this.redraw();
    });
    this.listenTo(options.model, "change:event_data", () => {
      if (isTold) this.redraw();
    });
  }

  protected override content() {
    const { model, isWhole } = this.options;
    const event = lunarNewYearOf(model);
    return (
      event &&
      lanternTrack({
        ...readTrack(event),
        start: isWhole ? 0 : getStart(event, WINDOW.page),
        flame: getFlame(model),
        findItem: type => ownedItem(model, type),
      })
    );
  }

  protected override onDOM(): void {
    const event = lunarNewYearOf(this.options.model);
    if (!event || !this.options.isWhole) return;
    this.element.scrollTop = getStart(event, WINDOW.popup) * pixelSize();
  }
}
