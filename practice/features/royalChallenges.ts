/*
 * Builds a month of challenges from a fixed table, counts catches towards them and pays their
 * rewards. `stages` makes the event's data; `hunted` and `claim` then change challenges in place,
 * from "active" to "complete" to "claimed". Each step tests the status that the one before has
 * set, so the order can't be skipped.
 */
import { SUPER_SEPTEMBER } from "#models/EventData";
import type { SuperSeptemberChallenge } from "#models/events/superSeptember";
import { DAY } from "#utils/DateUtil";
import { award } from "../award";
import type { Call } from "../call";
import { byAction, feature } from "../feature";
import { refuse } from "../protocol";
import { eventOf } from "./events";

type Line = [
  name: string,
  mouse: string,
  catches: number,
  wanted: number,
  rewards: Record<string, number>,
  title?: string,
];

const WEEKS: Record<number, Line[]> = {
  1: [
    ["Grey Skies", "grey", 3, 3, { super_brie_cheese: 3, gold_stat_item: 2000 }],
    ["Four Leaves", "clover", 5, 5, { power_trinket: 10 }],
  ],
  2: [
    [
      "Fresh From the Oven",
      "captain_croissant",
      4,
      4,
      { grilled_cheese: 12, gold_stat_item: 5000 },
    ],
    ["Out of the Hay", "haystack", 2, 5, { super_brie_cheese: 5, prize_credit_stat_item: 3 }],
    ["Hours of Office", "mayor", 0, 2, { super_power_trinket: 8 }, "knight"],
  ],
  3: [
    ["Rainy Day", "puddle", 1, 10, { rare_map_dust_stat_item: 1, gold_stat_item: 8000 }],
    ["Iron Teeth", "steel", 0, 40, { super_brie_cheese: 20, prize_credit_stat_item: 10 }],
  ],
};

/** The King's tasks for a month, a few new ones each week. */
export const royalChallenges = feature({
  stages({ world, now }) {
    // `now` counts seconds and `Date` wants milliseconds, hence the factor. The text looks like
    // "Friday, September 12".
    const date = new Date((now + 2 * DAY) * 1000).toLocaleDateString("en-US", {
      weekday: "long",
      month: "long",
      day: "numeric",
    });
    const { environments } = world.catalogue;
    const challenge = (
      [name, mouse_type, catches, mouse_quantity, rewards, title_type = ""]: Line,
      week: number,
    ): SuperSeptemberChallenge => {
      const mouseId = world.findMouse(mouse_type)?.mouse_id ?? 0;
      // The first week counts as claimed whatever its numbers. In the others 4 catches of 4 give
      // "complete", and 2 of 5 give "active".
      const isDone = catches >= mouse_quantity;
      return {
        status: week === 1 ? "claimed" : isDone ? "complete" : "active",
        date: "",
        name,
        mouse_type,
        catches,
        mouse_quantity,
        title_type,
        environments: environments
          .filter(place => place.mouse_ids.includes(mouseId))
          .map(place => place.type),
        rewards,
      };
    };
    const weeks = Object.fromEntries(
      Object.entries(WEEKS).map(([week, lines]) => [
        week,
        lines.map(line => challenge(line, Number(week))),
      ]),
    );
    // This entry has no mouse and no numbers. `hunted` passes over it because its status isn't
    // "active".
    const later = { status: "locked", date };
    const on = {
      luck: 2,
      weeks: { ...weeks, 3: [...(weeks[3] ?? []), later] },
      donation_reward_ios: "75sb_ios",
      donation_reward_google: "75sb_google",
    };
    // Dropping the first two lines of week 2 leaves the mayor's, which asks for the title
    // "knight". The spread makes a new object, so `on` keeps its full week.
    const locked = { ...weeks, 2: weeks[2]?.slice(2) ?? [] };
    return {
      [SUPER_SEPTEMBER]: {
        on,
        /** In this stage the tasks that are left of the second week take a higher title. */
        locked: { ...on, weeks: locked },
      },
    };
  },

  hunted({ player }, caught) {
    const { weeks = {} } = player.user.event_data?.[SUPER_SEPTEMBER] ?? {};
    for (const challenge of Object.values(weeks).flat()) {
      const { status, mouse_type, catches = 0, mouse_quantity = 0 } = challenge;
      if (status !== "active") continue;
      const more = caught.filter(mouse => mouse.type === mouse_type).length;
      // The cap makes the equality below reliable: 4 catches and 3 more with 5 wanted give 5, not
      // 7, and the challenge completes.
      challenge.catches = Math.min(mouse_quantity, catches + more);
      if (challenge.catches === mouse_quantity) challenge.status = "complete";
    }
  },

  paths: {
    "action/superseptember": byAction({
      claim(call: Call) {
        const event = eventOf(call, SUPER_SEPTEMBER);
        const challenge = Object.values(event.weeks ?? {})
          .flat()
          .find(({ mouse_type }) => mouse_type === call.form.text("mouse_type"));
        // A mouse without a challenge ends here too, as its status is undefined. So does a
        // challenge that was claimed before, which keeps the rewards from being paid twice.
        if (challenge?.status !== "complete") return refuse("This challenge is not complete.");
        challenge.status = "claimed";
        event.luck = (event.luck ?? 0) + 1;
        award(call, challenge.rewards ?? {});
      },
    }),
  },
});
