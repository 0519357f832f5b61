/*
 * Shows warden catches on the launch pad, and on an island the hunts left and how the enemy
 * stands. Class names gather in a list as the state is worked out and are joined at the end.
 */
import { readFloatingIslands } from "#models/locationStats/floating_islands";
import { type MakeFace, told } from "#views/area_progress/face";

const WARDENS = 4;

export const face: MakeFace = told(readFloatingIslands, ({ hunting_site_atts: site }) => {
  if (!site.island_type) return undefined;
  const { is_high_tier_island: isHigh, is_vault_island: isVault } = site;
  // High tier wins if both flags are set, here and in the enemy's name.
  const look = ["floatingIslands", isHigh ? "highAltitude" : isVault ? "skyPalace" : ""];
  if (site.island_type === "launch_pad_island")
    return {
      lines: [`Wardens Caught: ${site.sky_wardens_caught}/${WARDENS}`],
      progress: [site.sky_wardens_caught, WARDENS],
      className: look.join(" "),
    };

  look.push("onIsland");
  let enemy = "Enemy";
  if (site.has_enemy) enemy = isHigh ? "Paragon" : isVault ? "Empress" : "Warden";
  let fate = `${site.enemy_encounter_hunts_remaining}`;
  // A running encounter is tested before a past one; with neither, the number of hunts until the
  // enemy stays.
  if (site.is_enemy_encounter) {
    fate = "Detected!";
    look.push("wardenEncountered");
  } else if (site.has_encountered_enemy) {
    fate = "Defeated!";
    look.push("wardenDefeated");
  }
  return {
    lines: ["Hunts Left", `Island: ${site.hunts_remaining}`, `${enemy}: ${fate}`],
    className: look.join(" "),
  };
});
