export interface RiftValourLocationStats {
  can_claim?: boolean;
  state?: "farming" | "tower";
  floor?: number;
  hunts_remaining?: number;
}
