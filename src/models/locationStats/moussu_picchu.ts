export interface MoussuPicchuElement {
  /** How full its bar is: 0 to 100. */
  percent?: number;
  /** "up", "down", or a word for what can't move now, such as "down_locked". */
  direction?: string;
  /** "low", "medium", "high", and "max" or "maxed" for the top. */
  level?: string;
}

export interface MoussuPicchuLocationStats {
  elements?: Partial<Record<"wind" | "rain", MoussuPicchuElement>>;
  /** It burns torch fuel. */
  is_torch_active?: boolean;
}
