import { box, fade, flat, glow, ground, INK, type Scene, withoutAnybody } from "#drawings/scene";
import type { Look } from "#models/places/lookBy";
import { clamp } from "#utils/MathUtil";
import { LANDS } from "#vars/lands";
import { landOf } from "#vars/places";
import { afar } from "./afar";
import { mix } from "./colours";
import { crowned } from "./crowns";
import { AFLOAT, marked, paint, partOf, raised, seedOf, WIDTH } from "./frame";
import { heavens } from "./heavens";

/** The part of the scene that is in the picture. Above a room there is nothing; the ground goes on before it. */
const WIDE = 300;
const SKY = 50;
const FOOT = 300;

/** Their own scenes reach so high that a landmark, as small as it is here, would be lost behind them. */
const FULL = ["desert_city", "rift_whisker_woods"];

const DECK = ["#c99a66", "#8f6038"];

/**
 * A place as it lies behind something that stands in it: paler, without ink and without anybody, on ground that
 * comes up to us.
 */
export function backdrop(place: string, scene: Scene, state?: Look): string {
  const land = landOf(place);
  const content = withoutAnybody(scene.draw(state));
  const air = marked(content, "sky");
  const [cool = "#000000", strength = 0] = marked(content, "light");
  const dusk = Number(strength);
  const isAfloat = place === AFLOAT;
  const soil = isAfloat ? DECK : marked(content, "ground");
  const [light, dark] = (soil.length ? soil : [LANDS[land].near, LANDS[land].ground]).map(colour =>
    mix(colour, cool, dusk * 0.6),
  ) as [string, string];
  const middle = mix(light, dark, 0.6);
  const low = air.at(-1) ?? mix(light, "#ffffff", 0.3);
  const high = air[0] ?? low;
  const landmark = FULL.includes(place) ? "" : afar(place, air, state, 0.52);
  const pale = dusk ? mix(mix(low, high, 0.6), cool, 0.3) : low;
  const soft = (drawn: string): string =>
    drawn.replaceAll(INK, mix(mix(low, high, 0.5), INK, 0.35));
  const left = clamp(partOf(place, state, !air.length)[0] - WIDE / 2, 0, WIDTH - WIDE);
  const top = air.length ? -SKY : 0;
  return paint(
    [left, top, WIDE, FOOT - top],
    [
      raised(soft(content), heavens(air, land, seedOf(place)), landmark),
      soft(crowned(place)),
      flat(box(-20, -60, WIDTH + 40, 400), pale, 0.32),
      air.length && !isAfloat
        ? ground(
            [
              [-10, 200],
              [110, 190],
              [240, 192],
              [360, 202],
            ],
            [mix(light, low, 0.2), middle],
          )
        : fade(box(-20, 180, WIDTH + 40, 44), [`${middle}00`, middle]),
      fade(box(-20, 223, WIDTH + 40, FOOT - 223), [middle, dark]),
      dusk ? glow(175, 190, 130, "#ffe9c4", 0.3) : "",
    ],
  );
}
