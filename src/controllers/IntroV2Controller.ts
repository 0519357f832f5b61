import { openScreen, openWholePage } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { ifStillHere } from "#core/screen/currentScreen";
import { isPartShown } from "#core/screen/frameParts";
import { redirectTo } from "#core/screen/goTo";
import { showPopup } from "#ui/showPopup";
import * as Intro from "#utils/IntroV2Util";
import { isCampPage } from "#utils/isCampPage";
import { setAmbientMusic } from "#utils/SoundUtil";
import { hasAcceptedTosPolicy } from "#utils/TosPolicyUtil";
import { JOIN_THE_HUNT, MAIN_THEME } from "#vars/AudioIdentifiers";
import type { IntroCampView } from "#views/intro_v2/IntroCampView";
import {
  AT_BAIT,
  AT_CAMP,
  AT_TRAVEL,
  findLesson,
  isBaitWaiting,
  lessons,
  sendOn,
} from "#views/intro_v2/lessons";
import { playLesson } from "#views/intro_v2/playLesson";

const CAMP = { title: "Camp", navButton: "camp" };

/** Whether the hunt that is shown was the player's own. */
let isHuntSuccess = false;
let endPointing = (): void => {};

/** The tutorial, from the title screen to a player who can do without it. */
export const IntroV2Controller = {
  /** Shows the title screen, for whoever has no player yet. */
  async showIntroSequence(): Promise<void> {
    await openWholePage({
      view: async () => new (await import("#views/intro_v2/IntroSequenceView")).IntroSequenceView(),
      opened: () => {
        Dispatcher.trigger("navigate", { back: false, title: "Welcome to Zanderfell" });
        setAmbientMusic(MAIN_THEME);
        if (!hasAcceptedTosPolicy()) showTosPolicy();
      },
    });
  },

  showIntroLogin(): Promise<void> {
    return openWholePage({
      view: async () => new (await import("#views/intro_v2/IntroLoginView")).IntroLoginView(),
    });
  },

  showIntroWelcomeCamp(): Promise<void> {
    if (Intro.hasFirstTrap()) return IntroV2Controller.showIntroCamp();
    return openScreen({
      ...CAMP,
      view: async () => {
        const { IntroWelcomeCampView } = await import("#views/intro_v2/IntroWelcomeCampView");
        return new IntroWelcomeCampView();
      },
    });
  },

  showIntroTrap(): Promise<void> | undefined {
    // A player who has the first trap is led home: the way back may end here long after the tutorial.
    if (Intro.hasFirstTrap()) return redirectTo("camp");
    return openScreen({
      title: "Training Traps",
      view: async () => {
        const { IntroTrapChoiceView } = await import("#views/intro_v2/IntroTrapChoiceView");
        return new IntroTrapChoiceView();
      },
    });
  },

  showIntroCamp(): Promise<void> {
    if (!Intro.hasFirstTrap()) return IntroV2Controller.showIntroWelcomeCamp();
    setAmbientMusic(JOIN_THE_HUNT);
    let camp: IntroCampView | undefined;
    return openScreen({
      ...CAMP,
      view: async () => {
        const { IntroCampView } = await import("#views/intro_v2/IntroCampView");
        camp = new IntroCampView({ model: getPlayer() });
        return camp;
      },
      opened: () => {
        if (isBaitWaiting(getPlayer())) playLesson(lessons.firstBait);
        else if (Intro.hasHeardOfHorn()) teach(Intro.isNovice() ? pointAtHorn : sendOn);
        else camp?.startIntro();
      },
    });
  },

  /** Shows only the shops that a new player needs. */
  showIntroShops(): Promise<void> | undefined {
    // Without a trap there is no gold to spend: the way on begins at the camp.
    if (!Intro.hasFirstTrap()) return redirectTo("camp");
    return openScreen({
      title: "Shoppes",
      navButton: "shoppes",
      view: async () => {
        const { ShopCategoryView } = await import("#views/ShopCategoryView");
        const suppress = { trinket: null, marketplace: null, general: null, map_piece: null };
        const trapsmith = "Come back after you buy your cheese!";
        return new ShopCategoryView({
          user: getPlayer(),
          suppress: Intro.hasPurchasedBait() ? suppress : { ...suppress, trapsmith },
        });
      },
    });
  },
};

