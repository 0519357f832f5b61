/*
 * Builds one event from the current player and posts it to the configured tracker address, with
 * the player's progress added only on request.
 */
import { Client } from "#core/Client";
import { Session } from "#core/Session";
import { sendRequest } from "#core/server/ServerRequest";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { now } from "#utils/DateUtil";

/** Reports to the makers how players fare in the early game. Only the live game does so. */
export const WexholtEventTracker = {
  /** Returns true when the event was posted. The answer is ignored. */
  logEvent(eventType: string, hasSnapshot = false, data: object = {}): true | undefined {
    const user = Session.getUser();
    // Without a player, outside production or with no tracker address, the caller gets undefined
    // and nothing is sent.
    if (!user || !Client.isProduction() || !globals.eventTrackerUrl) return undefined;
    // Dividing milliseconds by 1000 keeps the fraction: 1500 becomes 1.5. When `hasSnapshot` is
    // false, spreading it adds no key, so `data` is dropped.
    sendRequest(globals.eventTrackerUrl, {
      data: {
        user_id: user.get("user_id"),
        event_type: eventType,
        event_time: now().getTime() / 1000,
        platform_id: Client.isNative() ? Client.getOperatingSystem() : "browser",
        client_version: Client.getVersion() ?? "0.0",
        has_snapshot: hasSnapshot,
        ...(hasSnapshot && { snapshot: snapshotOf(user, data) }),
      },
    });
    return true;
  },
};

function snapshotOf(user: UserModel, data: object): object {
  // A counter the player lacks adds 0: 5, none and 2 give 7.
  const hunts = ["num_active_turns", "num_linked_turns", "num_passive_turns"] as const;
  // `data` travels as a JSON string inside the snapshot, not as a nested object.
  return {
    environment_id: user.get("environment_id"),
    title_id: user.get("title_id"),
    gold: user.get("gold"),
    points: user.get("points"),
    wisdom: user.get("wisdom"),
    num_hunts: hunts.reduce((sum, name) => sum + (user.get(name) ?? 0), 0),
    data: JSON.stringify(data),
  };
}
