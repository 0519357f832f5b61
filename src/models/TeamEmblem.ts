export interface EmblemLayer {
  type?: string;
  colour?: number | string;
}

/** An emblem in a team's record. */
export interface TeamEmblem {
  background?: EmblemLayer | null;
  middle?: EmblemLayer | null;
  sigil?: EmblemLayer | null;
}

/** An emblem in the standings of a tournament. */
export interface LayeredEmblem {
  layers: readonly { category: string; image: string }[];
}
