/** The fields of a posted form. An absent field reads as empty, 0 or false. */
export class Form {
  private readonly fields: URLSearchParams;

  constructor(body: string) {
    this.fields = new URLSearchParams(body);
  }

  /** A field's text. A field inside a record has a whole name: "apple_user_data[email]". */
  text(name: string): string {
    return this.fields.get(name) ?? "";
  }

  /** A field's whole number. Anything else reads as 0. */
  number(name: string): number {
    return toNumber(this.text(name));
  }

  flag(name: string): boolean {
    return this.text(name) === "true";
  }

  list(name: string): string[] {
    return this.fields.getAll(`${name}[]`);
  }

  record(name: string): Map<string, string> {
    const start = `${name}[`;
    const inner = [...this.fields].filter(([field]) => field.startsWith(start));
    return new Map(inner.map(([field, text]) => [field.slice(start.length, -1), text]));
  }
}

/** A text as a whole number, also for the parts of a path. */
export function toNumber(text: string | undefined): number {
  const value = Number(text);
  return Number.isSafeInteger(value) ? value : 0;
}

/** A moment as events have it: "2021-04-17T09:30:00.000Z". */
export const toISOText = (seconds: number): string => new Date(seconds * 1000).toISOString();

/** A moment as all others have it: "2021-04-17 09:30:00". */
export const toDateText = (seconds: number): string =>
  toISOText(seconds).slice(0, 19).replace("T", " ");

/** The error codes that the client tells apart. */
export const ERROR = {
  featureUnavailable: 35,
  invalidRequest: 50,
  session: 100,
  unknownHunter: 101,
  access: 102,
  /** The player reads the message. */
  action: 400,
};

/** A refusal. What the action had changed until then is dropped. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code: number = ERROR.action,
  ) {
    super(message);
  }
}

export function refuse(message: string, code?: number): never {
  throw new Refusal(message, code);
}
