import { stopSecondTaps } from "#ui/secondTap";
import { countPlayed, play } from "#utils/SoundUtil";
import { CLICK } from "#vars/AudioIdentifiers";

/** These do nothing. */
const SILENT = "[aria-disabled=true], .clickableTab.active";

/** Every other button is heard: by the sound of what it does, else by a click. */
export function answerTaps(): void {
  stopSecondTaps();
  addEventListener(
    "click",
    ({ target }) => {
      const button = (target as Element).closest("button");
      if (!button || button.matches(SILENT)) return;
      const before = countPlayed();
      // After the tap has done its work.
      setTimeout(() => countPlayed() === before && play(CLICK));
    },
    true,
  );
  // iOS shows what is pressed (`:active`) only on pages that listen for touches.
  addEventListener("touchstart", () => {}, { passive: true });
}
