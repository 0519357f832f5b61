import { readdirSync, readFileSync } from "node:fs";
import { defineConfig, type Plugin } from "vite";
import { practice } from "./practice/plugin.ts";
import { drawings } from "./tools/drawings/packed.ts";
import { firstRequests } from "./tools/firstRequests.ts";
import { placeViews } from "./tools/placeViews.ts";
import { policy } from "./tools/policy.ts";
import { sizes } from "./tools/sizes.ts";

/**
 * A hint in the main script's first line. A start needs nearly all of its functions: browsers that know the
 * hint compile them together, beside the page's own thread, instead of each when it is first called.
 */
const compileAtOnce: Plugin = {
  name: "compile-at-once",
  generateBundle: {
    order: "post",
    handler(_options, bundle) {
      for (const file of Object.values(bundle))
        if (file.type === "chunk" && file.isEntry)
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
    },
  },
};

/** The fonts' licence wants its text with each copy, as the libraries' do: `build.license` writes theirs. */
const fonts: Plugin = {
  name: "font-licences",
  generateBundle() {
    for (const font of readdirSync("node_modules/@fontsource")) {
      const source = readFileSync(`node_modules/@fontsource/${font}/LICENSE`);
      this.emitFile({ type: "asset", fileName: `licences/${font}.txt`, source });
    }
  },
};

export default defineConfig({
  base: "./",
  plugins: [sizes, drawings, placeViews, practice(), policy, firstRequests(), compileAtOnce, fonts],
  build: {
    target: "es2022",
    // Only browsers that know module preloading understand the rest of the page.
    modulePreload: { polyfill: false },
    license: { fileName: "licences/libraries.md" },
  },
});
