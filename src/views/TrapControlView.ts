import { TrapModel, type TrapSlot } from "#models/TrapModel";
import type { UserModel } from "#models/UserModel";
import type { TrapRecord } from "#models/UserRecord";
import { type Part, trapControl } from "#templates/views/TrapControlView";
import { View } from "#ui/View";
import { TrapImageView } from "#views/TrapImageView";

interface Options {
  model: UserModel;
  /** The trap as it was before the change that the page is to show. */
  switching?: Partial<TrapRecord>;
  /** Milliseconds before its parts change. */
  extraDelay?: number;
}

const SLOTS: TrapSlot[] = ["weapon", "base", "skin", "bait", "trinket"];

/** The armed trap, and the way to everything that changes it. */
export class TrapControlView extends View {
  private readonly trapImage: HTMLElement;
  private readonly before: TrapModel;

  constructor(private readonly options: Options) {
    super("screen trapControlView");
    const trap = options.model.getTrap();
    this.before = new TrapModel(options.switching ?? trap.attributes);
    this.trapImage = this.addChild(
      new TrapImageView({ model: trap, trapImageWidth: 172, showLimitedEdition: true }),
    ).render().element;
    this.element.style.setProperty("--delay", `${options.extraDelay ?? 0}ms`);
    this.listenTo(trap, "change", this.redraw);
    this.listenTo(options.model.getInventory(), "update", this.redraw);
  }

  protected override content() {
    return trapControl({ trapImage: this.trapImage, parts: SLOTS.map(slot => this.getPart(slot)) });
  }

  private getPart(slot: TrapSlot): Part {
    const item = this.options.model.getTrap().getPart(slot);
    const old = this.before.getPart(slot);
    return {
      slot,
      item: item?.attributes,
      ...(old !== item && { old: old?.attributes ?? {} }),
    };
  }
}
