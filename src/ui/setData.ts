/*
 * Writes a record's entries to an element as data attributes and, at the next render, removes
 * those that the new record lacks, going by the names kept from the last one.
 */
import { noChange } from "lit-html";
import { Directive, directive, type ElementPart } from "lit-html/directive.js";

export type Data = Record<string, string | number | undefined>;

class DataAttributes extends Directive {
  private names: string[] = [];

  render(_data?: Data) {
    return noChange;
  }

  override update({ element }: ElementPart, [data = {}]: [Data?]) {
    const names = Object.keys(data).filter(name => data[name] !== undefined);
    // An entry that turns undefined counts as gone: `a: 1` followed by `a: undefined` removes
    // `data-a`.
    for (const name of this.names)
      if (!names.includes(name)) element.removeAttribute(`data-${name}`);
    for (const name of names) element.setAttribute(`data-${name}`, String(data[name]));
    this.names = names;
    return noChange;
  }
}

/** Writes "data-" attributes into a template's tag, one for each entry. */
export const setData = directive(DataAttributes);
