import {
  flat,
  glow,
  hang,
  move,
  piece,
  rod,
  round,
  scene,
  shadow,
  states,
  steam,
} from "#drawings/scene";

const POT = "M-46-70q-14 34 0 54q14 20 46 20t46-20q14-20 0-54z";

/** The brews, each with its colour and that of its bubbles. */
const BREWS = {
  cheese: ["#a8f06a", "#e0ffb0"],
  potion: ["#c86af0", "#f0c8ff"],
} as const;

type Brew = keyof typeof BREWS | "ready" | "idle";

/** A kettle by its middle and its foot, over its fire. Nothing burns below one that nothing can be put into. */
export const kettle = (x: number, foot: number, size: number, brew: Brew): string => {
  const [colour, bubbles] = brew === "cheese" || brew === "potion" ? BREWS[brew] : ["#3a3a5a", ""];
  return move(
    scene(
      shadow(0, 10, 130),
      bubbles ? glow(0, 4, 56, "#ff8a2a", 0.6) : "",
      rod("M-34 14l68-8M-34 6l68 8", 7, "#8f5730", "#e9ba8a"),
      piece(POT, "night", { inside: flat(round(-22, -36, 8, 16), "#ffffff", 0.25) }),
      piece("M-54-74q0-10 54-10t54 10q0 10-54 10t-54-10z", "iron"),
      flat("M-46-74q0-6 46-6t46 6-46 6-46-6z", colour),
      bubbles
        ? flat(round(-18, -76, 5) + round(10, -74, 6) + round(26, -77, 4), bubbles) +
            steam([
              [-26, -94, 6],
              [24, -98, 8],
            ])
        : "",
      brew === "idle" ? "" : hang("campfire", "ember", 0, 16, bubbles ? 38 : 26),
    ),
    x,
    foot,
    size / 100,
  );
};

/** One of the two cauldrons, to be laid over the picture of the hut. */
export default states(
  { brew: ["cheese", "idle", "ready", "potion"] },
  ({ brew }) => kettle(62, 116, 100, brew),
  [124, 136],
);
