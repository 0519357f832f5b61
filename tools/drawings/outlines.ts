import type { Plugin } from "vite";
import { findOutline } from "./icons.ts";

/** Each scene brings the outlines of the icons that it names, so that the phone can draw them. */
export const outlines: Plugin = {
  name: "outlines",
  transform: {
    filter: { id: /\/src\/scenes\/.*\.ts$/ },
    handler(code) {
      const names = new Set([...code.matchAll(/"([a-z\d-]+)"/g)].map(([, name = ""]) => name));
      const found = [...names].flatMap(name => {
        const outline = findOutline(name);
        return outline ? [[name, outline]] : [];
      });
      if (!found.length) return undefined;
      const table = JSON.stringify(Object.fromEntries(found));
      // On the first line, so that all others keep their numbers.
      return `import { addOutlines } from "#drawings/outlines"; addOutlines(${table}); ${code}`;
    },
  },
};
