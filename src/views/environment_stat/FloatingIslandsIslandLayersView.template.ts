import { html, type TemplateResult } from "lit-html";
import island from "#scenes/floating_islands_island";
import layer from "#scenes/floating_islands_layer";
import vault from "#scenes/floating_islands_vault";
import { drawing } from "#ui/art";
import { powerOf } from "#views/environment_stat/FloatingIslandsUtil";
import "./FloatingIslandsIslandLayersView.css";

interface Island {
  /** Types of the island's mods, each with its number or its level. */
  mods: Readonly<Record<string, number>>;
  /** The power type's code, such as "arcn", or the type of an island or a vault: "arcane_island". */
  power: string | undefined;
  isHigh?: boolean | undefined;
  isVault?: boolean | undefined;
  /** In pixels of a page that is 320 wide. */
  width: number;
  /** The island floats up and down. */
  animate?: boolean;
  /** Layers that are highlighted. */
  chosen?: ReadonlySet<string> | undefined;
}

/** The layers of the picture from the back to the front, with the mods that each shows. */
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

/** The picture of an island with all its mods, or of the palace's vault. */
export const islandPicture = ({ width, animate, ...look }: Island): TemplateResult => html`
  <span class="islandPicture ${animate && !look.isVault ? "islandBob" : ""}" style="--width: ${width / 10}rem">
    ${look.isVault ? drawing(vault({ power: powerOf(look.power) })) : layers(look)}
  </span>`;

const layers = ({ mods, power, isHigh = false, chosen }: Omit<Island, "width">) =>
  Object.entries(LAYERS).map(([name, types]) => {
    if (name === "island")
      return html`<span class="islandLayer">${drawing(island({ power: powerOf(power), isHigh }))}</span>`;
    const count = types.reduce((sum, type) => sum + (mods[type] ?? 0), 0);
    return count > 0
      ? html`<span class="islandLayer ${chosen && !chosen.has(name) ? "dimmed" : ""}">
          ${drawing(layer({ layer: name, count }))}</span>`
      : "";
  });

export const layerOf = (mod: string): string | undefined =>
  Object.entries(LAYERS).find(([, types]) => (types as readonly string[]).includes(mod))?.[0];
