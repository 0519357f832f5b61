/*
 * Pages through the slides of the egg game's help: Back and Next change the page and draw it
 * again, Play closes the popup.
 */
import { eggHelp, NUM_PAGES } from "#templates/views/environment_stat/ZurEriroriHelpView";
import { View } from "#ui/View";
import { clamp } from "#utils/MathUtil";

/** The rules of digging for eggs, page by page. */
export class ZurEriroriHelpView extends View {
  protected override taps = {
    ".backButton": () => this.turn(-1),
    ".nextButton": () => this.turn(1),
    ".playButton": () => this.close(),
  };
  private page = 0;

  constructor() {
    super("zurEriroriHelp");
  }

  protected override content() {
    return eggHelp(this.page);
  }

  private turn(pages: 1 | -1): void {
    // Keeps the page within the list: with five slides, Next at 4 stays at 4.
    this.page = clamp(this.page + pages, 0, NUM_PAGES - 1);
    this.render();
  }
}