Dispatcher.on("ui.hornResultOverlayOpened", () => {
  endPointing();
  isHuntSuccess = false;
});
Dispatcher.on("user.hornSuccess", () => {
  isHuntSuccess = true;
});
Dispatcher.on("ui.hornResultOverlayClosed", () => {
  // The last cheese may have gone while the player was away: only the horn has told.
  if (isHuntSuccess || (isCampPage() && !getPlayer().hasBait())) teach();
  else pointAtHorn();
});
Dispatcher.on("ui.pointToHorn", () => {
  // Without bait there is nothing to hunt with: the instructor says so.
  if (!getPlayer().hasBait()) teach();
});
Dispatcher.on("ui.gameContent", () => {
  if (isCampPage() || Intro.hasCompletedIntro()) return;
  if (isHornDue() || isTravelDue()) Dispatcher.trigger("ui.showGuideArrow", AT_CAMP);
  // Pages of cheese sell or arm it, and need no arrow to it.
  else if (isBaitWaiting(getPlayer()) && !/bait$/.test(location.hash))
    Dispatcher.trigger("ui.showGuideArrow", AT_BAIT);
});
// An arrow disappears with the screen, and with the player for whom it was meant.
Dispatcher.on("ui.leaveScreen", () => endPointing());
Dispatcher.on("session.starting", () => endPointing());

// Whoever set out for a screen has closed the lesson. The camp gives it again, after the box that tells why the
// screen didn't come.
Dispatcher.on("ui.stayed", () => {
  if (Intro.hasCompletedIntro() || !isCampPage()) return;
  const teachAgain = ifStillHere(() => void IntroV2Controller.showIntroCamp());
  setTimeout(() => Dispatcher.trigger("ui.whenUncovered", teachAgain));
});

/** Plays the lessons that are due, one after another. `leadOn` follows the last one. */
function teach(leadOn = pointAtHorn): void {
  const lesson = findLesson();
  if (lesson)
    playLesson({
      ...lesson,
      follows: () => teach(isTravelDue() ? pointAtHorn : lesson.follows),
    });
  else leadOn();
}

/** Whether a player who still learns to hunt has nothing else to do. */
const isHornDue = (): boolean =>
  !Intro.hasCompletedIntro() &&
  !Intro.hasPracticedHorn() &&
  isPartShown("showHorn") &&
  !findLesson();

/** Whether a Recruit has nothing else to do than to set out. */
const isTravelDue = (): boolean => !(Intro.hasCompletedIntro() || Intro.isNovice() || findLesson());

/** Points an arrow at the horn once it is ready, and for a Recruit at the way to the town. */
function pointAtHorn(): void {
  endPointing();
  if (isTravelDue()) Dispatcher.trigger("ui.showGuideArrow", isCampPage() ? AT_TRAVEL : AT_CAMP);
  if (!isHornDue()) return;
  const hunter = getPlayer();
  const catches = hunter.getUserMouseCollection().getTotalNumCatches();
  const hesitation = catches < Intro.DELAY_POINT_AT_HORN_NUM_CATCHES ? 400 : 3000;
  const timer = setTimeout(
    () => Dispatcher.trigger("ui.pointToHorn"),
    hesitation + hunter.getNextActiveTurnSeconds() * 1000,
  );
  endPointing = () => clearTimeout(timer);
}

async function showTosPolicy(): Promise<void> {
  const { MessageTosPolicyView } = await import("#views/MessageTosPolicyView");
  showPopup(new MessageTosPolicyView(), { showCloseButton: false, outlivesScreen: true });
}
