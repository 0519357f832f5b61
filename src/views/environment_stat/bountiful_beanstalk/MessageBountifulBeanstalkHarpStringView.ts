import type { BountifulBeanstalkLocationStats } from "#models/locationStats/bountiful_beanstalk";
import type { OwnedItem } from "#models/ownedItem";
import { harp } from "#templates/views/environment_stat/bountiful_beanstalk/MessageBountifulBeanstalkHarpStringView";
import { View } from "#ui/View";
import { clamp } from "#utils/MathUtil";
import { pluralize } from "#utils/StringUtil";

/** Milliseconds after the last key until the number is read. */
const TYPING_PAUSE = 200;

/** The choice of harp strings. Each one that is played loudly makes one noise more, and softly one less. */
export class MessageBountifulBeanstalkHarpStringView extends View {
  protected override taps = {
    ".volumeButton": ({ dataset }: HTMLElement) => this.turn(dataset.type === "plus"),
    ".playHarpButton": () => this.play(),
    ".continueButton": () => this.close(),
  };
  protected override inputs = {
    ".noiseSlider": (slider: HTMLElement) =>
      this.set(Number((slider as HTMLInputElement).value) - this.noise),
    ".playStyleInput": (field: HTMLElement) => {
      this.typed = field as HTMLInputElement;
      this.endTyping();
      this.endTyping = this.later(TYPING_PAUSE, () => this.takeIn());
    },
  };
  /** The number of strings: above 0 they are played loudly, below 0 softly. */
  private difference = 0;
  /** The field whose number hasn't been read yet. */
  private typed: HTMLInputElement | undefined;
  private endTyping = () => {};
  private readonly noise: number;
  private readonly most: number;
  private readonly total: number;

  constructor(
    private readonly stats: BountifulBeanstalkLocationStats,
    private readonly strings: OwnedItem,
    private readonly confirm: (difference: number) => void,
  ) {
    super("bountifulBeanstalkHarpStringView");
    this.noise = stats.castle.noise_level;
    this.most = stats.castle.max_noise_level;
    this.total = stats.loot_multipliers.total;
  }

  protected override content() {
    const { difference, noise, most, strings } = this;
    const { castle } = this.stats;
    const count = Math.abs(difference);
    const away = castle.room_length - castle.room_position;
    return harp({
      strings,
      difference,
      softest: -this.bounds[0],
      loudest: this.bounds[1],
      noise,
      projected: noise + difference,
      most,
      total: this.total,
      away: `${away} ${pluralize("hunt", away)}`,
      here: castle.current_room,
      next: castle.next_room,
      canPlay: this.canPlay,
      error:
        difference !== 0 && !this.canPlay
          ? `Using ${count} ${pluralize("Golden Harp String", count)} is not enough to prevent waking the Giant on your next catch!`
          : "",
    });
  }

  /** The least and the most strings that the noise and the player's supply allow. */
  private get bounds(): [least: number, most: number] {
    const { noise, most, strings } = this;
    return [-Math.min(noise, strings.quantity), clamp(most - noise, 0, strings.quantity)];
  }

  /**
   * Whether the choice is allowed. A player who is too loud already has to become so quiet that the next
   * catch doesn't wake the giant.
   */
  private get canPlay(): boolean {
    const { difference, noise, most, total } = this;
    return difference !== 0 && (noise <= most || noise + difference <= most - total - 1);
  }

  private set(difference: number): void {
    this.difference = clamp(Math.trunc(difference) || 0, ...this.bounds);
    this.render();
  }

  /**
   * Changes the noise by as much as a catch makes. The first step down from above the maximum leads below it.
   */
  private turn(isUp: boolean): void {
    const { difference, noise, most, total } = this;
    const isOver = noise + difference > most;
    const step = isUp ? total : isOver ? noise - most + total : total;
    this.set(difference + (isUp ? step : -step));
  }

  private takeIn(): void {
    const { typed } = this;
    this.endTyping();
    this.typed = undefined;
    if (!typed) return;
    const number = Number.parseInt(typed.value, 10) || 0;
    this.set(typed.dataset.type === "minus" ? -number : number);
  }

  private play(): void {
    this.takeIn();
    if (!this.canPlay) return;
    const { difference } = this;
    this.close();
    this.confirm(difference);
  }
}
