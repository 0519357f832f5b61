import { SHADOW } from "../../tools/drawings/thing.ts";
import { catalogue } from "../catalogue";
import { itemMotif } from "./motifs";
import { figure, svg, tile } from "./tile";

/** From so many on, one more of the thing lies on the heap. */
const HEAPS = [1, 5, 20, 100, 400, 1500, 5000];
const MOST = HEAPS.length;

/** What a product of the store holds, the main item first and in front. */
function contentsOf(root: string): string[] {
  const product = catalogue.donationRewards.find(reward => reward.root_type === root);
  const items = product?.items ?? [];
  const figures = items.flatMap(({ item_id, quantity }) => {
    const item = Object.values(catalogue.items)
      .flat()
      .find(each => each.item_id === item_id);
    const count = HEAPS.filter(least => quantity >= least).length;
    const picture = figure(itemMotif(item?.type ?? ""));
    return Array<string>(Math.min(count, Math.ceil(MOST / items.length))).fill(picture);
  });
  return figures.length > 0 ? figures : [figure({ tint: "berry", drawing: "present" })];
}

/** How many stand in each row, from the back to the front, by their number. */
const ROWS = [[1], [1], [2], [1, 2], [2, 2], [2, 3], [1, 2, 3], [2, 3, 2]];

const place = (content: string, left: number, top: number, scale: number): string =>
  `<g transform="translate(${left} ${top}) scale(${scale})">${SHADOW}${content}</g>`;

/** In a square of 512. */
function heap(figures: string[]): string {
  const rows = ROWS[figures.length] ?? [];
  const widest = Math.max(...rows);
  const size = widest === 1 ? 512 : widest === 2 ? 290 : 230;
  // The main thing comes last, so that nothing covers it.
  const left = [...figures].reverse();
  return rows
    .flatMap((count, index) => {
      const step = Math.min(size, (512 - size) / Math.max(1, widest - 1));
      const start = (512 - size - step * (count - 1)) / 2;
      const top = 512 - size - (rows.length - 1 - index) * size * 0.62;
      return left
        .splice(0, count)
        .map((content, column) => place(content, start + column * step, top, size / 512));
    })
    .join("");
}

const isCheese = (root: string): boolean => /^\d+sb(_|$)/.test(root);

export const product = (root: string): string =>
  tile(isCheese(root) ? "gold" : "parchment", heap(contentsOf(root)));

const WIDTH = 640;
const HEIGHT = 200;
const SIZE = 176;

/** The banner of a limited offer: the whole load before the King's curtain. */
export function limitedOffer(root: string, purchased?: string): string {
  const figures = contentsOf(root).slice(0, 5).reverse();
  const step = Math.min(SIZE, (WIDTH - 60 - SIZE) / Math.max(1, figures.length - 1));
  const start = (WIDTH - SIZE - step * (figures.length - 1)) / 2;
  const rays = Array.from({ length: 20 }, (_, index) => {
    const [from, to] = [index, index + 0.5].map(part => (part * Math.PI) / 10);
    const end = (angle = 0) => `${320 + Math.cos(angle) * 500} ${100 + Math.sin(angle) * 500}`;
    return `M320 100L${end(from)}L${end(to)}z`;
  });
  return svg(
    [
      `<radialGradient id="curtain"><stop stop-color="#f5cf73"/><stop offset=".6" stop-color="#b0492f"/><stop offset="1" stop-color="#6b1f1c"/></radialGradient>`,
      purchased ? `<filter id="gone"><feColorMatrix type="saturate" values=".1"/></filter>` : "",
      `<g${purchased ? ' filter="url(#gone)"' : ""}><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#curtain)"/>`,
      `<path fill="#fff0be" opacity=".2" d="${rays.join("")}"/>`,
      ...figures.map((content, index) => place(content, start + index * step, 12, SIZE / 512)),
      "</g>",
    ].join(""),
    WIDTH,
    HEIGHT,
  );
}
