/*
 * Pairs each fixed banner with its event test and its tap. An event is on when the user's events
 * hold a truthy value under its key. A tap on the double loot title opens a popup view, while the
 * other two titles show a plain box with the rules of the event.
 */
import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import { DOJO_DOUBLE_LOOT, eventsOf, SUNKEN_CITY_LOOT, ZOMBIE_INVASION } from "#models/EventData";
import {
  dojoDoubleLootBanner,
  sunkenCityLootBanner,
  zombieInvasionBanner,
} from "#templates/views/camp_banners/announcements";
import { openPopup } from "#ui/openPopup";
import type { Content } from "#utils/markup";
import type { Banner } from "#views/camp_banners/banner";

/**
 * Returns a handler instead of opening the box at once, so it can sit directly in a taps table.
 * The title and message are bound when the banner is defined.
 */
const explain = (title: string, message: Content) => () =>
  showBox(title, message, { buttonClassName: undefined, showCloseButton: true });

export const dojoDoubleLoot: Banner = {
  isOn: user => Boolean(eventsOf(user)[DOJO_DOUBLE_LOOT]),
  show: () => dojoDoubleLootBanner,
  taps: {
    ".dojoDoubleLootContainer": model =>
      openPopup(async () => {
        // Loaded on the first tap; later taps reuse the loaded module but get a new view.
        const { MessageDojoDoubleLootView } = await import("#views/MessageDojoDoubleLootView");
        return new MessageDojoDoubleLootView({ model });
      }),
  },
};

export const zombieInvasion: Banner = {
  isOn: user => Boolean(eventsOf(user)[ZOMBIE_INVASION]),
  // Returns the constant itself and ignores the user, since nothing in the banner varies.
  show: () => zombieInvasionBanner,
  taps: {
    ".zombieInvasionContainer": explain(
      "Zombie Invasion!",
      html`Zombie mice are rising more frequently from their graves! Hunt in the Catacombs and
        Mousoleum to find Undead Emmental Potions.<br><br>FOR BRAVE HUNTERS ONLY: <br>Undead String
        Emmental Potions have surfaced within the Burroughs Rift. Collect these potions to brew a new
        Undead String Emmental which can then be used in the Burroughs Rift to attract the new Tomb
        Exhumer Mouse. This mouse has the chance to drop pieces of a new M.Y.N.O.R.C.A. Trap Skin!`,
    ),
  },
};

export const sunkenCityLoot: Banner = {
  // Read afresh on each call, so the banner follows the user's current events.
  isOn: user => Boolean(eventsOf(user)[SUNKEN_CITY_LOOT]),
  show: () => sunkenCityLootBanner,
  taps: {
    ".sunkenCityLootContainer": explain(
      "The oceans have started to stir!",
      html`• Earn 1 extra Sand Dollar for each mouse that drops one!<br>
        • The Treasure Keeper and Treasure Hoarder will now drop a Sunken Treasure Crate<br>
        • The Ancient of the Deep will now drop an Ancient Dive Crate<br><br>
        Treasure Trawling Charms are available to fish up some extra loot while diving. Available in
        your Daily Rewards, as a gift to send to friends, and in the Premium Shop!<br>
        Take part in this journey to the bottom of the sea for great bonus rewards!`,
    ),
  },
};
