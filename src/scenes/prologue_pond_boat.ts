import {
  flat,
  INK,
  line,
  mouse,
  move,
  piece,
  planks,
  rod,
  round,
  states,
  thing,
} from "#drawings/scene";

const hull =
  piece("M4 40h106q-6 26-22 30H26Q8 64 4 40z", "wood", {
    inside: planks(0, 40, 120, 30, 9, true),
  }) + flat("M12 40h90l-4 5H16z", "#3a2010");

/** A mouse fishes from a boat. 150 × 120. `rod`: of wood, or of something better. */
export default states(
  { rod: ["wood", "carbon"] },
  ({ rod: made }) =>
    [
      mouse("fur", 54, 92, 62, { hat: thing("outback-hat", "leaf") }),
      move(hull, 2, 44),
      rod(
        "M74 72L116 30",
        made === "carbon" ? 2.8 : 2,
        made === "carbon" ? "#3a4250" : "#8f5730",
        made === "carbon" ? "#9fb0c8" : "#e9ba8a",
      ),
      line("M116 30q10 40 6 80", INK, 1.2),
      flat(round(122, 110, 3.6), "#d5493f"),
    ].join(""),
  [150, 120],
);
