/*
 * Holds what the instructor says and decides which speech a hunt calls for. Entries of the lessons
 * table are played by name, and a caller may add to one, as IntroCampView does with the follows of
 * trapIsSet. Those in huntLessons wait for findLesson, which returns the first whose isDue holds.
 * Progress lives in the flags of IntroV2Util: many lessons have one to set, and later conditions
 * read it, so that one lesson opens the way for another.
 */
import { html } from "lit-html";
import { Dispatcher, type GuideArrowOptions } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { goTo } from "#core/screen/goTo";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import type { UserModel } from "#models/UserModel";
import { drawing } from "#ui/art";
import {
  hasCaughtStrongMouse,
  hasCompletedIntro,
  hasHeardOfCatch,
  hasLearnedCatch,
  hasLearnedCaughtStrongMouseLesson,
  hasLearnedEconomy,
  hasLearnedStrongMouse,
  hasLearnedWisdom,
  hasPurchasedBait,
  hasPurchasedTrap,
  hasSoundedHorn,
  logNextRoute,
  setHasArrivedInDuvidaz,
  setHasHeardOfCatch,
  setHasHeardOfHorn,
  setHasLearnedCaughtStrongMouseLesson,
  setHasLearnedEconomy,
  setHasLearnedMouseGroups,
  setHasLearnedStrongMouse,
  setHasLearnedTrapSkins,
  setHasLearnedTrapsmith,
  setHasLearnedWindmill,
  setHasLearnedWisdom,
  usesTrainingTrap,
  WISDOM_LESSON_NUM_CATCHES,
} from "#utils/IntroV2Util";
import { numberFormat } from "#utils/MathUtil";
import { type Lesson, playLesson, type Speech } from "#views/intro_v2/playLesson";
import coins from "~icons/things/coins";

/** A lesson that may follow a hunt. */
interface HuntLesson extends Lesson {
  /**
   * findLesson asks this of each lesson in turn up to the first that is due, so it should only
   * read state and never change it.
   */
  isDue: (hunter: UserModel) => boolean;
}

/** The price of a better trap at the trapsmith's. */
const TRAP_GOLD = 3100;
/** The number of the hunt in which a mouse breaks the training trap. */
const STRONG_MOUSE_HUNT = 5;

/**
 * Sets both sides to 0. HIGH, MIDDLE and LOW add one vertical distance to it; a speech with its
 * own top or bottom spreads ACROSS alone.
 */
const ACROSS = { left: 0, right: 0 };
const HIGH = { top: 90, ...ACROSS };
const MIDDLE = { top: 160, ...ACROSS };
const LOW = { bottom: 100, ...ACROSS };

/** The trap's cheese, or the way to it. */
export const AT_BAIT: GuideArrowOptions = {
  angle: "90deg",
  at: ".baitLink, .slot.bait, .navigationBar .camp",
};
export const AT_TRAVEL: GuideArrowOptions = { angle: "180deg", at: ".travel" };
export const AT_CAMP: GuideArrowOptions = { angle: "180deg", at: ".navigationBar .camp" };
const AT_GOLD: GuideArrowOptions = { angle: "180deg", at: ".mainStats .gold", isAnimated: false };
const AT_TITLE: GuideArrowOptions = { angle: "295deg", at: ".titleName", isAnimated: false };
/**
 * The camp draws this section only once the horn has been sounded, so the arrow suits lessons that
 * come after a hunt.
 */
const AT_LAST_HUNT: GuideArrowOptions = {
  angle: "180deg",
  at: ".recentActivity",
  isAnimated: false,
};

// Hints that lead on stay until the player goes there.
const toBait = { enters: "climbIn", arrow: AT_BAIT, bottom: 75, ...ACROSS } as const;
/**
 * The as const keeps values such as dropIn as literal types; without it they would widen to
 * string.
 */
const toCamp = { enters: "dropIn", arrow: AT_CAMP, ...HIGH } as const;
const toShops = {
  enters: "popIn",
  arrow: { angle: "180deg", at: ".shoppes" },
  top: 115,
  ...ACROSS,
} as const;

/**
 * The lessons table takes this function, goToCamp and trapChosen by value while the module loads,
 * so they have to stand above it; a const further down would throw.
 */
const pointAtHorn = (): void => {
  Dispatcher.trigger("ui.pointToHorn");
};
/** Whether the player is in the shop, or sees its door. */
const isAt = (shop: string): boolean => new RegExp(`shops(/${shop})?$`).test(location.hash);

