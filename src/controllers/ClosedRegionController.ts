import { openPage, openScreen } from "#controllers/openScreen";
import { Session } from "#core/Session";

/** Stands in for every screen that the game does not have yet. */
export const ClosedRegionController = {
  showClosedRegion(): void {
    const view = async () => new (await import("#views/ClosedRegionView")).ClosedRegionView();
    // Without a player there is no game frame.
    if (Session.hasUser()) openScreen({ title: "Zanderfell", back: true, view });
    else openPage({ view });
  },
};
