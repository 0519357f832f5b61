import { parseList } from "#collections/CatalogueCollection";
import { Client } from "#core/Client";
import { Files } from "#plugins/Files";
import { getFileErrorMessage, readFile, removeFile, writeFile } from "#utils/FileUtil";
import { quietMoment } from "#utils/quietMoment";

type Version = string | number | null;
/** A list's text, or its rows. */
type List = string | readonly object[];

/**
 * Deleted before the lists are written, and written after them: while the file exists, all lists have its
 * version.
 */
const VERSION_FILE = "object_data_version_v2";
const NOT_FOUND = 1;
/** Lists without which there is no game. */
const NEVER_EMPTY = ["environments", "mice", "titles"];

/** The server may send null for a row, which isn't kept. */
const isRow = (row: unknown): boolean => typeof row === "object" && row !== null;

/** Writes follow one another, so that two of them never mix their lists. */
let writing = Promise.resolve();

/** The device's copy of the catalogue: one file per list. A web page keeps only the version. */
export const CatalogueCache = {
  isPresent: Files.isPresent,

  async readVersion(): Promise<Version> {
    return JSON.parse(await readFile(VERSION_FILE))?.version ?? null;
  },

  /**
   * Reads a list to its end at once: the file may be damaged anywhere, and only now can the server still
   * replace it.
   */
  async readList(name: string): Promise<readonly object[]> {
    const rows = JSON.parse(await readFile(name));
    if (!Array.isArray(rows) || !rows.every(isRow) || (!rows.length && NEVER_EMPTY.includes(name)))
      throw new TypeError(`${name} holds no list`);
    return rows;
  },

  write(version: Version, lists: Record<string, List>): void {
    if (CatalogueCache.isPresent) writing = writing.then(() => writeFiles(version, lists));
    else Client.localStorage.setItem(VERSION_FILE, version);
  },
};

/** Writes the lists. An interrupted write leaves no version, so that the next start asks the server. */
async function writeFiles(version: Version, lists: Record<string, List>): Promise<void> {
  try {
    await removeFile(VERSION_FILE).catch(error => {
      if (error?.code !== NOT_FOUND) throw error;
    });
    for (const [name, list] of Object.entries(lists)) {
      await quietMoment();
      // A text that hasn't been read yet may be broken: it then throws here and isn't kept.
      const rows = typeof list === "string" ? parseList(list) : list;
      await writeFile(name, JSON.stringify(rows.filter(isRow)));
    }
    await writeFile(VERSION_FILE, JSON.stringify({ version }));
  } catch (error) {
    console.log(`File writer error: ${getFileErrorMessage(error as object)}`);
  }
}
