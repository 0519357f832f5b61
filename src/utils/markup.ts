import type { nothing, TemplateResult } from "lit-html";
import type { DirectiveResult } from "lit-html/directive.js";
import { unsafeHTML } from "lit-html/directives/unsafe-html.js";
import { until } from "lit-html/directives/until.js";

/**
 * Whatever a template can show as a value. Text shows as it is, so what a person typed is safe there; text
 * that holds entities and tags goes through `markup`.
 */
export type Content =
  | string
  | number
  | null
  | undefined
  | typeof nothing
  | TemplateResult
  | DirectiveResult
  | Node
  | Content[];

/** A value before another one. A space that stands alone between two values of a template isn't read out. */
export const spaced = (value: string): string => `${value} `;

/** The only door for foreign markup: catalogue texts and the server's journal. Tags and entities take effect. */
export const markup = (text: string | null | undefined): Content => show(text);

/** The body of a news post, which holds more: pictures, tables and products. */
export const newsMarkup = (text: string | null | undefined): Content => show(text, true);

/** Every "<" that neither stresses a word nor ends a line. */
const OTHER_TAGS = /<(?!\/?(?:b|i|em|strong|u|br)\s*\/?>)/gi;

/**
 * Text of the server that may name another hunter: entities, stressed words and new lines take effect, and
 * all other tags show as they are.
 */
export const sentence = (text: string | null | undefined): Content =>
  markup(asText(text).replace(OTHER_TAGS, "&lt;"));

function show(given: string | null | undefined, isNews = false): Content {
  const text = asText(given);
  if (!text.includes("<")) return plainText(text);
  if (cleaner) return unsafeHTML(cleaner(text, isNews));
  const words = plainText(text);
  return until(
    loadCleaner().then(
      clean => unsafeHTML(clean(text, isNews)),
      () => words,
    ),
    words,
  );
}

/** A name that consists of digits may come as a number. */
const asText = (given: string | null | undefined): string => String(given ?? "");

/** The words of a text without its tags, as one reads them. */
export function plainText(given: string | null | undefined): string {
  const text = asText(given);
  if (!/[<&]/.test(text)) return text;
  const template = document.createElement("template");
  template.innerHTML = text;
  return template.content.textContent ?? "";
}

type Cleaner = typeof import("#utils/clean").clean;

let cleaner: Cleaner | undefined;

/**
 * Loads the cleaner of markup. It is large, and hardly any first screen needs it. Until it is there, texts
 * show without their tags.
 */
export async function loadCleaner(): Promise<Cleaner> {
  cleaner ??= (await import("#utils/clean")).clean;
  return cleaner;
}
