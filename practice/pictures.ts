/*
 * Turns the path of a picture into svg text. A table pairs patterns with drawing functions;
 * drawPicture strips the folder and the file ending, takes the first pattern that fits, and hands
 * its captured groups to the function as arguments. A new kind of picture therefore needs just a
 * row here and a function whose parameters follow the order of the groups.
 */
import { portrait } from "#drawings/hunter";
import { airshipPart } from "./pictures/airship";
import { findDrawing } from "./pictures/drawings";
import { pattern, shield, sigil } from "./pictures/emblem";
import { banner, prospect, view } from "./pictures/landscape";
import { mouseFigure, mouseGroup, mouseTint } from "./pictures/mice";
import { itemFigure, itemMotif, powerTypeMotif, sharedFigure, titleMotif } from "./pictures/motifs";
import { limitedOffer, placement, product } from "./pictures/product";
import { roller, scroll } from "./pictures/roller";
import { sea, zonePart } from "./pictures/seabed";
import { cutOut, figure, type Motif, medal, ribbon, tile, without } from "./pictures/tile";
import { tornPage } from "./pictures/tornPage";
import { trapLayer, wholeTrap } from "./pictures/trap";

const motifTile = (motif: Motif): string => tile(motif.tint, figure(motif));
const motifMedal = (motif: Motif): string => medal(motif.tint, figure(motif));

/**
 * The tint is the same for these four, so drawing and material tell them apart. A type that isn't
 * listed gets the bag of chips without a material.
 */
const SNACKS: Record<string, Motif> = {
  crunchy: { tint: "sky", drawing: "chips-bag", material: "gold" },
  fizzy: { tint: "sky", drawing: "soda-can", material: "leaf" },
  sweet: { tint: "sky", drawing: "donut", material: "petal" },
  royal: { tint: "sky", drawing: "cupcake", material: "cloth" },
};

/** The pictures below "images/", each with a pattern of its path. */
const PICTURES: [path: RegExp, draw: (...names: string[]) => string | Promise<string>][] = [
  [/^item\/(\w+)$/, type => tile(itemMotif(type).tint, itemFigure(type))],
  [/^item\/transparent\/(\w+)$/, type => cutOut(itemFigure(type))],
  [/^item\/gray\/(\w+)$/, type => without("gray", "steel", itemFigure(type))],
  [/^mouse\/(\w+)$/, type => tile(mouseTint(type), mouseFigure(type))],
  [/^mouse\/gray\/(\w+)$/, type => without("gray", "steel", mouseFigure(type))],
  [/^mouse\/silhouette\/(\w+)$/, type => without("shape", "wood", mouseFigure(type))],
  [/^mouse_group\/(\w+)$/, type => ribbon(...mouseGroup(type))],
  [/^torn_page\/(\w+)_(front|back)$/, tornPage],
  [/^environments\/(\w+)$/, banner],
  [/^environments\/whole\/(\w+)$/, prospect],
  [/^environments\/thumbnail\/(\w+)$/, view],
  [/^title\/(\w+)$/, type => motifTile(titleMotif(type))],
  [/^title\/border\/(\w+)$/, type => motifMedal(titleMotif(type))],
  [/^power_type\/(\w+)$/, type => motifMedal(powerTypeMotif(type))],
  [/^hunter\/(.+)$/, portrait],
  [/^product\/(\w+)$/, product],
  [/^placement\/(\w+)$/, placement],
  [/^limited_donations\/mobile\/(\w+?)(_purchased)?$/, limitedOffer],
  [/^map\/([\w-]+)$/, name => tile("parchment", sharedFigure(name))],
  [/^items\/convertibles\/\w+$/, () => motifTile({ tint: "berry", drawing: "present" })],
  [
    /^ui\/auras\/(\w+)$/,
    type => motifMedal({ tint: "night", drawing: findDrawing(type) ?? "aura" }),
  ],
  [/^snack_pack\/(\w+)$/, type => motifTile(SNACKS[type] ?? { tint: "sky", drawing: "chips-bag" })],
  [/^ui\/journal\/themes\/journal_(\w+)_(?:top|bottom)$/, roller],
  [/^ui\/journal\/themes\/journal_(\w+)_thumb$/, scroll],
  [/^teams\/background\/_(\d+)$/, shield],
  [/^teams\/middle\/(\w+)\/_(\d+)$/, pattern],
  [/^teams\/sigil\/([\w-]+)\/_(\d+)$/, sigil],
  [/^ui\/hud\/sunken_city\/background$/, sea],
  [/^ui\/hud\/sunken_city\/(\w+)_(start|middle|end)$/, zonePart],
  [/^airship\/(balloon|hull|sail)\/(\w+)$/, airshipPart],
  [/^trap\/(base|weapon|skin|bait)\/(\w+)$/, trapLayer],
  [/^trapimage\.php\?base=(\d+)&weapon=(\d+)(?:&skin=(\d+))?$/, wholeTrap],
];

/** The svg text of a picture, whatever ending its file name has. */
export async function drawPicture(path: string): Promise<string | undefined> {
  // "/images/mouse/gray/abc.gif" becomes "mouse/gray/abc". The address of a whole trap has neither
  // folder nor ending and passes unchanged, with its query.
  const name = path.replace(/^\/?images\//, "").replace(/\.(svg|png|jpg|gif)$/, "");
  for (const [pattern, draw] of PICTURES) {
    // The patterns are anchored at both ends and \w takes no slash, so "mouse/gray/abc" can't be
    // caught by the row for "mouse/abc", though that stands earlier.
    const found = pattern.exec(name);
    // The whole match is dropped and the groups remain. An optional group that is absent arrives
    // as undefined, such as the skin of a trap. For "limited_donations/mobile/abc_purchased" the
    // lazy group yields "abc" and then "_purchased"; a greedy one would swallow the suffix.
    if (found) return draw(...found.slice(1));
  }
  // No row fits, so the caller has to deal with a path that has no picture.
  return undefined;
}
