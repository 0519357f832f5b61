/*
 * Lets a player claim 15 super_brie_cheese from the cake once per calendar year, and lists the
 * snack packs. Both the cake's page and its action ask `describeCake`, which compares the player's
 * stored `cake_year` with the year of the call.
 */
import { award } from "../award";
import { byAction, feature } from "../feature";
import { listSnackPacks } from "../places/super_brie_factory";
import { refuse } from "../protocol";

declare module "../player" {
  interface Player {
    /** The year in which the player last blew out the candles of the cake. */
    cake_year: number;
  }
}

const yearOf = (seconds: number): number => new Date(seconds * 1000).getFullYear();
const describeCake = (cake_year: number, now: number) => ({
  can_claim: cake_year < yearOf(now),
  cake_claim_date: `March 1, ${yearOf(now) + 1}`,
});

/** The game's birthday, apart from the factory. */
export const birthday = feature({
  // 0 lies below the current year, so a new player can claim at once.
  first: () => ({ cake_year: 0 }),
  paths: {
    "get/superbriefactoryvendingmachine": ({ world }) => listSnackPacks(world),
    "get/magicalbirthdaycake/me": ({ player, now }) => describeCake(player.cake_year, now),
    "action/magicalbirthdaycake": byAction({
      blow_candles({ player, world, now }) {
        if (!describeCake(player.cake_year, now).can_claim) refuse("No candles are lit.");
        // Stored before the reply is built, so that reply already says `can_claim: false`.
        player.cake_year = yearOf(now);
        award({ player, world }, { super_brie_cheese: 15 });
        return { ...describeCake(player.cake_year, now), sb_earned: 15 };
      },
    }),
  },
});
