import type { PowerTypeModel } from "#models/PowerTypeModel";
import { componentFilter } from "#templates/views/inventory/MessageInventoryComponentFilterView";
import type { Stat } from "#ui/statBar";
import { View } from "#ui/View";

export interface Choices {
  /** Codes of the chosen power types. Empty: all of them. */
  powerTypes: readonly string[];
  /** The number by which the list is sorted, the best first. */
  sortStat: Stat | undefined;
}

interface Options {
  /** The power types to choose from. Absent or empty: nothing in the list has one. */
  powerTypes: readonly PowerTypeModel[];
  chosen: Choices;
  callback: (choices: Choices) => void;
}

/** A power type of which there is no weapon to own. */
const HIDDEN = "prntl";

/**
 * The choices for a list of components: their power types and their order. The list changes only with "Ok".
 */
export class MessageInventoryComponentFilterView extends View {
  private powerTypes: readonly string[];
  private sortStat: Stat | undefined;

  protected override taps = {
    "[data-power]": ({ dataset }: HTMLElement) => this.togglePower(dataset.power),
    "[data-stat]": ({ dataset }: HTMLElement) => {
      this.sortStat = this.sortStat === dataset.stat ? undefined : (dataset.stat as Stat);
      this.render();
    },
    ".clearButton": () => {
      this.powerTypes = [];
      this.sortStat = undefined;
      this.render();
    },
    ".okButton": () => {
      const { powerTypes, sortStat } = this;
      this.close();
      this.options.callback({ powerTypes, sortStat });
    },
  };

  constructor(private readonly options: Options) {
    super("componentFilterView");
    ({ powerTypes: this.powerTypes, sortStat: this.sortStat } = options.chosen);
  }

  protected override content() {
    return componentFilter({
      powerTypes: this.options.powerTypes
        .map(powerType => powerType.attributes)
        .filter(({ type }) => type !== HIDDEN)
        .map(powerType => ({
          ...powerType,
          isChosen: this.powerTypes.includes(powerType.type ?? ""),
        })),
      sortStat: this.sortStat,
    });
  }

  private togglePower(type = ""): void {
    const { powerTypes } = this;
    this.powerTypes = powerTypes.includes(type)
      ? powerTypes.filter(each => each !== type)
      : [...powerTypes, type];
    this.render();
  }
}
