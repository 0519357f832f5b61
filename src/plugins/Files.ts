import { callNative, hasService } from "#plugins/NativeRuntime";

const SERVICE = "Files";

/** `code` is a standard file error: 1 not found, 2 security, 10 quota exceeded … */
export interface FileError {
  code?: number;
}
type Failure = (error: FileError | null) => void;

/** Text files in the app's own persistent folder, each named by its path below that folder. */
export const Files = {
  isPresent: hasService(SERVICE),

  read(name: string, success: (text: string) => void, failure: Failure): void {
    callNative(SERVICE, "read", [name], success, failure);
  },
  /** Replaces the whole file, which need not exist. A backup mark stays. */
  write(name: string, text: string, success: () => void, failure: Failure): void {
    callNative(SERVICE, "write", [name, text], success, failure);
  },
  /** Fails with code 1 when there is no such file. */
  remove(name: string, success: () => void, failure: Failure): void {
    callNative(SERVICE, "remove", [name], success, failure);
  },
  /** Leaves the file out of the device's backup. Makes an empty file when there is none. */
  excludeFromBackup(name: string, success: () => void, failure: Failure): void {
    callNative(SERVICE, "excludeFromBackup", [name], success, failure);
  },
};
