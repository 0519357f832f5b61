import { type Mistakes, type SaveOptions, saveAccount } from "#actions/saveAccount";
import { showBox } from "#core/screen/showBox";
import { focusMistake, readForm } from "#ui/form";
import { View } from "#ui/View";
import { sentence } from "#utils/markup";

/**
 * A popup that changes one thing about the account. It stays open until the server has accepted the change.
 */
export class AccountFormView extends View {
  protected mistakes: Mistakes = {};
  protected isSaving = false;

  protected save(action: string, answers: Pick<SaveOptions, "saved" | "proof">): Promise<boolean> {
    this.isSaving = true;
    this.showMistakes({});
    return saveAccount(action, readForm(this.element), {
      ...answers,
      refused: mistakes => this.showMistakes(mistakes),
      // A failure is told in the form: a box would take its place, with all that was typed.
      failed: ({ message }) => this.showMistakes({ form: sentence(message) }),
      ended: () => {
        this.isSaving = false;
        this.render();
      },
    });
  }

  private showMistakes(mistakes: Mistakes): void {
    this.mistakes = mistakes;
    this.render();
    focusMistake(this.element);
  }
}

/** Shows good news that need no answer. */
export const showSuccess = (news: string): void =>
  showBox(news, undefined, { buttonText: undefined, showCloseButton: true });
