import { readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { type Plugin, runnerImport } from "vite";
import { silhouettes } from "../../src/vars/silhouettes.ts";
import type { Scene } from "./scene.ts";

const FOLDER = fileURLToPath(new URL("scenes/", import.meta.url));
const PREFIX = "\0scenes/";

const list = (): string[] => readdirSync(FOLDER).map(file => file.replace(/\.ts$/, ""));

async function readScene(name: string): Promise<{ scene: Scene; files: string[] }> {
  if (list().includes(name)) {
    const file = `${FOLDER}${name}.ts`;
    const { module, dependencies } = await runnerImport<{ default: Scene }>(file);
    return { scene: module.default, files: [file, ...dependencies] };
  }
  const { module, dependencies } = await runnerImport<typeof import("./landscape.ts")>(
    fileURLToPath(new URL("landscape.ts", import.meta.url)),
  );
  return { scene: module.landscape(name), files: dependencies };
}

/** Every state that a scene can have, each by the places of its values in their lists: "0-2". */
const combine = (lists: readonly (readonly unknown[])[]): string[] =>
  lists
    .reduce<string[][]>(
      (all, values) => all.flatMap(some => [...values.keys()].map(index => [...some, `${index}`])),
      [[]],
    )
    .map(indices => indices.join("-"));

/**
 * The pictures of places, drawn while building:
 *
 *     import harbour from "~scenes/harbour";                   drawing(harbour({ ships: "pirates" }))
 *     const { scenes } = await import("~scenes");              those of all places by their type, each to be loaded
 *
 * Each state is a file of its own that loads when it is first shown.
 */
export const packedScenes: Plugin = {
  name: "scenes",
  enforce: "pre",
  resolveId: id => (/^~scenes(\/|$)/.test(id) ? id.replace(/^~scenes\/?/, PREFIX) : undefined),
  async load(id) {
    if (!id.startsWith(PREFIX)) return undefined;
    const [name = "", ...indices] = id.slice(PREFIX.length).split("-");
    if (!name) {
      const places = new Set([...Object.keys(silhouettes.landmarks), ...list()]);
      const table = [...places].map(place => `"${place}": () => import("~scenes/${place}")`);
      return `export const scenes = {${table.join()}}`;
    }
    const { scene, files } = await readScene(name);
    for (const file of files) this.addWatchFile(file);
    const { states } = scene;
    if (indices.length) {
      const values = Object.entries(states).map(([key, list], at) => [
        key,
        list[Number(indices[at])],
      ]);
      return `export default ${JSON.stringify(scene(Object.fromEntries(values)))}`;
    }
    const pictures = combine(Object.values(states)).map(
      indices => `"${indices}": () => import("~scenes/${name}-${indices}")`,
    );
    return `const states = ${JSON.stringify(states)};
      const pictures = {${pictures.join()}};
      const find = (list, value) => {
        const index = list.indexOf(value);
        if (index >= 0 || typeof value !== "number") return Math.max(0, index);
        return list.reduce((best, each, at) => Math.abs(each - value) < Math.abs(list[best] - value) ? at : best, 0);
      };
      const pick = (state = {}) =>
        pictures[Object.entries(states).map(([name, list]) => find(list, state[name])).join("-")];
      export default Object.assign(pick, { states });`;
  },
};
