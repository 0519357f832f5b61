import { catalogue } from "./catalogue";
import { findDrawing } from "./pictures/drawings";
import { banner, view } from "./pictures/landscape";
import {
  groupMotif,
  hunterMotif,
  itemMotif,
  mouseMotif,
  powerTypeMotif,
  titleMotif,
} from "./pictures/motifs";
import { cutOut, medal, place, ribbon, svg, tile } from "./pictures/tile";
import { trapLayer, wholeTrap } from "./pictures/trap";

/** A team's colour, by its number. */
const colour = (number: string): string => `hsl(${Number(number) * 47} 45% 42%)`;

const product = (root: string) =>
  catalogue.donationRewards.find(reward => reward.root_type === root);

/** The banner of a limited offer. */
function offer(root: string, purchased?: string): string {
  const { name = "", thumbnail = "" } = product(root) ?? {};
  const motif = itemMotif(/(\w+)\.svg$/.exec(thumbnail)?.[1] ?? root);
  return ribbon({ ...motif, tint: purchased ? "gray" : "berry" }, name);
}

/** The wooden roller at both ends of the journal's scroll. */
function roller(theme: string): string {
  const drawing = findDrawing(theme);
  return svg(
    `<linearGradient id="w" x2="0" y2="1"><stop stop-color="#a06b3e"/><stop offset=".4" stop-color="#7a4a28"/><stop offset="1" stop-color="#3b2111"/></linearGradient><rect x="30" y="10" width="580" height="52" rx="10" fill="url(#w)"/><g fill="#d9a441" stroke="#7c4d14" stroke-width="3"><rect x="4" y="2" width="30" height="68" rx="9"/><rect x="606" y="2" width="30" height="68" rx="9"/></g>${place(drawing ?? "fleur-de-lys", 300, 16, 0.078, "#f3d9a0")}`,
    640,
    72,
  );
}

/** What the server shows below "images/", each with how its path names it. */
const PICTURES: [path: RegExp, draw: (...names: string[]) => string][] = [
  [/^item\/(\w+)$/, type => tile(itemMotif(type))],
  [/^item\/transparent\/(\w+)$/, type => cutOut(itemMotif(type))],
  [/^item\/gray\/(\w+)$/, type => tile({ ...itemMotif(type), tint: "gray" })],
  [/^mouse\/(\w+)$/, type => tile(mouseMotif(type))],
  [/^mouse\/gray\/(\w+)$/, type => tile({ ...mouseMotif(type), tint: "gray" })],
  [/^mouse\/silhouette\/(\w+)$/, type => tile({ ...mouseMotif(type), tint: "shadow" })],
  [/^mouse_group\/(\w+)$/, type => ribbon(groupMotif(type))],
  [/^environments\/(\w+?)(?:_large)?$/, banner],
  [/^environments\/thumbnail\/(\w+)$/, view],
  [/^title\/(\w+)$/, type => tile(titleMotif(type))],
  [/^title\/border\/(\w+)$/, type => medal(titleMotif(type))],
  [/^power_type\/(\w+)$/, type => medal(powerTypeMotif(type))],
  [/^hunter\/(\w+)$/, id => tile(hunterMotif(id))],
  [/^product\/(\w+)$/, root => tile({ tint: "berry", drawing: findDrawing(root) ?? "present" })],
  [/^limited_donations\/mobile\/(\w+?)(_purchased)?$/, offer],
  [/^items\/convertibles\/\w+$/, () => tile({ tint: "berry", drawing: "present" })],
  [/^ui\/auras\/(\w+)$/, type => medal({ tint: "night", drawing: findDrawing(type) ?? "aura" })],
  [/^ui\/journal\/themes\/journal_(\w+)_(?:top|bottom)$/, roller],
  [
    /^teams\/background\/_(\d+)$/,
    number => svg(`<rect width="640" height="640" fill="${colour(number)}"/>`),
  ],
  [
    /^teams\/(?:middle|sigil)\/(\w+)\/_(\d+)$/,
    (type, number) => svg(place(findDrawing(type) ?? "shield", 64, 64, 1, colour(number))),
  ],
  [/^trap\/(base|weapon|skin|bait)\/(\w+)$/, trapLayer],
  [/^trapimage\.php\?base=(\d+)&weapon=(\d+)(?:&skin=(\d+))?$/, wholeTrap],
];

/** The svg text of a picture, whatever ending its file name has. */
export function drawPicture(path: string): string | undefined {
  const name = path.replace(/^\/?images\//, "").replace(/\.(svg|png|jpg|gif)$/, "");
  for (const [pattern, draw] of PICTURES) {
    const found = pattern.exec(name);
    if (found) return draw(...found.slice(1));
  }
  return undefined;
}
