/** The position of a shape: quarter turns to the right, then perhaps mirrored. */
interface Lie {
  turns?: 1 | 2 | 3;
  isMirrored?: boolean;
}

interface SnowballShape {
  /** The drawing's width in cells. */
  width: number;
  height: number;
  /** The shape's other positions, by the server's words for them. */
  lies?: Record<string, Lie>;
}

/** Shapes under the snow of Dezerevu Rizazede. */
export const snowballShapes = {
  candy_cane: {
    width: 4,
    height: 2,
    lies: {
      left: { isMirrored: true },
      down_right: { turns: 2, isMirrored: true },
      down_left: { turns: 2 },
      side_up_right: { turns: 1 },
      side_up_left: { turns: 1, isMirrored: true },
      side_down_right: { turns: 3 },
      side_down_left: { turns: 3, isMirrored: true },
    },
  },
  holiday_tree: { width: 3, height: 3, lies: { right: { turns: 1 }, left: { turns: 3 } } },
  small_gift: { width: 2, height: 2 },
  large_gift: { width: 3, height: 2, lies: { side: { turns: 1 } } },
  yule_log: { width: 1, height: 5, lies: { standing: { turns: 1 } } },
  star: { width: 3, height: 3 },
  scarf: {
    width: 2,
    height: 3,
    lies: {
      flipped: { isMirrored: true },
      falling: { turns: 1 },
      falling_flipped: { turns: 1, isMirrored: true },
    },
  },
  wreath: { width: 3, height: 3 },
  cookie: {
    width: 3,
    height: 2,
    lies: { left: { isMirrored: true }, up: { turns: 3 }, down: { turns: 1 } },
  },
  candle: {
    width: 3,
    height: 3,
    lies: { tipped_right: { turns: 1 }, tipped_left: { turns: 3 }, upside_down: { turns: 2 } },
  },
  magical_hat: {
    width: 3,
    height: 4,
    lies: { down: { turns: 2 }, right: { turns: 1 }, left: { turns: 3 } },
  },
} as const satisfies Record<string, SnowballShape>;

export type ShapeName = keyof typeof snowballShapes;

/** The position of a shape by the server's word for it. A word that isn't listed stands for the first one. */
export function lieOf(shape: string, word: string) {
  const known: SnowballShape | undefined = Object.hasOwn(snowballShapes, shape)
    ? snowballShapes[shape as ShapeName]
    : undefined;
  if (!known) return undefined;
  const { width, height, lies = {} } = known;
  const { turns = 0, isMirrored = false } = (Object.hasOwn(lies, word) && lies[word]) || {};
  const isAcross = turns % 2 === 1;
  return {
    width,
    height,
    turns,
    isMirrored,
    /** The size in cells of the board. */
    columns: isAcross ? height : width,
    lines: isAcross ? width : height,
  };
}

/** The server's words for the positions of a shape, without the first one. */
export const liesOf = (shape: ShapeName): string[] =>
  Object.keys((snowballShapes[shape] as SnowballShape).lies ?? {});
