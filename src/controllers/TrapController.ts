/*
 * Opens two screens: the trap itself, and a page with the numbers of its effectiveness. Swaps
 * taken at the opening of the trap screen decide both its way back and whether the lesson about
 * skins may follow. The effectiveness page uses one path in two ways: openScreen asks for the
 * first numbers, and a later refresh posts to the same path and updates the view that is already
 * there.
 */
import { takeSwaps } from "#actions/armAndShow";
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { RESTClient } from "#core/RESTClient";
import { globals } from "#globals";
import { readTrapEffectiveness } from "#models/TrapEffectiveness";
import { hasCompletedIntro, hasLearnedTrapSkins } from "#utils/IntroV2Util";
import { playLesson } from "#views/intro_v2/playLesson";

const EFFECTIVENESS = "get/trapeffectiveness/me";

export const TrapController = {
  showTrapControl(): Promise<void> {
    const swaps = takeSwaps();
    return openScreen({
      title: "Trap Control",
      back: true,
      // A player who has just armed something goes back to where they found it.
      backHref: swaps ? undefined : "#/camp",
      view: async () => {
        const { TrapControlView } = await import("#views/TrapControlView");
        return new TrapControlView({ model: getPlayer(), ...swaps });
      },
      scrollerClassNames: ["blueprint"],
      opened: swaps ? undefined : teachSkins,
    });
  },

  showTrapEffectiveness(): Promise<void> {
    return openScreen({
      title: "Trap Effectiveness",
      back: true,
      navButton: "news",
      message: "Analyzing...",
      request: { path: EFFECTIVENESS, read: readTrapEffectiveness, is_recoverable: true },
      view: async data => {
        const { TrapEffectivenessView } = await import("#views/TrapEffectivenessView");
        const view = new TrapEffectivenessView({ model: getPlayer(), data });
        // What `on` returns is handed to openScreen as the view, so the refresh handler is in
        // place before the page is shown.
        return view.on("refresh", () =>
          RESTClient.post(EFFECTIVENESS, {
            read: readTrapEffectiveness,
            success: reply => view.update(reply),
            // After a failure the old numbers stay, because nobody asked for new ones.
            error: () => {},
          }),
        );
      },
    });
  },
};

/** Tells once that the shop has another skin for the armed weapon. */
async function teachSkins(): Promise<void> {
  if (!hasCompletedIntro() || hasLearnedTrapSkins()) return;
  const trap = getPlayer().getTrap();
  // Without an armed weapon the chain gives undefined, which counts as no offer. Otherwise one
  // skin is enough, if it isn't armed and the object factory finds a donation reward for it.
  const hasOffer = trap
    .getWeapon()
    ?.getSkins()
    .some(
      type =>
        !trap.isArmedItemByType(type) && globals.objectFactory.getDonationRewardByItemType(type),
    );
  if (!hasOffer) return;
  const { lessons } = await import("#views/intro_v2/lessons");
  playLesson(lessons.trapSkins);
}
