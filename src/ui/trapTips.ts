/*
 * Opens a box that explains one of a trap's numbers. `explainTrap` looks the name up in `TIPS` and
 * hands the title and message to `showBox`; a tip about luck gains a paragraph on the shield's
 * bonus while the player has no golden shield. The shield is read at each call, so the same tip
 * can read differently later.
 */
import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import type { UserModel } from "#models/UserModel";
import { drawing } from "#ui/art";
import type { Content } from "#utils/markup";
import clover from "~icons/leaf/clover";

interface Tip {
  title: Content;
  message: string;
  /** Adds that the golden shield would help, too. */
  isAboutLuck?: boolean;
}

/** Explanations of a trap's numbers, by the names that its page gives them. */
const TIPS: Record<string, Tip> = {
  power: {
    title: "Trap Power",
    message:
      "Weapons, bases, and charms with high power are more likely to catch mice. Increasing your trap setup's power will increase your Trap Effectiveness rating!",
  },
  luck: {
    title: "Trap Luck",
    message:
      "Lucky traps can greatly increase your chances of catching a mouse. Pile on the luck if you want to make sure that no mouse escapes!",
    isAboutLuck: true,
  },
  lucky: {
    title: html`${drawing(clover)} Lucky Setup ${drawing(clover)}`,
    message:
      "Luck can be mightier than the sword! With this much good luck on your side, you might find yourself having a little more success than you might expect!",
    isAboutLuck: true,
  },
  attraction: {
    title: "Attraction Bonus",
    message:
      "Mice love cheese, but with this attraction bonus, they'll love it even more! A high attraction bonus makes it less likely for your trap to fail to attract a mouse.",
  },
  cheese: {
    title: "Cheese Effect",
    message:
      "Failing to attract a mouse can cause the piece of cheese that you're using as bait to turn stale! Arm a trap setup with a fresher Cheese Effect rating to avoid this.",
  },
};

/** Explains a number on the trap's page by its name. */
export function explainTrap(name: string | undefined, user: UserModel): void {
  // A missing or unknown name finds no entry, and then no box opens.
  const tip = TIPS[name ?? ""];
  if (!tip) return;
  const { title, message, isAboutLuck } = tip;
  // At exactly 0 seconds the shield counts as gone: `luck` and `lucky` then get the extra
  // paragraph, while `power` shows its message alone either way.
  const hasShield = user.getShieldSeconds() > 0;
  showBox(
    title,
    isAboutLuck && !hasShield
      ? html`${message}<br><br>Looking for some extra luck? Purchase any item in the premium store to get a +7 luck bonus to your trap!`
      : message,
  );
}
