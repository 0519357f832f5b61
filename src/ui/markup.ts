import DOMPurify from "dompurify";
import type { nothing, TemplateResult } from "lit-html";
import type { DirectiveResult } from "lit-html/directive.js";
import { unsafeHTML } from "lit-html/directives/unsafe-html.js";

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
export function markup(text: string | null | undefined): Content {
  if (!text || !/[<&]/.test(text)) return text ?? "";
  return unsafeHTML(DOMPurify.sanitize(text, { ADD_ATTR: ["target"] }));
}
