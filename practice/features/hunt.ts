import { HOUR } from "#utils/DateUtil";
import type { Call } from "../call";
import { feature } from "../feature";
import { hunt, makeChance } from "../hunting";
import { refuse, toNumber } from "../protocol";

/** Seconds between two hunts of an idle trap. After a long absence only the latest ones are made up for. */
const PASSIVE_PAUSE = 600;
const LONGEST_ABSENCE = 12 * PASSIVE_PAUSE;
/** The wage that the King pays on the hour, and the most gold with which a hunter gets it. */
const WAGE = 50;
const POVERTY = 100;

declare module "../player" {
  interface Player {
    /** The last hour, counted since 1970, for which the King has paid. */
    last_wage: number;
  }
}

/** Makes a hunt of the player, with all that it changes elsewhere. */
function huntWith(call: Call, kind: Parameters<typeof hunt>[2], timestamp: number): void {
  const caught = hunt(call, call.player, kind, timestamp);
  for (const { hunted } of call.world.features) hunted?.(call, caught);
}

/** Makes the hunts of the trap while nobody sounded the horn, and pays the wage of that time. */
export function huntAlone(call: Call): void {
  const { player, now } = call;
  const { user, trap } = player;
  const hour = Math.floor(now / HOUR);
  for (; player.last_wage < hour && user.gold <= POVERTY; player.last_wage += 1) user.gold += WAGE;
  player.last_wage = hour;
  let next = Math.max(user.last_passiveturn_timestamp + PASSIVE_PAUSE, now - LONGEST_ABSENCE);
  for (; next <= now && trap.bait_id; next += PASSIVE_PAUSE) {
    huntWith(call, "passive", next);
    user.last_passiveturn_timestamp = next;
  }
}

/** A friend sounds the horn, and the player hunts along. */
export function soundFriendsHorn(call: Call): void {
  const { player, now } = call;
  if (!player.trap.bait_id) return;
  huntWith(call, "linked", now);
  player.user.last_activeturn_timestamp = now;
}

export const hunts = feature({
  first: ({ now }) => ({ last_wage: Math.floor(now / HOUR) }),
  paths: {
    /**
     * Answers with `success` only if the player's own horn was sounded; otherwise the latest hunt tells who
     * was quicker.
     */
    "action/turn/me"(call) {
      const { player, settings, form, now } = call;
      const { user, trap } = player;
      huntAlone(call);
      const seen = form.number("last_passiveturn_timestamp") || now;
      const num_passive_entries = player.journal.filter(
        entry => entry.timestamp > seen && entry.classes.includes("passive"),
      ).length;

      const isReady = now >= user.last_activeturn_timestamp + settings.horn;
      if (!isReady || !trap.bait_id) return { success: false, num_passive_entries };

      const horns = user.num_active_turns + user.num_linked_turns;
      const wish = (["linked", "passive"] as const).find(kind => settings.hunt.includes(kind));
      const hasFriends = player.friends.length > 0;
      const isFriendQuicker =
        hasFriends && !settings.hunt && makeChance(settings.seed, `horn ${horns}`)() < 0.08;
      const kind = wish ?? (isFriendQuicker ? "linked" : "active");
      huntWith(call, kind, now);
      user.last_activeturn_timestamp = now;
      // The client believes in somebody quicker only while the horn rests.
      if (kind !== "active" && settings.horn === 0) user.last_activeturn_timestamp += 1;
      if (kind === "passive") user.last_passiveturn_timestamp = now;
      return { success: kind === "active", num_passive_entries };
    },

    /** A developer sounds several horns at once, as long as there is bait. */
    "action/forceturn/:count"(call) {
      const { player, params, now } = call;
      const count = toNumber(params.count);
      if (count < 1 || count > 200) refuse("You can only hunt between 1 and 200");
      if (!player.trap.bait_id) refuse("There is no cheese in your trap.");
      for (let turn = 0; turn < count && player.trap.bait_id; turn += 1)
        huntWith(call, "active", now);
      player.user.last_activeturn_timestamp = now;
    },

    /** The client asks for the present state. */
    "action/passiveturn": huntAlone,
  },
});
