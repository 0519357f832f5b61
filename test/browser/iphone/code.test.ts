import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect } from "vitest";
import type { AnyPhone } from "../AnyPhone";
import { test } from "../phone";
import { pageIn } from "../server";

/** What an older iPhone goes without: it makes things finer or quicker, and nothing gets lost with it. */
const DISPENSABLE = [
  "text-wrap: balance",
  "content-visibility",
  "contain-intrinsic-size",
  "font-size-adjust",
  "overflow-clip-margin",
  "scrollbar-width",
  // iPhones know these, and only this copy of their engine doesn't.
  "overscroll-behavior",
  "-webkit-text-size-adjust",
];

/** A line of a rule, or what stands before its bracket. */
interface Piece {
  rule: string;
  property: string;
  value: string;
}

/** All files of the built page with this ending, one below the other. */
const readBuilt = (folder: string, ending: string): string => {
  const assets = join(pageIn(folder), "assets");
  const names = readdirSync(assets).filter(name => name.endsWith(ending));
  return names.map(name => readFileSync(join(assets, name), "utf8")).join("\n");
};

function split(css: string): Piece[] {
  const open: string[] = [];
  const parts = css
    .replace(/\/\*.*?\*\//gs, "")
    .matchAll(/((?:"(?:\\.|[^"])*"|url\([^)]*\)|[^{};"])*)([{};])/g);
  return [...parts].flatMap(([, text = "", end]) => {
    const code = text.trim();
    const rule = end === "{" ? code : (open.at(-1) ?? "");
    if (end === "{") open.push(code);
    if (end === "}") open.pop();
    const [, property = "", value = ""] = (end !== "{" && /^([\w-]+):(.*)/s.exec(code)) || [];
    return code ? { rule, property, value } : [];
  });
}

/** Puts in the place of each variable a value that it can have. */
function fillIn(value: string, values: Map<string, string>): string {
  const filled = value.replace(
    /var\((--[\w-]+)(?:,((?:[^()]|\([^()]*\))*))?\)/g,
    (_, name, instead) => values.get(name) ?? instead ?? "1",
  );
  return filled === value ? value : fillIn(filled, values);
}

/** Tells of each piece whether a phone knows it. */
const judge = (phone: AnyPhone, pieces: Piece[]): Promise<boolean[]> =>
  phone.evaluate(pieces => {
    const style = document.head.appendChild(document.createElement("style"));
    return pieces.map(({ rule, property, value }) => {
      if (property) return CSS.supports(property, value);
      if (rule.startsWith("@media")) return !matchMedia(rule.slice(6)).media.includes("not all");
      try {
        return style.sheet?.insertRule(`${rule}{}`) !== undefined;
      } catch {
        return false;
      }
    });
  }, pieces);

const sources = readdirSync("src", { recursive: true, encoding: "utf8" })
  .filter(name => name.endsWith(".css"))
  .map(name => ({ name, text: readFileSync(join("src", name), "utf8") }));

/** Where a piece comes from: the css in which all its words stand. */
function findSource({ rule, property }: Piece): string {
  const words = `${rule} ${property}`.match(/[a-z][\w-]+/gi) ?? [];
  return sources.find(({ text }) => words.every(word => text.includes(word)))?.name ?? "";
}

test("an old iPhone knows what css today's browsers know", async ({ phone, iphone, folder }) => {
  const css = split(readBuilt(folder, ".css"));
  const values = new Map(css.map(({ property, value }) => [property, value]));
  const filled = css.map(({ value, ...piece }) => ({
    ...piece,
    value: fillIn(value, values).replace("!important", ""),
  }));
  const [old, today] = await Promise.all([judge(iphone, filled), judge(phone, filled)]);
  /** What is there a second time under the name that only Apple's engine knows. */
  const named = new Set(css.map(({ rule, property }) => `${rule} ${property}`));
  const faults = css.flatMap((piece, index) => {
    const { rule, property, value } = piece;
    const line = `${property}: ${value}`;
    // What neither knows is for other browsers, or a variable has got a value that doesn't fit there.
    const isKnown = old[index] || !today[index] || named.has(`${rule} -webkit-${property}`);
    if (isKnown || DISPENSABLE.some(each => line.startsWith(each))) return [];
    return property
      ? `${findSource(piece)}: "${line}" of "${rule}"`
      : `${findSource(css[index + 1] ?? piece)}: "${rule}"`;
  });
  expect([...new Set(faults)]).toEqual([]);
});

test("an old iPhone can read all scripts", async ({ iphone, folder }) => {
  // Each module begins with its name.
  const modules = readBuilt(folder, ".js").split(/^\/\/ (?=\S+\.\w+$)/m);
  const faults = await iphone.evaluate(
    modules =>
      modules.flatMap(code => {
        try {
          // Reads the code, and doesn't run it.
          new Function(`return async () => { //${code}\n}`);
          return [];
        } catch (error) {
          return `${code.split("\n")[0]}: ${error}`;
        }
      }),
    [...new Set(modules)].map(code =>
      code.replace(/^(import|export) .*/gm, "").replaceAll("import.meta", "{}"),
    ),
  );
  expect(faults).toEqual([]);
});
