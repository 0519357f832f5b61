/*
 * Reads the sources under `src` as text and searches them for css that would go wrong, without a
 * browser. `files` is read once and shared by the tests. `importsOf` and `allImportsOf` tell which
 * css a module brings along; `classesIn` and `rulesOf` tell what its markup and the css name. The
 * tests gather their faults in a list and expect it to be empty, so one failure names them all.
 * The patterns depend on how the sources are laid out, such as double quotes and one declaration
 * per line.
 */
import { readdirSync, readFileSync } from "node:fs";
import { posix } from "node:path";
import { expect, test } from "vitest";

/** Every module and every css file: name → text. */
const files = new Map(
  readdirSync("src", { recursive: true, encoding: "utf8" })
    .map(name => `src/${name.replaceAll("\\", "/")}`)
    .filter(name => /\.(ts|css)$/.test(name))
    .map(name => [name, readFileSync(name, "utf8")]),
);

const importsOf = (file: string): string[] =>
  [...(files.get(file) ?? "").matchAll(/(?:^@?import|\bfrom) "([#.][^"?]+)"/gm)].map(
    ([, name = ""]) =>
      name.startsWith("#templates/views/")
        ? name.replace("#templates", "src").concat(".template.ts")
        : name.startsWith("#")
          ? name.replace("#", "src/").concat(".ts")
          : posix.join(posix.dirname(file), name),
  );

/** All files that a file imports, directly or through others. */
function allImportsOf(file: string): Set<string> {
  const found = new Set(importsOf(file));
  // A set that grows during its loop also visits the new members, so this goes on to the deepest
  // import. Files that import each other don't keep it running, as a name is added only once.
  for (const each of found) for (const next of importsOf(each)) found.add(next);
  return found;
}

/** The classes in a module's markup, also those that it chooses among. */
const classesIn = (text: string): string[] =>
  [...text.matchAll(/ class="((?:\$\{[^}]*\}|[^"])*)"/g)].flatMap(
    ([, value = ""]) =>
      value
        .replace(/\$\{([^}]*)\}/g, (_, code: string) => code.match(/"[^"]*"/g)?.join(" ") ?? "")
        .match(/[\w-]+/g) ?? [],
  );

/** Each rule by its selectors, from the outermost to its own. */
function rulesOf(css: string): string[] {
  // The selectors of the blocks that are open at this point, the outermost first.
  const open: string[] = [];
  // Comments go first, because braces within them would upset the count.
  return [...css.replace(/\/\*.*?\*\//gs, "").matchAll(/([^{};]+)\{|\}/g)].flatMap(([, opened]) => {
    if (opened === undefined) open.pop();
    else open.push(opened.trim().replace(/^@.*/s, ""));
    return opened === undefined ? [] : open.join(" ").trim();
  });
}

test("no css of one screen reaches another", () => {
  // Css that the main module imports itself is meant for all screens and is left out below.
  const everywhere = importsOf("src/main.ts");
  const templates = [...files].flatMap(([file, text]) => {
    // For `class="a ${on ? "b" : "c"}"` all three classes count, though an element never has both
    // of the last two.
    const classes = new Set(classesIn(text));
    return classes.size > 0 ? { file, classes, imports: allImportsOf(file) } : [];
  });
  const faults = [...files]
    .filter(([css]) => css.endsWith(".css") && !everywhere.includes(css))
    .flatMap(([css, text]) =>
      rulesOf(text).flatMap(rule => {
        // Classes within `:not()` are ones that the element must lack, so they are no condition
        // here: `.card:not(.old) .name` wants "card" and "name". A rule without classes gives null
        // and fits no template.
        const wanted = rule.replace(/:not\([^)]*\)/g, "").match(/(?<=\.)[a-z][\w-]*/gi);
        // A fault is a module that has all wanted classes in its markup but doesn't import the
        // css, not even through others.
        return templates
          .filter(
            ({ classes, imports }) => wanted?.every(each => classes.has(each)) && !imports.has(css),
          )
          .map(
            ({ file }) =>
              `"${rule}" in ${css} also fits ${file}. If both share the look, import it there; else put the rule inside the class of its own view.`,
          );
      }),
    );
  expect(faults).toEqual([]);
});

