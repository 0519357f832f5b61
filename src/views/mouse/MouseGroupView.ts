/*
 * Gathers a mouse group's texts, counts and mice for the template. Catches are read from the
 * user's collection in each drawing, and its "update" event triggers a redraw, so nothing is
 * cached here.
 */
import { globals } from "#globals";
import type { MouseGroupModel } from "#models/MouseGroupModel";
import type { UserModel } from "#models/UserModel";
import { mouseGroup } from "#templates/views/mouse/MouseGroupView";
import { View } from "#ui/View";

/** A group of mice, with those that the player has caught. */
export class MouseGroupView extends View {
  constructor(private readonly options: { user: UserModel; model: MouseGroupModel }) {
    super("viewMouseGroup screen");
    this.listenTo(options.user.getUserMouseCollection(), "update", this.redraw);
  }

  protected override content() {
    const { user, model } = this.options;
    const { type = "", description_short, description } = model.attributes;
    const mice = user.getUserMouseCollection();
    return mouseGroup({
      headline: description_short,
      description,
      numCaught: mice.getNumGroupBreedsCaught(type),
      total: model.getNumBreeds(),
      mice: model.getMouseIds().flatMap(id => {
        // An id that the factory doesn't know gives an empty array, which flatMap() drops. The
        // list can therefore be shorter than the total above.
        const mouse = globals.objectFactory.getMouse(id);
        return mouse ? { mouse, isCaught: mice.hasCaughtMouse(id) } : [];
      }),
    });
  }
}
