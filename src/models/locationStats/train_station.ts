export interface VurazeduExpressLocationStats {
  train?: { on_train?: boolean; current_phase?: "supplies" | "boarding" | "bridge_jump" };
}
