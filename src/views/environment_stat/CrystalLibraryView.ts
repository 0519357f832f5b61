/*
 * Offers the library's assignments and starts the one that the player picks and confirms. Its type
 * travels from the button's data attribute through the question to the server, and a successful
 * start opens the page of the running assignment.
 */
import { goTo } from "#core/screen/goTo";
import {
  type CrystalLibraryLocationStats,
  readCrystalLibrary,
} from "#models/locationStats/zugzwang_library";
import { crystalLibrary } from "#templates/views/environment_stat/CrystalLibraryView";
import { confirmAction } from "#utils/NativeUIUtil";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

/** The library, which hands out assignments. */
export class CrystalLibraryView extends HeadsUpDisplayView<CrystalLibraryLocationStats> {
  protected override readStats = readCrystalLibrary;
  protected override taps = {
    ".startButton": ({ dataset }: HTMLElement) =>
      confirmAction({
        title: "Start Assignment",
        message: "Are you sure you want to start this assignment?",
        confirm_btn_text: "Yes",
        callback: () => this.start(dataset.type),
      }),
  };

  /** The list isn't redrawn, so that it stays as it was when the player came in. */
  protected override readonly follows = [];

  protected override content() {
    const { quests, resources } = this.stats.list;
    // Without an entry for library points the count is shown as 0.
    return crystalLibrary(quests, resources.library_point_collectible?.quantity ?? 0);
  }

  private start(quest_type: string | undefined): void {
    this.postActionQuest("start", "zugzwang_library", {
      data: { quest_type },
      message: "Starting...",
      // The page changes only if the library is still open; a player who left during the request
      // stays where they went.
      success: () => {
        if (!this.isClosed) goTo("tasks/page/crystalLibrary");
      },
    });
  }
}
