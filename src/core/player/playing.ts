import type { UserModel } from "#models/UserModel";

/** Who plays. `Session` sets it; what it needs itself reads it here. */
export const playing: { user: UserModel | null } = { user: null };
