import type { Player } from "./player";
import { pointsFor } from "./titles";
import type { World } from "./world";

/**
 * A neighbour's answer when another hunter asks for something: "keen" says yes at once, "chatty" says yes and
 * writes back, "busy" says yes and hunts along, "silent" never answers.
 */
export type Character = "keen" | "chatty" | "busy" | "silent";

interface Neighbour {
  name: string;
  /** The type of the neighbour's place. */
  place: string;
  character: Character;
  /** The neighbour isn't a friend of the practice player yet. */
  isStranger?: boolean;
  /** Changes what is special about this neighbour. */
  look?: (player: Player, world: World) => void;
}

const neighbour = (
  name: string,
  place: string,
  character: Character,
  look?: Neighbour["look"],
): Neighbour => ({ name, place, character, look });

const stranger = (...facts: Parameters<typeof neighbour>): Neighbour => ({
  ...neighbour(...facts),
  isStranger: true,
});

/** Hunters who are there before anybody has made them, by their ids. */
export const NEIGHBOURS = new Map<string, Neighbour>(
  Object.entries({
    wx_juniper: neighbour("Juniper Marsh", "windmill", "chatty"),
    wx_otto: neighbour("Otto Brandt", "windmill", "busy"),
    wx_sabine: neighbour("Sabine O'Dell", "harbour", "keen"),
    wx_tomasz: neighbour("Tomasz <Iron> Wolny", "laboratory", "silent"),
    wx_yuki: neighbour("Yuki & Pepper", "town_of_duvidaz", "busy", crown),
    wx_amara: neighbour("Amara Stone", "meadow", "keen", begin),
    wx_bram: neighbour("Bram van Dijk", "harbour", "chatty"),
    wx_birgit: neighbour("birgit", "mountain", "keen", disarm),
    wx_cleo: neighbour("Cleo Hart", "windmill", "silent"),
    wx_dario: neighbour("Dario Conti", "laboratory", "busy"),
    wx_elif: neighbour("Elif Kaya", "harbour", "keen"),
    wx_finn: neighbour("Finn O'Brien", "meadow", "chatty"),
    wx_jonas: neighbour("Jonas Ek", "town_of_duvidaz", "keen", banish),
    wx_mirela: neighbour("Mirela Popa", "mountain", "busy", employ),
    wx_seven: neighbour("7 Cats & a Trap", "windmill", "silent"),
    wx_tobias: neighbour("Tobias Quill", "mountain", "keen"),
    wx_annbo: neighbour("100% Ann/Bo", "harbour", "keen"),
    wx_figure: neighbour("Shrouded Figure", "laboratory", "silent", mask),
    wx_rolf: neighbour("Rolf Adler", "meadow", "silent"),
    wx_skye: neighbour("Skye Larkin", "floating_islands", "busy"),
    wx_gwen: neighbour("Gwen Ashby", "windmill", "keen"),
    wx_hugo: neighbour("Hugo Lindqvist", "harbour", "chatty"),
    wx_ines: neighbour("Inés Maria de Almeida e Vasconcelos", "mountain", "busy"),
    wx_kofi: neighbour("Kofi Mensah", "meadow", "keen"),
    wx_lotte: neighbour("Lotte", "town_of_duvidaz", "busy"),
    wx_nils: neighbour("Nils Holm", "laboratory", "keen"),
    wx_petra: neighbour("Petra Novak", "windmill", "silent"),
    wx_ingrid: stranger("Ingrid Solberg", "windmill", "chatty"),
    wx_pavel: stranger("Pavel Horak", "laboratory", "busy"),
    wx_rosa: stranger("Rosa Lind <3 Brie", "mountain", "silent"),
    wx_bela: stranger("Bela Szabo", "harbour", "keen"),
    wx_chiara: stranger("Chiara Moretti", "windmill", "chatty"),
    wx_doris: stranger("Doris", "meadow", "silent"),
    wx_emil: stranger("Emil Berg", "mountain", "keen"),
    wx_fatou: stranger("Fatou Diallo", "laboratory", "busy"),
    wx_greta: stranger("Greta Thorne", "harbour", "keen"),
    wx_henk: stranger("Henk de Wit", "windmill", "silent"),
    wx_isolde: stranger("Isolde Faber", "town_of_duvidaz", "chatty"),
    wx_jamal: stranger("Jamal Reed", "meadow", "keen"),
    wx_karin: stranger("Shrouded Figure", "mountain", "keen"),
    wx_ludo: stranger("Ludo Marchetti", "harbour", "busy"),
    wx_oskar: stranger("Oskar Wren", "harbour", "keen", welcome),
    wx_vera: stranger("Vera Thorn", "meadow", "silent", imprison),
  }),
);

