import { type Costume, drawHead, fit, flat, line, part, round } from "#drawings/mouse";
import { INK, type MaterialName } from "#drawings/thing";

/** Other poses of the mouse, each in a square of 512. From the side it looks to the right. */

const TAIL = "M150 440c-60 22-132 4-122-58c8-44-8-66-26-60";
const SIDE_BODY =
  "M226 236c84-10 128 66 128 142c0 68-52 108-122 108s-118-42-114-110c4-72 38-132 108-140z";
const SIDE_HEAD =
  "M122 186c0-72 56-116 128-116c64 0 106 32 122 78l40 36c20 20 12 46-16 52c-38 10-66 52-132 52c-88 0-142-36-142-102z";

const tail = (path: string): string =>
  line(path, INK, 44) +
  line(path, "#d98d80", 24) +
  line(path, "#fcd9cb", 9, 'transform="translate(-4-4)"');

/** An arm or a leg from one point to another, with its paw at the end. */
const limb = (fur: MaterialName, path: string, [x, y]: readonly [number, number]): string =>
  `${line(path, INK, 56)}${line(path, `url(#${fur})`, 36)}${part(`paw-${x}-${y}`, round(x, y, 28, 24), fur)}`;

function sideHead(fur: MaterialName, hat: Costume["hat"], isAwake = true): string {
  return [
    part("far-ear", round(288, 84, 62), fur),
    part("side-head", SIDE_HEAD, fur),
    flat("M262 276c-10-52 56-72 104-80l48-2c14 14 6 36-14 42c-40 12-66 46-138 40z", "#fff4e2", 0.7),
    isAwake
      ? flat(round(314, 166, 19, 26), INK) + flat(round(320, 156, 7), "#fff")
      : line("M292 172q22 18 44 0", INK, 11),
    line("M372 250q-22 18-46 4", INK, 8),
    line("M336 220l-60-4M338 232l-54 18", INK, 5, 'opacity=".6"'),
    part("side-nose", round(412, 196, 24, 20), "cloth"),
    part("near-ear", round(166, 110, 82), fur),
    flat(round(166, 114, 54), "#e9a598") + flat(round(172, 120, 42), "#f6c3b4"),
    hat ? fit(hat, { left: 112, top: -96, right: 366, bottom: 116 }) : "",
  ].join("");
}

/** A mouse that walks to the right, and carries a thing before it. */
export const walkingMouse = (fur: MaterialName, { hat, held, behind }: Costume = {}): string =>
  [
    behind ? fit(behind, { left: -40, top: 170, right: 210, bottom: 430 }) : "",
    tail(TAIL),
    limb(fur, "M270 330L352 352", [374, 354]),
    part("far-foot", round(166, 480, 54, 22), "skin"),
    part("side-body", SIDE_BODY, fur),
    flat("M318 300c40 60 30 150-40 170c-30-60-20-130 40-170z", "#fff4e2", 0.5),
    part("near-foot", round(300, 486, 56, 22), "skin"),
    sideHead(fur, hat),
    held ? fit(held, { left: 326, top: 190, right: 566, bottom: 470 }) : "",
    limb(fur, "M232 340L330 378", [356, 384]),
  ].join("");

/** A mouse that climbs what runs up at x = 420: a rope, a ladder, a stalk. */
export const climbingMouse = (fur: MaterialName, { hat }: Costume = {}): string =>
  [
    tail("M150 430c-70 10-96 66-60 96c30 24 10 60-24 52"),
    limb(fur, "M300 330L392 190", [414, 166]),
    part("climbing-far-foot", round(400, 400, 30, 40), "skin"),
    part("side-body", SIDE_BODY, fur),
    flat("M318 300c40 60 30 150-40 170c-30-60-20-130 40-170z", "#fff4e2", 0.5),
    part("climbing-near-foot", round(384, 466, 32, 42), "skin"),
    `<g transform="rotate(-24 230 240)">${sideHead(fur, hat)}</g>`,
    limb(fur, "M236 350L390 310", [418, 300]),
  ].join("");

/** A mouse that sleeps curled up on the ground, its head to the left. */
export const sleepingMouse = (fur: MaterialName, { hat }: Costume = {}): string =>
  [
    part("curled", "M110 486c-60 0-70-230 166-230c130 0 216 90 216 168c0 44-26 62-70 62z", fur),
    flat("M250 486c10-60 70-96 130-80c50 14 66 50 60 80z", "#fff4e2", 0.45),
    tail("M470 452c-40 44-140 36-220 30"),
    `<g transform="translate(-22 218) rotate(-7 150 180) scale(.68)">${drawHead(fur, { hat }, "asleep")}</g>`,
    part("sleeping-paw", round(246, 470, 36, 20), fur),
  ].join("");
