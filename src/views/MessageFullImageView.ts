import { fullImage } from "#templates/views/MessageFullImageView";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";

const FADE_MILLISECONDS = 500;

/** The pictures of a mouse, or of the two sides of a torn page. */
interface Pictures {
  name?: string;
  image_large?: string;
  thumbnail_large?: string;
  silhouette_large?: string;
  imageFront?: string;
  imageBack?: string;
  is_landscape?: boolean;
}

export interface FullImageOptions {
  model: { readonly attributes: Pictures };
  /** The side of a torn page: "Front Page", or anything else for its back. It is the title, too. */
  page?: string;
  /** Shows only the shape, for a mouse that was never caught. */
  force_silhouette?: boolean;
  /** Runs when the player turns the page, so that the screen behind turns it too. */
  parentFrontButton?: () => void;
  parentBackButton?: () => void;
}

/** A picture as large as the page. Show it with `showPopup`. */
export class MessageFullImageView extends View {
  /**
   * Whether the picture shows the front of a torn page. While the page turns, the title still names the other
   * side.
   */
  protected isFront: boolean;
  protected title: string | undefined;
  protected isTurning = false;
  private flip: "flipPageLeft" | "flipPageRight" | undefined;

  constructor(protected readonly options: FullImageOptions) {
    super("fullImage");
    this.title = options.page;
    this.isFront = options.page === "Front Page";
    this.addTaps({
      ".tornPageFrontButtonSmall": () => this.turn(true),
      ".tornPageBackButtonSmall": () => this.turn(false),
    });
  }

  protected override content(): Content {
    const { name, is_landscape } = this.options.model.attributes;
    return fullImage({
      name,
      page: this.title,
      ...this.chooseImage(),
      isLandscape: is_landscape ?? false,
      isTurning: this.isTurning,
      flip: this.flip,
    });
  }

  private chooseImage(): { image: string | undefined; isTall: boolean } {
    const pictures = this.options.model.attributes;
    if (this.title !== undefined)
      return { image: this.isFront ? pictures.imageFront : pictures.imageBack, isTall: true };
    const silhouette = this.options.force_silhouette && pictures.silhouette_large;
    const image = silhouette || pictures.image_large;
    return { image: image || pictures.thumbnail_large, isTall: Boolean(image) };
  }

  protected turn(isFront: boolean): void {
    if (this.isTurning) return;
    (isFront ? this.options.parentFrontButton : this.options.parentBackButton)?.();
    this.isFront = isFront;
    this.isTurning = true;
    this.flip = isFront ? "flipPageLeft" : "flipPageRight";
    this.render();
    this.later(FADE_MILLISECONDS, () => {
      this.title = isFront ? "Front Page" : "Back Page";
      this.isTurning = false;
      this.render();
    });
  }
}