test("no screen changes how things move on another", () => {
  // Names of keyframes hold for the whole page: of two with the same name, the later one would win
  // everywhere.
  const names = [...files.values()].flatMap(text => text.match(/(?<=@keyframes )[\w-]+/g) ?? []);
  // Keeps each name that has already stood further ahead in the list.
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test("nothing is zoomed: Apple's web view leaves the lengths in rem as they are", () => {
  const css = [...files].filter(([file]) => file.endsWith(".css"));
  const zoomed = css.filter(([, text]) => /^\s*zoom: /m.test(text));
  expect(zoomed.map(([file]) => file)).toEqual([]);
});

test("what all screens share looks right on iOS 15; a single screen may look plainer there", () => {
  // Looks for `color-mix()` in a background or a colour, and for `overflow: clip`. Other
  // properties may use `color-mix()`.
  const later = /^\s*(?:background|color): [^;{}]*color-mix\(|^\s*overflow(?:-[xy])?: clip/m;
  const shared = [...files].filter(([file]) => /^src\/ui\/.*\.css$/.test(file));
  expect(shared.filter(([, text]) => later.test(text)).map(([file]) => file)).toEqual([]);
});

/** What the browser moves without the page's own thread. A drawing itself only moves by "transform". */
const FREE = ["transform", "opacity", "translate", "scale", "rotate"];

test("what moves for ever costs a phone that rests nothing", () => {
  const css = [...files].filter(([name]) => name.endsWith(".css"));
  // Name of each animation → the properties that its steps change. A block ends at a brace at the
  // start of a line, because the braces of its steps are indented.
  const frames = new Map(
    css.flatMap(([, text]) =>
      [...text.matchAll(/@keyframes ([\w-]+) \{(.*?)^\}/gms)].map(([, name = "", steps = ""]) => [
        name,
        [...steps.matchAll(/([\w-]+): /g)].map(([, property = ""]) => property),
      ]),
    ),
  );
  // Only endless animations are looked at; one that ends may change other properties too.
  const faults = css.flatMap(([file, text]) =>
    [...text.matchAll(/([^{};]*)\{([^{}]*animation:[^{}]*infinite[^{}]*)/g)].flatMap(
      ([, selector = "", rule = ""]) => {
        // A selector that ends in "svg" may only use the first two, "transform" and "opacity".
        const free = selector.trim().endsWith("svg") ? FREE.slice(0, 2) : FREE;
        // Takes every word before "infinite" up to a comma: "spin 2s linear infinite" also gives
        // "2s" and "linear". Only words that are names in `frames` can become faults.
        return (rule.match(/[\w-]+(?=[^;,]* infinite)/g) ?? [])
          .filter(name => frames.get(name)?.some(property => !free.includes(property)))
          .map(name => `${file}: "${name}" may only change ${free.join(", ")}`);
      },
    ),
  );
  // Animation elements within svg markup count as faults wherever they stand.
  const drawn = [...files].filter(([, text]) => text.includes("<animate")).map(([file]) => file);
  expect([...faults, ...drawn]).toEqual([]);
});

/** Classes whose names the server or a library gives. */
const GIVEN = ["Difficult", "moderate", "overpowering", "u-hz", "u-cursor-x"];

test("every class that has css is one that something can have", () => {
  const code = [...files].filter(([name]) => name.endsWith(".ts"));
  // Any word in the code counts, wherever it stands, since a class may be put together far from
  // the markup.
  const words = new Set([
    ...GIVEN,
    ...code.flatMap(([, text]) => text.match(/[a-z][\w-]*/gi) ?? []),
    ...(readFileSync("index.html", "utf8").match(/[a-z][\w-]*/gi) ?? []),
    // The view of a place has its name for a class: "quesoCanyonView".
    ...code.map(([name]) =>
      posix.basename(name, ".ts").replace(/^./, first => first.toLowerCase()),
    ),
  ]);
  // "level" of `level${level}`.
  const beginnings = code.flatMap(([, text]) => text.match(/[a-z][\w-]{2,}(?=\$\{)/gi) ?? []);
  // "level3" passes although no module contains it, because it starts with "level". Such a
  // beginning has at least three characters.
  const faults = [...files]
    .filter(([name]) => name.endsWith(".css"))
    .flatMap(([name, text]) =>
      (
        rulesOf(text)
          .join(" ")
          .match(/(?<=\.)[a-z][\w-]*/gi) ?? []
      )
        .filter(each => !words.has(each) && !beginnings.some(begin => each.startsWith(begin)))
        .map(each => `${name}: nothing has the class "${each}"`),
    );
  // The set names a class once per file, however many rules use it.
  expect([...new Set(faults)]).toEqual([]);
});
