import {
  gateBoard,
  type Wheel,
} from "#templates/views/environment_stat/FloatingIslandsGateBoardView";
import { keepInside } from "#ui/keepInside";
import { showPopup } from "#ui/showPopup";
import { FloatingIslandsLaunchPage } from "#views/environment_stat/FloatingIslandsLaunchPage";
import { ITEMS, QUEST } from "#views/environment_stat/FloatingIslandsUtil";
import type { PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { MessageFloatingIslandsSkyPalaceTravelConfirmView } from "#views/environment_stat/MessageFloatingIslandsSkyPalaceTravelConfirmView";
import { replay, shake } from "#views/environment_stat/shake";
import { closeNames } from "#views/environment_stat/toggleName";

/**
 * Milliseconds: the least time that the wheels turn, the time that a lock needs to close, and that of a
 * warning.
 */
const SPIN = 400;
const LOCK = 100;
const ALERT = 300;

/** Indexes of the wheels for the islands' mods. The first wheel is that of the power types. */
const MOD_WHEELS = [1, 2, 3, 4];

/**
 * The board with five wheels that leads to the Sky Palace. The player locks the wheels that are right, and
 * spins the others.
 */
export class FloatingIslandsGateBoardView extends FloatingIslandsLaunchPage {
  protected override taps = {
    ".cycleButton": () => this.spin(),
    ".lockButton": ({ dataset }: HTMLElement) => this.switchLock(Number(dataset.wheel)),
    ".readyButton": () => this.askToLaunch(),
    ".wheelItem": (item: HTMLElement, tap: Event) => {
      tap.stopPropagation();
      if (!this.isSpinning) this.showName(item);
    },
    ".gateBoardView": () => {
      closeNames(this.element);
      this.tip = undefined;
      this.render();
    },
  };
  private isSpinning = false;
  /** The start of each wheel's strip, which differs from spin to spin. */
  private variants: (number | undefined)[] = [];
  /** Wheels whose lock is being changed on the server, with its new state. */
  private readonly locks = new Map<number, { isLocked: boolean; isDone: Promise<unknown> }>();
  private isAlert = false;
  private tip: { name: string; left: number; top: number } | undefined;

  constructor(options: PlaceOptions) {
    super({ ...options, className: "gateBoardView screen" });
  }

  private get gate() {
    return this.stats.sky_gate_data;
  }

  private get hasFuel(): boolean {
    return this.owned(ITEMS.fuel).quantity >= this.gate.min_num_rocket_fuel;
  }

  private get wheels(): Wheel[] {
    const { power_type: power, island_mod_wheels: mods } = this.gate;
    const wheel = (index: number, value: string | undefined): Wheel => ({
      index,
      value,
      items: index === 0 ? power.possible_values : mods.possible_values,
      isLocked: this.locks.get(index)?.isLocked ?? this.isLocked(index),
      variant: this.variants[index],
    });
    return [wheel(0, power.value), ...MOD_WHEELS.map(index => wheel(index, mods.values[index]))];
  }

  /** As the server has it. */
  private isLocked(index: number): boolean {
    const { power_type, island_mod_wheels } = this.gate;
    return index === 0 ? power_type.is_locked : island_mod_wheels.locked[index] === true;
  }

  protected override content() {
    return gateBoard({
      wheels: this.wheels,
      isSpinning: this.isSpinning,
      canLaunch: this.gate.can_launch && !this.isSpinning,
      isAlert: this.isAlert,
      tip: this.tip,
      owned: this.owned,
      neededFuel: this.gate.min_num_rocket_fuel,
      hasFuel: this.hasFuel,
      cheeses: this.cheeses.render().element,
    });
  }

  private async spin(): Promise<void> {
    if (this.isSpinning) return;
    if (this.owned(ITEMS.scrambler).quantity <= 0) {
      shake(this.element, ".cycler .count");
      return;
    }
    if (this.gate.can_launch) return;
    this.isSpinning = true;
    this.tip = undefined;
    this.variants = this.wheels.map(({ isLocked }) =>
      isLocked ? undefined : Math.floor(Math.random() * 4),
    );
    this.render();
    // A wheel whose lock is still on its way must not turn.
    await Promise.all([...this.locks.values()].map(({ isDone }) => isDone));
    const turned = new Promise<void>(resolve => this.later(SPIN, resolve));
    await this.postActionQuest("reroll_sky_palace", QUEST, {
      message: undefined,
      bag: { [ITEMS.scrambler]: -1 },
    });
    await turned;
    this.isSpinning = false;
    this.render();
  }

  private async switchLock(index: number): Promise<void> {
    if (this.isSpinning || this.locks.has(index)) return;
    const isLocked = !this.isLocked(index);
    const closed = new Promise<void>(resolve => this.later(LOCK, resolve));
    const sent = this.postActionQuest(
      index === 0 ? "toggle_power_type_wheel_lock" : "toggle_gate_wheel_lock",
      QUEST,
      {
        data: { wheel_index: index },
        message: undefined,
        proof: () => this.isLocked(index) === isLocked,
      },
    );
    const isDone = Promise.all([sent, closed]);
    this.locks.set(index, { isLocked, isDone });
    this.render();
    await isDone;
    // The lock now stands as the server says, also after a refusal.
    this.locks.delete(index);
    this.render();
  }

  /** Shows what is missing, or asks whether to take off. */
  private askToLaunch(): void {
    if (this.isSpinning) return;
    replay(this.element.querySelectorAll<HTMLElement>(".notLocked .lockButton"), "redAlert");
    if (!this.hasFuel) {
      this.alert(true);
      this.later(ALERT, () => this.alert(false));
      return;
    }
    if (!this.gate.can_launch) return;
    showPopup(
      new MessageFloatingIslandsSkyPalaceTravelConfirmView({
        ...this.samePlace,
        selected_power_type: this.gate.power_type.power_type_value,
        callback: use_saved_trap_setup => this.launch("launch_vault", { use_saved_trap_setup }),
      }),
    );
  }

  private alert(isAlert: boolean): void {
    this.isAlert = isAlert;
    this.render();
  }

  /** Shows a mod's name above the wheel, whose window would cut it off. */
  private showName(item: HTMLElement): void {
    const board = this.element.querySelector(".console");
    if (!board) return;
    const { left, top, width } = item.getBoundingClientRect();
    const at = board.getBoundingClientRect();
    this.tip = {
      name: item.dataset.name ?? "",
      left: left - at.left + width / 2,
      top: top - at.top,
    };
    this.render();
    keepInside(board.querySelector(".wheelTip"), board);
  }
}
