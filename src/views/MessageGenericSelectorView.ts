import { type SelectorRow, selector } from "#templates/views/MessageGenericSelectorView";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";

interface SelectorOptions {
  /** Default "Select an item". */
  title?: Content;
  items: readonly SelectorRow[];
  /** The text of a button below the list, which picks none. */
  buttonText?: string;
  /** Gets the index of the picked row in `items`; undefined from the button. */
  callback?: (index?: number) => void;
}

/** A list to pick from. Show it with `showPopup`. */
export class MessageGenericSelectorView extends View {
  protected override taps = {
    ".clickToSelect": (row: HTMLElement) => this.pick(Number(row.dataset.index)),
    ".clickToDeSelect": () => this.pick(),
  };

  constructor(private readonly options: SelectorOptions) {
    super("genericSelectorView");
  }

  protected override content() {
    return selector(this.options);
  }

  private pick(index?: number): void {
    this.options.callback?.(index);
    this.close();
  }
}
