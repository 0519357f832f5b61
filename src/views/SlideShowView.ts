import { globals } from "#globals";
import { slideShow } from "#templates/views/SlideShowView";
import type { Packed } from "#ui/art";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";

/** A slide: a few short sentences, and a picture of what they are about. */
interface Slide {
  /** Default: the title of the show. */
  title?: string;
  text: Content;
  /** The type of an item. Its name stands below the picture, if the text doesn't tell it. */
  item?: string;
  isNameless?: boolean;
  /** The type of a mouse. Only its shape shows. */
  mouse?: string;
  drawing?: Packed;
}

export interface SlideShow {
  title: string;
  /** The slides. The last one leads back to the game. */
  slides: readonly Slide[];
}

/** Explains something step by step. */
export class SlideShowView extends View {
  protected override taps = {
    ".nextBtn": () => this.turn(1),
    ".prevBtn": () => this.turn(-1),
  };
  private index = 0;

  /** `place`: the type of the location that the show is about. */
  constructor(
    private readonly show: SlideShow,
    private readonly place: string,
  ) {
    super("slideShowView screen");
  }

  protected override content() {
    const { slides } = this.show;
    const slide = slides[this.index] as Slide;
    const { title = this.show.title, text, item = "", isNameless, mouse, drawing } = slide;
    const { objectFactory } = globals;
    const thing = objectFactory.getItem(item);
    const found = objectFactory.getMouseByType(mouse);
    return slideShow({
      title,
      text,
      place: this.place,
      number: this.index + 1,
      count: slides.length,
      image: thing?.get("thumbnail") ?? found?.get("silhouette_large"),
      name: isNameless ? undefined : thing?.get("name"),
      drawing,
    });
  }

  private turn(steps: number): void {
    this.index += steps;
    this.render();
  }
}
