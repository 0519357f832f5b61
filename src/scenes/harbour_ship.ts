import { flat, INK, line, move, piece, planks, rod, states, sunk } from "#drawings/scene";

const hull = "M0 62q46 12 100-2l14-16 12 2q-6 40-28 52H22Q4 90 0 62z";

/** The mouse's skull is on its sail. */
const pirates = [
  rod("M58 74V2", 4, "#8f5730", "#e9ba8a"),
  rod("M92 66V20", 3.4, "#8f5730", "#e9ba8a"),
  piece("M58 0l22 6-22 7z", "night"),
  piece("M28 18h58q8 20-2 42H26q10-20 2-42z", "night", {
    inside: line("M30 30h60M30 48h60", "#ffffff", 1, 0.18),
  }),
  flat("M50 34a7 7 0 0 1 5-6a9 9 0 0 1 6 0a7 7 0 0 1 5 6q2 8-3 10v5h-10v-5q-5-2-3-10z", "#fff6e2"),
  flat("M53 37h4v4h-4zM60 37h4v4h-4z", "#302f5c"),
  piece("M88 28h24q6 14-2 28H86q8-14 2-28z", "night"),
  piece(hull, "wood", { inside: planks(0, 50, 130, 50, 8, true) }),
  flat("M26 76h8v7h-8zM46 78h8v7h-8zM66 78h8v7h-8zM86 75h8v7h-8z", INK),
].join("");

const boat = [
  rod("M52 62V12", 3.4, "#8f5730", "#e9ba8a"),
  piece("M56 14q34 18 36 42H56z", "bone"),
  piece("M48 20q-20 16-24 36h24z", "cloth"),
  piece("M10 62h88q-6 24-20 26H26Q14 84 10 62z", "wood", {
    inside: planks(0, 62, 110, 26, 8, true),
  }),
].join("");

/** A ship in the bay, 130 wide, up to the surface of the water. */
export const ship = (kind: "ready" | "pirates"): string =>
  kind === "pirates" ? sunk(pirates, 65, 100, 120) : sunk(move(boat, 14, 14), 68, 98, 90);

/** A ship in the harbour, to be laid over its picture. `kind`: the player's own, or the pirates'. */
export default states({ kind: ["ready", "pirates"] }, ({ kind }) => ship(kind), [130, 112]);
