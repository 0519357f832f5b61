import { Client } from "#core/Client";

/** The value that the device keeps under this key, or the fallback if there is none that can be read. */
export function readJSON<Value>(key: string, fallback: Value): Value {
  try {
    return JSON.parse(Client.localStorage.getItem(key) ?? "null") ?? fallback;
  } catch {
    return fallback;
  }
}

export function storeJSON(key: string, value: unknown): void {
  Client.localStorage.setItem(key, JSON.stringify(value));
}
