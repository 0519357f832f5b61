import type { UserModel } from "#models/UserModel";
import type { Aura } from "#models/UserRecord";

export const getActiveAuras = (user: UserModel | null): Aura[] =>
  Object.values(user?.get("aura") ?? {}).filter(aura => aura?.status === "active");
