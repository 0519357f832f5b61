import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { PRACTICE } from "./account";
import type { LocationStats, UserRecord } from "./written";

/** The login of a neighbour who travels for the pages that show places, so that no player is moved. */
const login_token = `wx_rolf.${PRACTICE.secret}`;

/** A player who is in this place, which stands as `stats` says. */
export async function visit(place: string, stats: LocationStats): Promise<UserModel> {
  const settings = new URLSearchParams({
    location: place,
    stats: JSON.stringify(stats),
    title: "fabled",
    opened: String(Math.random()),
  });
  const reply = await fetch(`/api/get/user/me?${settings}`, {
    method: "POST",
    body: new URLSearchParams({ login_token }),
  });
  const user = new UserModel((await reply.json()) as UserRecord);
  Session.setUser(user);
  return user;
}
