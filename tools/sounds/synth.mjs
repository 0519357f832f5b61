// Makes waveforms: plucked, held, struck and rushing sounds, and the hall round them.

export const RATE = 32_000;

const TURN = 2 * Math.PI;
const inSamples = seconds => Math.round(seconds * RATE);

let seed = 1;
/** Begins the noise anew before each sound, so that a file changes only with its recipe. */
export const rewindNoise = () => {
  seed = 1;
};
const random = () => {
  seed = (seed * 48_271) % 2_147_483_647;
  return (seed / 2_147_483_647) * 2 - 1;
};

/** "A4" → 440. */
export function pitch(name) {
  const [, letter, sharp, octave] = name.match(/^([A-G])(#?)(\d)$/);
  const step = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 }[letter] + (sharp ? 1 : 0);
  return 440 * 2 ** (Number(octave) - 4 + (step - 9) / 12);
}

/** An empty recording, and a function that puts a waveform into it. What runs over the end is cut. */
export const silence = seconds => new Float32Array(inSamples(seconds));

export function add(recording, seconds, wave, gain = 1) {
  const start = inSamples(seconds);
  const end = Math.min(recording.length - start, wave.length);
  for (let i = 0; i < end; i++) recording[start + i] += wave[i] * gain;
}

/** A string plucked with the finger: a burst of noise runs round and loses its edge at each turn. */
export function pluck(frequency, { ring = 2, softness = 0.5 } = {}) {
  const wave = silence(ring);
  const turn = RATE / frequency - 0.5;
  const length = Math.floor(turn - 0.1);
  const rest = turn - length;
  const tuning = (1 - rest) / (1 + rest);
  const loss = 0.001 ** (1 / (frequency * ring));

  const string = new Float32Array(length);
  let smooth = 0;
  for (let i = 0; i < length; i++) string[i] = smooth += (random() - smooth) * (1 - softness);
  // Plucked at a fifth of its length, a string lacks every fifth overtone.
  const plucked = string.map((value, i) => value - string[(i + Math.round(length / 5)) % length]);
  const mean = plucked.reduce((sum, value) => sum + value, 0) / length;

  let last = 0;
  let input = 0;
  let output = 0;
  for (let i = 0; i < wave.length; i++) {
    const value = i < length ? plucked[i] - mean : wave[i - length];
    const damped = loss * 0.5 * (value + last);
    last = value;
    output = tuning * (damped - output) + input;
    input = damped;
    wave[i] = output;
  }
  return fade(level(wave), 0.001, ring / 4);
}

/** Overtones of held notes, from the first on: soft, and at full breath or bow. */
const TONES = {
  horn: {
    soft: [1, 0.45, 0.16, 0.05, 0.02],
    full: [1, 0.95, 0.8, 0.6, 0.42, 0.3, 0.2, 0.13, 0.08, 0.05, 0.03],
  },
  strings: {
    soft: [1, 0.5, 0.28, 0.18, 0.1, 0.06, 0.03],
    full: [1, 0.6, 0.42, 0.3, 0.2, 0.16, 0.1, 0.07, 0.05, 0.03],
  },
  whistle: { soft: [1, 0.12, 0.06], full: [1, 0.28, 0.12, 0.04] },
};

/**
 * A held note. It grows brighter as it grows louder, and its pitch settles from just below.
 * `power` from 0 to 1 is how hard it is played, `players` how many play it together.
 */
export function hold(tone, frequency, seconds, options = {}) {
  const { attack = 0.06, release = 0.15, power = 0.6, players = 1, vibrato = 0.003 } = options;
  const wave = silence(seconds + release);
  const [soft, full] = [TONES[tone].soft, TONES[tone].full].map(overtones => cycle(overtones));
  for (let player = 0; player < players; player++) {
    const detune = 1 + random() * 0.003 * (players > 1 ? 1 : 0);
    const wobble = TURN * (4.8 + random() * 0.5);
    const start = random() * 0.5 + 0.5;
    let phase = players > 1 ? start : 0;
    for (let i = 0; i < wave.length; i++) {
      const time = i / RATE;
      const loudness = swell(time, seconds, attack, release);
      const settled = Math.min(1, time / 0.4);
      const bend = 1 - 0.012 * Math.exp(-time / (attack * 0.4));
      const sway = 1 + vibrato * settled * Math.sin(wobble * time + start * TURN);
      phase = (phase + (frequency * detune * bend * sway) / RATE) % 1;
      const brightness = power * loudness;
      const value = read(soft, phase) * (1 - brightness) + read(full, phase) * brightness;
      wave[i] += value * loudness;
    }
  }
  return level(wave);
}

/** Something struck: it rings in its own tones, each `[frequency, loudness, seconds to fall silent]`. */
export function strike(modes, { knock = 0.3, drop = 0 } = {}) {
  const wave = silence(Math.max(...modes.map(([, , seconds]) => seconds)));
  for (const [frequency, loudness, seconds] of modes) {
    let phase = 0;
    for (let i = 0; i < inSamples(seconds); i++) {
      const time = i / RATE;
      phase += (frequency * (1 + drop * Math.exp(-time / 0.03))) / RATE;
      wave[i] += Math.sin(TURN * phase) * loudness * Math.exp((-6 * time) / seconds);
    }
  }
  add(
    wave,
    0,
    rush(0.012, () => [2500, 0.6]),
    knock,
  );
  return fade(level(wave), 0.0008, 0.01);
}

/** Air, paper, cymbals: noise through a filter that `shape` moves: 0 to 1 → [frequency, loudness]. */
export function rush(seconds, shape, width = 0.9) {
  const wave = silence(seconds);
  let low = 0;
  let band = 0;
  for (let i = 0; i < wave.length; i++) {
    const [frequency, loudness] = shape(i / wave.length);
    const speed = 2 * Math.sin((Math.PI * Math.min(frequency, RATE / 7)) / RATE);
    low += speed * band;
    band += speed * (random() - low - width * band);
    wave[i] = band * loudness;
  }
  return fade(wave, 0.001, 0.005);
}

/** Adds the echo of a small wooden hall to a recording. */
export function room(recording, amount = 0.25, seconds = 1.2) {
  const echo = new Float32Array(recording.length);
  for (const delay of [0.0297, 0.0371, 0.0411, 0.0437, 0.0503, 0.0571]) {
    const length = inSamples(delay);
    const loss = 0.001 ** (delay / seconds);
    const line = new Float32Array(length);
    let dull = 0;
    for (let i = 0; i < recording.length; i++) {
      const value = line[i % length];
      dull += (value - dull) * 0.45;
      line[i % length] = recording[i] + dull * loss;
      echo[i] += value / 6;
    }
  }
  for (const delay of [0.0051, 0.0127]) {
    const length = inSamples(delay);
    const line = new Float32Array(length);
    for (let i = 0; i < echo.length; i++) {
      const value = line[i % length];
      line[i % length] = echo[i] + value * 0.6;
      echo[i] = value - line[i % length] * 0.6;
    }
  }
  return recording.map((value, i) => value + echo[i] * amount * 2);
}

/**
 * Makes a loop: the sound that goes on after `seconds` is added to the beginning, as it would be heard the
 * second time.
 */
export function wrap(recording, seconds) {
  const loop = recording.slice(0, inSamples(seconds));
  for (let i = loop.length; i < recording.length; i++) loop[i % loop.length] += recording[i];
  return loop;
}

export function fade(wave, attack, release) {
  const [rise, fall] = [inSamples(attack), inSamples(release)];
  return wave.map((value, i) => {
    const edge = Math.min(1, i / rise, (wave.length - 1 - i) / fall);
    return value * edge * edge * (3 - 2 * edge);
  });
}

/** The loudness as an ear hears it: that of the loudest fifth of a second, without the deep tones. */
export function loudness(wave) {
  const window = inSamples(0.2);
  let [heard, before, sum, loudest] = [0, 0, 0, 0];
  const squares = wave.map(value => {
    heard = 0.97 * (heard + value - before);
    before = value;
    return heard * heard;
  });
  for (let i = 0; i < squares.length; i++) {
    sum += squares[i] - (squares[i - window] ?? 0);
    loudest = Math.max(loudest, sum);
  }
  return 10 * Math.log10(loudest / window);
}

/** Brings each instrument to the same loudness. */
function level(wave) {
  const gain = 10 ** ((-20 - loudness(wave)) / 20);
  return wave.map(value => value * gain);
}

function swell(time, seconds, attack, release) {
  const rise = Math.min(1, time / attack);
  const fall = Math.min(1, Math.max(0, (seconds + release - time) / release));
  return rise * rise * (3 - 2 * rise) * fall * fall;
}

/** One turn of a wave, made of its overtones. */
function cycle(overtones) {
  return Float32Array.from({ length: 2049 }, (_, i) =>
    overtones.reduce((sum, gain, n) => sum + gain * Math.sin((TURN * (n + 1) * i) / 2048), 0),
  );
}

function read(wave, phase) {
  const place = phase * 2048;
  const index = Math.floor(place);
  return wave[index] + (wave[index + 1] - wave[index]) * (place - index);
}
