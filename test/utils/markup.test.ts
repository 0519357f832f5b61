/*
 * Checks how foreign text becomes content for the page: general markup, news posts, which may keep
 * more, and sentences, which keep hardly any tags. The cleaner has to be loaded before a text is
 * converted; `show` then renders the content and returns its HTML for comparison.
 */
import { html, render } from "lit-html";
import { expect, test } from "vitest";
import { type Content, loadCleaner, markup, newsMarkup, sentence } from "#utils/markup";

// A script or style goes with its content, while a form or button leaves its words behind. The
// link to "#/camp" loses its id, data, style and the class `acceptButton`, but keeps `fauxLink`.
// An address on another site opens in a new tab.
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
    "<b>a</b>go",
  ],
  [
    '<a href="#/camp" id="app" data-id="7" class="acceptButton fauxLink" style="position:fixed;inset:0">out</a><input>',
    '<a href="#/camp" class="fauxLink">out</a>',
  ],
  [
    '<a href="https://example.com/">out</a>',
    '<a href="https://example.com/" target="_blank" rel="noopener">out</a>',
  ],
])("foreign markup keeps its words and loses its scripts: %s", async (text, expected) => {
  await loadCleaner();
  expect(show(markup(text))).toBe(expected);
});

test("a news post keeps its pictures, places and products", async () => {
  await loadCleaner();
  const body = `<img src="mouse.png" alt="A mouse"><div class="environmentImage fort_rox"></div>
    <a class="donationButton" data-type="basket">Buy</a>`;
  // Compared with itself: the image, both classes and `data-type` must all survive.
  expect(show(newsMarkup(body))).toBe(body);
  expect(show(newsMarkup('<p class="popup harbour" style="color: red">Hello</p>'))).toBe(
    '<p class="harbour">Hello</p>',
  );
});

// A bare `<b>` or `<br />` works as a tag. With an attribute, or under another name, it is shown
// as typed.
test.each([
  [
    'You can&#39;t catch Tomasz <Iron> <a href="/">Wolny</a>',
    'You can\'t catch Tomasz &lt;Iron&gt; &lt;a href="/"&gt;Wolny&lt;/a&gt;',
  ],
  [
    'You <b>can&#39;t</b>.<br />Ask <b class="popup">',
    'You <b>can\'t</b>.<br>Ask &lt;b class="popup"&gt;',
  ],
])(
  "a sentence keeps its stress and its lines, and a name in it is only text: %s",
  async (words, expected) => {
    await loadCleaner();
    expect(show(sentence(words))).toBe(expected);
  },
);

function show(content: Content): string {
  const page = document.createElement("div");
  render(html`${content}`, page);
  // lit-html leaves comments in the page as markers of its own, which would spoil the comparison.
  return page.innerHTML.replace(/<!--.*?-->/g, "");
}
