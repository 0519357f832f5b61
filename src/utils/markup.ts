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

/** The only door for foreign markup: catalogue texts and the server's journal. Tags and entities take effect. */
export const markup = (text: string | null | undefined): Content => show(text);

/** The body of a news post, which holds more: pictures, tables and products. */
export const newsMarkup = (text: string | null | undefined): Content => show(text, true);

/** Text of the server that may name another hunter: entities take effect, and tags show as they are. */
export const sentence = (text: string | null | undefined): string =>
  plainText(String(text ?? "").replaceAll("<", "&lt;"));

function show(given: string | null | undefined, isNews = false): Content {
  // A name that consists of digits may come as a number.
  const text = String(given ?? "");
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

/** The words of a text without its tags, as one reads them. */
export function plainText(text: string): string {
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
