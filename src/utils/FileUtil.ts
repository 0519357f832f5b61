import { type FileError, Files } from "#plugins/Files";
import { nativeRuntime } from "#plugins/NativeRuntime";

/** Messages by the standard code of a file error. */
const ERROR_MESSAGES = [
  undefined,
  "Not found error",
  "Security error",
  "Abort error",
  "Not readable error",
  "Encoding error",
  "No modification allowed error",
  "Invalid state error",
  "Syntax error",
  "Invalid modification error",
  "Quota exceeded error",
  "Type mismatch error",
  "Path exists error",
];

export const getFileErrorMessage = (error?: FileError | null): string =>
  ERROR_MESSAGES[error?.code ?? 0] ?? "Unknown file error";

// The functions for files reject with a `FileError`.
export const readFile = (name: string): Promise<string> =>
  new Promise((resolve, reject) => Files.read(name, resolve, reject));

export const removeFile = (name: string): Promise<void> =>
  new Promise((resolve, reject) => Files.remove(name, resolve, reject));

/** The file stays out of the device's backup: the app can always make it again. */
export const writeFile = (name: string, text: string): Promise<void> =>
  new Promise((resolve, reject) => {
    const write = () => Files.write(name, text, resolve, reject);
    Files.excludeFromBackup(name, write, write);
  });

/**
 * Whether the app was shipped with this file. Some servers answer with their start page for a missing file.
 */
export function loadNativeAsset(address: string, success: () => void, error: () => void): void {
  const isFile = ({ ok, headers }: Response): boolean =>
    ok && !headers.get("content-type")?.startsWith("text/html");
  if (!nativeRuntime) error();
  else
    fetch(address, { method: "HEAD" }).then(reply => (isFile(reply) ? success() : error()), error);
}
