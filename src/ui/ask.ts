import { closeThen, showBox } from "#core/screen/showBox";
import type { Content } from "#utils/markup";

interface Answers {
  /** The text of the button that does it. */
  yes: Content;
  /** Default "gold medium fluid". */
  yesClassName?: string;
  /** Adds a button with this text that does nothing. */
  no?: Content;
  /** The answer leads out of the game: a player who comes back finds the box still open. */
  staysOpen?: boolean;
}

/** Asks the player before something is done. Closing the box, by its button or by Back, means no. */
export function ask(title: Content, message: Content, answers: Answers, run: () => void): void {
  const { yes, yesClassName = "gold medium fluid", no, staysOpen } = answers;
  const yesButton = {
    buttonText: yes,
    buttonClassName: yesClassName,
    buttonCallback: staysOpen ? run : closeThen(run),
  };
  showBox(title, message, {
    showCloseButton: true,
    ...(no
      ? { extraButtons: [yesButton], buttonText: no, buttonClassName: "blue medium fluid" }
      : yesButton),
  });
}
