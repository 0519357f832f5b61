export interface MoussuPicchuElement {
  /** The level of the element's bar, from 0 to 100. */
  percent?: number;
  /**
   * The element's direction: "up", "down", or a word for one that can't change now, such as "down_locked".
   */
  direction?: string;
  /** "low", "medium", "high", and "max" or "maxed" for the top. */
  level?: string;
}

export interface MoussuPicchuLocationStats {
  elements?: Partial<Record<"wind" | "rain", MoussuPicchuElement>>;
  /** Whether the torch is lit. It burns torch fuel. */
  is_torch_active?: boolean;
}
