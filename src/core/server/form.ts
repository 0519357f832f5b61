/** Form fields. A record inside travels as `name[inner]`, a list as `name[]`, null as an empty text. */
export type Fields = { [name: string]: unknown };

export function encodeForm(fields: Fields): URLSearchParams {
  const form = new URLSearchParams();
  const add = (name: string, value: unknown): void => {
    if (Array.isArray(value)) for (const each of value) add(`${name}[]`, each);
    else if (typeof value === "object" && value !== null)
      for (const [inner, each] of Object.entries(value)) add(`${name}[${inner}]`, each);
    else form.append(name, String(value ?? ""));
  };
  for (const [name, value] of Object.entries(fields)) add(name, value);
  return form;
}
