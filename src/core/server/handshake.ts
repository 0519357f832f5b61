import type { Fields } from "#core/server/form";

/** The server's reply to the handshake. */
export interface InfoReply {
  game_version: string | number;
  dev_mode?: unknown;
  test_mode?: unknown;
}

const VERSION = 3;

/** The fields of the handshake itself. */
export const HANDSHAKE: Fields = { game_version: "" };

/** Fields that every later request carries. */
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

/** The path of the player's whole record. The game asks for it right after the handshake. */
export const PLAYER = "get/user/me";
