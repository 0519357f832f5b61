import type { PowerTypeModel } from "#models/PowerTypeModel";
import { componentFilter } from "#templates/views/inventory/MessageInventoryComponentFilterView";
import type { Stat } from "#ui/statBar";
import { View } from "#ui/View";

export interface Choices {
  /** Their codes. None: all of them. */
  powerTypes: readonly string[];
  /** The best come first. */
  sortStat: Stat | undefined;
}

interface Options {
  /** Absent or empty: the list has only things that are of no power type. */
  powerTypes: readonly PowerTypeModel[];
  chosen: Choices;
  callback: (choices: Choices) => void;
}

/** No weapon that one can own is of this type. */
const HIDDEN = "prntl";

/** Which components a list shows, and in which order. Only "Ok" tells the list. */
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
