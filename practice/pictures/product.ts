import { SHADOW } from "#drawings/thing";
import { catalogue } from "../catalogue";
import { itemFigure } from "./motifs";
import { figure, svg, tile } from "./tile";

/** Numbers from which on one more of the thing lies on the heap. */
const HEAPS = [1, 5, 20, 100, 400, 1500, 3000, 6000];
const MOST = HEAPS.length;

const findProduct = (root: string) =>
  catalogue.donationRewards.find(reward => reward.root_type === root);

/** The contents of a product, the main item first and in front. */
function contentsOf(root: string): string[] {
  const items = findProduct(root)?.items ?? [];
  const figures = items.flatMap(({ item_id, quantity }) => {
    const item = Object.values(catalogue.items)
      .flat()
      .find(each => each.item_id === item_id);
    const count = HEAPS.filter(least => quantity >= least).length;
    const picture = itemFigure(item?.type ?? "");
    return Array<string>(Math.min(count, Math.ceil(MOST / items.length))).fill(picture);
  });
  return figures.length > 0 ? figures : [figure({ tint: "berry", drawing: "present" })];
}

/** The numbers of things in each row, from the back to the front, by the number of all. */
const ROWS = [[1], [1], [2], [1, 2], [2, 2], [2, 3], [1, 2, 3], [2, 3, 2], [2, 3, 3]];

const place = (content: string, left: number, top: number, scale: number): string =>
  `<g transform="translate(${left} ${top}) scale(${scale})">${SHADOW}${content}</g>`;

/** A heap of things in a square of 512. */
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

/** The King's curtain, with gold light from its middle. */
function curtain(width: number, height: number): string {
  const rays = Array.from({ length: 20 }, (_, index) => {
    const reach = (part: number) => {
      const angle = ((index + part) * Math.PI) / 10;
      return `${width / 2 + Math.cos(angle) * 700} ${height / 2 + Math.sin(angle) * 700}`;
    };
    return `M${width / 2} ${height / 2}L${reach(0)}L${reach(0.5)}z`;
  });
  return [
    `<radialGradient id="curtain"><stop stop-color="#f5cf73"/><stop offset=".6" stop-color="#b0492f"/><stop offset="1" stop-color="#6b1f1c"/></radialGradient>`,
    `<rect width="${width}" height="${height}" fill="url(#curtain)"/>`,
    `<path fill="#fff0be" opacity=".2" d="${rays.join("")}"/>`,
  ].join("");
}

const WIDTH = 640;
const HEIGHT = 200;
const SIZE = 176;

/** The banner of a limited offer, with all its contents in a row. */
export function limitedOffer(root: string, purchased?: string): string {
  const figures = contentsOf(root).slice(0, 5).reverse();
  const step = Math.min(SIZE, (WIDTH - 60 - SIZE) / Math.max(1, figures.length - 1));
  const start = (WIDTH - SIZE - step * (figures.length - 1)) / 2;
  const load = figures.map((content, index) =>
    place(content, start + index * step, 12, SIZE / 512),
  );
  const picture = [curtain(WIDTH, HEIGHT), ...load].join("");
  const gone = `<filter id="gone"><feColorMatrix type="saturate" values=".1"/></filter><g filter="url(#gone)">${picture}</g>`;
  return svg(purchased ? gone : picture, WIDTH, HEIGHT);
}

const words = (text: string, top: number, size: number, colour: string): string =>
  `<text x="320" y="${top}" text-anchor="middle" font-family="Alegreya, Georgia, serif" font-weight="800" font-size="${size}" fill="${colour}">${text}</text>`;

/** An offer as large as a phone. */
export function placement(root: string): string {
  const name = findProduct(root)?.name ?? "";
  return svg(
    [
      curtain(WIDTH, 960),
      `<path fill="#8f2519" d="M0 132l60 52-60 52h90V132zM640 132l-60 52 60 52h-90V132z"/><path fill="#c4402f" stroke="#5b1710" stroke-width="6" d="M48 108h544v126H48z"/>`,
      words(name, 186, name.length > 20 ? 36 : 44, "#fff3d6"),
      `<g transform="translate(64 300)">${heap(contentsOf(root))}</g>`,
      `<rect x="130" y="842" width="380" height="84" rx="18" fill="#e2ab42" stroke="#5b3413" stroke-width="6"/>`,
      words("Yes, please!", 896, 40, "#2b1b10"),
    ].join(""),
    WIDTH,
    960,
  );
}
