export interface RiftBurroughsLocationStats {
  /** 0 to 20. */
  mist_level?: number;
  mist_on?: boolean;
}
