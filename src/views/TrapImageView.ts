import { TrapModel } from "#models/TrapModel";
import { trapImage } from "#templates/views/TrapImageView";
import { View } from "#ui/View";

interface Options {
  model: TrapModel;
  /** The width in pixels of a page that is 320 wide, like all numbers here. */
  trapImageWidth: number;
  leftOffset?: number;
  topOffset?: number;
  /** Marks a trap with a part from a limited edition. */
  showLimitedEdition?: boolean;
}

/** The armed trap in layers. It is drawn again when one of them changes. */
export class TrapImageView extends View {
  constructor(private readonly options: Options) {
    super("trapImageView");
    this.element.style.width = `${options.trapImageWidth / 10}rem`;
    this.listenTo(options.model, "change:image_transparent", this.redraw);
    this.listenTo(options.model, "change:weapon_id", this.redraw);
    this.listenTo(options.model, "change:base_id", this.redraw);
  }

  protected override content() {
    const { model, trapImageWidth: width, leftOffset = 0, topOffset = 0 } = this.options;
    const layers = model.get("image_transparent");
    const scale = width / TrapModel.TRAP_IMAGE_WIDTH;
    // A larger weapon keeps its place: base and bait shrink towards its lower right.
    const growth = layers.weapon_image_size - 1;
    const third = Math.floor((width / 3) * growth);
    const right = Math.round(width * growth - third);
    const down = Math.round(width * growth);
    return trapImage({
      weapon: { image: layers.weapon, size: width, top: topOffset, left: leftOffset },
      base: {
        image: layers.base,
        size: Math.round(width - third - right),
        top: topOffset + down,
        left: leftOffset + right,
      },
      bait: {
        image: layers.bait,
        right: Math.round(scale * layers.bait_xoff),
        down: Math.round(scale * layers.bait_yoff),
      },
      hasShield: this.options.showLimitedEdition === true && this.isLimitedEdition(),
    });
  }

  private isLimitedEdition(): boolean {
    const { model } = this.options;
    return [model.getWeapon(), model.getBase()].some(item => item?.isLimitedEdition());
  }
}