const goToCamp = (): void => {
  goTo("camp");
};
const travel: Speech = {
  message: html`You can now travel to the Town of Duvidaz!<br><br>Open the map to travel.`,
  arrow: AT_TRAVEL,
  top: 50,
  ...ACROSS,
};
const bounties: Speech = {
  message: html`Need a little gold? Try <b>hunting wanted mice</b> to collect Bounty Rewards!`,
  arrow: { angle: "90deg", at: ".areaProgress .visit", isAnimated: false },
  ...HIGH,
};
/**
 * Spread into humaneTrap and fierceTrap, so the two answers differ only in their words and log the
 * same event.
 */
const trapChosen = {
  button: "OK",
  enters: "popInForOverlay",
  event: "meadow_intro_click_next_3",
  overlay: true,
} as const;

/** Whether the player has bought cheese, and none is armed. */
export const isBaitWaiting = (hunter: UserModel): boolean =>
  !hunter.hasBait() && hasPurchasedBait() && hunter.getInventory().hasAnyOfClassification("bait");

/** Lessons with a moment of their own, in the order in which a new player hears them. */
export const lessons = {
  welcome: {
    says: [
      {
        message: "This is your camp. Here you'll set up your mouse trap.",
        button: "Next",
        enters: "climbIn",
        event: "meadow_intro_click_next_1",
        ...LOW,
      },
      {
        message: "Let's go get your first trap!",
        button: "Next",
        event: "meadow_intro_click_next_2",
        ...LOW,
      },
    ],
    follows: () => goTo("intro/trap"),
  },
  trapChoice: {
    says: [
      {
        message: "These are both fine traps for a novice hunter, pick whichever you like.",
        enters: "dropIn",
        top: 16,
        ...ACROSS,
      },
    ],
  },
  trapIsSet: {
    says: [
      {
        message: "Your trap is now set up!",
        button: "Next",
        enters: "dropIn",
        event: "meadow_intro_click_next_4",
        top: 30,
        ...ACROSS,
      },
      {
        message: "You're going to need some cheese to attract a mouse.",
        button: "OK",
        enters: "popIn",
        event: "meadow_intro_click_next_5",
        top: 175,
        ...ACROSS,
      },
    ],
  },
  firstCheese: {
    says: [
      {
        message: html`I've given you three pieces of Cheddar to get started!<br><br>You are now ready to hunt!`,
        button: "OK",
        enters: "slideInLeft",
        event: "meadow_intro_click_next_6",
        top: 175,
        ...ACROSS,
      },
      {
        message:
          "Sounding the Hunter's Horn will call mice out of hiding. Let's hope your cheese lures them in...",
        button: "I'm ready!",
        enters: "popIn",
        event: "meadow_intro_click_next_7",
        top: 50,
        ...ACROSS,
      },
    ],
    teaches: setHasHeardOfHorn,
    follows: pointAtHorn,
  },
  firstBait: {
    says: [{ message: "Great, you've got some bait! Go to your inventory to arm it!", ...toBait }],
  },
  humaneTrap: {
    says: [
      {
        message: "Nice! A humane and effective choice! Let's head back to camp.",
        ...trapChosen,
      },
    ],
    follows: goToCamp,
  },
  fierceTrap: {
    says: [
      {
        message: "Excellent choice! That trap means business! Let's head back to camp.",
        ...trapChosen,
      },
    ],
    follows: goToCamp,
  },
  baitWanted: {
    says: [
      {
        message: "Purchase some Cheddar Cheese to keep hunting.",
        enters: "dropIn",
        top: 4,
        ...ACROSS,
      },
    ],
  },
  baitBought: {
    says: [{ message: "Great! Let's return to camp and continue hunting!", ...toCamp }],
  },
  trapBought: {
    says: [{ message: "Great! Let's return to camp and catch that Steel Mouse!", ...toCamp }],
  },
  recruit: {
    begins: () => {
      logNextRoute(["navigateMap", "navigateMapLocation"], "click_map_promotion");
      // An arrow from an earlier hint may still be up, and this speech points at nothing.
      Dispatcher.trigger("ui.removeGuideArrows");
    },
    says: [
      {
        message:
          "Congratulations! For your efforts, the title of Recruit has been bestowed upon you!",
        button: "Next",
        overlay: true,
        event: "meadow_intro_click_next_congrat_recruit",
      },
    ],
    follows: sendOn,
  },
  duvidaz: {
    begins: () => WexholtEventTracker.logEvent("welcome_to_duvidaz"),
    teaches: setHasArrivedInDuvidaz,
    says: [
      {
        message: html`Welcome to the Town of Duvidaz! Be sure to check out the <b>Trapsmith</b> and
          the world famous <b>Cheese Shoppe!</b>`,
        button: "Next",
        overlay: true,
      },
    ],
    // The arrow function delays the call; playLesson written here directly would run as the module
    // loads.
    follows: () => playLesson({ says: [bounties] }),
  },
  mouseGroups: {
    begins: () => {
      // The lesson sets its flag itself here. Where teaches is used, the setter is only handed
      // over, and whoever plays the lesson has to call it.
      setHasLearnedMouseGroups(true);
      WexholtEventTracker.logEvent("view_mouse_got_it_2");
    },
    says: [
      {
        message: "Tap to explore a group of mice!",
        button: "Got it!",
        enters: "climbIn",
        arrow: { angle: "225deg", at: ".mouseGroupListView .clickableArea" },
        bottom: 55,
        ...ACROSS,
      },
    ],
  },
  windmill: {
    begins: () => setHasLearnedWindmill(true),
    says: [
      {
        message: "You're ready to go to the Windmill!",
        button: "OK",
        enters: "popIn",
        arrow: { angle: "225deg", at: ".travel", isAnimated: false },
        bottom: 110,
        ...ACROSS,
      },
    ],
  },
  trapSkins: {
    begins: () => setHasLearnedTrapSkins(true),
    says: [
      {
        message: "Tap here to change the look of your trap!",
        button: "Got it!",
        enters: "popIn",
        arrow: { angle: "270deg", at: ".slot.skin", isAnimated: false },
        top: 120,
        ...ACROSS,
      },
    ],
  },
} satisfies Record<string, Lesson>;

