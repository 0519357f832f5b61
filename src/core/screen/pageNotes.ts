/** What a page notes in its entry of the history. */
interface Notes {
  /** The entry's place on the way through the game. */
  step?: number;
  tab?: string;
  /** The mark of its list, by which `LongListView` knows how the player has left it. */
  list?: number;
  /** The opened groups of the adventures. */
  groups?: string[] | undefined;
  /** The id of the treasure map. */
  map?: string | number | undefined;
}

/** Whoever goes on from a page and then back finds it as it was, by what it has noted. */
export const pageNotes = {
  get: (): Notes => history.state ?? {},
  keep: (notes: Notes): void => history.replaceState({ ...history.state, ...notes }, ""),
};
