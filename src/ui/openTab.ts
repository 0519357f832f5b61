/**
 * The open tab of a page, kept with the page's entry in the history: a player who goes on from it and then
 * back finds the same one.
 */
export const openTab = {
  get: (): string | undefined => (history.state as { tab?: string } | null)?.tab,
  keep: (tab: string): void => history.replaceState({ ...history.state, tab }, ""),
};
