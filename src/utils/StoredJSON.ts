import { Client } from "#core/Client";

/** What the device keeps under this key; the fallback when there is nothing readable. */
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
