import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { areaProgress } from "#templates/views/AreaProgressView";
import { View } from "#ui/View";
import { loadQuietly } from "#utils/quietMoment";
import {
  DEFAULT_FACE,
  EMPTY_FACE,
  type Face,
  type MakeFace,
  SAME_FACE,
} from "#views/area_progress/face";

let faces: Record<string, MakeFace | undefined> | undefined;
let loading: Promise<void> | undefined;

/**
 * Loads what the camp tells of places. It comes late, as there are many and a player sees one. Until then, and
 * without a connection, the button names the place.
 */
export function loadFaces(): Promise<void> {
  loading ??= loadQuietly(() => import("#views/area_progress/faces")).then(loaded => {
    faces = loaded?.faces;
    // The next camp tries again.
    if (!faces) loading = undefined;
  });
  return loading;
}

/** The camp's button to the tasks of the place. It tells how things stand there. */
export class AreaProgressView extends View {
  private place: string | undefined;
  private face = EMPTY_FACE;

  constructor(private readonly options: { model: UserModel }) {
    super("areaProgressView");
    const { model } = options;
    this.listenTo(model, "change", this.redraw);
    this.listenTo(model.getTrap(), "change", this.redraw);
    this.listenTo(model.getInventory(), "update", this.redraw);
    if (!faces) loadFaces().then(() => this.render());
  }

  override render(): this {
    if (!faces) return super.render();
    const place = this.options.model.getPlaceType();
    const face = this.getFace(faces[place]);
    if (face !== SAME_FACE || place !== this.place)
      this.face = face && isWhole(face) ? face : DEFAULT_FACE;
    this.place = place;
    return super.render();
  }

  private getFace(makeFace: MakeFace | undefined): Face | undefined {
    const { model } = this.options;
    try {
      return makeFace?.(model);
    } catch (error) {
      // A record of an unknown shape must not close the way to the tasks.
      reportError(error);
      return undefined;
    }
  }

  protected override content() {
    const { face } = this;
    const { objectFactory } = globals;
    const environment = this.options.model.getEnvironment();
    const pictureOf = (item = "") => objectFactory.getItem(item)?.get("thumbnail");
    return areaProgress({
      ...face,
      lines: faces ? face.lines : [environment?.get("name")],
      name: environment?.get("name"),
      picture:
        objectFactory.getMouseByType(face.mouse)?.get("thumbnail") ??
        pictureOf(face.item) ??
        environment?.get("thumbnail"),
      marks: face.marks?.map(mark => ({ ...mark, picture: pictureOf(mark.item) })),
    });
  }
}

const isWhole = ({ lines, marks = [] }: Face): boolean =>
  [...lines, ...marks.map(mark => mark.text)].every(text => text != null);
