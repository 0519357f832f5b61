/*
 * Draws one factory picture from two independent choices, `room` and `crate`. The room sets the
 * wall colours, the steam and the workers, while the crate sets how much of the pipe is filled and
 * what is on the crate. The parts are painted in the order they are listed, so a later one covers
 * an earlier one, and an empty string leaves its part out.
 */
import {
  box,
  fade,
  flat,
  floor,
  glow,
  hang,
  INK,
  line,
  mirror,
  mouse,
  piece,
  planks,
  round,
  scene,
  shadow,
  stand,
  states,
  steam,
  thing,
  walking,
} from "#drawings/scene";

/** The furniture of each room, and the mouse that works there. */
const ROOMS = {
  quality_assurance_room: {
    wall: ["#8fc0d8", "#d8ecf2"],
    machine: "microscope",
    hat: "graduate-cap",
    held: "magnifying-glass",
  },
  break_room: {
    wall: ["#e0a878", "#f8e0b8"],
    machine: "vending-machine",
    hat: "party-hat",
    held: "coffee-cup",
  },
  mixing_room: {
    wall: ["#a8c88a", "#e8f0c0"],
    machine: "cauldron",
    hat: "chef-toque",
    held: "spoon",
  },
  pumping_room: {
    wall: ["#b0a0d0", "#e4dcf0"],
    machine: "oil-pump",
    hat: "mining-helmet",
    held: "monkey-wrench",
  },
} as const;

/**
 * The two wall colours for `none`, which has no entry in `ROOMS`; they have the same form as a
 * room's `wall`.
 */
const HALL = ["#a8b0bc", "#e2e4e6"];

/**
 * The second mouse wears its party hat in every room. Its own x is also the x given to `mirror`,
 * so both values of 112 must change together if it is moved.
 */
const workers = ({ machine, hat, held }: (typeof ROOMS)[keyof typeof ROOMS]): string =>
  stand(machine, "iron", 166, 178, 58) +
  walking("fur", 196, 208, 56, {
    hat: thing(hat, hat === "chef-toque" ? "bone" : "gold"),
    held: thing(held, "iron"),
  }) +
  mirror(mouse("iron", 112, 212, 50, { hat: thing("party-hat", "petal") }), 112);

/** The way of the cheese through the pipe of glass. */
const PIPE = "M96 84H132V58H204V114H268V132";

/**
 * `pathLength` makes the pipe count as 100 long, so the dash is simply the percentage, and the gap
 * of 100 keeps a second dash from showing. The pipe really measures 272, so 50 fills 136 of it and
 * ends at (204, 60), just past the third bend. Zero is left out, since an empty dash can still
 * show as a dot under round line caps. This relies on `line` writing its tag as `<path`.
 */
const cheese = (percent: number): string =>
  percent === 0
    ? ""
    : (line(PIPE, "#f2b430", 13) + line(PIPE, "#fff0a0", 3, 0.8)).replaceAll(
        "<path",
        `<path pathLength="100" stroke-dasharray="${percent} 100"`,
      );

/**
 * Mice of a factory press cheese through a pipe into a crate.
 * `room`: the one that the player has entered; before that, nobody works in the hall. `crate`: how far the cheese has come on its way there, in
 * percent; before it is full, the director stands on it.
 */
export default states(
  {
    room: ["mixing_room", "pumping_room", "break_room", "quality_assurance_room", "none"],
    crate: [50, 0, 100, "boss", "full"],
  },
  ({ room, crate }) => {
    // Both lookups in `ROOMS` wait for this flag, because `none` is not a key there.
    const isOpen = room !== "none";
    // The pipe is built from strokes of 19, 15 and 13, which leaves a rim of ink and a thin edge
    // of glass round the cheese. The wedges of a full crate come before its front, so that the
    // wood overlaps them.
    return scene(
      fade(box(0, 0, 350, 170), isOpen ? ROOMS[room].wall : HALL),
      line("M-10 40h370M-10 100h370M60 0v160M146 0v160M232 0v160M318 0v160", "#ffffff", 1.4, 0.35),
      piece("M-10-6h370v16H-10z", "iron", {
        inside: flat(
          Array.from({ length: 15 }, (_, index) => round(8 + index * 24, 3, 2)).join(""),
          INK,
          0.5,
        ),
      }),
      flat(box(0, 150, 350, 8), "#9a6a3a", 0.5),
      floor(156, ["#c8955a", "#7a4a26"]),
      line(
        "M-10 176h370M-10 198h370M60 156l-30 64M140 156l-10 64M220 156l10 64M300 156l30 64",
        INK,
        1,
        0.25,
      ),
      // The great press.
      shadow(70, 176, 110),
      piece("M28 176V82q0-20 38-20t38 20v94z", "iron", {
        inside: line("M28 96q38 12 76 0M28 160q38 12 76 0", INK, 1.2, 0.5),
      }),
      piece(round(66, 124, 20), "gold"),
      flat(round(66, 124, 15), "#fffaee"),
      line("M66 124l8-9M54 128h2M57 114l2 2M66 111v2M76 128h2", INK, 2),
      piece("M54 40h24v24H54z", "gold"),
      isOpen
        ? steam([
            [66, 32, 7],
            [74, 20, 9],
            [86, 10, 8],
          ])
        : "",
      // The pipe.
      line(PIPE, INK, 19),
      line(PIPE, "#dff0f6", 15),
      cheese(typeof crate === "number" ? crate : 100),
      piece("M88 74h12v20H88zM258 126h20v9h-20zM124 48h16v18h-16zM195 48h18v18h-18z", "gold"),
      // The crate.
      shadow(268, 202, 84),
      crate === "full"
        ? hang("cheese-wedge", "cheese", 252, 164, 34) +
            hang("cheese-wedge", "cheese", 284, 164, 34)
        : "",
      piece("M234 156h68v46h-68z", "wood", { inside: planks(234, 156, 68, 46, 11, true) }),
      piece("M234 156h9v46h-9zM293 156h9v46h-9z", "wood"),
      hang("cheese-wedge", "gold", 268, 190, 22),
      crate === "full" ? glow(268, 160, 50, "#ffe27a", 0.5) : "",
      crate === "boss"
        ? mouse(
            "bone",
            268,
            158,
            62,
            {
              hat: thing("top-hat", "night"),
              held: thing("winged-scepter", "gold"),
              behind: thing("cloak", "cloth"),
            },
            "fierce",
          )
        : "",
      isOpen ? workers(ROOMS[room]) : "",
      // Between the signs.
      line("M148 10v5M177 10v8M206 10v5", INK, 1.2),
      piece(round(148, 22, 6, 8), "cloth"),
      piece(round(177, 25, 6, 8), "ice"),
      piece(round(206, 22, 6, 8), "petal"),
    );
  },
);
