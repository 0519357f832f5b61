import {
  air,
  fade,
  flat,
  glow,
  ground,
  light,
  line,
  mirror,
  mouse,
  piece,
  ridge,
  round,
  scene,
  silhouette,
  sky,
  stars,
  states,
  stones,
  thing,
  walking,
} from "#drawings/scene";

/** Three hooded figures call something out of a green fire, in a realm that has no sun. */
export default states({}, () =>
  scene(
    sky("#0e0a2c", "#2c1c58", "#5a3080"),
    stars(3, 50, 120),
    fade(round(280, 46, 24), ["#e8a0ff", "#7a3ac0"]),
    flat(round(271, 41, 21), "#1c1240"),
    ridge("peaks", 9, 66, 66, "#2c2058", "#241a4a"),
    air("#6a3a90", 86, 0.35),
    silhouette("evil-tower", "#1c143c", 60, 152, 96),
    silhouette("floating-platforms", "#2c2058", 320, 100, 44),
    ground(
      [
        [-10, 156],
        [176, 148],
        [360, 156],
      ],
      ["#4c3a70", "#1c1438"],
    ),
    // Standing stones.
    ...[
      [84, 164, 62],
      [270, 164, 70],
      [124, 156, 46],
      [232, 156, 50],
    ].map(([x = 0, foot = 0, height = 0]) =>
      piece(`M${x - 12} ${foot}l2-${height}q10-8 20 0l4 ${height}z`, "iron", {
        inside: line(`M${x} ${foot - height + 12}l-4 8h8l-4 8`, "#8affb0", 2, 0.9),
      }),
    ),
    ground(
      [
        [-10, 184],
        [176, 174],
        [360, 186],
      ],
      ["#5c4884", "#140e2c"],
      "#a890d0",
    ),
    piece("M134 196q42-16 84 0l8 16H126z", "iron", { inside: stones(126, 186, 100, 26, 3) }),
    light(176, 150, 250, "#050318", 0.5),
    glow(176, 150, 90, "#6aff9a", 0.65),
    fade("M154 194q-18-34 4-56-4 18 8 22-4-34 14-52 0 24 14 32 2-10-2-18 20 26 6 72z", [
      "#e8ffd0",
      "#6aff9a",
      "#1fa860",
    ]),
    flat(round(168, 154, 3, 4) + round(184, 154, 3, 4), "#0c3a20"),
    walking("iron", 96, 208, 68, {
      hat: thing("hood", "petal"),
      held: thing("spell-book", "petal"),
    }),
    mirror(
      walking("iron", 258, 208, 68, {
        hat: thing("hood", "petal"),
        held: thing("wizard-staff", "gold"),
      }),
      258,
    ),
    mirror(mouse("bone", 314, 212, 54, { hat: thing("hood", "night") }, "fierce"), 314),
    mouse("fur", 36, 214, 42, { hat: thing("hood", "leaf") }, "up"),
  ),
);
