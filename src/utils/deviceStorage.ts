/**
 * Entries that the device didn't take, because its storage is full or forbidden. They last until the game
 * closes.
 */
const memory = new Map<string, string | null>();

const keep = (key: string, value: string | null, store: () => void): void => {
  try {
    store();
    memory.delete(key);
  } catch {
    memory.set(key, value);
  }
};

export const deviceStorage = {
  getItem(key: string): string | null {
    try {
      return memory.get(key) ?? (memory.has(key) ? null : localStorage.getItem(key));
    } catch {
      return null;
    }
  },
  /** Whether the device itself has the entry as it was last set, so that it outlives the game. */
  isKept: (key: string): boolean => !memory.has(key),
  setItem: (key: string, value: string): void =>
    keep(key, value, () => localStorage.setItem(key, value)),
  removeItem: (key: string): void => keep(key, null, () => localStorage.removeItem(key)),
};
