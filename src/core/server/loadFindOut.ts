/**
 * Loads what finds out about lost answers. The game does it soon after its start: without a connection
 * nothing can be loaded.
 */
export const loadFindOut = () => import("#core/server/findOut");
