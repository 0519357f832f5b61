/*
 * Shows the library assignment that the player is working on and lets the player abandon it. The
 * assignment isn't kept in a field: it is read from the player's model at each use, so the drawing
 * and the check after abandoning rest on the same data. A change of that data redraws the page.
 * After abandoning, the player is taken to a page that suits the present place, with a message
 * there.
 */
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { readCrystalLibraryProgress } from "#models/locationStats/zugzwang_library";
import type { UserModel } from "#models/UserModel";
import { crystalLibraryProgress } from "#templates/views/environment_stat/CrystalLibraryProgressView";
import { link } from "#utils/link";
import { confirmAction } from "#utils/NativeUIUtil";
import { HeadsUpDisplayView, noRecord } from "#views/environment_stat/HeadsUpDisplayView";

const LIBRARY = "zugzwang_library";

/** The present assignment of the library, which goes with the player to every place. */
export class CrystalLibraryProgressView extends HeadsUpDisplayView {
  protected override readStats = noRecord;
  protected override taps = {
    ".abandonButton": () =>
      confirmAction({
        title: "Abandon Assignment",
        message:
          "Are you sure you want to abandon this assignment? A new assignment will not be available for one hour if you abandon this one.",
        confirm_btn_text: "Yes",
        callback: () => this.abandon(),
      }),
  };

  constructor(model: UserModel) {
    super({ model, environment_type: "crystalLibraryProgress" });
  }

  /**
   * The event must name the same field that `assignment` reads, or the page would miss its
   * changes.
   */
  protected override begin(): void {
    this.listenTo(this.model, "change:crystal_library_progress", this.redraw);
  }

  protected override content() {
    return crystalLibraryProgress(this.assignment);
  }

  /**
   * The record may hold several entries, but only the first is used. An empty record gives
   * undefined, which the template draws as a completed quest.
   */
  private get assignment() {
    return Object.values(
      this.model.read("crystal_library_progress", readCrystalLibraryProgress),
    )[0];
  }

  private abandon(): void {
    this.postActionQuest("abandon", LIBRARY, {
      message: "Abandoning...",
      // The action counts as done once the player's model holds no assignment.
      proof: () => !this.assignment,
      success: () => {
        // A player who closed the page while the request ran isn't pulled away from where they are
        // now.
        if (this.isClosed) return;
        // Decides both the page and the message: in the library a plain note is enough, while
        // elsewhere the camp opens with a button to travel back.
        const isThere = this.model.getPlaceType() === LIBRARY;
        goTo(isThere ? "tasks/page/hud" : "camp", {
          opened: isThere ? showAbandoned : showWayBack,
        });
      },
    });
  }
}

const showAbandoned = (): void =>
  showBox("Abandoned Quest", "Successfully Abandoned Quest!", { showCloseButton: true });

function showWayBack(): void {
  const library = globals.objectFactory.getEnvironment(LIBRARY)?.get("environment_id");
  showBox(
    "Abandoned Quest",
    "Successfully Abandoned Quest! Go travel back to the Crystal Library and pick up another Assignment!",
    { showCloseButton: true, buttonText: "Travel", buttonHref: link`#/map/${library}` },
  );
}
