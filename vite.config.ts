import { ExternalPackageIconLoader } from "unplugin-icons/loaders";
import icons from "unplugin-icons/vite";
import { defineConfig } from "vite";
import { practice } from "./practice/plugin.ts";

/** The drawings are 512 units wide: finer than a tenth of one can't be seen. */
const roundNumbers = (svg: string): string =>
  svg.replace(/\d*\.\d\d+/g, number => Number(number).toFixed(1));

export default defineConfig({
  base: "./",
  plugins: [
    icons({
      compiler: "raw",
      customCollections: ExternalPackageIconLoader("@iconify-json/game-icons"),
      transform: roundNumbers,
    }),
    practice(),
  ],
  // Only browsers that know module preloading understand the rest of the page.
  build: { target: "es2022", modulePreload: { polyfill: false } },
});
