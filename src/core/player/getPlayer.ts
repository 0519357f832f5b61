import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";

/** The player. After a logout a blank hunter, so that a late screen has somebody to show. */
export const getPlayer = (): UserModel => Session.getUser() ?? new UserModel();
