import { expect } from "vitest";
import type { AnyPhone } from "../AnyPhone";
import type { Phone } from "../phone";

/** Elements that a new player taps as soon as they see them, the most pressing first. */
const OFFERS = [
  ".acceptButton",
  ".errorView .button",
  ".messageBox .button",
  ".newGameButton",
  ".skipButton",
  ".nextBtn",
  ".levelUpView .button",
  ".messageCharacterBoxView .button",
  ".lethalTrap .selectButton",
  ".huntResultOverlayView .aquaButton",
];
/** Elements to tap where no arrow points: to buy, to arm, to travel, to hunt or to go home. */
const HABITS = [
  ".buyOnboardingButton:not(.disabled)",
  ".armButton:not(.disabled)",
  ".travelButton",
  ".gameView:has(.introCampView) .readyToHunt .hornPlate",
  ".camp.enabled",
  // A box that came up because the screen had changed under the finger.
  ".messageBox .closeButton",
];

/** The stations of the first hour up to the second catch. */
export const FIRST_STATIONS = [
  ".panoramaView",
  ".introLoginView",
  ".travelTransition",
  ".gameView .introWelcomeCampView",
  ".introTrapChoiceView",
  ".introCampView",
  ".guideArrowView .arrow",
  ".huntResultOverlayView",
  ".recentActivity",
  ".headerView:not(.hideGold)",
];
/** The later stations. */
export const LATER_STATIONS = [
  ".shopCategoryView",
  ".trapControlView",
  ".trapGoal",
  ".shopDoor.trapsmith:not(.disabled)",
  ".headerView:not(.hideWisdom)",
  ".travel.enabled",
  ".levelUpView",
  ".campView",
];

/** What the player may see at a station of the instructor and of the game's frame. */
export const SIGHTS: Record<string, string> = {
  ".introLoginView": "instructor",
  ".gameView .introWelcomeCampView": "",
  ".introCampView": "camp",
  ".trapControlView": "gold points horn camp shops",
  ".levelUpView": "gold points title horn travel camp shops",
  ".campView": "gold points title horn travel mice camp shops more",
};
const SELECTORS = {
  instructor: ".introLoginView .rezuv svg",
  gold: ".mainStats .gold",
  points: ".mainStats .points",
  title: ".titleDetails",
  horn: ".hornPlate",
  travel: ".travel.enabled",
  mice: ".mice.enabled",
  camp: ".camp.enabled",
  shops: ".shoppes.enabled",
  more: ".more.enabled",
};
/** Pixels. Whatever is smaller is nothing to look at. */
const SMALLEST_SIGHT = 36;

/** The number of looks at the game after which the test gives a goal up. */
const MAX_LOOKS = 1000;
/**
 * Milliseconds by which the page's clock jumps ahead at each look, so that nobody waits for a journey or a
 * horn.
 */
const HASTE = 700;

/** Begins on a phone on which nobody has played yet. */
export async function begin(phone: Phone): Promise<void> {
  await phone.page.clock.install();
  await beginSlowly(phone);
}

/** Begins on a phone whose clock goes as it does. */
export async function beginSlowly(phone: AnyPhone): Promise<void> {
  await phone.prepare(() => {
    localStorage.setItem("practice: visited", "true");
    localStorage.setItem(":UserSettings::isHuntingAnimationEnabled", "false");
  }, undefined);
  await phone.prepare(watchStations, [...FIRST_STATIONS, ...LATER_STATIONS]);
  await phone.open("?horn=0");
}

/** Notes where the open page has shown stations: some are gone before a slow player has looked twice. */
function watchStations(stations: string[]): void {
  const seen = new Map<string, string>();
  Object.assign(window, { seen });
  new MutationObserver(() => {
    for (const station of stations)
      if (!seen.has(station) && document.querySelector(station)?.getClientRects().length)
        seen.set(station, location.hash);
  }).observe(document, { subtree: true, childList: true, attributes: true });
}

/** The address at which the open page has shown the station first. */
const findSeen = (phone: AnyPhone, station: string): Promise<string | undefined> =>
  phone.evaluate(
    station => (window as unknown as { seen: Map<string, string> }).seen.get(station),
    station,
  );

/** Does whatever the game offers until the page has shown the station. */
export async function playUntil(phone: AnyPhone, goal: string): Promise<void> {
  for (let looks = 0; (await findSeen(phone, goal)) == null; looks += 1) {
    if (looks === MAX_LOOKS) throw new Error(`There is no way to ${goal}`);
    if (!(await tapFirst(phone, OFFERS)) && !(await followArrow(phone)))
      await tapFirst(phone, HABITS);
    await phone.pass(HASTE);
  }
}

/** Plays until the station is reached, and looks whether all is there that the player knows, and nothing else. */
export async function meet(phone: AnyPhone, station: string): Promise<void> {
  await playUntil(phone, station);
  if (station in SIGHTS) await checkSights(phone, station);
}

/** Opens the game anew where the station was. It is there again by itself. */
export async function meetAgain(phone: Phone, station: string): Promise<void> {
  const address = await findSeen(phone, station);
  await phone.evaluate(address => history.replaceState(null, "", address), address);
  await phone.page.reload();
  const look = async () => {
    await phone.pass(HASTE);
    return findSeen(phone, station);
  };
  await expect.poll(look, { message: station }).toBe(address);
  await checkSights(phone, station);
}

async function checkSights(phone: AnyPhone, station: string): Promise<void> {
  const look = () =>
    phone.evaluate(
      ([selectors, smallest]) =>
        Object.entries(selectors)
          .filter(([, selector]) => {
            const element = document.querySelector(selector);
            if (!element || getComputedStyle(element).visibility !== "visible") return false;
            return element.getBoundingClientRect().width >= smallest;
          })
          .map(([name]) => name)
          .join(" "),
      [SELECTORS, SMALLEST_SIGHT] as const,
    );
  // Drawings come a little later.
  await expect.poll(look, { message: station }).toBe(SIGHTS[station]);
}

/** Taps the first of these elements that a finger can reach. */
const tapFirst = (phone: AnyPhone, selectors: string[]): Promise<boolean> =>
  phone.tapWhere(selectors => {
    for (const selector of selectors) {
      const button = document.querySelector(selector);
      if (!button?.getClientRects().length) continue;
      button.scrollIntoView({ block: "nearest" });
      const { x, y, width, height } = button.getBoundingClientRect();
      const middle = { x: x + width / 2, y: y + height / 2 };
      if (button.contains(document.elementFromPoint(middle.x, middle.y))) return middle;
    }
    return;
  }, selectors);

/** Taps a little before the arrow's tip. */
const followArrow = (phone: AnyPhone): Promise<boolean> =>
  phone.tapWhere(selector => {
    const arrow = document.querySelector(selector);
    if (!arrow) return;
    const { x, y } = arrow.getBoundingClientRect();
    // An arrow that isn't turned has no rotation.
    const degrees = Number.parseInt(getComputedStyle(arrow).rotate, 10) || 0;
    const turn = (degrees * Math.PI) / 180;
    return { x: x + 20 * Math.sin(turn), y: y - 20 * Math.cos(turn) };
  }, ".guideArrowView");
