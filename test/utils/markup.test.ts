import { html, render } from "lit-html";
import { expect, test } from "vitest";
import { loadCleaner, markup } from "#utils/markup";

test.each([
  ["a <b>grey</b> mouse", "a <b>grey</b> mouse"],
  ["<script>steal()</script>bait &amp; <i onclick=steal()>cheese</i>", "bait &amp; <i>cheese</i>"],
  [42 as unknown as string, "42"],
  [
    '<a href="javascript:steal()">one</a><br><a href="#/camp">two</a>',
    '<a>one</a><br><a href="#/camp">two</a>',
  ],
  [
    "<b>a</b><style>.gameView { opacity: 0 }</style><form action=/steal><button>go</button></form>",
    "<b>a</b><button>go</button>",
  ],
  [
    '<a href="https://example.com/">out</a>',
    '<a href="https://example.com/" target="_blank" rel="noopener">out</a>',
  ],
])("foreign markup keeps its words and loses its scripts: %s", async (text, expected) => {
  await loadCleaner();
  const page = document.createElement("div");
  render(html`${markup(text)}`, page);
  expect(page.innerHTML.replace(/<!--.*?-->/g, "")).toBe(expected);
});
