import type { Plugin } from "vite";
import { PLACES, viewOf } from "#vars/places";

/**
 * Whatever `openPlace` can open becomes a file of its own. In the build it finds only the places' own views.
 * What these show comes along with them, whatever its name.
 */
export const placeViews: Plugin = {
  name: "place-views",
  apply: "build",
  enforce: "pre",
  transform: {
    filter: { id: /\/openPlace\.ts$/ },
    handler: code =>
      code.replace(
        '"./**/*View.ts"',
        JSON.stringify(Object.keys(PLACES).map(type => `./${viewOf(type)}.ts`)),
      ),
  },
};
