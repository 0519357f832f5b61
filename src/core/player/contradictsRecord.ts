import { playing } from "#core/player/playing";
import type { ProfileReply } from "#models/HunterProfile";
import type { TeamReply } from "#models/TeamRecord";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";
import { findMap, mapsOf, readMaps } from "#models/TreasureMapSummary";
import type { UserModel } from "#models/UserModel";

/**
 * Friends change a player's team and maps, and no reply has to bring the player's record because of that. But
 * what a screen asks for tells of the player, too. By the beginning of the path: whether the record says
 * otherwise.
 */
const CONTRADICTIONS: Record<string, (reply: never, player: UserModel, me: string) => boolean> = {
  // Without a team there is no reply about it.
  "get/team": ({ team }: TeamReply, player, me) => {
    const hasTeam = player.get("has_hunting_team");
    return team ? !hasTeam && Object.hasOwn(team.members, me) : hasTeam;
  },

  "get/treasuremap": (map: TreasureMapRecord, player, me) => {
    const known = findMap(player, map.id);
    const hunters = map.hunters.flatMap(({ snuid }) => snuid || []);
    if (!known || !hunters.includes(me)) return known !== undefined || hunters.includes(me);
    return (
      known.is_complete !== map.is_complete ||
      known.hunters.length !== hunters.length ||
      known.hunters.some(id => !hunters.includes(id)) ||
      known.pending_invite_snuids.some(id => !map.pending_hunters.includes(id))
    );
  },

  "get/profile": ({ profile_user: { sn_user_id, maps } }: ProfileReply, player, me) => {
    if (!maps) return false;
    const theirs = Object.values(readMaps(maps)).map(({ id }) => id);
    const isOn = ({ id }: { id: number }) => theirs.includes(id);
    const mine = Object.values(mapsOf(player));
    if (sn_user_id === me) return mine.length !== theirs.length || !mine.every(isOn);
    return mine.some(map => map.hunters.includes(String(sn_user_id)) !== isOn(map));
  },
};

/** Whether a reply shows that the game's record of the player is out of date. */
export function contradictsRecord(path: string, reply: unknown): boolean {
  const [start] = /^\w+\/\w+/.exec(path) ?? [];
  const { user } = playing;
  if (!user || !start || !Object.hasOwn(CONTRADICTIONS, start)) return false;
  return CONTRADICTIONS[start]?.(reply as never, user, user.get("sn_user_id")) === true;
}
