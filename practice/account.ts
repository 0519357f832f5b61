/** The account that is always there. */
export const PRACTICE = {
  id: "wx_practice",
  name: "practice",
  password: "practice",
  /** A login token of this account and of its neighbours that never ends: a page can begin with it. */
  secret: "practice",
  token: "wx_practice.practice",
};
