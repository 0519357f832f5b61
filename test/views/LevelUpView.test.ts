import { expect, test } from "vitest";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { LevelUpView } from "#views/LevelUpView";
import { giveCatalogue } from "../catalogue";

test.each([
  ["the badge of the next lower rank gives way", "hero", ["/recruit.svg", "/hero.svg"]],
  ["the lowest rank follows none", "novice", ["/novice.svg"]],
])("%s", (_, type, badges) => {
  const RANKS = { hero: 30, novice: 10, recruit: 20, sage: 40 };
  giveCatalogue({
    titles: Object.entries(RANKS).map(([name, display_order], index) => ({
      title_id: index + 1,
      type: name,
      name,
      icon_border: `/${name}.svg`,
      display_order,
    })),
  });
  Session.setUser(new UserModel({ title_id: Object.keys(RANKS).indexOf(type) + 1 }));
  const { element } = new LevelUpView().render();
  expect([...element.querySelectorAll("img")].map(image => image.getAttribute("src"))).toEqual(
    badges,
  );
});
