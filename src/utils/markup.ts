import type { nothing, TemplateResult } from "lit-html";
import type { DirectiveResult } from "lit-html/directive.js";
import { unsafeHTML } from "lit-html/directives/unsafe-html.js";
import { until } from "lit-html/directives/until.js";

/**
 * What a template shows in a place. Text shows as it is, so what a person typed is safe there;
 * text that holds entities and tags goes through `markup`.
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

/**
 * The only door for foreign markup: catalogue texts and the server's own sentences.
 * Tags and entities take effect; whatever could run a script is taken out.
 */
export function markup(given: string | null | undefined): Content {
  // A name of digits may come as a number.
  const text = String(given ?? "");
  if (!text.includes("<")) return plainText(text);
  if (cleaner) return clean(text, cleaner);
  const words = plainText(text);
  return until(
    loadCleaner().then(
      loaded => clean(text, loaded),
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

type Cleaner = typeof import("dompurify").default;

let cleaner: Cleaner | undefined;

/** It is large, and hardly any first screen needs it. Until it is there, texts show without their tags. */
export async function loadCleaner(): Promise<Cleaner> {
  if (cleaner) return cleaner;
  const { default: loaded } = await import("dompurify");
  loaded.removeHook("afterSanitizeAttributes");
  loaded.addHook("afterSanitizeAttributes", leadOutside);
  cleaner = loaded;
  return cleaner;
}

/** In place of the game another page would leave a player in a phone app without a way back. */
function leadOutside(element: Element): void {
  if (!(element instanceof HTMLAnchorElement) || !element.hasAttribute("href")) return;
  if (element.href.split("#")[0] === location.href.split("#")[0]) return;
  element.target = "_blank";
  element.rel = "noopener";
}

const clean = (text: string, { sanitize }: Cleaner): Content =>
  // A style of its own would reach beyond it, and a form would lead away.
  unsafeHTML(sanitize(text, { FORBID_TAGS: ["style", "form"] }));
