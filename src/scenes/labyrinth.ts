/*
 * Puts a maze picture together from a room's back wall, a shared floor, side walls, paw marks and
 * two mice. The fixed parts are strings made once when the module loads; `room` picks among them
 * and `lantern` changes the light, the glow and the held lamp. The darkness comes late, and what
 * must shine through it, such as the flame and the watching eyes, comes after it.
 */
import {
  box,
  fade,
  flat,
  floor,
  glow,
  INK,
  light,
  line,
  mirror,
  mouse,
  piece,
  rod,
  round,
  scene,
  silhouette,
  somebody,
  states,
  stones,
  thing,
  walking,
} from "#drawings/scene";
import { door, torch } from "#scenes/parts/furniture";

/**
 * Joints of the paving in perspective: the six slanting lines draw together from y = 220 to 150,
 * and the cross lines at 200, 178 and 162 close up towards the back. They have to be drawn after
 * `floor`, which would cover them.
 */
const FLOOR = line(
  "M-20 220L96 150M70 220l62-70M150 220l16-70M220 220l-28-70M300 220l-74-70M380 220L262 150M-10 200h370M20 178h320M50 162h250",
  INK,
  1,
  0.35,
);

/** Green paw marks lead to the door that was taken. */
const PAWS = [
  [176, 208, 13],
  [190, 190, 11],
  [172, 176, 9],
  [184, 164, 7],
]
  .map(([x = 0, y = 0, size = 0]) => silhouette("paw-print", "#6fe08a", x, y, size))
  .join("");

const wall = fade(box(0, 0, 350, 150), ["#4a4258", "#7d7288"]) + stones(0, 0, 350, 146, 4);
/**
 * The two walls mirror each other about x = 175, so a point x on the left is 350 - x on the right:
 * the inner edge ends at 56 and 294. Change both paths together. The exit leaves them out to free
 * its whole back wall.
 */
const sides = [
  piece("M-20-10h50l26 160L-20 226z", "night", {
    inside: line("M-20 50l56-8M-20 100l64 0M-20 150l70-6M20 0l8 90M2 60l4 110", INK, 1, 0.35),
  }),
  piece("M370-10h-50l-26 160 76 76z", "night", {
    inside: line(
      "M370 50l-56-8M370 100l-64 0M370 150l-70-6M330 0l-8 90M348 60l-4 110",
      INK,
      1,
      0.35,
    ),
  }),
].join("");

/**
 * The keys must match the values of `room` below, which index this table directly.
 */
const ROOMS = {
  crossing:
    wall +
    door(106, 152, 46, 78, "cloth", "shield") +
    door(175, 152, 46, 78, "ice", "open-book") +
    door(244, 152, 46, 78) +
    rod("M222 112l44 12M222 138l44-10", 5, "#8f5730", "#e9ba8a"),
  hallway: [
    fade(box(0, 0, 350, 150), ["#3a3348", "#5d5470"]),
    ...[0, 1, 2].map(step => {
      // Each step moves the arch in by 28 and down by 24, giving left edges at 66, 94 and 122. The
      // `t` curve mirrors the first half about x = 175, so the right edges fall at 284, 256 and
      // 228. The smaller arches come later and lie on the larger ones, which gives the depth.
      const [left, top] = [66 + step * 28, 14 + step * 24];
      return piece(
        `M${left} ${154 - step * 3}V${top + 40}q0-${34 - step * 4} ${175 - left}-${34 - step * 4}t${175 - left} ${34 - step * 4}V${154 - step * 3}z`,
        step % 2 ? "night" : "iron",
        { inside: stones(left, top, 350 - 2 * left, 150, step + 2) },
      );
    }),
    flat("M140 148v-40q0-24 35-24t35 24v40z", "#171225"),
    glow(175, 132, 44, "#8affb0", 0.5),
  ].join(""),
  exit: wall,
};

/**
 * With a lantern a mouse looks for its way through the maze; somebody lies in wait.
 * `room`: where one is; the doors stand at (106, 152), (175, 152) and (244, 152). The long wall of the exit chamber
 * has room for five. `lantern`: lit or not.
 */
export default states(
  { room: ["crossing", "hallway", "exit"], lantern: [true, false] },
  ({ room, lantern }) =>
    scene(
      ROOMS[room],
      floor(149, ["#6a5f78", "#3c3450"]),
      FLOOR,
      room === "exit" ? "" : sides,
      PAWS,
      walking("fur", 84, 206, 58, {
        hat: thing("mining-helmet", "gold"),
        held: thing("old-lantern", lantern ? "gold" : "iron"),
      }),
      mirror(mouse("iron", 304, 200, 60, { hat: thing("hood", "petal") }, "fierce"), 304),
      light(
        lantern ? 108 : 175,
        lantern ? 180 : 130,
        lantern ? 250 : 200,
        "#0c0824",
        lantern ? 0.82 : 0.9,
        lantern ? "#ffb04a" : undefined,
      ),
      lantern ? glow(108, 184, 42, "#ffe08a", 0.8) + flat(round(106, 189, 3.4, 5), "#fff6c8") : "",
      room === "exit" ? glow(175, 110, 70, "#fff0b0", 0.5) : "",
      lantern && room !== "exit" ? torch(58, 92, 22) : "",
      somebody(flat(round(293, 164, 2.6, 3) + round(306, 164, 2.6, 3), "#ffe14a")),
    ),
);
