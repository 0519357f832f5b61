import { closeThen, showBox } from "#core/screen/showBox";
import type { Content } from "#utils/markup";

interface Answers {
  /** What the button says that does it. */
  yes: Content;
  /** Default "gold medium fluid". */
  yesClassName?: string;
  /** Adds a button that does nothing. */
  no?: Content;
  /** It leads out of the game: whoever comes back finds the box as he left it. */
  staysOpen?: boolean;
}

/** Asks the player before something is done. To close the box, by its button or by Back, is a no. */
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
