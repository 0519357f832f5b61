/** The account that is always there. Its token never ends, so that a page can begin with it. */
export const PRACTICE = {
  id: "wx_practice",
  name: "practice",
  password: "practice",
  token: "wx_practice.practice",
};
