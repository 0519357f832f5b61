/*
 * Draws a small square sign for one mod: a sky in two colours, a soft glow, a shadow and the mod's
 * emblem hung in the middle. A row of `MODS` supplies the colours, the material and the emblem,
 * and its keys are also the list of states, so a new row is enough for a new tile. Only
 * `empty_sky` is drawn another way, with a broad cloud and no shadow.
 */
import { cloud, fade, flat, glow, hang, INK, states } from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/** Mods by their `type`: the colours of the sky behind them, and their loot. */
const MODS: Record<string, [sky: readonly [string, string], material: MaterialName, sign: string]> =
  {
    empty_sky: [["#5aa8e0", "#d8eefa"], "snow", "fluffy-cloud"],
    gem_bonus: [["#4a4a9c", "#c0a8e8"], "ice", "cut-diamond"],
    ore_bonus: [["#7a5a48", "#e0b890"], "iron", "ore"],
    sky_cheese: [["#3f8cd0", "#fdf0c0"], "cheese", "cheese-wedge"],
    sky_pirates: [["#4a1c3c", "#d87a5a"], "night", "pirate-flag"],
    loot_cache: [["#2f6c54", "#d8e090"], "gold", "open-treasure-chest"],
    wind_shrine: [["#4a9c94", "#d8f4e4"], "bone", "wind-slap"],
    rain_shrine: [["#2f5c8c", "#a8cce4"], "ice", "raining"],
    frost_shrine: [["#5a8cc8", "#f0f8ff"], "snow", "snowflake-1"],
    fog_shrine: [["#6a7088", "#d0d4dc"], "iron", "fog"],
    paragon_cache_a: [["#8a5a1c", "#f8dc8c"], "gold", "cog"],
    paragon_cache_b: [["#7a3a7c", "#f0c8e8"], "petal", "rolled-cloth"],
    paragon_cache_c: [["#3f7cac", "#e8f8ff"], "bone", "feathered-wing"],
    paragon_cache_d: [["#8c2c3c", "#f8b8a0"], "cloth", "ring"],
    weather_generator: [["#3a3f7c", "#a8b8e8"], "gold", "lightning-storm"],
    ore_gem_bonus: [["#4c4a5c", "#c8b8c8"], "ice", "crystal-cluster"],
    charm_bonus: [["#9c4a2c", "#fce0a0"], "gold", "gem-pendant"],
    cloudstone_bonus: [["#4a7cb8", "#ffffff"], "snow", "stone-pile"],
  };

/** A mod of an island on a tile of 64. `mod`: its type. */
export default states(
  { mod: Object.keys(MODS) },
  ({ mod }) => {
    // `mod` is a plain string here, so the lookup may find nothing; the fallback row keeps the
    // destructuring from throwing. The emblem's foot at 54 is also the height of the shadow's
    // middle line, so the two move together.
    const [sky, material, sign] = MODS[mod] ?? [["", ""], "bone", "fluffy-cloud"];
    return [
      fade("M0 0h64v64H0z", sky),
      glow(20, 14, 40, "#ffffff", 0.45),
      mod === "empty_sky" ? "" : flat("M8 54q24-8 48 0-6 8-24 8T8 54z", INK, 0.18),
      mod === "empty_sky" ? cloud(8, 44, 48) : hang(sign, material, 32, 54, 44),
    ].join("");
  },
  [64, 64],
);
