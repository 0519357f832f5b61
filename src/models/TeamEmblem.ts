export interface EmblemLayer {
  type?: string;
  colour?: number | string;
}

/** As a team's record has it. */
export interface TeamEmblem {
  background?: EmblemLayer | null;
  middle?: EmblemLayer | null;
  sigil?: EmblemLayer | null;
}

/** As the standings of a tournament have it. */
export interface LayeredEmblem {
  layers: readonly { category: string; image: string }[];
}
