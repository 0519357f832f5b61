import { fit } from "#drawings/mouse";
import { svg, thing } from "./tile";

/** Things that stand along each zone of the sunken city: at its start, in the middle and at its end. */
const ZONES: Record<string, [start: string, middle: string, end: string]> = {
  shallow_shoals: ["algae", "scallop", "coral"],
  sunken_suburb: ["family-house", "algae", "damaged-house"],
  coral_arcade: ["coral", "shop", "seahorse"],
  kelp_boulevard: ["algae", "ancient-columns", "algae"],
  drowned_cathedral: ["ancient-columns", "church", "octopus"],
  lantern_trench: ["angler-fish", "old-lantern", "ship-wreck"],
  the_last_stairs: ["kraken-tentacle", "stairs", "open-treasure-chest"],
};
const PARTS = ["start", "middle", "end"];

const WIDTH = 720;
const HEIGHT = 360;
const DEPTHS = ["#8ed8dc", "#3a9db4", "#175f80", "#06182c"];

/** The open water at three depths, one below the other. */
export const sea = (): string =>
  svg(
    DEPTHS.slice(0, -1)
      .map((colour, index) => {
        const y = index * HEIGHT;
        const floor = `M0 ${y + 318}c120-34 230-20 360-6s250-20 360 4v44H0z`;
        return `<linearGradient id="w${index}" x2="0" y2="1"><stop stop-color="${colour}"/><stop offset="1" stop-color="${DEPTHS[index + 1]}"/></linearGradient><rect y="${y}" width="${WIDTH}" height="${HEIGHT}" fill="url(#w${index})"/><path d="${floor}" fill="#d9bd83" opacity="${0.9 - index * 0.3}"/>`;
      })
      .join(""),
    WIDTH,
    3 * HEIGHT,
    // The picture may be stretched, as a photograph would be.
  ).replace("<svg", '<svg preserveAspectRatio="none"');

/** A third of a zone, which stands in front of the water. */
export const zonePart = (zone: string, part: string): string =>
  svg(
    fit(thing(ZONES[zone]?.[PARTS.indexOf(part)] ?? "algae"), {
      left: 20,
      top: 110,
      right: WIDTH / 3 - 20,
      bottom: 330,
    }),
    WIDTH / 3,
    HEIGHT,
  );
