/*
 * Draws a card for the player's most relevant adventure, and again when that attribute of the user
 * model changes. Each drawing reads the model anew, and yields undefined when there is no
 * adventure or the setting is off.
 */
import { UserSettings } from "#core/UserSettings";
import type { UserModel } from "#models/UserModel";
import { adventurePanel } from "#templates/views/CampAdventureView";
import { makeGoalData } from "#ui/makeGoalData";
import { View } from "#ui/View";

/** The camp's card for the adventure book. */
export class CampAdventureView extends View {
  constructor(private readonly options: { model: UserModel }) {
    super();
    this.listenTo(options.model, "change:most_relevant_adventure", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const adventure = model.get("most_relevant_adventure");
    if (!adventure || !UserSettings.isEnabled("isAdventureBookEnabled")) return undefined;
    const { name, status, header_image, goal } = adventure;
    // Only an open adventure gets its goal's text and thumbnail. With the status "claimed" or
    // "completed" the text is empty, and the picture falls back to header_image without a link.
    const isOpen = status !== "claimed" && status !== "completed";
    const { text, thumbnail, href } =
      isOpen && goal ? makeGoalData(goal, model.getGender()) : { text: "" };
    return adventurePanel({
      name,
      status,
      text,
      picture: thumbnail || header_image,
      pictureHref: thumbnail ? href : undefined,
    });
  }
}
