import { list, type Read, record, text } from "#utils/read";

/** "none" is a type, too. A layer without a colour isn't drawn. */
const layer = { type: text, colour: text };
export type EmblemLayer = Read<typeof layer>;

export const readTeamEmblem = record({ background: layer, middle: layer, sigil: layer });
/** An emblem in a team's record. */
export type TeamEmblem = Read<typeof readTeamEmblem>;

export const readLayeredEmblem = record({ layers: list({ category: text, image: text }) });
/** An emblem in the standings of a tournament. */
export type LayeredEmblem = Read<typeof readLayeredEmblem>;
