/*
 * Tests the event banner's tonic switch and its speech bubbles. The helper places a player in one
 * of three places with a given stock of tonic, and the tests tap the banner. Where the tonic
 * works, a tap opens a confirm box, which is caught in a list and whose callback is run by hand to
 * see the request. Elsewhere a bubble appears for a while instead.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { UserModel } from "#models/UserModel";
import { MiniEventBigZozBannerView } from "#views/MiniEventBigZozBannerView";
import { giveCatalogue } from "../catalogue";
import { boxes } from "../screen";
import { answer, requests } from "../server";

/**
 * A place's position in this list serves as its environment_id, both in the catalogue and for the
 * player.
 */
const PLACES = ["queso_plains", "queso_geyser", "windmill"];

beforeEach(() => {
  giveCatalogue({
    stat: [{ item_id: 1, type: "wild_tonic_stat_item", name: "Wild Tonic" }],
    environments: PLACES.map((type, environment_id) => ({ environment_id, type })),
  });
});

function open(place: string, location_stats = {}, quantity = 0) {
  const model = new UserModel({
    environment_id: PLACES.indexOf(place),
    location_stats,
    inventory: [{ item_id: 1, quantity }],
    event_data: { big_jack_spice_rack: {} },
  });
  const { element } = new MiniEventBigZozBannerView({ model }).render();
  return {
    tap: (selector: string) => element.querySelector<HTMLElement>(selector)?.click(),
    bubble: () => element.querySelector(".bubble")?.textContent ?? "",
  };
}

// Place and state choose the flag, the button's text and the action sent. Switching off is
// possible with no tonic left, as the first row shows.
test.each<[place: string, stats: object, quantity: number, button: string, action: string]>([
  ["queso_geyser", { is_wild_tonic_enabled: true }, 0, "Toggle Off", "toggle_wild_tonic"],
  ["queso_plains", { is_wild_tonic_active: false }, 2, "Toggle On", "toggle_tonic"],
])("in %s with %o and %i tonics: %s", async (place, stats, quantity, button, action) => {
  answer(`action/quest/${place}`, {});
  open(place, stats, quantity).tap(".tonicToggle");
  expect(boxes[0]?.buttonText).toBe(button);
  // The main button and the extra ones are looked at together, since exactly one of them may be
  // highlighted in gold.
  const colours = [boxes[0], ...(boxes[0]?.extraButtons ?? [])].map(each => each?.buttonClassName);
  expect(colours.filter(colour => colour?.includes("gold"))).toHaveLength(1);
  // The box isn't on the screen here, so its callback is called directly, with an empty function
  // as its argument.
  boxes[0]?.buttonCallback?.(() => {});
  await vi.waitFor(() => expect(requests[0]?.fields.action).toBe(action));
});

test("without tonic there is nothing to switch on", () => {
  // The quantity defaults to 0, so the button is disabled.
  open("queso_plains").tap(".tonicToggle");
  expect(boxes[0]?.buttonClassName).toContain("disabled");
});

test("elsewhere the tonic only tells where it works, and one bubble shows at a time", () => {
  vi.useFakeTimers();
  const banner = open("windmill");
  banner.tap(".tonicToggle");
  expect(banner.bubble()).toContain("can only be used in Zever Ozivez");
  vi.advanceTimersByTime(5000);
  banner.tap(".portrait");
  expect(banner.bubble()).toContain("Big Zoz");
  // Ten seconds after the first bubble and five after the second, the first one's timer must not
  // have taken the second away. It goes within the sixth second of its own time.
  vi.advanceTimersByTime(5000);
  expect(banner.bubble()).toContain("Big Zoz");
  vi.advanceTimersByTime(1000);
  expect(banner.bubble()).toBe("");
  expect(boxes).toEqual([]);
});
