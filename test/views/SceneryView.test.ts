/*
 * Follows the banner that SceneryView writes as a style property on the #app element while the
 * player's place and island change. The model is changed in steps, and each time the test waits
 * for the style to catch up.
 */
import { expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { SceneryView } from "#views/SceneryView";
import { giveCatalogue } from "../catalogue";

const PLACES = ["windmill", "floating_islands"];
/**
 * The ids come from the order of PLACES, as the catalogue gives index + 1.
 */
const [WINDMILL, ISLANDS] = [1, 2];

const banner = () => document.getElementById("app")?.style.getPropertyValue("--own-banner");

test("the header's banner shows the player's own island, until the player leaves", async () => {
  document.body.innerHTML = '<div id="app"></div>';
  giveCatalogue({
    environments: PLACES.map((type, index) => ({ environment_id: index + 1, type, name: type })),
  });
  const user = new UserModel({ sn_user_id: "wx_1", environment_id: ISLANDS });
  Session.setUser(user);
  const view = new SceneryView().render();
  // Starting with the empty string makes the first wait last until a picture is there; after that
  // a picture already seen doesn't count.
  const shown = new Set<unknown>([""]);
  for (const island_type of ["law_island", "shadow_island"]) {
    user.set({ location_stats: { hunting_site_atts: { island_type } } });
    await vi.waitFor(() => expect(shown).not.toContain(banner()));
    expect(banner()).toContain("data:image/svg+xml");
    shown.add(banner());
  }
  user.set({ environment_id: WINDMILL });
  await vi.waitFor(() => expect(banner()).toBe(""));
  view.close();
});
