/** One step of an adventure. */
export interface AdventureGoal {
  category: "min_title" | "mouse" | "item";
  /** What to reach, catch or hold; of several items any one will do. */
  type: string | string[];
  /** Shown instead of what the catalogue says. The name is markup. */
  custom?: { thumb?: string; name?: string } | null;
  /** "complete", or anything else. */
  status?: string;
  cssClass?: string;
}

/** The adventure that the player is on, as his record tells it. */
export interface CurrentAdventure {
  type?: string;
  name?: string;
  status?: "locked" | "available" | "completed" | "claimed";
  header_image?: string;
  /** The next one. */
  goal?: AdventureGoal | null;
}
