export interface RiftWhiskerWoodsLocationStats {
  /** 0 to 50 each. */
  rage_levels?: { clearing?: number; tree?: number; lagoon?: number };
}
