/*
 * Turns an item's attributes into boxes for statBar(). STATS gives each stat its label and format,
 * and statBox() joins these with the item's value. The size and the item's classification only
 * become class names.
 */
import { type StatBox, statBar } from "#templates/views/ComponentStatBarView";
import type { Content } from "#ui/markup";
import { View } from "#ui/View";
import { numberFormat, toPercent } from "#utils/MathUtil";

/**
 * The order of the keys is the order of the boxes when no stats are given. "satisfies" checks the
 * entries but keeps the exact keys, from which Stat is made.
 */
const STATS = {
  power: { label: "Power", format: numberFormat },
  power_bonus: { label: "Power Bonus", format: percent },
  luck: { label: "Luck", format: numberFormat },
  attraction_bonus: { label: "Attraction Bonus", format: percent },
  cheese_effect: { label: "Cheese Effect", format: String },
} satisfies Record<string, { label: string; format: (value: number) => string }>;

export type Stat = keyof typeof STATS;

export interface StatBarOptions {
  /** The catalogue's item. */
  model: {
    readonly attributes: { classification?: string } & { readonly [Key in Stat]?: unknown };
  };
  /** Default: all. */
  stats?: readonly Stat[];
  /** Default `SIZE_LARGE`. */
  size?: number;
  title?: Content;
}

/** What a part of the trap is good for. */
export class ComponentStatBarView extends View {
  static readonly SIZE_SMALL = 1;
  static readonly SIZE_LARGE = 2;

  constructor(private readonly options: StatBarOptions) {
    // Any size other than SIZE_SMALL, or none, gives "large".
    const size = options.size === ComponentStatBarView.SIZE_SMALL ? "small" : "large";
    super(`componentStatBarView ${size} ${options.model.attributes.classification ?? ""}`);
  }

  protected override content() {
    const { stats = Object.keys(STATS) as Stat[], title } = this.options;
    return statBar({ title, boxes: stats.map(stat => this.statBox(stat)) });
  }

  private statBox(stat: Stat): StatBox {
    // Only a number is formatted. Text is shown as it is and a missing value as an empty string;
    // neither disables the box, which only the number 0 does.
    const value = this.options.model.attributes[stat];
    return {
      stat,
      label: STATS[stat].label,
      value: typeof value === "number" ? STATS[stat].format(value) : String(value ?? ""),
      isDisabled: value === 0,
    };
  }
}

/**
 * A function declaration, so that STATS can already use it further up.
 */
function percent(fraction: number): string {
  return `${toPercent(fraction)}%`;
}
