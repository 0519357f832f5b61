import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { routes } from "#routers/routes";
import { environments } from "../practice/catalogue/environments";
import { items } from "../practice/catalogue/items";
import { mice } from "../practice/catalogue/mice";

/** Names that are right, although they look like another one. */
const RIGHT = ["zugzwangs_tower", "ss_huntington_iii"];

/** A word that ends so is an item's type, apart from the hints of the trap's parts. */
const ITEM = /^(?!hint_).*_(?:crafting_item|craft_item|stat_item|trinket|convertible)$/;

const filesIn = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter(name => name.endsWith(".ts"))
    .map(name => `${folder}/${name.replaceAll("\\", "/")}`);

/** A word, and all that is left of it without one of its letters. Two words that share one are nearly the same. */
const shapesOf = (word: string): string[] => [
  word,
  ...Array.from(word, (_, index) => word.slice(0, index) + word.slice(index + 1)),
];

test("no name of an item, a mouse or a place is misspelt", () => {
  const known = new Set(
    [...Object.values(items).flat(), ...mice, ...environments].map(({ type }) => type),
  );
  const byShape = new Map([...known].flatMap(type => shapesOf(type).map(shape => [shape, type])));
  const faults = ["src", "practice"].flatMap(filesIn).flatMap(file => {
    // What is found by its name is also a file of that name.
    const named = /\/(?:places|scenes|locationStats)\/(\w+)\.ts$/.exec(file)?.[1] ?? "";
    const words = readFileSync(file, "utf8").match(/\b[a-z][a-z\d]*(?:_[a-z\d]+)+\b/g) ?? [];
    return [...new Set([named, ...words])].flatMap(word => {
      if (known.has(word) || RIGHT.includes(word)) return [];
      const meant = shapesOf(word).flatMap(shape => byShape.get(shape) ?? [])[0];
      if (meant) return `${file}: "${word}" instead of "${meant}"`;
      return ITEM.test(word) ? `${file}: there is no item "${word}"` : [];
    });
  });
  expect(faults).toEqual([]);
});

/** The address in a link, or one that a function opens. */
const ADDRESS =
  /(?<=["'`=]#\/|(?<!\.)\b(?:goTo|redirectTo|openAnew)\(\s*["'`]|address: ["'`](?!data:))(?:\$\{[^}]*\}|[^\s"'`$>])+/g;

test("every link leads to a screen", () => {
  // What is filled in, as in "profile/${id}", can be any word.
  const toExpression = (word: string) =>
    word.startsWith(":") ? "[^/]+" : `(?:${word}|[^/]*\\$[^/]*)`;
  const ways = routes.flatMap(([, patterns]) =>
    patterns.map(pattern => new RegExp(`^${pattern.replace(/[^/]+/g, toExpression)}$`)),
  );
  const faults = ["src", "practice"]
    .flatMap(filesIn)
    .flatMap(file =>
      (readFileSync(file, "utf8").match(ADDRESS) ?? [])
        .filter(address => !ways.some(way => way.test(address.replace(/\$\{[^}]*\}/g, "$"))))
        .map(address => `${file}: no screen has the address "${address}"`),
    );
  expect(faults).toEqual([]);
});