/** The character of a neighbour. Undefined once somebody plays them: then that person answers. */
export const characterOf = ({ user, secrets }: Player): Character | undefined =>
  secrets.password ? undefined : NEIGHBOURS.get(user.sn_user_id)?.character;

/** Whether the hunter agrees to requests of others. */
export const saysYes = (player: Player): boolean =>
  ["keen", "chatty", "busy"].includes(characterOf(player) ?? "");

/** Turns a new hunter into the neighbour of that id, if there is one. */
export function settle(player: Player, world: World): void {
  const { user } = player;
  const known = NEIGHBOURS.get(user.sn_user_id);
  if (!known) return;
  const [firstName = "", ...others] = known.name.split(" ");
  const rank = [...NEIGHBOURS.keys()].indexOf(user.sn_user_id);
  Object.assign(user, {
    name: known.name,
    first_name: firstName,
    last_name: others.join(" "),
    email: `${user.sn_user_id.slice(3)}@example.com`,
    gender: rank % 3 === 1 ? "male" : "female",
    environment_id: world.findEnvironment(known.place)?.environment_id,
    points: pointsFor(4 + (rank % 8)) + 137 * (rank + 1),
    last_activeturn_timestamp: user.last_activeturn_timestamp - rank * rank * 1234,
    signup_date: `${2024 - (rank % 17)}-0${1 + (rank % 9)}-12 18:05:00`,
    num_active_turns: 411 * (rank + 1),
    gold: 3100 * (rank + 1),
    shield_expiry: rank % 3 === 0 ? user.shield_expiry : 0,
  });
  const pick = (kind: "weapon" | "base" | "bait" | "trinket") => {
    const items = world.catalogue.items[kind].filter(({ item_id }) => player.inventory[item_id]);
    return items[(7 * rank) % items.length]?.item_id;
  };
  Object.assign(player.trap, {
    weapon_id: pick("weapon"),
    weapon_skin_item_id: null,
    base_id: pick("base"),
    bait_id: pick("bait"),
    trinket_id: rank % 2 ? pick("trinket") : null,
  });
  for (const [id, tally] of Object.entries(player.mice))
    tally.num_catches = Math.floor(
      (tally.num_catches * (1 + ((Number(id) * (rank + 3)) % 10))) / 4,
    );
  known.look?.(player, world);
}

/** A neighbour without a trap. */
function disarm({ trap }: Player): void {
  Object.assign(trap, { weapon_id: 0, base_id: 0, weapon_skin_item_id: null });
  Object.assign(trap, { trinket_id: null, bait_id: null });
}

/** A neighbour on the first day of the game. */
function begin(player: Player): void {
  player.user.points = 60;
  player.user.gold = 300;
  player.mice = Object.fromEntries(Object.entries(player.mice).slice(0, 3));
}

/** A neighbour who has caught every mouse often enough for the best crown. */
function crown({ mice }: Player): void {
  for (const tally of Object.values(mice)) tally.num_catches = 2500 + tally.num_misses;
}

function banish({ user }: Player): void {
  user.banned_features = ["account"];
}

function imprison({ user }: Player): void {
  user.banned_features = ["account", "stockade"];
}

/** A neighbour without a name. */
function mask({ user }: Player): void {
  user.thumbnail = "";
}

/** A neighbour to whom strangers may send supplies and invitations. */
function welcome(player: Player): void {
  player.is_open = true;
}

/** A neighbour who is one of the staff. */
function employ({ user }: Player): void {
  user.user_access = 300;
}
