import { noteTap } from "#core/screen/showLoader";
import { stopSecondTaps } from "#ui/secondTap";
import { countPlayed, play } from "#utils/SoundUtil";
import { CLICK } from "#vars/AudioIdentifiers";

/** Buttons without a sound, because they do nothing. */
const SILENT = "[aria-disabled=true], .clickableTab.active";

/** Gives every other button a sound: that of what it does, else a click. */
export function answerTaps(): void {
  stopSecondTaps();
  addEventListener(
    "click",
    ({ target }) => {
      noteTap(target as Element);
      const button = (target as Element).closest("button");
      if (!button || button.matches(SILENT)) return;
      const before = countPlayed();
      // The timeout ends after the tap has done its work.
      setTimeout(() => countPlayed() === before && play(CLICK));
    },
    true,
  );
  // iOS shows that something is pressed (`:active`) only on pages that listen for touches.
  addEventListener("touchstart", () => {}, { passive: true });
}
