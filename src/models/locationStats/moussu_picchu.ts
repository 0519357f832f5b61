export interface MoussuPicchuLocationStats {
  elements?: Partial<Record<"wind" | "rain", { level?: string }>>;
}
