/** A weapon that the smith of the geyser only speaks of. */
export interface WeaponTeaser {
  header_text: string;
  subheader_text: string;
  hint_text: string;
  help_image: string;
  power: number;
  power_bonus: number;
  luck: number;
  attraction_bonus: number;
}

export interface QuesoGeyserLocationStats {
  dragon_slayer_teaser?: WeaponTeaser;
  state?: "collecting" | "corked" | "eruption" | "claim";
  /** Kilopascals. */
  pressure?: number;
  hunts_remaining?: number;
  nest_loot?: number;
}
