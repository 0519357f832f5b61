/*
 * Answers questions about hunters, from single fields to the whole profile, and keeps their
 * favourite mice. Lists and tables of field names bound what the field queries can tell. The
 * profile is put together from the hunter's record, catches, team and friendship with the asking
 * player, so it needs both the hunter shown and the call of the one who looks. The favourites are
 * changed by one action and described in the same way for its answer and for the profile.
 */
import type { ProfileReply } from "#models/HunterProfile";
import { UserMouseModel } from "#models/UserMouseModel";
import { DAY } from "#utils/DateUtil";
import { BANS } from "../bans";
import type { Call } from "../call";
import { feature, own } from "../feature";
import { statsOf } from "../here";
import { owned, type Player } from "../player";
import { refuse, toDateText } from "../protocol";
import { AIRSHIP_SETS, SHIP_PARTS, shipPicture } from "../sky/airshipSets";
import { teamOf } from "../team";
import { rankOf } from "../titles";
import { trophiesOf } from "../tournament";
import { makeUserRecord } from "../userRecord";
import { findFriendState } from "./friends";

declare module "../player" {
  interface Player {
    /** Types of the mice on the player's profile. */
    favorite_mice: string[];
    /** Whether strangers may send the player supplies and invite them to maps. */
    is_open: boolean;
  }
}

const MOST_FAVOURITES = 12;
/**
 * The average with leap years, so an anniversary reached after 365 days counts six hours later.
 */
const YEAR = 365.25 * DAY;
/**
 * Must rise, as the badge is the last entry not above the years played: 7 years give 5, and less
 * than 1 gives 0.
 */
const BADGE_YEARS = [1, 3, 5, 10, 15];

/** A friend who has left the game: the server tells nothing of them any more. */
const GONE = "wx_rolf";

/** Fields that a list may ask of any hunter. */
const FACTS: Record<string, (hunter: Player, call: Call) => unknown> = {
  user_id: ({ user }) => user.user_id,
  firstname: ({ user }) => user.first_name,
  middlename: ({ user }) => user.middle_name,
  lastname: ({ user }) => user.last_name,
  gender: ({ user }) => user.gender,
  environment_id: ({ user }) => user.environment_id,
  // Worked out from the points instead of being read from the user's fields.
  title_id: ({ user }, { world }) => rankOf(user.points, world.catalogue.titles).title_id,
  last_active_date: ({ user }) => toDateText(user.last_activeturn_timestamp),
  thumbnail: ({ user }) => user.thumbnail,
};

/** Fields of a hunter's own record that anybody may read. */
const OPEN = "first_name middle_name last_name gender environment_id title_id inventory".split(" ");

/** Fields of that record on the hunter's profile. */
const PUBLIC = [
  ...["sn_user_id", "user_id", "name", "title_id", "title_percentage", "gender", "thumbnail"],
  ...["gold", "points", "has_golden_shield", "signup_date", "environment_id", "banned_features"],
  ...["maps", "most_relevant_map", "event_data", "location_stats", "trap"],
];

/**
 * `hunter` is the one shown, `call.player` the one who looks. Friendship is told here as accepted
 * or none; what other state there is appears in `request_css_class` of the profile.
 */
function makeProfileUser(hunter: Player, call: Call) {
  const { player } = call;
  // A loosely typed copy, so that the names in `PUBLIC` can index it. A name that the record lacks
  // gives undefined.
  const record: Record<string, unknown> = { ...makeUserRecord(hunter, call) };
  const state = findFriendState(player, hunter);
  return {
    ...Object.fromEntries(PUBLIC.map(field => [field, record[field]])),
    last_active_timestamp: hunter === player ? call.now : hunter.user.last_activeturn_timestamp,
    bans: Object.fromEntries(
      hunter.user.banned_features.map(name => [name, BANS[name]?.name ?? name]),
    ),
    is_friend: state === "accepted",
    friend_status: state === "accepted" ? "accepted" : "none",
    is_anonymous_supply_transfer_allowed: hunter.is_open,
    allow_open_map_invite: hunter.is_open,
  };
}

/** The favourite mice with their crowns, as the profile shows them. */
const describeFavourites = ({ favorite_mice, mice }: Player, { world }: Call) =>
  favorite_mice.flatMap(type => {
    // A type that the world does not know is left out of the result. A known mouse without a catch
    // stays, with 0 catches.
    const mouse = world.findMouse(type);
    const num_catches = mouse ? (mice[mouse.mouse_id]?.num_catches ?? 0) : 0;
    const badge_type = new UserMouseModel({ num_catches }).getBadgeType();
    return mouse
      ? {
          type,
          group: mouse.group,
          name: mouse.name,
          badge_type,
          num_catches,
          thumb: mouse.thumbnail,
        }
      : [];
  });

