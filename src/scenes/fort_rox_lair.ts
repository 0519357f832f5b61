import {
  air,
  box,
  fade,
  flat,
  glow,
  ground,
  light,
  line,
  mouse,
  ridge,
  scene,
  silhouette,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";

/** In a cave that glows sits the heart of the meteor. `heart`: the life that is left in it, in percent. */
export default states({ heart: [100, 50, 1] }, ({ heart }) =>
  scene(
    fade(box(0, 0, 350, 220), ["#2a1030", "#7a2a3c", "#e8743c"]),
    flat(
      "M0 0h350v26l-22 40-12-30-24 34-16-44-34 26-22-22-30 18-34-20-20 28-34-22-22 36-20-40-14 24z",
      "#1a0a20",
    ),
    ridge("peaks", 6, 84, 46, "#8e3a40", "#74303a"),
    air("#ff9a4a", 88, 0.4),
    glow(190, 118, 120, "#ffd27a", 0.75),
    ground(
      [
        [-10, 172],
        [190, 160],
        [360, 176],
      ],
      ["#c0543a", "#431a30"],
      "#ffb070",
    ),
    stand("crystal-growth", "ember", 104, 180, 46),
    stand("crystal-growth", "ember", 284, 182, 54),
    mouse(
      "iron",
      192,
      194,
      62 + Math.round(heart * 0.66),
      { hat: thing("fire-shrine", "ember"), held: thing("burning-meteor", "ember") },
      heart < 34 ? "up" : "fierce",
    ),
    line("M150 198l-18 8M232 196l22 8M196 200v10", "#ffd27a", 2, 0.8),
    light(192, 130, 220, "#1a0820", 0.6),
    walking("fur", 54, 210, 50, { hat: thing("mining-helmet", "gold") }),
    flat("M-10 220v-50l26 18 14 32zM360 220v-56l-30 22-16 34z", "#12061a"),
    silhouette("crystal-shine", "#12061a", 330, 218, 40),
  ),
);
