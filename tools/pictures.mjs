// Makes the pictures that the page shows before its first script: `node tools/pictures.mjs` writes public/*.svg.
import { writeFileSync } from "node:fs";
import { runnerImport } from "vite";

const { module } = await runnerImport("./tools/drawings/title.ts");
for (const name of ["title", "sails"])
  writeFileSync(new URL(`../public/${name}.svg`, import.meta.url), module[name]());
