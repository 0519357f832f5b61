import {
  air,
  fade,
  flat,
  glow,
  ground,
  INK,
  light,
  line,
  mouse,
  piece,
  ridge,
  round,
  scene,
  silhouette,
  sky,
  states,
  steam,
  thing,
} from "#drawings/scene";

/** In a burning mountain a dragon has its bed, and a small knight has come to wake it. */
export default states({}, () =>
  scene(
    sky("#2c1428", "#8a2c2c", "#f08a48"),
    ridge("peaks", 5, 84, 50, "#6a2c30", "#582428"),
    air("#f08a48", 90, 0.35),
    glow(196, 34, 100, "#ffb03a", 0.7),
    fade(
      [
        [150, 20, 20],
        [180, 6, 26],
        [214, 10, 24],
        [246, 22, 20],
        [196, 24, 18],
      ]
        .map(([x = 0, y = 0, size = 0]) => round(x, y, size))
        .join(""),
      ["#3a2028", "#7a4038"],
    ),
    piece("M66 176l62-84 26-42h84l26 42 58 84z", "fur", {
      inside:
        flat("M238 50l26 42 58 84h-80l-20-70z", "#2a1018", 0.4) +
        line("M128 92l20 20-14 40M176 110l-8 30M246 96l-12 24 20 30", INK, 1.4, 0.4),
    }),
    fade(
      "M154 50q42-12 84 0-8 12-18 12 4 30-4 52-8-20-14-24-2 26-8 60-10-30-8-62-10 8-12 30-6-26-2-54-12 0-18-14z",
      ["#fff0a0", "#ffa02a", "#d8401c"],
    ),
    ground(
      [
        [-10, 180],
        [180, 172],
        [360, 180],
      ],
      ["#7a4038", "#34181c"],
      "#c8684a",
    ),
    fade("M210 188q40-10 80 2t80-4v40H196q10-20 14-38z", ["#ffd24a", "#f0701c", "#a82810"]),
    line("M214 196q30-8 60 2M250 208q40-6 80 2", "#fff0a0", 2, 0.8),
    // The dragon. Its spikes grow out of its back.
    piece("M204 150l-8-34 24 20zM226 136l-6-36 24 22z", "gold"),
    piece(
      "M330 150q10 44-40 50-50 6-92-2-24-8-22-30 6 10 20 10-4-46 34-58 78-14 100 30z",
      "cloth",
      {
        inside:
          flat("M198 190q40 14 96 4-10 10-40 10t-56-14z", "#ffd27a", 0.8) +
          line("M232 140q12 6 14 20M262 138q10 8 10 22", INK, 1.4, 0.4),
      },
    ),
    piece("M212 203q-10-14-25-14 4 7 0 14 12 9 25 0z", "gold"),
    piece("M331 152q16 54-35 56-46 4-92-4 44-2 78-6 42-6 49-46z", "cloth"),
    piece("M262 128q14-46 60-54-10 12-6 24 14 0 24 8-16 4-20 14 10 6 12 16-36-20-70-8z", "ember"),
    piece("M160 148l-4-32 20 20zM184 148l0-32 18 22z", "gold"),
    piece("M216 168q-6-30-34-34-20-2-28 14-18 6-22 20 4 10 18 10 30 8 66-10z", "cloth"),
    line("M164 154q8 6 15 0", INK, 2.6),
    flat(round(142, 166, 2.4), INK),
    steam([
      [128, 158, 5],
      [118, 150, 7],
      [106, 142, 8],
    ]),
    line("M136 174q16 6 34 0", INK, 1.6),
    mouse(
      "fur",
      66,
      208,
      58,
      { hat: thing("crested-helmet", "iron"), held: thing("broadsword", "iron") },
      "up",
    ),
    light(200, 120, 270, "#1c060c", 0.34),
    silhouette("stone-pile", "#1c0a10", 20, 228, 50),
  ),
);
