import type { Fields } from "#core/server/form";
import type { Flag } from "#models/Model";

/** What the server tells of itself before anything else. */
export interface InfoReply {
  game_version: string | number;
  dev_mode?: Flag | null;
  test_mode?: Flag | null;
}

const VERSION = 3;

/** The fields of the handshake itself. */
export const HANDSHAKE: Fields = { game_version: "" };

/** What every later request carries. */
export const protocolFields = (
  gameVersion: string | number | null,
  clientId: string,
  clientVersion: string | null,
): Fields => ({
  v: VERSION,
  client_id: clientId,
  client_version: clientVersion,
  game_version: gameVersion,
});
