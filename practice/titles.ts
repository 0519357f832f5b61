import type { TitleRecord } from "#models/TitleModel";

/** Points for a title: none for the first, 200 for the second, then twice as many each time. */
export const pointsFor = (rank: number): number => (rank < 1 ? 0 : 100 * 2 ** rank);

/** Whether a number of points is enough for a title, by its id or type. For none it always is. */
export const isWorth = (
  points: number,
  titles: TitleRecord[],
  wanted: number | string | null | undefined,
): boolean =>
  points >=
  pointsFor(titles.findIndex(title => [title.title_id, title.type].includes(wanted ?? "")));

/** The highest title for a number of points, and the percentage of the way to the next. */
export function rankOf(points: number, titles: TitleRecord[]) {
  const ranks = titles.map((_, rank) => rank).filter(rank => pointsFor(rank) <= points);
  const rank = Math.max(0, ...ranks);
  const start = pointsFor(rank);
  const way = rank + 1 < titles.length ? (points - start) / (pointsFor(rank + 1) - start) : 1;
  return { title_id: titles[rank]?.title_id ?? 0, title_percentage: Math.floor(way * 1000) / 10 };
}
