import { Dispatcher, type UIConfig } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import * as Intro from "#utils/IntroV2Util";

/** Whether the player has learned to use a part of the frame. */
const isKnown: Record<keyof UIConfig, () => boolean> = {
  showGold: Intro.hasLearnedEconomy,
  showPoints: Intro.hasLearnedEconomy,
  showWisdom: Intro.hasLearnedWisdom,
  showHorn: () => (Intro.hasSoundedHorn() ? Intro.hasHeardOfCatch() : Intro.hasHeardOfHorn()),
  showTravel: () => !Intro.isNovice(),
  showMice: Intro.hasLearnedMice,
  showCamp: Intro.hasFirstTrap,
  showShops: () =>
    Intro.hasPurchasedBait() ||
    Intro.hasLearnedTrapsmith() ||
    (Intro.hasHeardOfHorn() && !getPlayer().hasBait()),
  showSettings: Intro.hasLearnedMice,
};

/** What the lesson on the present screen shows or hides, whatever the player knows. */
let config: UIConfig = {};

export const isPartShown = (part: keyof UIConfig): boolean =>
  config[part] ?? (Intro.hasCompletedIntro() || isKnown[part]());

export function configureFrame(change: UIConfig): void {
  config = { ...config, ...change };
  Dispatcher.trigger("ui.config");
}

/** Shows what the player knows, and nothing else. */
export function resetFrame(): void {
  config = {};
  Dispatcher.trigger("ui.config");
}

Dispatcher.on("ui.gameContent", resetFrame);
