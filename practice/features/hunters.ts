import type { Call } from "../call";
import { feature, own } from "../feature";
import type { Player } from "../player";
import { rankOf } from "../titles";
import { makeUserRecord } from "../userRecord";

/** A friend who has left the game: the server tells nothing of him any more. */
const GONE = "wx_rolf";

/** What a list may ask of any hunter. */
const FACTS: Record<string, (hunter: Player, call: Call) => unknown> = {
  user_id: ({ user }) => user.user_id,
  firstname: ({ user }) => user.first_name,
  middlename: ({ user }) => user.middle_name,
  lastname: ({ user }) => user.last_name,
  gender: ({ user }) => user.gender,
  environment_id: ({ user }) => user.environment_id,
  title_id: ({ user }, { world }) => rankOf(user.points, world.catalogue.titles).title_id,
  last_active_date: ({ user }) =>
    new Date(user.last_activeturn_timestamp * 1000).toISOString().slice(0, 19).replace("T", " "),
  thumbnail: ({ user }) => user.thumbnail,
};

/** What anybody may know of another hunter's own record. */
const OPEN = "first_name middle_name last_name gender environment_id title_id inventory".split(" ");

export const hunters = feature({
  paths: {
    "get/user/:hunter/:facts"(call) {
      const record = makeUserRecord(call.hunter(call.params.hunter ?? ""), call);
      const wanted = (call.params.facts ?? "").split(",").filter(fact => OPEN.includes(fact));
      return Object.fromEntries(wanted.map(fact => [fact, own<unknown>({ ...record }, fact)]));
    },

    "get/userdata/:facts"(call) {
      const facts = (call.params.facts ?? "").split(",");
      const known = call.form
        .list("sn_user_ids")
        .filter(id => id !== GONE)
        .flatMap(id => call.players.get(id) ?? []);
      const tell = (hunter: Player) =>
        Object.fromEntries(facts.map(fact => [fact, own(FACTS, fact)?.(hunter, call)]));
      return Object.fromEntries(known.map(hunter => [hunter.user.sn_user_id, tell(hunter)]));
    },
  },
});
