// The short sounds, each by its file's name.
import {
  bell,
  drum,
  harp,
  horns,
  iron,
  latch,
  phrase,
  pizzicato,
  play,
  scene,
  wood,
} from "./band.mjs";
import { room, rush } from "./synth.mjs";

export const click = () => wood(940);
export const button_press = () => scene(0.24, [0, latch(), 0.5], [0.06, wood(310, 0.16)]);

/**
 * The 6.2 beats take 1.24 of the 2.3 seconds. `room` keeps the length of what it gets, so the echo
 * has only the remaining second to die away.
 */
export const horn = () => room(phrase(2.3, horns(0.9), "D4 .8 D4 .2 A4 5.2", 0.2));
export const victory_horns = () => {
  const call = "D4+G4 .5 D4+G4 .5 D4+G4 .5 G4+B4 1.5 F#4+A4 .5 G4+B4+D5 4";
  return room(phrase(2.6, horns(0.9), call, 0.24));
};

export const snap = () =>
  scene(
    0.42,
    [0, latch(), 0.5],
    [0.05, wood(520, 0.13)],
    [0.05, drum(170, 0.18), 0.6],
    [0.13, wood(700), 0.3],
  );
/**
 * `play` adds to the recording in place, so its result may be dropped here. The horns enter at
 * 0.34, together with the fifth note of the harp: 4 × 0.085.
 */
export const result_success = () => {
  const recording = phrase(1.9, harp, "G4 1 B4 1 D5 1 G5 1 B5 1", 0.085);
  play(recording, horns(0.5), "D4+G4 1", { beat: 0.6, start: 0.34, gain: 0.45 });
  return room(recording);
};
export const result_failure = () => room(phrase(1.5, horns(0.35), "F4 1 E4 1 D#4 2.2", 0.24));
export const result_failure_to_attract = () => room(phrase(1, pizzicato, "A4 1 F4 1 D4 1", 0.19));

/** A step of somebody small who hopes not to be heard. */
const step = name => () =>
  room(scene(0.55, [0, pizzicato(name)], [0.02, wood(230, 0.06), 0.35]), 0.15);
/**
 * `step` returns a function, because sounds.mjs calls each export to record it. The noise is
 * rewound before each, so equal notes give equal samples, as in `sneak_2` and `sneak_5`.
 */
export const sneak_1 = step("D4");
export const sneak_2 = step("F4");
export const sneak_3 = step("E4");
export const sneak_4 = step("G4");
export const sneak_5 = step("F4");
export const sneak_6 = step("A4");
export const sneak_7 = step("G#4");
export const sneak_8 = step("A4");
/** Steps of the same one in a hurry. */
export const footprints_away = () => {
  // The sixth step starts at 1.05. Its plucked note rings for 0.45 seconds and so ends just at
  // 1.5, the length of the scene; a seventh would be cut.
  const steps = ["A4", "G4", "F4", "E4", "D4", "D4"].flatMap((name, i) => [
    [i * 0.21, wood(270, 0.06), 1 - i * 0.14],
    [i * 0.21, pizzicato(name), 0.7 - i * 0.1],
    [i * 0.21 + 0.123, wood(330, 0.06), 0.93 - i * 0.14],
  ]);
  return room(scene(1.5, ...steps), 0.15);
};

export const cheese_ding = () => bell("E6", 1.1);
export const bing = () => scene(1, [0, bell("B5", 0.8), 0.7], [0.08, bell("E6", 0.9)]);
/**
 * `play` offers each note only 0.08 seconds. The wrapper ignores that and lets every bell ring for
 * 1.3, so that the notes pile up into a chord.
 */
export const success_cue = () =>
  room(
    phrase(1.9, name => bell(name, 1.3), "D5 1 F#5 1 A5 1 D6 1 D5+F#5 1", 0.08),
    0.3,
  );

/**
 * `rush` holds the rising tone at RATE / 7, about 4571: from 3600 it gets there a little after the
 * middle.
 */
const crease = (seconds, tone) => rush(seconds, t => [tone + 1800 * t, Math.sin(Math.PI * t) ** 2]);
export const paper_rustle = () =>
  scene(
    0.62,
    [0, crease(0.16, 2600)],
    [0.11, crease(0.09, 3600), 0.7],
    [0.2, crease(0.22, 2200), 0.9],
    [0.38, crease(0.2, 3000), 0.5],
  );

/** A cymbal that swells from nothing and stops at once. */
export const reverse_cymbol = () => rush(1.5, t => [2600 + 2000 * t, t ** 3], 0.6);
export const metal_drum = () => room(scene(1.7, [0, drum(78, 0.9)], [0, iron(), 0.6]), 0.3);
export const bass_hit = () => {
  const recording = scene(1.8, [0, drum(72, 1)], [0, drum(144, 0.4), 0.4]);
  const blow = horns(0.75, { attack: 0.02, release: 0.5 });
  return room(play(recording, blow, "D3+A3+D4 1", { beat: 0.4, gain: 0.4 }), 0.3);
};
