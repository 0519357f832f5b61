import type { DirectiveResult } from "lit-html/directive.js";
import { ref } from "lit-html/directives/ref.js";

export type Data = Record<string, string | number | undefined>;

/** Writes "data-" attributes into a template's tag, one for each entry. */
export const setData = (data: Data = {}): DirectiveResult =>
  ref(element => {
    for (const [key, value] of Object.entries(data))
      if (value !== undefined) element?.setAttribute(`data-${key}`, String(value));
  });
