import {
  box,
  fade,
  flat,
  floor,
  glow,
  hang,
  INK,
  light,
  line,
  mirror,
  piece,
  planks,
  rod,
  scene,
  shadow,
  states,
  steam,
  stones,
  thing,
  walking,
} from "#drawings/scene";
import { golem } from "#scenes/parts/winter";

type Forge = (typeof FORGE)[number];
/** At work or not; the two drawings of each take turns with the hunts. */
const FORGE = ["hot-odd", "hot-even", "cold-odd", "cold-even"] as const;
const isHot = (forge: Forge) => forge.startsWith("hot");

const BLUE = ["#c8f4ff", "#4fc8f8", "#2f7fe0"];
const FIRES: Record<Forge, (x: number) => string> = {
  "hot-odd": x =>
    fade(`M${x - 12} 180v-18a12 12 0 0 1 24 0v18z`, BLUE) + glow(x, 166, 40, "#8fe8ff", 0.7),
  // The flames leap, and the oven steams.
  "hot-even": x =>
    glow(x, 162, 52, "#8fe8ff", 0.6) +
    flat(`M${x - 14} 180q-4-14 5-24q1 7 4 8q0-14 7-20q2 12 5 18q2-2 2-7q7 11 4 25z`, "#4fc8f8") +
    flat(`M${x - 8} 180q-1-8 3-12q2 5 4 5q0-9 4-14q3 10 5 13q2 4 0 8z`, "#e8fbff") +
    steam([
      [x + 21, 108, 7],
      [x + 28, 93, 5],
    ]),
  "cold-odd": x => flat(`M${x - 14} 180q3-9 14-9t14 9z`, "#8288b4"),
  // A last wisp of smoke.
  "cold-even": x =>
    flat(`M${x - 14} 180q3-5 14-5t14 5z`, "#8288b4") +
    line(`M${x} 174q-7-5 0-11t-1-12`, "#d3daf0", 2.6, 0.8),
};

/** A small oven of ice that makes one part. */
const forge = (x: number, state: Forge, part: string): string =>
  shadow(x, 186, 58) +
  piece(`M${x - 12} 112V-6h24v118z`, "iron", { inside: stones(x - 12, -6, 24, 118, x) }) +
  piece(`M${x - 28} 186v-58q0-20 28-20t28 20v58z`, "ice", {
    inside: stones(x - 28, 110, 56, 76, x),
  }) +
  piece(`M${x - 16} 180v-20a16 16 0 0 1 32 0v20z`, "night") +
  FIRES[state](x) +
  hang(part, "snow", x, 140, 17);

/**
 * In the workshop a giant of snow is put together.
 * Each of the ovens can be at work: the golem has the parts that they make.
 */
export default states({ torso: FORGE, limb: FORGE, head: FORGE }, forges =>
  scene(
    fade(box(0, 0, 350, 170), ["#4a5f94", "#8aa4cc"]),
    planks(0, 0, 350, 170, 26),
    floor(166, ["#c8a078", "#6a4328"]),
    planks(0, 166, 350, 54, 11, true),
    forge(44, forges.head, "ninja-head"),
    forge(110, forges.torso, "ribcage"),
    forge(176, forges.limb, "arm"),
    piece("M-10 14h370v10H-10z", "wood"),
    piece("M214 196h124l8 14H206z", "wood"),
    golem(276, 200, 142, {
      head: isHot(forges.head),
      torso: isHot(forges.torso),
      limb: isHot(forges.limb),
    }),
    // The ladder beside the finished golem.
    rod("M326 200L306 70M342 200L322 70", 3, "#8f5730", "#e9ba8a"),
    line(
      "M324 186h14M321 168h14M318 150h14M316 132h13M313 114h13M310 96h13M308 78h12",
      "#8f5730",
      3,
    ),
    walking("fur", 214, 214, 54, {
      hat: thing("winter-hat", "cloth"),
      held: thing("flat-hammer", "iron"),
    }),
    mirror(
      walking("iron", 84, 216, 50, {
        hat: thing("winter-hat", "leaf"),
        held: thing("spade", "iron"),
      }),
      84,
    ),
    light(200, 130, 280, "#10143c", 0.4, "#ffdca0"),
    line("M214 20v14", INK, 1.6),
    hang("lantern", "gold", 214, 58, 24),
    glow(214, 48, 44, "#ffd27a", 0.6),
  ),
);
