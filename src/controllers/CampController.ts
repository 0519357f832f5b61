import { html } from "lit-html";
import { openScreen } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { UserModel } from "#models/UserModel";
import {
  hasArrivedInDuvidaz,
  hasLearnedWindmill,
  setHasArrivedInDuvidaz,
  setHasLearnedWindmill,
} from "#utils/IntroV2Util";
import { CampView } from "#views/CampView";
import { MessageCharacterBoxView } from "#views/MessageCharacterBoxView";

export const CampController = {
  showCamp(): Promise<void> {
    const model = Session.getUser() ?? new UserModel();
    return openScreen({
      title: "Camp",
      navButton: "camp",
      message: "Setting up camp...",
      view: async () => new CampView({ model }),
      opened: () => showExtraMessages(model),
    });
  },
};

/** In his first town the player hears once where to go, and once how to go on from there. */
function showExtraMessages(user: UserModel): void {
  if (user.getEnvironment()?.get("type") !== "town_of_duvidaz") return;
  if (!hasArrivedInDuvidaz()) {
    showTownOfDuvidazWelcome();
    setHasArrivedInDuvidaz(true);
  } else if (user.getTitle()?.get("type") === "apprentice" && !hasLearnedWindmill()) {
    showTravelWindmillPrompt();
    setHasLearnedWindmill(true);
  }
}

function showTownOfDuvidazWelcome(): void {
  Dispatcher.trigger("ui.removeGuideArrows");
  WexholtEventTracker.logEvent("welcome_to_duvidaz");
  const view = new MessageCharacterBoxView({
    message: html`Welcome to the Town of Duvidaz! Be sure to check out the <b>Trapsmith</b>
      and the world famous <b>Cheese Shoppe!</b>`,
    buttonText: "Next",
    callback: showBountyHint,
  });
  Dispatcher.trigger("ui.showOverlayView", { view, overlay: true });
}

function showBountyHint(): void {
  const view = new MessageCharacterBoxView({
    message: html`Need a little gold? Try <b>hunting wanted mice</b> to collect Bounty Rewards!`,
    top: 90,
    left: 0,
    right: 0,
    // At the button that leads to the town's bounties.
    arrow: { angle: "90deg", top: 452, left: 248, isAnimated: false },
  });
  Dispatcher.trigger("ui.showOverlayView", { view, centered: false });
}

function showTravelWindmillPrompt(): void {
  const view = new MessageCharacterBoxView({
    message: "You're ready to go to the Windmill!",
    buttonText: "OK",
    bottom: 110,
    left: 0,
    right: 0,
    className: "messageCharacterBoxView popIn",
    // At the way to the map.
    arrow: { angle: "225deg", bottom: 35, left: 30, isAnimated: false },
  });
  Dispatcher.trigger("ui.showOverlayView", { view });
}
