import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import { getPlayer } from "#core/player/getPlayer";
import { renameSetup, saveSetup, setupSaved } from "#templates/views/MessageRenameFavoriteView";
import { readForm } from "#ui/form";
import { View } from "#ui/View";

interface Options {
  /** Saves the name. Resolves to whether that worked; if not, the player can send it again. */
  callback: (name: string) => Promise<boolean>;
  /** The title and the button's text for a setup that is saved already. */
  rename?: { title: string; buttonText: string };
}

/** Asks for the name of a trap setup: of the armed one, to save it, or of a saved one. */
export class MessageRenameFavoriteView extends View {
  private isSaving = false;
  private isSaved = false;
  protected override taps = {
    ".nameButton": () => this.submit(),
    ".okButton, .viewButton": () => this.close(),
  };

  constructor(private readonly options: Options) {
    super("messageRenameFavoriteView");
  }

  protected override content() {
    const { rename } = this.options;
    if (rename) return renameSetup(rename);
    if (this.isSaved) return setupSaved();
    const trap = getPlayer().getTrap();
    return saveSetup(trap, FavouriteTrapSetups.getMaxSetups());
  }

  protected override onDOM(): void {
    this.element.querySelector("input")?.focus();
  }

  private async submit(): Promise<void> {
    if (this.isSaving) return;
    this.isSaving = true;
    const isKept = await this.options.callback(readForm(this.element).name ?? "");
    this.isSaving = false;
    if (!isKept) return;
    if (this.options.rename) this.close();
    else {
      this.isSaved = true;
      this.render();
    }
  }
}
