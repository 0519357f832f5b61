/*
 * Runs a chain of bounties that are paid one after another. Revealing one copies its poster entry
 * into the town's record, which then adds that mouse to the lure list until a catch makes the
 * reward claimable; claiming pays, hides the fields again and unlocks the next bounty. The
 * record's `status` steers this path, while `bounties` keeps the progress and must stay in the
 * order of `POSTER`, because its index selects the entry.
 */
import type { TownOfDuvidazLocationStats } from "#models/locationStats/town_of_duvidaz";
import { award, type Rewards } from "../award";
import { place, times } from "../place";
import { refuse } from "../protocol";

/** The mice on the King's poster, with the cheeses that each likes and loves; empty: the usual ones. */
const POSTER: { type: string; like: string; love: string; rewards: Rewards }[] = [
  {
    type: "pickpocket",
    like: "",
    love: "",
    rewards: { gold_stat_item: 500, brie_cheese: 10 },
  },
  {
    type: "chimney_sweep",
    like: "marble_cheese",
    love: "swiss_cheese",
    rewards: { gold_stat_item: 750, power_trinket: 3 },
  },
  {
    type: "clockmaker",
    like: "swiss_cheese",
    love: "brie_cheese",
    rewards: { gold_stat_item: 1000, gouda_cheese: 10 },
  },
  {
    type: "night_visitor",
    like: "gouda_cheese",
    love: "super_brie_cheese",
    rewards: { gold_stat_item: 2000, super_brie_cheese: 5, prize_credit_stat_item: 1 },
  },
];

/** The poster's fields while the mouse is hidden. */
const HIDDEN = {
  status: "no_bounty",
  can_accept: "active",
  mouse_type: "",
  bounty: { mouse_type: "", rewards: {} },
  bait_like_type: "",
  bait_love_type: "",
};

const WANTED = {
  status: "accepted",
  can_accept: "",
  mouse_type: "mayor",
  bounty: { mouse_type: "mayor", rewards: { gold_stat_item: 1500, brie_cheese: 10 } },
};

export const town_of_duvidaz = place<TownOfDuvidazLocationStats>({
  first: {
    ...HIDDEN,
    state: "hasBounties",
    bounties: POSTER.map(({ type }, index) => ({
      type,
      status: index === 0 ? "active" : "locked",
    })),
  },

  states: {
    wanted: WANTED,
    claim: { ...WANTED, status: "claimable" },
    done: { state: "allBountiesComplete", status: "" },
  },

  lure(town, { bait, locals }) {
    if (town.status !== "accepted") return locals;
    // An empty type falls back to marble and cheddar, as for the pickpocket. With four locals, a
    // loved cheese asks for 3 * 4 = 12 entries of the wanted mouse, a liked one for 8 and another
    // bait for 4.
    const isLoved = bait === (town.bait_love_type || "marble_cheese");
    const isLiked = bait === (town.bait_like_type || "cheddar_cheese");
    const fondness = isLoved ? 3 : isLiked ? 2 : 1;
    return [...locals, ...times(fondness * locals.length, town.mouse_type)];
  },

  hunted(town, { mouse, isCaught }) {
    const isWanted = town.status === "accepted" && mouse?.type === town.mouse_type;
    if (isWanted && isCaught) town.status = "claimable";
  },

  quests: {
    town_of_duvidaz: {
      accept_bounty(town) {
        const next = town.bounties.findIndex(({ status }) => status === "active");
        const wanted = POSTER[next];
        // The bounty stays `active` in the list while its mouse is hunted, so `can_accept` is what
        // stops a second reveal. With none active, `findIndex` gives -1 and the entry is
        // undefined.
        if (town.can_accept !== "active" || !wanted) refuse("There is no bounty to reveal.");
        Object.assign(town, {
          status: "accepted",
          can_accept: "",
          mouse_type: wanted.type,
          bounty: { mouse_type: wanted.type, rewards: wanted.rewards },
          bait_like_type: wanted.like,
          bait_love_type: wanted.love,
        });
      },

      claim_reward(town, call) {
        if (town.status !== "claimable") refuse("The King only pays for mice that are caught.");
        // Pays before `HIDDEN` is copied in, since that replaces the bounty and its rewards with
        // empty ones.
        award(call, town.bounty.rewards ?? {});
        const caught = town.bounties.find(({ status }) => status === "active");
        const next = town.bounties.find(({ status }) => status === "locked");
        if (caught) caught.status = "caught";
        Object.assign(town, HIDDEN);
        if (next) next.status = "active";
        else Object.assign(town, { state: "allBountiesComplete", status: "", can_accept: "" });
      },
    },
  },
});
