import { openScreen, openWholePage } from "#controllers/openScreen";
import { Dispatcher, type UIConfig } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { Session } from "#core/Session";
import { ifStillHere } from "#core/screen/currentScreen";
import { configureFrame } from "#core/screen/frameParts";
import { redirectTo } from "#core/screen/goTo";
import type { UserModel } from "#models/UserModel";
import * as Intro from "#utils/IntroV2Util";
import { isCampPage } from "#utils/isCampPage";
import { setAmbientMusic } from "#utils/SoundUtil";
import { hasAcceptedTosPolicy } from "#utils/TosPolicyUtil";
import { JOIN_THE_HUNT, MAIN_THEME } from "#vars/AudioIdentifiers";
import type { IntroCampView } from "#views/intro_v2/IntroCampView";
import { huntLessons, isBaitWaiting, lessons } from "#views/intro_v2/lessons";
import { playLesson } from "#views/intro_v2/playLesson";

const CAMP = { title: "Camp", navButton: "camp" };

/** Every part of the game's frame, on or off. */
const frame = (isShown: boolean): UIConfig => ({
  showGold: isShown,
  showPoints: isShown,
  showWisdom: isShown,
  showHorn: isShown,
  showTravel: isShown,
  showMice: isShown,
  showCamp: isShown,
  showShops: isShown,
  showSettings: isShown,
});

const isNovice = (): boolean => getPlayer().getTitle()?.get("type") === "novice";

/** The parts of the frame that the player has learned to use. The horn comes and goes with the lessons. */
const knownFrame = (): UIConfig => ({
  showGold: Intro.hasLearnedEconomy(),
  showPoints: Intro.hasLearnedEconomy(),
  showHorn: Intro.hasLearnedEconomy() && getPlayer().hasBait(),
  showWisdom: Intro.hasLearnedWisdom(),
  showTravel: !isNovice(),
  showMice: Intro.hasLearnedMice(),
  showCamp: true,
  showShops: Intro.hasPurchasedBait(),
  showSettings: Intro.hasLearnedMice(),
});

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
        configureFrame(frame(false));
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
        configureFrame(frame(false));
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
        configureFrame(knownFrame());
        const { IntroCampView } = await import("#views/intro_v2/IntroCampView");
        camp = new IntroCampView({ model: getPlayer() });
        return camp;
      },
      opened: () => {
        if (isBaitWaiting(getPlayer())) playLesson(lessons.firstBait);
        else if (Intro.hasSoundedHorn()) teach();
        else camp?.startIntro();
      },
    });
  },

  /** Shows only the shops that a new player needs. */
  showIntroShops(): Promise<void> {
    return openScreen({
      title: "Shoppes",
      navButton: "shoppes",
      view: async () => {
        configureFrame({ showCamp: true, showShops: true });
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
  if (Intro.hasCompletedIntro()) return;
  const hasLearnedToHunt =
    Intro.hasPurchasedBait() && Intro.hasLearnedCatch() && Intro.hasLearnedEconomy();
  // Until the player has learned to hunt, the horn comes back with the lesson that points at it.
  if (!hasLearnedToHunt) configureFrame({ showHorn: false });
  if (!isNovice()) configureFrame({ showTravel: true });
});
Dispatcher.on("ui.hornResultOverlayClosed", () => {
  if (isHuntSuccess) teach();
});
Dispatcher.on("intro.completed", showFrame);
Dispatcher.on("session.started", showFrame);
if (Session.hasUser()) showFrame();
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

/** Shows the player's frame, wherever they begin: whole, or what they have learned to use. */
function showFrame(): void {
  configureFrame(Intro.hasCompletedIntro() ? frame(true) : knownFrame());
}

/**
 * Gives the lesson that is due. While the player still learns to hunt, points an arrow at the horn once it is
 * ready.
 */
function teach(): void {
  endPointing();
  if (Intro.hasCompletedIntro()) {
    showFrame();
    return;
  }
  const hunter = getPlayer();
  const lesson = huntLessons.find(({ isDue }) => isDue(hunter));
  if (lesson) playLesson(lesson);
  else if (Intro.hasPracticedHorn()) configureFrame({ showHorn: true });
  else pointAtHornWhenReady(hunter);
}

function pointAtHornWhenReady(hunter: UserModel): void {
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
  Dispatcher.trigger("ui.showMessageBox", {
    view: new MessageTosPolicyView(),
    showCloseButton: false,
    overlay: true,
  });
}
