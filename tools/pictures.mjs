// Makes the pictures that the page shows before its first script, and those of the opening: `node tools/pictures.mjs`.
import { writeFileSync } from "node:fs";
import { runnerImport } from "vite";

const load = async name => (await runnerImport(`./tools/drawings/${name}.ts`)).module;
const write = (name, picture) =>
  writeFileSync(new URL(`../public/${name}.svg`, import.meta.url), picture);

const { title, sails } = await load("title");
write("title", title());
write("sails", sails());
const { panorama } = await load("panorama");
for (const [name, picture] of Object.entries(panorama))
  write(`images/views/intro_v2/${name}`, picture);
