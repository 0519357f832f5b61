export interface RiftWhiskerWoodsLocationStats {
  /** The rage levels, from 0 to 50 each. */
  rage_levels?: { clearing?: number; tree?: number; lagoon?: number };
}
