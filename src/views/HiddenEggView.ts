import { postEggHunt } from "#actions/eggHunt";
import { globals } from "#globals";
import { springEggHuntOf } from "#models/events/springEggHunt";
import type { UserModel } from "#models/UserModel";
import { hiddenEgg } from "#templates/views/HiddenEggView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";

interface Options {
  model: UserModel;
  /** The type of the item that the finder gets. */
  type: string;
  /** Tells where such eggs are found. */
  story: Content;
  /** Words beside the egg, where it doesn't speak for itself. */
  text?: string;
}

/** An egg that a screen hides during the spring egg hunt. A player who taps it may keep it. */
export class HiddenEggView extends View {
  protected override taps = {
    ".egg": () => {
      const { type, story } = this.options;
      ask("You found a hidden egg!", story, { yes: "Claim" }, () =>
        postEggHunt("claim_hidden_egg", {
          data: { egg_type: type },
          is_recoverable: true,
          proof: () => !this.isHidden(),
        }),
      );
    },
  };

  constructor(private readonly options: Options) {
    super("hiddenEggView");
    this.listenTo(options.model, "change:event_data", this.redraw);
  }

  protected override content() {
    const { type, text } = this.options;
    if (!this.isHidden()) return undefined;
    return hiddenEgg(globals.objectFactory.getItem(type)?.get("thumbnail_transparent"), text);
  }

  /** Whether the egg is still here. */
  private isHidden(): boolean {
    const { model, type } = this.options;
    return springEggHuntOf(model)?.can_see_interface_eggs[type] === true;
  }
}
