/*
 * Draws a harbour as one stack of layers, from the sky and the far shore to the pier in front.
 * What stays the same in each state is built once as strings when the module loads; `ships` picks
 * a ready drawing from a table, and `booty` decides what stands on the right of the pier. Later
 * layers cover earlier ones, so the ship has to come before the island, and the angler and the
 * goods after the pier.
 */
import {
  air,
  box,
  cast,
  cloud,
  fade,
  flat,
  glints,
  glow,
  INK,
  line,
  move,
  piece,
  planks,
  ridge,
  rod,
  roof,
  scene,
  sky,
  stand,
  states,
  sunk,
  thing,
} from "#drawings/scene";
import { ship } from "#scenes/harbour_ship";
import { angler } from "#scenes/parts/angler";

const lighthouse = [
  cast(70, 132, 22, 40),
  piece("M60 50h20l6 84H54z", "bone", {
    inside: flat("M50 62h40v14H50zM50 90h40v14H50zM50 118h40v14H50z", "#d5493f"),
  }),
  piece("M56 45h28v6H56z", "iron"),
  piece("M61 28h18v17H61z", "gold", { inside: line("M67 28v18M73 28v18", INK, 1) }),
  roof(70, 12, 28, 30, "cloth"),
].join("");

const house = [
  piece("M22 116h28v20H22z", "bone"),
  piece("M18 117l8-13h20l8 13z", "cloth"),
  piece("M32 124h8v12h-8z", "wood", { line: 1.2 }),
].join("");

const island = [
  piece("M-10 142q20-14 52-14t58 4q34 2 40 14q18 8 6 22l-40 10-116 4z", "iron", {
    inside: line("M20 152l14 8 20-4M70 148l12 10 22 2M104 150l8 8M8 168l18-6", INK, 1, 0.35),
  }),
  piece("M-10 138q30-14 58-13t52 5q24 2 36 12q-12 8-24 2t-26 3-30-4-28 5-38-3z", "leaf"),
].join("");

/** Roofs on the other shore. */
const town = [208, 226, 246, 262, 282, 300, 320].map((x, index) => {
  // Heights repeat in threes: 108, 103, 98. The walls go up from 124 and come back by the same
  // amount, 16, 21 or 26, so each house keeps its foot on one line.
  const top = 108 - (index % 3) * 5;
  const colour = ["#e58a6f", "#d9a06a", "#c9706a"][index % 3] ?? "";
  return (
    flat(`M${x} 124v${top - 124}h13v${124 - top}z`, "#f4e2c4") +
    flat(`M${x - 2} ${top}l8-8 9 8z`, colour)
  );
});

/**
 * The posts begin at 186, inside the deck that reaches from 178 to 189 and is laid over their
 * heads.
 */
const pier = [
  rod("M212 186v36M272 186v36M332 186v36", 7, "#8f5730", "#e9ba8a"),
  piece("M196 178h164v11H196z", "wood", { inside: planks(196, 178, 164, 12, 15) }),
].join("");

/**
 * `none` is the player's boat again, at 0.26 of its size and so about 34 wide instead of 122.
 */
const SHIPS = {
  none: move(ship("ready"), 196, 108, 0.26),
  ready: move(ship("ready"), 152, 44, 0.94),
  pirates: move(ship("pirates"), 152, 44, 0.94),
  free: "",
};

/**
 * Behind the lighthouse lies the sea, and a mouse fishes from the pier.
 * `ships`: far away (none), the player's boat is ready, the pirates have been found; "free" leaves the bay to a
 * screen on which one moves.
 * `booty`: the pirates' chest on the pier is shut or open.
 */
export default states(
  { ships: ["none", "ready", "pirates", "free"], booty: ["none", "shut", "open"] },
  ({ ships, booty }) =>
    scene(
      sky("#4fa3da", "#a9d9e8", "#fdf1d3"),
      glow(20, 10, 150, "#ffffff", 0.7),
      cloud(150, 46, 52),
      cloud(286, 66, 40),
      ridge("hills", 8, 106, 16, "#b9d3c4"),
      ...town,
      air("#fdf1d3", 96, 0.35),
      fade(box(0, 122, 350, 98), ["#7fcbd8", "#2f8db5", "#1d6a98"]),
      glints(4, 130, 128, 220, 70),
      SHIPS[ships],
      sunk(island, 68, 168, 176),
      lighthouse,
      house,
      line("M146 30q5-5 9 0q5-5 9 0M130 44q4-4 7 0q4-4 7 0", "#3b5a74", 1.2, 0.7),
      pier,
      angler("fur", 226, 180, 44, {
        hat: thing("captain-hat-profile", "night"),
        tip: [178, 148],
        depth: 52,
      }),
      booty === "none"
        ? stand("barrel", "wood", 276, 180, 28) + stand("wooden-crate", "wood", 314, 180, 34)
        : stand(booty === "open" ? "open-treasure-chest" : "locked-chest", "gold", 292, 181, 44),
    ),
);
