import type { Answer, Service } from "./service";

const NOT_FOUND = { code: 1 };
const QUOTA_EXCEEDED = { code: 10 };

const database = new Promise<IDBDatabase>((resolve, reject) => {
  // The name of the phone's storage. Two phones in one browser don't share their files: each has the products
  // of its own store.
  const system = new URLSearchParams(location.search).get("phone");
  const opening = indexedDB.open(`practice phone ${system}`);
  opening.onupgradeneeded = () => opening.result.createObjectStore("files");
  opening.onsuccess = () => resolve(opening.result);
  opening.onerror = () => reject(opening.error);
});

/** Runs one step on the stored files and answers once it is safely done. */
async function store(
  step: (files: IDBObjectStore) => IDBRequest,
  answer: Answer,
  fail: Answer,
): Promise<void> {
  try {
    const transaction = (await database).transaction("files", "readwrite");
    const request = step(transaction.objectStore("files"));
    transaction.oncomplete = () => answer(request.result);
    transaction.onabort = () => fail(QUOTA_EXCEEDED);
  } catch {
    fail(QUOTA_EXCEEDED);
  }
}

/** The app's persistent folder, which is still there when the page is opened again. */
export const Files: Service = {
  read(answer, fail, name: string) {
    const found = (text: unknown) => (text === undefined ? fail(NOT_FOUND) : answer(text));
    store(files => files.get(name), found, fail);
  },
  write(answer, fail, name: string, text: string) {
    store(files => files.put(text, name), answer, fail);
  },
  remove(answer, fail, name: string) {
    const removed = (count: unknown) => (count === 0 ? fail(NOT_FOUND) : answer());
    const remove = (files: IDBObjectStore) => {
      const request = files.count(name);
      request.onsuccess = () => files.delete(name);
      return request;
    };
    store(remove, removed, fail);
  },
  /** This phone has no backups, so there is only the mark to keep. */
  excludeFromBackup(answer, fail, name: string) {
    const make = (files: IDBObjectStore) => {
      const request = files.count(name);
      request.onsuccess = () => request.result === 0 && files.put("", name);
      return request;
    };
    store(make, answer, fail);
  },
};
