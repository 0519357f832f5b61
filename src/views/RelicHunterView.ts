import { relicHunter } from "#templates/views/RelicHunterView";
import { View } from "#ui/View";

/** The relic hunter, a mouse with scroll cases, and where she was seen last. */
export class RelicHunterView extends View {
  constructor(private readonly options: { relicHunterHint: string | undefined }) {
    super("screen");
  }

  protected override content() {
    return relicHunter(
      "The Relic Hunter mouse drops scroll cases, however, it moves around the Kingdom! If you have Ancient Relics in your inventory and are in the right spot, you may just attract this elusive mouse!",
      this.options.relicHunterHint,
    );
  }
}
