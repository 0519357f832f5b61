/*
 * Answers the app's sign-in and sharing calls inside the page itself. Facebook's login is a mark
 * in localStorage, so it outlasts a reload until logout removes it, while Apple signs in the same
 * hunter at once.
 */
import { note } from "./panel";
import type { Service } from "./service";

const PLACE = "practice phone: Facebook";

const getStatus = () =>
  localStorage.getItem(PLACE)
    ? { status: "connected", authResponse: { accessToken: "practice-facebook" } }
    : { status: "unknown" };

export const Facebook: Service = {
  getLoginStatus: answer => answer(getStatus()),
  login(answer) {
    localStorage.setItem(PLACE, "connected");
    answer(getStatus());
  },
  checkPermissions: answer => answer(true),
  logout(answer) {
    localStorage.removeItem(PLACE);
    answer();
  },
  showDialog(answer, _fail, post: object) {
    // Cancel is an answer too, an empty object without post_id, so the fail callback stays unused.
    note(`Share: ${JSON.stringify(post)}`, {
      Post: () => answer({ post_id: "1" }),
      Cancel: () => answer({}),
    });
  },
};

export const Apple: Service = {
  signIn: answer =>
    answer({
      identityToken: "practice-apple",
      user: "practice-apple-user",
      email: "hunter@example.com",
      fullName: { givenName: "Willa", familyName: "Finch" },
    }),
};
