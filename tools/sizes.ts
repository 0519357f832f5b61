import type { Plugin } from "vite";

/** What the css may ask about the size of the page. Each question has a name for what it means. */
const SIZES: Record<string, string> = {
  /** Two columns of cards fit beside each other. */
  "two-columns": "page (min-width: 55rem)",
  /** So they do, and there is height for something large as well. */
  roomy: "page (min-width: 55rem) and (min-height: 40rem)",
  /** No phone that is held upright is so wide. */
  wide: "(min-width: 560px)",
  /** The header and the navigation stand beside the screen, because the page is wider than high. */
  "side-bars": "(min-width: 560px) and (min-aspect-ratio: 6 / 5)",
  /** A phone lies on its side. A tablet is wider, also when its keyboard takes half of the page. */
  low: "(max-height: 480px) and (max-width: 979px)",
  /** It doesn't. */
  high: "(min-height: 481px), (min-width: 980px)",
  /** A tablet or a desk. */
  large: "((min-width: 740px) and (min-height: 600px))",
  /** A tablet that is held upright. */
  "large-upright": "(min-width: 740px) and (max-aspect-ratio: 6 / 5)",
};

/** Lets the css write "@media (--low)". */
export const sizes: Plugin = {
  name: "sizes",
  enforce: "pre",
  transform(code, id) {
    if (!/\.css($|\?)/.test(id)) return;
    return code.replace(/\(--([\w-]+)\)(?=[^{};]*\{)/g, (question, name) => {
      const size = SIZES[name];
      if (!size) throw new Error(`${id} asks for an unknown size: ${question}`);
      return size;
    });
  },
};
