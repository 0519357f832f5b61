import { html } from "lit-html";
import { arm, disarm } from "#actions/arm";
import type { MessageBoxButton } from "#core/Dispatcher";
import { closeThen } from "#core/screen/showBox";
import { globals } from "#globals";
import type { Corruptible } from "#models/locationStats/desert";
import type { PowerTypeModel } from "#models/PowerTypeModel";
import {
  type Charm,
  type DesertPage,
  desertPage,
  steps,
} from "#templates/views/environment_stat/LivingGardenBaseView";
import { showItem } from "#ui/itemBox";
import { link } from "#utils/link";
import { markup } from "#utils/markup";
import {
  HeadsUpDisplayView,
  type PlaceOptions,
  type Tip,
} from "#views/environment_stat/HeadsUpDisplayView";

type PowerType = (typeof PowerTypeModel.POWER_TYPES)[keyof typeof PowerTypeModel.POWER_TYPES];

const POWERS: Partial<Record<PowerType, string>> = {
  hdr: "Hydro",
  arcn: "Arcane",
  shdw: "Shadow",
};

/** Cheeses that are also sold in packs of four. */
const FOUR_PACKS: Record<string, string | undefined> = {
  dewthief_camembert_cheese: "dewthief_camembert_4_convertible",
  duskshade_camembert_cheese: "duskshade_camembert_4_convertible",
  graveblossom_camembert_cheese: "graveblossom_camembert_4_convertible",
  lunaria_camembert_cheese: "lunaria_camembert_4_convertible",
};

const ESSENCES = [..."abcdefghi"].map(letter => `essence_${letter}_crafting_item`);

/** Names that are bold where a charm's description first has them. */
const CURSES = ["Fear Curse", "Mist Curse", "Darkness Curse"];

/**
 * Base class of the garden, the lost city and the dunes, which share the steps from one cheese to the next,
 * and the essences.
 */
export abstract class LivingGardenBaseView<
  Stats extends Corruptible,
> extends HeadsUpDisplayView<Stats> {
  /** The warning about a charm that is armed, or isn't, at the wrong time. */
  protected abstract readonly charmWarning: string;
  protected abstract readonly tips: Record<string, Tip | undefined>;

  constructor(options: PlaceOptions) {
    super({ ...options, className: `${options.className ?? ""} livingGardenBaseView` });
    this.addTaps({
      ".armingButton": ({ classList, dataset }) =>
        this.offer(dataset.type ?? "", classList.contains("warn")),
      ".purchase": ({ dataset }) => this.offerToBuy(dataset.type ?? ""),
      ".collect": () =>
        this.showTip(
          this.getTip(this.stats.is_corrupted ? "help_collect_corrupted" : "help_collect"),
        ),
    });
  }

  protected override getTip(name: string): Tip | undefined {
    return this.tips[name];
  }

  /** The page of a place that needs a trap of this power type. */
  protected page(power: PowerType, { baitWarning, ...page }: Omit<DesertPage, "missingPower">) {
    const isFit = this.model.getTrap().getPowerType() === power;
    return desertPage({
      ...page,
      baitWarning: this.armed("bait") && baitWarning,
      missingPower: isFit ? undefined : POWERS[power],
      essences: ESSENCES.map(this.owned),
      hasRiftDetector: this.owned("rift_detector_map_piece").quantity > 0,
    });
  }

  /** `isWanted`: whether the charm has to be armed now. Undefined: the player may choose. */
  protected charm(type: string, isWanted?: boolean): Charm {
    const item = this.owned(type);
    return { ...item, isWrong: isWanted !== undefined && isWanted !== item.isArmed };
  }

  protected isBait(...types: string[]): boolean {
    return types.includes(this.armed("bait")?.type ?? "");
  }

  /** The last step: back to the garden, where the loot becomes a cheese. */
  protected returnTo(garden: string) {
    return steps.travel(
      globals.objectFactory.getEnvironment("desert_oasis"),
      "Return",
      html`Return to the <b>${garden}</b> with <b>both</b> items!`,
    );
  }

  private offer(type: string, isWrong: boolean): void {
    const item = this.owned(type);
    if (item.id === undefined) return;
    const { id, isArmed } = item;
    const pack = this.packOf(type);
    const size = pack ? "small" : "medium";
    const description = globals.objectFactory.getItem(type)?.get("description") ?? "";
    showItem(item, {
      text: isWrong
        ? this.charmWarning
        : markup(CURSES.reduce((text, curse) => text.replace(curse, "<b>$&</b>"), description)),
      extraButtons: [
        {
          buttonText: isArmed ? "Disarm" : "Arm",
          buttonClassName: `${isArmed ? "red" : "green"} ${size} fluid`,
          buttonCallback: closeThen(() => (isArmed ? disarm : arm)(id, { ended: this.redraw })),
        },
        ...(pack ? [pack] : []),
      ],
      buttonText: "Buy",
      buttonClassName: `gold ${size} fluid`,
      buttonHref: link`#/shops/trinket/${id}`,
    });
  }

  private offerToBuy(type: string): void {
    const item = this.owned(type);
    const pack = this.packOf(type);
    showItem(item, {
      extraButtons: pack && [pack],
      buttonText: "Buy",
      buttonClassName: "gold small fluid",
      buttonHref: link`#/shops/bait/${item.id}`,
    });
  }

  private packOf(type: string): MessageBoxButton | undefined {
    const { id } = this.owned(FOUR_PACKS[type] ?? "");
    return id === undefined
      ? undefined
      : {
          buttonText: "Buy 4-Pack",
          buttonClassName: "gold small fluid",
          buttonHref: link`#/shops/bait/${id}`,
        };
  }
}
