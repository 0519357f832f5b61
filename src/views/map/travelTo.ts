import { travel } from "#actions/travel";
import { Dispatcher } from "#core/Dispatcher";
import { markScreen } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { EnvironmentModel } from "#models/EnvironmentModel";
import type { Way } from "#models/EnvironmentStats";
import { getSpecialName } from "#models/places/getSpecialName";
import type { UserModel } from "#models/UserModel";
import {
  hasArrivedInDuvidaz,
  hasArrivedInHarbour,
  hasArrivedInMountain,
  hasArrivedInWindmill,
  setHasArrivedInHarbour,
  setHasArrivedInMountain,
  setHasArrivedInWindmill,
  setHasTraveled,
} from "#utils/IntroV2Util";
import { markup } from "#utils/markup";
import { confirmAction } from "#utils/NativeUIUtil";
import { nextFrame } from "#utils/nextFrame";
import { CampTravelToasterView } from "#views/toasters/CampTravelToasterView";

/**
 * Places whose first visit is noted. In the town that happens later, when the camp has greeted the player.
 */
const FIRST_ARRIVALS: Record<string, [has: () => boolean, event: string, set?: () => void]> = {
  town_of_duvidaz: [hasArrivedInDuvidaz, "travel_to_duvidaz"],
  windmill: [hasArrivedInWindmill, "travel_to_windmill", () => setHasArrivedInWindmill(true)],
  harbour: [hasArrivedInHarbour, "travel_to_harbour", () => setHasArrivedInHarbour(true)],
  mountain: [hasArrivedInMountain, "travel_to_mountain", () => setHasArrivedInMountain(true)],
};

/** Takes the player to a place: asks what has to be asked, or tells why it isn't possible. */
export function travelTo(user: UserModel, place: EnvironmentModel, way: Way): void {
  if (way.isCurrent && !way.isLocked) return;
  const setOff = () => setOut(user, place, way);
  if (user.getPlaceType() === "acolyte_realm")
    confirmAction({
      title: "Are you sure you wish to leave the Realm?",
      message: "The only way back in is through the Forbidden Grove!",
      confirm_btn_text: "Travel",
      callback: setOff,
    });
  else if (place.get("type") === "zugzwang_tower")
    confirmAction({
      title: "Enter Zugzwang's Tower?",
      message:
        "Once inside, you will not be able to leave Zugzwang's Tower without your Tower Amplifier resetting to zero!",
      confirm_btn_text: "Travel",
      callback: setOff,
    });
  else setOff();
}

function setOut(user: UserModel, place: EnvironmentModel, way: Way): void {
  if (way.status !== EnvironmentModel.STATUS_ACTIVE || !way.isKnown) {
    const isRealm = place.get("type") === "acolyte_realm";
    showBox(
      "Hmm.",
      isRealm
        ? "There is no path to the Acolyte Realm. You'll have to find another way in."
        : "You cannot travel here at the moment.",
    );
    return;
  }
  if (user.get("gold") < way.cost) {
    showBox("Check your wallet!", "You don't have enough gold to travel here.");
    return;
  }
  const isStillHere = markScreen();
  travel(place, {
    message: markup(`Traveling to the ${getSpecialName(user, place)}...`),
    success: reply => arrive(place, reply?.result, isStillHere()),
  });
}

/** Shows the new place. A player who has opened another screen on the way stays there. */
function arrive(place: EnvironmentModel, text: string | undefined, isStillHere: boolean): void {
  const [has, event, set] = FIRST_ARRIVALS[place.get("type")] ?? [];
  if (has && event && !has()) {
    set?.();
    WexholtEventTracker.logEvent(event);
  }
  // The flag is set before the camp opens: it ends the tutorial, which has a camp of its own.
  setHasTraveled(true);
  const opened = async () => {
    // The notice's time begins when the camp is drawn.
    await nextFrame();
    Dispatcher.trigger("ui.showToaster", {
      view: new CampTravelToasterView({ model: place, text }),
    });
  };
  if (isStillHere) goTo("camp", { opened });
  else opened();
}
