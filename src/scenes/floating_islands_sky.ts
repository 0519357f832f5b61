/*
 * Paints a backdrop in one of three palettes, with distant islands, clouds and two banks of cloud.
 * `height` picks a row of `HEIGHTS`, and the layout is the same for each of them; only `high` adds
 * stars.
 */
import {
  air,
  bank,
  cloud,
  flat,
  glow,
  round,
  scene,
  silhouette,
  sky,
  stars,
  states,
} from "#drawings/scene";

/**
 * `as const` keeps the keys exact, so the lookup below needs no fallback, while `satisfies` still
 * checks the shape of each row.
 */
const HEIGHTS = {
  islands: [["#2f86d8", "#8ecbf0", "#f4f8fb"], "#7fb6e2", ["#ffffff", "#cfe0f2"]],
  /** The sky of high islands, where stars show by day. */
  high: [["#141b5c", "#4b58b4", "#f3c6d2"], "#6a70c4", ["#fff4ee", "#dcc0e0"]],
  palace: [["#3a3f9c", "#9c8fe0", "#ffe3bf"], "#8f86d0", ["#fffaf0", "#f0cfc4"]],
} as const satisfies Record<
  string,
  [sky: string[], islands: string, clouds: readonly [string, string]]
>;

/** The air round an island. The island and the airship lie over it. */
export default states(
  { height: Object.keys(HEIGHTS) as (keyof typeof HEIGHTS)[] },
  ({ height }) => {
    const [colours, islands, [light, shade]] = HEIGHTS[height];
    // The two dim ellipses come between the far and the near bank, so the near one can cover their
    // lower edge.
    return scene(
      sky(...colours),
      height === "high" ? stars(5, 46, 96) : "",
      glow(40, 10, 170, height === "islands" ? "#ffffff" : "#c9b8ff", 0.6),
      silhouette("floating-platforms", islands, 60, 108, 26),
      silhouette("floating-platforms", islands, 318, 96, 40),
      cloud(150, 40, 56),
      cloud(20, 92, 40),
      bank(3, 150, 18, light, shade),
      air(light, 118, 0.35),
      flat(round(226, 200, 84, 7), "#5f7cb0", 0.4),
      flat(round(66, 192, 34, 4), "#5f7cb0", 0.3),
      bank(9, 198, 15, light, shade),
    );
  },
);
