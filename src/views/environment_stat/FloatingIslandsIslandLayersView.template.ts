import { html, type TemplateResult } from "lit-html";
import island from "#scenes/floating_islands_island";
import layer from "#scenes/floating_islands_layer";
import vault from "#scenes/floating_islands_vault";
import { drawing } from "#ui/art";
import { powerOf } from "#views/environment_stat/FloatingIslandsUtil";
import "./FloatingIslandsIslandLayersView.css";

interface Island {
  /** The type of each mod, and how often it occurs or its level. */
  mods: Readonly<Record<string, number>>;
  /** A code such as "arcn", or the type of an island or a vault: "arcane_island". */
  power: string | undefined;
  isHigh?: boolean | undefined;
  isVault?: boolean | undefined;
  /** In pixels of a 320 wide page. */
  width: number;
  /** It floats up and down. */
  animate?: boolean;
  /** The layers that stand out from all others. */
  chosen?: ReadonlySet<string> | undefined;
}

/** From the back to the front: the layer and the mods that it shows. */
const LAYERS = {
  skyCurd: ["sky_cheese"],
  pirates: ["sky_pirates"],
  island: [],
  wardenShrine: ["wind_shrine", "rain_shrine", "frost_shrine", "fog_shrine", "weather_generator"],
  paragonCache: ["paragon_cache_a", "paragon_cache_b", "paragon_cache_c", "paragon_cache_d"],
  treasure: ["loot_cache"],
  skyGlass: ["gem_bonus"],
  skyOre: ["ore_bonus"],
} as const satisfies Record<string, readonly string[]>;

/** An island with all that is on it, or the palace's vault. */
export const islandPicture = ({ width, animate, ...look }: Island): TemplateResult => html`
  <span class="islandPicture ${animate && !look.isVault ? "islandBob" : ""}" style="--width: ${width / 10}rem">
    ${look.isVault ? drawing(vault({ power: powerOf(look.power) })) : layers(look)}
  </span>`;

const layers = ({ mods, power, isHigh = false, chosen }: Omit<Island, "width">) =>
  Object.entries(LAYERS).map(([name, types]) => {
    if (name === "island")
      return html`<span class="islandLayer">${drawing(island({ power: powerOf(power), isHigh }))}</span>`;
    const count = types.reduce((sum, type) => sum + Number(mods[type] ?? 0), 0);
    return count > 0
      ? html`<span class="islandLayer ${chosen && !chosen.has(name) ? "dimmed" : ""}">
          ${drawing(layer({ layer: name, count }))}</span>`
      : "";
  });

/** The layer on which a mod shows. */
export const layerOf = (mod: string): string | undefined =>
  Object.entries(LAYERS).find(([, types]) => (types as readonly string[]).includes(mod))?.[0];
