/*
 * Reads the player's auras from the user's "aura" record and narrows them to those whose status is
 * exactly "active".
 */
import type { UserModel } from "#models/UserModel";
import { byKey, type Read, record, text } from "#utils/read";

const readAura = record({
  /** "active" while the aura works. */
  status: text,
  name: text,
  activeDescription: text,
  thumbnail: text,
  /** The end in words. */
  expiry: text,
});
export type Aura = Read<typeof readAura>;

const readAuras = byKey(readAura);
export const aurasOf = (user: UserModel): Record<string, Aura> => user.read("aura", readAuras);

/**
 * The keys are dropped, and a null user gives an empty list.
 */
export const getActiveAuras = (user: UserModel | null): Aura[] =>
  user ? Object.values(aurasOf(user)).filter(aura => aura.status === "active") : [];
