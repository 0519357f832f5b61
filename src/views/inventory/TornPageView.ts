import type { ItemModel } from "#models/ItemModel";
import { tornPage } from "#templates/views/inventory/TornPageView";
import { showPopup } from "#ui/showPopup";
import { MessageFullImageView } from "#views/MessageFullImageView";

/** A torn page of a journal, with both its sides. */
export class TornPageView extends MessageFullImageView {
  constructor(private readonly item: ItemModel) {
    super({ model: item, page: "Front Page" });
    this.element.classList.add("card");
    this.addTaps({ ".sheet": () => this.enlarge() });
  }

  protected override content() {
    const { pageTextFront, pageTextBack } = this.item.attributes;
    const text = this.title === "Front Page" ? pageTextFront : pageTextBack;
    return tornPage(super.content(), text, this.isTurning);
  }

  /** Opens the page in large. When the player turns it there, this one is turned, too. */
  private enlarge(): void {
    showPopup(
      new MessageFullImageView({
        ...this.options,
        page: this.title,
        parentFrontButton: () => this.turn(true),
        parentBackButton: () => this.turn(false),
      }),
    );
  }
}
