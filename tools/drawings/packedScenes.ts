import { fileURLToPath } from "node:url";
import { type Plugin, runnerImport } from "vite";

const FILE = fileURLToPath(new URL("scenes.ts", import.meta.url));
const PREFIX = "\0scenes/";

/** All scenes at once: most of the time goes into what they share. */
let drawn: Promise<{ module: typeof import("./scenes.ts"); dependencies: string[] }> | undefined;
const readScenes = () => (drawn ??= runnerImport(FILE));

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
  watchChange(file) {
    if (/\/(drawings|vars)\//.test(file)) drawn = undefined;
  },
  async load(id) {
    if (!id.startsWith(PREFIX)) return undefined;
    const [name = "", ...indices] = id.slice(PREFIX.length).split("-");
    const { module, dependencies } = await readScenes();
    for (const file of [FILE, ...dependencies]) this.addWatchFile(file);
    if (!name) {
      const table = module.names.map(place => `"${place}": () => import("~scenes/${place}")`);
      return `export const scenes = {${table.join()}}`;
    }
    const scene = module.findScene(name);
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
