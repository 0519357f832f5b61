import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import { ranksAbove } from "#models/ranksAbove";
import { DAY, time } from "#utils/DateUtil";

/** A title above this one ends the tutorial. */
export const MAX_TITLE = "apprentice";
/** The number of hunts by horn that ends the tutorial. */
export const MAX_INTRO_TURNS = 50;
export const MIN_CREATE_LOGIN_TURNS = 70;
export const WISDOM_LESSON_NUM_CATCHES = 8;
export const DELAY_POINT_AT_HORN_NUM_CATCHES = 6;
export const POINT_AT_HORN_NUM_CATCHES_LIMIT = 20;

const TRAINING_POWER = 250;
const POVERTY_LESSON_PAUSE = 2 * DAY;

interface FlagOptions {
  /** A player with so many hunts by horn has the flag, whatever this device knows. */
  turns?: number;
  alsoWhen?: () => boolean;
  beforeSet?: (isSet: boolean) => void;
}

/** A step of the tutorial or a first visit, remembered on the device for each player. */
function flag(
  name: string,
  { turns = Number.POSITIVE_INFINITY, alsoWhen, beforeSet }: FlagOptions = {},
): [has: () => boolean, set: (isSet: boolean) => true] {
  const has = () => activeTurns() >= turns || (alsoWhen?.() ?? false) || read(name) === "1";
  const set = (isSet: boolean): true => {
    beforeSet?.(isSet);
    return store(name, isSet ? 1 : 0);
  };
  return [has, set];
}

// Whether the player has sounded the horn. These flags stand in the order in which a new player meets them.
export const hasSoundedHorn = (): boolean => activeTurns() > 0;
export const [hasFirstTrap, setHasFirstTrap] = flag("hasFirstTrap", { turns: 1 });
export const [hasHeardOfHorn, setHasHeardOfHorn] = flag("hasHeardOfHorn", { turns: 1 });
export const hasLearnedCatch = (): boolean => activeTurns() > 1;
export const [hasHeardOfCatch, setHasHeardOfCatch] = flag("hasHeardOfCatch", { turns: 2 });
export const hasEncounteredStrongMouse = (): boolean => activeTurns() > 4;
export const [hasLearnedEconomy, setHasLearnedEconomy] = flag("hasLearnedEconomy", { turns: 5 });
export const [hasPurchasedBait, setHasPurchasedBait] = flag("hasPurchasedBait", {
  turns: 10,
  beforeSet: isSet => isSet && logNextRoute(["navigateCamp"], "return_to_camp"),
});
/** Set by the number of hunts alone. */
export const [hasLearnedMice] = flag("hasLearnedMice", { turns: 30 });
export const [hasLearnedMouseGroups, setHasLearnedMouseGroups] = flag("hasLearnedMouseGroups", {
  turns: 30,
});
export const [hasSeenMouseGroups, setHasSeenMouseGroups] = flag("hasSeenMouseGroups", {
  turns: 30,
  beforeSet: isSet => isSet && WexholtEventTracker.logEvent("click_mouse_group"),
});
export const [hasLearnedWisdom, setHasLearnedWisdom] = flag("hasLearnedWisdom", {
  turns: 50,
  alsoWhen: () => !isNovice(),
});
export const hasPracticedHorn = (): boolean =>
  !isNovice() || totalCatches() >= POINT_AT_HORN_NUM_CATCHES_LIMIT;
export const [hasLearnedTrapsmith, setHasLearnedTrapsmith] = flag("hasLearnedTrapsmith", {
  turns: MAX_INTRO_TURNS,
  beforeSet: isSet => isSet && logNextRoute(["navigateShops"], "view_shop_list"),
});
export const [hasPurchasedTrap, setHasPurchasedTrap] = flag("hasPurchasedTrap", {
  turns: 50,
  beforeSet: () => WexholtEventTracker.logEvent("purchase_trap_component"),
});
export const [hasArmedTrap, setHasArmedTrap] = flag("hasArmedTrap", {
  turns: 50,
  beforeSet: () => WexholtEventTracker.logEvent("arm_trap_component"),
});
export const [hasLearnedStrongMouse, setHasLearnedStrongMouse] = flag("hasLearnedStrongMouse", {
  turns: 70,
});
export const [hasCaughtStrongMouse, setHasCaughtStrongMouse] = flag("hasCaughtStrongMouse", {
  turns: 70,
});
export const [hasLearnedCaughtStrongMouseLesson, setHasLearnedCaughtStrongMouseLesson] = flag(
  "hasLearnedCaughtStrongMouseLesson",
  { turns: 90 },
);
export const [hasLearnedTrapSkins, setHasLearnedTrapSkins] = flag("hasLearnedTrapSkins");

