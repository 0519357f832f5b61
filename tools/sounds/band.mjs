// The instruments of the game's sounds, and how they play a line of notes.
import { add, hold, pitch, pluck, silence, strike } from "./synth.mjs";

export const wood = (frequency, seconds = 0.07) =>
  strike([
    [frequency, 1, seconds],
    [frequency * 1.58, 0.5, seconds * 0.7],
    [frequency * 2.63, 0.25, seconds * 0.5],
  ]);

export const drum = (frequency, seconds = 0.5) =>
  strike(
    [
      [frequency, 1, seconds],
      [frequency * 1.59, 0.5, seconds * 0.6],
      [frequency * 2.14, 0.35, seconds * 0.5],
      [frequency * 2.9, 0.2, seconds * 0.3],
    ],
    { knock: 0.25, drop: 0.35 },
  );

export const bell = (name, seconds) =>
  strike(
    [
      [pitch(name), 1, seconds],
      [pitch(name) * 2.003, 0.25, seconds * 0.7],
      [pitch(name) * 2.76, 0.3, seconds * 0.35],
      [pitch(name) * 5.4, 0.12, seconds * 0.12],
    ],
    { knock: 0.05 },
  );

/** The sound of an iron sheet. */
export const iron = () =>
  strike(
    [
      [182, 0.7, 1.1],
      [291, 0.6, 1.2],
      [417, 0.5, 0.9],
      [638, 0.4, 0.8],
      [871, 0.3, 0.6],
      [1290, 0.2, 0.4],
    ],
    { knock: 0.6 },
  );

/** The sound of the small metal part on which a trap hangs. */
export const latch = () =>
  strike(
    [
      [1850, 0.7, 0.05],
      [2930, 0.5, 0.05],
      [4410, 0.3, 0.03],
    ],
    { knock: 0.5 },
  );

export const harp = name => pluck(pitch(name), { ring: 1.8, softness: 0.55 });

/** A short and dry note, for creeping about. */
export const pizzicato = name => pluck(pitch(name), { ring: 0.45, softness: 0.7 });

/** Horns. `power` from 0 to 1: how hard they are blown. */
export const horns = (power, options) => (name, seconds) =>
  hold("horn", pitch(name), seconds * 0.88, { players: 2, attack: 0.05, power, ...options });

export const strings = (name, seconds) =>
  hold("strings", pitch(name), seconds, { players: 3, attack: 0.35, release: 0.6 });

export const whistle = (name, seconds) =>
  hold("whistle", pitch(name), seconds * 0.92, { attack: 0.05, release: 0.12, vibrato: 0.004 });

/** Plays notes such as "G4 1 - .5 G4+B4 .5": each a pitch, a chord or a rest, and its beats. */
export function play(recording, instrument, notes, { beat, start = 0, gain = 1 }) {
  let time = start;
  for (const [, names, beats] of notes.matchAll(/(\S+)\s+(\S+)/g)) {
    const seconds = Number(beats) * beat;
    for (const name of names === "-" ? [] : names.split("+"))
      add(recording, time, instrument(name, seconds), gain);
    time += seconds;
  }
  return recording;
}

export const phrase = (seconds, instrument, notes, beat) =>
  play(silence(seconds), instrument, notes, { beat });

/** Places sounds at their moments, each `[second, waveform, loudness]`. */
export function scene(seconds, ...sounds) {
  const recording = silence(seconds);
  for (const [time, wave, gain] of sounds) add(recording, time, wave, gain);
  return recording;
}
