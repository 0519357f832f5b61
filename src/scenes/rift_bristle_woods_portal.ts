/*
 * Returns early for the two special doors and otherwise fills the opening with the colours and
 * sign of the chamber behind it. The frame and the opening are shared outlines, so the planks and
 * the lit gradient fit the same arch.
 */
import { fade, flat, glow, hang, line, piece, planks, rod, round, states } from "#drawings/scene";
import { MATERIALS } from "#drawings/thing";
import { CHAMBER_NAMES, CHAMBERS } from "#scenes/parts/chambers";

/** A door of the great tree. `leads`: to which chamber; or it is closed. "frozen" is the ice that lies over one. */
export default states(
  { leads: [...CHAMBER_NAMES, "closed", "frozen"] },
  ({ leads }) => {
    const opening = "M18 112V56Q22 18 50 18t32 38v56z";
    // Ice comes back without a frame because it is laid over another door. The replace changes the
    // first match in the markup of piece; if that markup stops containing the searched text, the
    // ice silently turns opaque.
    if (leads === "frozen")
      return (
        piece(
          "M8 116l2-40 8-40 20-24 26-4 22 20 10 44 0 44-12-8-10 8-14-10-12 10-16-8-10 8z",
          "ice",
          {
            inside: line("M24 40l14 20-8 26M62 20l-6 30 16 22M80 60l-12 20", "#ffffff", 2, 0.8),
          },
        ).replace("<g clip", '<g opacity=".72" clip') +
        flat(round(34, 34, 3) + round(70, 44, 2), "#ffffff")
      );
    const frame = piece("M4 114q10-10 8-58Q14 8 50 8t38 48q-2 48 8 58z", "wood", {
      inside: line("M10 70q4 20-2 40M90 70q-4 20 2 40M22 24q26-18 56 0", "#3a2010", 1.6, 0.5),
    });
    if (leads === "closed")
      return (
        frame +
        piece(opening, "wood", { inside: planks(18, 18, 64, 96, 13) }) +
        rod("M14 46l72 20M14 84l72-16", 6, "#7f8894", "#f2f4f7")
      );
    const [material, sign] = CHAMBERS[leads];
    const { light, dark, shade } = MATERIALS[material];
    return (
      frame +
      fade(opening, [shade, dark, light]) +
      glow(50, 70, 40, "#ffffff", 0.4) +
      hang(sign, material, 50, 96, 46)
    );
  },
  [100, 120],
);
