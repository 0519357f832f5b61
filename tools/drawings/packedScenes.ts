import { readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { type Plugin, runnerImport } from "vite";
import type { Scene } from "./scene.ts";

const FOLDER = fileURLToPath(new URL("scenes/", import.meta.url));
const PREFIX = "\0scenes/";

const list = (): string[] => readdirSync(FOLDER).map(file => file.replace(/\.ts$/, ""));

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
 *     const { scenes } = await import("~scenes");              all of them by name, each to be loaded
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
      const table = list().map(scene => `"${scene}": () => import("~scenes/${scene}")`);
      return `export const scenes = {${table.join()}}`;
    }
    const { module, dependencies } = await runnerImport<{ default: Scene }>(`${FOLDER}${name}.ts`);
    for (const file of dependencies) this.addWatchFile(file);
    const { states } = module.default;
    if (indices.length) {
      const values = Object.entries(states).map(([key, list], at) => [
        key,
        list[Number(indices[at])],
      ]);
      return `export default ${JSON.stringify(module.default(Object.fromEntries(values)))}`;
    }
    const pictures = combine(Object.values(states)).map(
      indices => `"${indices}": () => import("~scenes/${name}-${indices}")`,
    );
    // A state that the scene doesn't know looks like its first one.
    return `const states = ${JSON.stringify(states)};
      const pictures = {${pictures.join()}};
      const find = (state = {}) =>
        pictures[Object.entries(states).map(([name, list]) => Math.max(0, list.indexOf(state[name]))).join("-")];
      export default Object.assign(find, { states });`;
  },
};