// Travelling ends the tutorial. The flags of the places follow in the order of the visits.
export const [hasTraveled, setHasTraveled] = flag("hasTraveled", {
  turns: 70,
  beforeSet: isSet => isSet && setHasCompletedTutorial(true),
});
export const [hasArrivedInDuvidaz, setHasArrivedInDuvidaz] = flag("hasArrivedInDuvidaz", {
  turns: 100,
});
export const [hasOpenedTownOfDuvidazBounty, setHasOpenedTownOfDuvidazBounty] = flag(
  "hasOpenedTownOfDuvidazBounty",
  { turns: 100 },
);
export const [hasLearnedWindmill, setHasLearnedWindmill] = flag("hasLearnedWindmill", {
  turns: 200,
});
export const [hasArrivedInWindmill, setHasArrivedInWindmill] = flag("hasArrivedInWindmill", {
  turns: 200,
});
export const [hasOpenedWindmillHUD, setHasOpenedWindmillHUD] = flag("hasOpenedWindmillHUD", {
  turns: 200,
});
export const [hasArrivedInHarbour, setHasArrivedInHarbour] = flag("hasArrivedInHarbour", {
  turns: 300,
});
export const [hasArrivedInMountain, setHasArrivedInMountain] = flag("hasArrivedInMountain", {
  turns: 500,
});

/** Nothing stored counts as completed: a hunter who logs in on a new device skips the tutorial. */
export function hasCompletedIntro(): boolean {
  return (
    activeTurns() >= MAX_INTRO_TURNS ||
    ranksAbove(Session.getUser(), MAX_TITLE) > 0 ||
    (read("hasCompletedIntro") ?? "1") === "1"
  );
}

export function setHasCompletedTutorial(isCompleted: boolean): true {
  store("hasCompletedIntro", isCompleted ? 1 : 0);
  Dispatcher.trigger("intro.completed");
  return true;
}

/** The lesson about an empty purse may come again after two days. */
export function hasSeenPovertyLesson(): boolean {
  const seenAt = read("hasSeenPovertyLesson");
  if (seenAt === null) return false;
  if (time() < Number(seenAt) + POVERTY_LESSON_PAUSE) return true;
  setHasSeenPovertyLesson(false);
  return false;
}

export const setHasSeenPovertyLesson = (isSeen: boolean): true =>
  store("hasSeenPovertyLesson", isSeen ? time() : 0);

export const hasCompletedCreateLogin = (): boolean =>
  (Session.getUser()?.hasEmail() ?? false) || Session.isFacebookConnected();

export const canSeeCreateLoginPrompt = (): boolean => activeTurns() >= MIN_CREATE_LOGIN_TURNS;

/** Begins the tutorial anew, for a player who deletes their progress. */
export function clearFlags(): void {
  const names = [
    "hasFirstTrap",
    "hasHeardOfHorn",
    "hasHeardOfCatch",
    "hasLearnedEconomy",
    "hasPurchasedBait",
    "hasLearnedMice",
    "hasLearnedMouseGroups",
    "hasLearnedWisdom",
    "hasTraveled",
    "hasPurchasedTrap",
    "hasArmedTrap",
    "hasSeenMouseGroups",
    "hasOpenedTownOfDuvidazBounty",
    "hasArrivedInWindmill",
    "hasOpenedWindmillHUD",
    "hasArrivedInHarbour",
  ];
  for (const name of names) Client.localStorage.removeItem(keyOf(name));
  setHasCompletedTutorial(false);
}

const activeTurns = (): number => Session.getUser()?.get("num_active_turns") ?? 0;
export const isNovice = (): boolean => Session.getUser()?.getTitle()?.get("type") === "novice";
export const usesTrainingTrap = (): boolean =>
  Number(Session.getUser()?.getTrap().getWeapon()?.get("power")) <= TRAINING_POWER;
const totalCatches = (): number =>
  Session.getUser()?.getUserMouseCollection().getTotalNumCatches() ?? 0;

function keyOf(name: string): string {
  const player = Session.hasUser() ? `:${Session.getUser()?.get("user_id")}` : "";
  return `IntroV2Util::${name}${player}`;
}

const read = (name: string): string | null => Client.localStorage.getItem(keyOf(name));

function store(name: string, value: number): true {
  Client.localStorage.setItem(keyOf(name), value);
  return true;
}

/** Logs the event once, when the player next goes where one of these handlers of the router leads. */
export function logNextRoute(handlers: readonly string[], eventType: string): void {
  const onRoute = (name: string) => {
    if (!handlers.includes(name)) return;
    globals.router.off("route", onRoute);
    WexholtEventTracker.logEvent(eventType);
  };
  globals.router.on("route", onRoute);
}
