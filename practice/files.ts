import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";

/**
 * Names of fields whose large numbers are moments: seconds since 1970. Small ones only say how long something
 * takes.
 */
const MOMENT = /(timestamp|_time|expiry)$/;
const EARLIEST = 1_000_000_000;

/** The records of one request. Each is read once; all that have changed are written together. */
export class Files {
  private readonly opened = new Map<string, { record: unknown; text: string }>();

  constructor(
    readonly directory: string,
    /** Seconds by which the page's clock is ahead. The files keep the true time. */
    private readonly clock: number,
  ) {}

  /** Opens a record. `complete` makes it from the file's content: undefined, if there is no file. */
  open<Stored>(name: string, complete: (stored: Stored | undefined) => Stored): Stored {
    const known = this.opened.get(name);
    if (known) return known.record as Stored;
    const file = this.pathOf(name);
    const text = existsSync(file) ? readFileSync(file, "utf8") : "";
    const stored = text ? JSON.parse(text, moveMoments(this.clock)) : undefined;
    const record = complete(stored);
    if (record !== undefined) this.opened.set(name, { record, text });
    return record;
  }

  has(name: string): boolean {
    return this.opened.has(name) || existsSync(this.pathOf(name));
  }

  /** Writes the changed records. A stop at any moment leaves whole files behind. */
  write(): void {
    const changed = [...this.opened].flatMap(([name, { record, text }]) => {
      const next = JSON.stringify(record, moveMoments(-this.clock), 1);
      return next === text ? [] : [{ file: this.pathOf(name), next }];
    });
    for (const { file, next } of changed) {
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(`${file}.new`, next);
    }
    for (const { file } of changed) renameSync(`${file}.new`, file);
  }

  private pathOf(name: string): string {
    return join(this.directory, `${name}.json`);
  }
}

function moveMoments(seconds: number) {
  if (seconds === 0) return undefined;
  return (name: string, value: unknown) =>
    typeof value === "number" && value > EARLIEST && MOMENT.test(name) ? value + seconds : value;
}
