/** What the four places of the forest have in common. */
export interface FolkloreForestLocationStats {
  /** Item type → how many the player has, as text and as number. */
  items?: Record<string, { quantity?: string; quantity_unformatted?: number }>;
}
