/** What stands on a page: mostly a card. */
export interface Piece {
  /** With the gap below it. */
  height: number;
  /** It is as wide as the page, and what comes after it begins below. */
  isAcross: boolean;
  /** It stands above the next piece, wherever that goes. */
  isTitle: boolean;
}

export interface Spot {
  /** As css names it. The right one is the last, so that it makes no second one on a page that grows narrow. */
  column: "1" | "-2" | typeof ACROSS;
  top: number;
}

const ACROSS = "1 / auto / -1";

type Group = readonly Piece[];

/** Columns whose ends differ by less than this part of their height count as equal. */
const GRAIN = 0.01;
/** The part of their height by which columns may end further apart if all cards then keep their order. */
const DISORDER = 0.02;

const measure = (group: Group): number => group.reduce((sum, { height }) => sum + height, 0);

interface Filled {
  spots: Map<Piece, Spot>;
  /** Where the longer column ends. */
  end: number;
  /** The part of both columns that has something in it. */
  fullness: number;
}

/** Finds a spot in two columns for each piece of a page, so that both end nearest to each other. */
export function fillColumns(pieces: Group): Filled {
  const spots = new Map<Piece, Spot>();
  let end = 0;
  const stack = (column: Spot["column"], groups: readonly Group[]) =>
    groups.flat().reduce((top, piece) => {
      spots.set(piece, { column, top });
      return top + piece.height;
    }, end);

  let waiting: Piece[][] = [];
  const placeWaiting = () => {
    const [left, right] = divide(waiting);
    end =
      waiting.length === 1
        ? stack(ACROSS, waiting)
        : Math.max(stack("1", left), stack("-2", right));
    waiting = [];
  };
  for (const piece of pieces) {
    const last = waiting.at(-1);
    if (piece.isAcross) {
      placeWaiting();
      end = stack(ACROSS, [[piece]]);
    } else if (last?.at(-1)?.isTitle) last.push(piece);
    else waiting.push([piece]);
  }
  placeWaiting();
  const filled = [...spots].map(([{ height }, { column }]) => (column === ACROSS ? 2 : 1) * height);
  return { spots, end, fullness: filled.reduce((sum, part) => sum + part, 0) / 2 / end };
}

/** Divides groups into two columns that end nearest to each other. The first group that one sees stands at the left. */
function divide(groups: readonly Group[]): [left: Group[], right: Group[]] {
  const half = measure(groups.flat()) / 2;
  /** A column for each end that can be reached. */
  const columns = new Map([[0, { end: 0, chosen: new Set<Group>() }]]);
  for (const group of groups)
    for (const { end, chosen } of [...columns.values()]) {
      const longer = { end: end + measure(group), chosen: new Set(chosen).add(group) };
      const name = Math.round(longer.end / half / GRAIN);
      if (!columns.has(name)) columns.set(name, longer);
    }
  const isInOrder = (chosen: ReadonlySet<Group>) =>
    groups.slice(0, chosen.size).every(group => chosen.has(group));
  const miss = ({ end, chosen }: { end: number; chosen: ReadonlySet<Group> }) =>
    Math.abs(end - half) + (isInOrder(chosen) ? 0 : half * DISORDER);
  const { chosen } = [...columns.values()].reduce((a, b) => (miss(b) < miss(a) ? b : a));
  const first = groups.find(measure);
  const isLeft = (group: Group) => chosen.has(group) === (first !== undefined && chosen.has(first));
  return [groups.filter(isLeft), groups.filter(group => !isLeft(group))];
}
