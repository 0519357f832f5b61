import type { FloatingIslandsBoardCell } from "#models/locationStats/floating_islands";
import {
  adventureBoard,
  type Line,
  lines,
} from "#templates/views/environment_stat/FloatingIslandsAdventureBoardView";
import { showPopup } from "#ui/showPopup";
import { FloatingIslandsLaunchPage } from "#views/environment_stat/FloatingIslandsLaunchPage";
import { ITEMS, QUEST } from "#views/environment_stat/FloatingIslandsUtil";
import type { PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { MessageFloatingIslandsTravelConfirmView } from "#views/environment_stat/MessageFloatingIslandsTravelConfirmView";
import { shake } from "#views/environment_stat/shake";
import { closeNames, toggleName } from "#views/environment_stat/toggleName";

/** Milliseconds in which the board disappears, and again in which it appears. */
const SPIN = 400;

type Board = FloatingIslandsBoardCell[][];

/**
 * The board of islands within reach: the player chooses a line of it, which becomes the island to which the
 * airship flies.
 */
export class FloatingIslandsAdventureBoardView extends FloatingIslandsLaunchPage {
  protected override taps = {
    ".lineButton": ({ dataset }: HTMLElement, tap: Event) => {
      tap.stopPropagation();
      this.choose(lines.find(({ code }) => code === dataset.code));
    },
    ".adventureBoardCell": (cell: HTMLElement, tap: Event) => {
      tap.stopPropagation();
      if (!this.spin) toggleName(this.element, cell);
    },
    ".cycleButton": () => this.reroll(),
    ".readyButton": () => this.askToLaunch(),
    ".adventureBoardView": () => closeNames(this.element),
  };
  private chosen: Line | undefined;
  private spin: "" | "spinOut" | "spinIn" = "";
  /** The board that is shown while it spins: the reply may come before it has disappeared. */
  private oldBoard: Board | undefined;

  constructor(options: PlaceOptions) {
    super({ ...options, className: "adventureBoardView screen" });
  }

  protected override content() {
    return adventureBoard({
      board: this.board,
      chosen: this.chosen,
      spin: this.spin,
      isHigh: this.stats.hunting_site_atts.is_high_altitude,
      owned: this.owned,
      cheeses: this.cheeses.render().element,
    });
  }

  private get board(): Board {
    return this.oldBoard ?? this.stats.board_grid_data;
  }

  private choose(line: Line | undefined): void {
    // A line can be chosen again as soon as the new board comes.
    if (this.spin === "spinOut") return;
    this.chosen = line === this.chosen ? undefined : line;
    this.render();
  }

  private async reroll(): Promise<void> {
    if (this.owned(ITEMS.scrambler).quantity <= 0) {
      shake(this.element, ".cycler .count");
      return;
    }
    closeNames(this.element);
    this.chosen = undefined;
    this.oldBoard = this.board;
    this.turn("spinOut");
    const gone = new Promise<void>(resolve => this.later(SPIN, resolve));
    await this.postActionQuest("reroll", QUEST, {
      message: undefined,
      bag: { [ITEMS.scrambler]: -1 },
    });
    await gone;
    // The board comes back as it is now, also after a refusal.
    this.oldBoard = undefined;
    this.turn("spinIn");
    this.later(SPIN, () => this.turn(""));
  }

  private turn(spin: typeof this.spin): void {
    this.spin = spin;
    this.render();
  }

  private askToLaunch(): void {
    const { chosen } = this;
    if (!chosen) return;
    showPopup(
      new MessageFloatingIslandsTravelConfirmView({
        ...this.samePlace,
        selected_island_mods: chosen.cellsOf(this.board),
        selected_island_name: chosen.name,
        selected_power_type: chosen.code,
        callback: use_saved_trap_setup =>
          this.launch("launch", { power_type: chosen.code, use_saved_trap_setup }),
      }),
    );
  }
}
