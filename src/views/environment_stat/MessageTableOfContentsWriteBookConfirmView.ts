/*
 * Keeps the player's choices for the next book while the popup is open and passes them on at the
 * end. The three fields start from the location's record; a tap on a cheese, the fuel or a bait
 * setting changes one of them and renders again. The ready button closes the popup and gives all
 * three to the confirm callback, so until then the choices stay within this view.
 */
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import {
  readTableOfContents,
  type TableOfContentsLocationStats,
} from "#models/locationStats/table_of_contents";
import { ownedItem } from "#models/ownedItem";
import { FOREST, FUEL } from "#models/places/folkloreForest";
import type { UserModel } from "#models/UserModel";
import { writeBook } from "#templates/views/environment_stat/MessageTableOfContentsWriteBookConfirmView";
import { View } from "#ui/View";

/** Asks which cheese and fuel to use for the next book. */
export class MessageTableOfContentsWriteBookConfirmView extends View {
  protected override taps = {
    ".cheeseOption": ({ dataset }: HTMLElement) => {
      this.cheese = dataset.type ?? "";
      this.render();
    },
    ".writingConfirmFuel": () => {
      this.isBurning = !this.isBurning;
      this.render();
    },
    ".baitSettingOption": ({ dataset }: HTMLElement) => {
      this.setting = dataset.preference as BaitSetting;
      this.render();
    },
    ".writingConfirmButton": () => {
      this.close();
      this.confirm(this.cheese, this.isBurning, this.setting);
    },
  };
  private cheese: string;
  private isBurning: boolean;
  private setting: BaitSetting;

  constructor(
    private readonly model: UserModel,
    private readonly confirm: (cheese: string, isBurning: boolean, setting: BaitSetting) => void,
  ) {
    super("tableOfContentsWriteBookConfirmView");
    // This has to come after super, because the stats getter needs this.model, which is assigned
    // only once super has returned.
    const { bait, is_fuel_enabled, bait_disarm_preference } = this.stats;
    this.cheese = bait;
    this.isBurning = is_fuel_enabled;
    this.setting = bait_disarm_preference;
  }

  private get stats(): TableOfContentsLocationStats {
    return this.model.read("location_stats", readTableOfContents);
  }

  /**
   * The word ranges follow the fuel switch without asking the server. If the record was made with
   * the fuel off and says 500 to 1000, igniting doubles that to 1000 to 2000; if it was made with
   * the fuel on, putting it out halves it.
   */
  protected override content() {
    const { standard_bait_choice, bait_word_range, is_fuel_enabled } = this.stats;
    // The record's ranges are those with the present state of the fuel.
    const times = this.isBurning === is_fuel_enabled ? 1 : this.isBurning ? 2 : 0.5;
    const options = [
      [standard_bait_choice, bait_word_range.misc_bait] as const,
      ...FOREST.table_of_contents.cheeses.map(type => [type, bait_word_range[type]] as const),
    ];
    // A cheese without a recorded range gets 0 to 0 instead of failing.
    return writeBook({
      cheeses: options.map(([type, { min, max } = { min: 0, max: 0 }]) => ({
        ...ownedItem(this.model, type),
        min: min * times,
        max: max * times,
      })),
      cheese: this.cheese,
      fuel: ownedItem(this.model, FUEL),
      isBurning: this.isBurning,
      setting: this.setting,
    });
  }
}