/** Lessons after a hunt. The first one that is due is played. */
const huntLessons: HuntLesson[] = [
  {
    // First in the order, so the praise for the Steel Mouse comes before hints about gold or bait.
    // The lesson about titles requires this flag.
    isDue: () => !hasLearnedCaughtStrongMouseLesson() && hasCaughtStrongMouse(),
    teaches: setHasLearnedCaughtStrongMouseLesson,
    says: [
      {
        message:
          "You caught the Steel Mouse! Upgrading your trap will make it easier to catch challenging mice!",
        button: "Next",
        enters: "popInForOverlay",
        event: "meadow_intro_click_next_caught_steel_mouse",
        arrow: AT_LAST_HUNT,
        ...HIGH,
      },
    ],
    follows: pointAtHorn,
  },
  {
    // No flag of its own ends this one: it stays due until a trap is bought, the training trap is
    // no longer used or the gold falls below TRAP_GOLD. 3,099 gold is too little, 3,100 is enough.
    isDue: hunter => !hasPurchasedTrap() && usesTrainingTrap() && hunter.get("gold") >= TRAP_GOLD,
    // Holds at #/shops and #/shops/weapon, but not at #/shops/bait, so the wrong shop doesn't
    // count as having arrived.
    isThere: () => isAt("weapon"),
    begins: () => {
      WexholtEventTracker.logEvent("view_rezuv_trap_upgrade");
      // IntroCampView reads this flag, and once it is set the trap there is a link for editing.
      setHasLearnedTrapsmith(true);
    },
    says: [
      {
        message:
          "You've got enough gold for a new weapon! Visit the Trapsmith to upgrade your trap!",
        ...toShops,
      },
    ],
  },
  {
    isDue: isBaitWaiting,
    says: [{ message: "You've got some bait! Go to your inventory to arm it!", ...toBait }],
  },
  {
    // Comes after the check for waiting bait. In the other order a hunter who owns unarmed bait
    // would be sent to buy more, because they have none armed either.
    isDue: hunter => !hunter.hasBait(),
    isThere: () => isAt("bait"),
    says: [
      {
        // A function, because the amount of gold has to be read when the lesson is played; a
        // string would be fixed at load.
        message: hunter =>
          `You're out of bait! You have ${numberFormat(hunter.get("gold"))} gold,  go restock your bait at the Cheese Shoppe.`,
        ...toShops,
      },
    ],
  },
  {
    // The bait lessons above come first: a hunter whose bait has run out hears about that, and
    // this one stays due until its flag is set.
    isDue: () => hasSoundedHorn() && !hasHeardOfCatch(),
    frame: { showHorn: false },
    // IntroCampView listens for this and then gives the last hunt the class animateTrapActivity.
    begins: () => Dispatcher.trigger("ui.shownFirstCatch"),
    teaches: setHasHeardOfCatch,
    says: [
      {
        message: "You caught a mouse, great job!",
        button: "OK",
        event: "meadow_intro_click_next_8",
        ...HIGH,
      },
      {
        message: "Keep sounding the horn when it's ready and see what mice show up!",
        button: "OK",
        event: "meadow_intro_click_next_9",
      },
    ],
    follows: pointAtHorn,
  },
  {
    // While the lesson before this one is also due, that one wins, so gold is explained after the
    // first catch.
    isDue: () => hasLearnedCatch() && !hasLearnedEconomy(),
    frame: { showGold: true, showPoints: true, showHorn: false },
    teaches: setHasLearnedEconomy,
    says: [
      {
        message: html`<span class="coins">${drawing(coins)}</span> Catching mice earns you gold and
          points to unlock new traps!`,
        button: "Next",
        enters: "popInForOverlay",
        event: "meadow_intro_click_next_10",
        arrow: AT_GOLD,
      },
      {
        message: "Sound the Hunter's Horn again and see what shows up!",
        button: "I'm ready",
        event: "meadow_intro_click_next_13",
      },
    ],
    follows: pointAtHorn,
  },
  {
    // The count has to be exactly 5: at 4 it is too early, at 6 the lesson is no longer due. Once
    // its flag is set, IntroCampView shows the bar for the next trap until one is bought.
    isDue: hunter =>
      !hasLearnedStrongMouse() && !hasPurchasedTrap() && countHunts(hunter) === STRONG_MOUSE_HUNT,
    frame: { showHorn: false },
    teaches: setHasLearnedStrongMouse,
    says: [
      {
        message: "You failed to catch the pesky Steel Mouse!",
        button: "Next",
        enters: "popInForOverlay",
        event: "meadow_intro_click_next_steel_mouse",
        arrow: AT_LAST_HUNT,
        ...HIGH,
      },
      {
        message:
          "Try purchasing the 500lbs. Crusher Trap to catch him! Keep hunting to get more gold!",
        button: "Next",
        event: "meadow_intro_click_next_trap_goal",
        ...HIGH,
      },
    ],
    follows: pointAtHorn,
  },
  {
    // Besides enough catches, this needs the Steel Mouse caught and the praise for it already
    // given, so titles aren't explained before that praise.
    isDue: hunter =>
      !hasLearnedWisdom() &&
      hunter.getUserMouseCollection().getTotalNumCatches() >= WISDOM_LESSON_NUM_CATCHES &&
      hasLearnedCaughtStrongMouseLesson() &&
      hasCaughtStrongMouse(),
    frame: { showWisdom: true },
    begins: () => WexholtEventTracker.logEvent("meadow_intro_view_next_14"),
    teaches: setHasLearnedWisdom,
    says: [
      {
        message: "Your Hunter's Title is Novice, which shows your experience as a hunter.",
        button: "Next",
        event: "meadow_intro_view_next_15",
        arrow: AT_TITLE,
        ...MIDDLE,
      },
      {
        message:
          "As you catch mice, you'll progress towards the next title, unlocking new hunting locations!",
        button: "Got it!",
        arrow: AT_TITLE,
        ...MIDDLE,
      },
    ],
  },
];

/** The lesson that is due after a hunt, and whenever a beginner's camp opens. */
export const findLesson = (): HuntLesson | undefined =>
  hasCompletedIntro() ? undefined : huntLessons.find(({ isDue }) => isDue(getPlayer()));

/** Sends a Recruit to the town, unless something else comes first. */
export function sendOn(): void {
  // sendOn has to stay a function declaration. The recruit lesson takes it as a value while the
  // module loads, before this point is reached, and only a hoisted function exists then.
  const lesson = findLesson();
  // With a lesson due, the hint to travel isn't played. A hunter who is already in the town, with
  // nothing due, hears nothing.
  if (lesson) playLesson(lesson);
  else if (getPlayer().getPlaceType() !== "town_of_duvidaz") playLesson({ says: [travel] });
}

/**
 * Adds the three kinds of turns: 3 active, 1 linked and 1 passive make 5, the hunt of the Steel
 * Mouse. All three must be numbers, as an undefined one makes the sum NaN, which equals nothing.
 */
const countHunts = (hunter: UserModel): number =>
  hunter.get("num_active_turns") + hunter.get("num_linked_turns") + hunter.get("num_passive_turns");
