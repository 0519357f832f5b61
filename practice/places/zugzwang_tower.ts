/*
 * Runs two chess sides whose pieces come in a fixed order, each side with its own count of pieces
 * caught. The counts choose the mice that can come, and catching the right piece raises its side's
 * count. Once either side is through, only the master comes, and catching it resets both counts
 * and moves the player on.
 */
import type { ZugzwangTowerLocationStats } from "#models/locationStats/zugzwang_tower";
import { moveTo } from "../here";
import { place, times, type Visit } from "../place";
import { chargeAmplifier } from "./amplifier";

/** The chess pieces in the order in which each side sends them. */
const PIECES = [
  ...times(8, "pawn"),
  ...times(2, "knight"),
  ...times(2, "bishop"),
  ...times(2, "rook"),
  "queen",
  "king",
];
const SIDES = { tech_progress: "brass", mage_progress: "misty" } as const;
const MASTER = "grandmaster_of_the_board";

type Tower = Required<ZugzwangTowerLocationStats>;

/**
 * A count is also the index of the next piece: 7 is the last pawn, 15 the king, and 16 means that
 * the side is over.
 */
const nextPieces = (tower: Tower) =>
  (["tech_progress", "mage_progress"] as const).map(side => ({
    side,
    type: `${SIDES[side]}_${PIECES[tower[side]] ?? ""}`,
    isOver: tower[side] >= PIECES.length,
  }));

export const zugzwang_tower = place<ZugzwangTowerLocationStats>({
  first: { amplifier: 60, max_amplifier: 140, tech_progress: 0, mage_progress: 0 },

  states: { low: { amplifier: 20, tech_progress: 7, mage_progress: 15 }, empty: { amplifier: 0 } },

  /** When a king is beaten, the master comes. */
  lure(tower) {
    const pieces = nextPieces(tower);
    return pieces.some(({ isOver }) => isOver) ? [MASTER] : pieces.map(({ type }) => type);
  },

  boost: ({ amplifier }) => amplifier / 100,

  hunted(tower, hunt) {
    const { mouse, isCaught } = hunt;
    // A mouse that came and got away skips this charge.
    if (isCaught || !mouse) chargeAmplifier(tower, -3, hunt);
    if (!mouse || !isCaught) return;
    const caught = nextPieces(tower).find(({ type }) => type === mouse.type);
    if (caught) tower[caught.side] += 1;
    if (mouse.type === MASTER) leave(tower, hunt);
  },

  quests: { zugzwangs_tower: { reset_and_travel: leave } },
});

/**
 * Puts back the two counts, but not the amplifier.
 */
function leave(tower: Tower, visit: Visit): void {
  Object.assign(tower, { tech_progress: 0, mage_progress: 0 });
  moveTo(visit, "seasonal_garden");
}