function makeProfile(hunter: Player, call: Call): Partial<Record<keyof ProfileReply, unknown>> {
  const { player, world, now } = call;
  const { user, trap, mice } = hunter;
  const { catalogue } = world;
  const caught = catalogue.mice.filter(({ mouse_id }) => mice[mouse_id]?.num_catches);
  const isEvent = ({ group }: { group: string }) => group === "event";
  // Prizes are no breeds, yet they count for the map clues below. For example, 40 caught mice,
  // among them 2 prizes and 5 other event mice, give 33 breeds, 5 event breeds, 280 clues and the
  // rank 4171.
  const breeds = caught.filter(({ subgroup }) => subgroup !== "prize");
  // The added Z has the date read as UTC. `Date.parse` gives milliseconds, which are divided down
  // to the seconds of `now`. A date that can't be read makes the years NaN, and the badge then
  // falls back to 0.
  const years = Math.floor((now - Date.parse(`${user.signup_date}Z`) / 1000) / YEAR);
  const shieldDays = Math.floor((user.shield_expiry - now) / DAY);
  const here = world.findEnvironment(user.environment_id);
  // Without a team, the profile gets no team fields at all, not even `has_team`. With one,
  // `is_team_member` is about the player who looks, not the hunter shown.
  const team = teamOf(call, user.sn_user_id);
  return {
    profile_user: makeProfileUser(hunter, call),
    request_css_class: hunter === player ? "me" : findFriendState(player, hunter),
    num_total_friends: hunter.friends.length,
    num_requests: hunter.friend_requests.filter(({ isIgnored }) => !isIgnored).length,
    is_banished_or_banned: user.banned_features.includes("account"),
    is_banned: user.banned_features.includes("stockade"),
    is_wx_staff: user.user_access >= 300,
    title_percentage: rankOf(user.points, catalogue.titles).title_percentage,
    num_breeds_caught: breeds.filter(mouse => !isEvent(mouse)).length,
    num_event_breeds_caught: breeds.filter(isEvent).length,
    total_mice_caught: Object.values(mice).reduce((sum, tally) => sum + tally.num_catches, 0),
    num_horn_calls: user.num_active_turns,
    shield_expiry_date: `${shieldDays} days`,
    loyalty_badge_level: BADGE_YEARS.findLast(badge => badge <= years) ?? 0,
    years_played: years,
    ...(team && {
      has_team: true,
      is_team_member: team.members.includes(player.user.sn_user_id),
      team_id: team.id,
      team_name: team.name,
      team: { emblem: team.emblem },
      team_trophies: Object.entries(trophiesOf(call, team)).map(([type, quantity]) => ({
        image: world.findItem(type)?.thumbnail ?? "",
        quantity,
      })),
    }),
    environment_type: here?.type,
    bait_quantity: owned(hunter, trap.bait_id ?? 0),
    trinket_quantity: owned(hunter, trap.trinket_id ?? 0),
    favorite_mice_types: hunter.favorite_mice,
    favorite_mice_data: describeFavourites(hunter, call),
    max_num_favorite_crowns: MOST_FAVOURITES,
    treasure_map_clues_found: caught.length * 7,
    treasure_map_rank: caught.length > 3 ? 4211 - caught.length : 0,
  };
}

/**
 * A set is complete if it has as many parts as a ship. A picture is named for every part of the
 * ship, whether or not the set has it.
 */
const describeCosmetics = () =>
  AIRSHIP_SETS.map(({ type, name, parts }) => ({
    type,
    name,
    is_complete: parts.length === SHIP_PARTS.length ? 1 : 0,
    ...Object.fromEntries(SHIP_PARTS.map(part => [part, { image: shipPicture(part, type) }])),
  }));

export const hunters = feature({
  // Needs the catches in `player.mice` to be there already. Takes the first five mice in catalogue
  // order with at least 10 catches, not the five most caught.
  first: ({ player, world }) => ({
    favorite_mice: world.catalogue.mice
      .filter(({ mouse_id }) => (player.mice[mouse_id]?.num_catches ?? 0) >= 10)
      .slice(0, 5)
      .map(mouse => mouse.type),
    is_open: false,
  }),
  beginner: () => ({ favorite_mice: [] }),

  paths: {
    "get/user/:hunter/:facts"(call) {
      const record = makeUserRecord(call.hunter(call.params.hunter ?? ""), call);
      // Fields outside `OPEN` are dropped without a refusal: a request for gold and gender is
      // answered with gender alone.
      const wanted = (call.params.facts ?? "").split(",").filter(fact => OPEN.includes(fact));
      return Object.fromEntries(wanted.map(fact => [fact, own<unknown>({ ...record }, fact)]));
    },

    "get/userdata/:facts"(call) {
      const facts = (call.params.facts ?? "").split(",");
      // Unknown ids are skipped, so the answer can hold fewer hunters than were asked for. An id
      // given twice ends up under one key.
      const known = call.form
        .list("sn_user_ids")
        .filter(id => id !== GONE)
        .flatMap(id => call.players.get(id) ?? []);
      // A field that `FACTS` lacks keeps its key with the value undefined, which JSON leaves out.
      const describe = (hunter: Player) =>
        Object.fromEntries(facts.map(fact => [fact, own(FACTS, fact)?.(hunter, call)]));
      return Object.fromEntries(known.map(hunter => [hunter.user.sn_user_id, describe(hunter)]));
    },

    "get/profile": call => makeProfile(call.hunter(call.form.text("sn_user_id")), call),

    "get/airship"(call) {
      const hunter = call.hunter(call.form.text("sn_user_id"));
      // The place is fixed here, not taken from where the hunter is now.
      const { airship } = statsOf(hunter, call.world, "floating_islands");
      const cosmetics = describeCosmetics();
      return { hangar: { name: hunter.user.name, airship, cosmetics } };
    },

    "action/mousefavorite"(call) {
      const { player, form, world } = call;
      const { type = "" } = world.findMouse(form.number("mouse_id")) ?? {};
      // The mouse is taken out in either case, so marking a favourite again moves it to the end.
      // That works even with a full list of 12, because the other 11 are below the limit.
      const others = player.favorite_mice.filter(mouse => mouse !== type);
      // Any text other than `favorite` removes the mouse.
      const isWanted = form.text("action") === "favorite";
      if (!type) refuse("There is no such mouse.");
      if (isWanted && others.length >= MOST_FAVOURITES)
        refuse(`You can only have ${MOST_FAVOURITES} favourite mice.`);
      player.favorite_mice = isWanted ? [...others, type] : others;
      return { favorite_mice_data: describeFavourites(player, call) };
    },
  },
});
