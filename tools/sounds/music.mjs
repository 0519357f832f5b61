// The tunes, each by its file's name. All grow out of the hunters' call: three steps up the chord, and slowly
// home again.
import { drum, harp, horns, pizzicato, play, strings, whistle } from "./band.mjs";
import { add, fade, room, rush, silence, wrap } from "./synth.mjs";

/** The tune of the camp: a whistle over a harp, in three. */
export function join_the_hunt() {
  const beat = 0.56;
  // The order counts: the bass, a low note, then three high ones, which the bars below take apart
  // by position.
  const chords = {
    G: ["G2", "D3", "G3", "B3", "D4"],
    D: ["F#2", "D3", "A3", "D4", "F#4"],
    Em: ["E2", "B2", "G3", "B3", "E4"],
    C: ["C3", "G3", "C4", "E4", "G4"],
    Am: ["A2", "E3", "A3", "C4", "E4"],
    Bm: ["B2", "F#3", "B3", "D4", "F#4"],
  };
  const bars = "G D Em C G Am D D Em Bm C G C Am D G".split(" ");
  // Sixteen bars of three beats make 48, and the tune has to fill them exactly. `play` only adds
  // up the beats, so one left out would shift all later notes against the chords.
  const tune = `
    G4 1   B4 1  D5 1   D5 1.5 C5 .5 A4 1    B4 1 G4 1  E4 1         E4 1.5 G4 .5 G4 1
    G4 1   B4 1  D5 1   E5 1.5 D5 .5 C5 1    A4 1 B4 .5 C5 .5 B4 1   A4 2   -  1
    E5 1.5 D5 .5 B4 1   D5 1.5 B4 .5 F#4 1   G4 1 A4 1  C5 1         B4 2   G4 1
    E5 1.5 D5 .5 C5 1   C5 1   B4 .5 A4 .5 E4 1   G4 1 F#4 1 A4 1    G4 2   -  1`;

  const seconds = bars.length * 3 * beat;
  // The extra 2.5 seconds catch what still rings after the last bar, since `add` cuts at the end
  // of the recording.
  const recording = silence(seconds + 2.5);
  bars.forEach((name, bar) => {
    const [bass, low, ...high] = chords[name];
    const start = bar * 3 * beat;
    const [first, second, third] = high;
    play(recording, harp, `${bass} 1`, { beat, start, gain: 0.55 });
    // The rest leaves the first half beat to the bass, and five more halves fill the bar. For G: -
    // D3 G3 B3 D4 B3.
    const broken = `- .5 ${low} .5 ${first} .5 ${second} .5 ${third} .5 ${second} .5`;
    play(recording, harp, broken, { beat, start, gain: 0.38 });
    play(recording, strings, `${first}+${second} 2.8`, { beat, start, gain: 0.16 });
  });
  play(recording, whistle, tune, { beat, gain: 0.6 });
  // The echo comes before `wrap`, so that its tail is folded onto the beginning too. The loop
  // lasts 16 × 3 × 0.56 = 26.88 seconds.
  return wrap(room(recording, 0.35, 1.6), seconds);
}

/** The tune of the title page: the same steps, broad, for horns over strings. */
export function main_theme() {
  const beat = 0.78;
  const bars = [
    ["D3", "A3", "D4", "F#4"],
    ["C#3", "A3", "C#4", "E4"],
    ["B2", "F#3", "B3", "D4"],
    ["G2", "G3", "B3", "D4"],
    ["F#2", "A3", "D4", "F#4"],
    ["E2", "G3", "B3", "E4"],
    ["A2", "A3", "C#4", "E4"],
    ["D3", "A3", "D4", "F#4"],
  ];
  const tune = `
    D4 1 F#4 1 A4 2   A4 1.5 G4 .5 E4 2   F#4 1 D4 1 B3 2         B3 1.5 C#4 .5 D4 2
    D4 1 F#4 1 A4 2   B4 1.5 A4 .5 G4 2   E4 1 F#4 .5 G4 .5 E4 2   D4 3 - 1`;

  const seconds = bars.length * 4 * beat;
  const recording = silence(seconds + 3);
  bars.forEach(([bass, low, middle, high], bar) => {
    const start = bar * 4 * beat;
    add(recording, start, drum(82, 0.9), 0.35);
    // With their release of 0.6 seconds the strings sound for 3.64, longer than the bar's 3.12, so
    // each chord flows into the next.
    play(recording, strings, `${bass} 3.9`, { beat, start, gain: 0.38 });
    play(recording, strings, `${low}+${middle}+${high} 3.9`, { beat, start, gain: 0.18 });
    const broken = [bass, low, middle, high, middle, high, middle, low];
    // `join` writes a length only between the names, so the eighth note needs its own.
    play(recording, harp, `${broken.join(" .5 ")} .5`, { beat, start, gain: 0.26 });
  });
  play(recording, horns(0.45), tune, { beat, gain: 0.62 });
  return wrap(room(recording, 0.4, 1.9), seconds);
}

// The march of the opening. After 20.1 seconds a poster slams in, and a loop takes over.
const MARCH = { beat: 20.1 / 32 };
const BAR = 4 * MARCH.beat;

function march(recording, bar, [low, high], gain) {
  const start = bar * BAR;
  // The space at the end keeps the repeated notes apart for `play`. The low note falls on each
  // beat, the high one halfway to the next.
  play(recording, pizzicato, `${low} 1 `.repeat(4), { ...MARCH, start, gain: gain * 0.7 });
  play(recording, pizzicato, `- .5 ${high} .5 `.repeat(4), { ...MARCH, start, gain: gain * 0.45 });
  play(recording, strings, `${low}+${high} 3.9`, { ...MARCH, start, gain: gain * 0.45 });
  add(recording, start, drum(88, 0.6), gain * 0.6);
  add(recording, start + 2.5 * MARCH.beat, drum(88, 0.5), gain * 0.35);
  add(recording, start + 3 * MARCH.beat, drum(110, 0.4), gain * 0.45);
}

export function sequence() {
  const recording = silence(21.2);
  const roots = ["D3 A3", "D3 A3", "C3 G3", "A#2 F3", "D3 A3", "F3 C4", "G3 D4", "A3 E4"];
  // The rest leaves the first bar to the march alone.
  const call = `
    - 4               D4 1   F4 1   A4 2   G4 1.5 F4 .5 E4 2   F4 1  D4 1 A#3 2
    D4 1 F4 1 A4 2    C5 1.5 A#4 .5 A4 2   A#4 1  C5 1  D5 2   C#5 1 E5 1 E5 2`;
  roots.forEach((pair, bar) => {
    // The march grows from 0.5 in the first bar to 0.99 in the eighth.
    march(recording, bar, pair.split(" "), 0.5 + bar * 0.07);
  });
  play(recording, horns(0.75), call, { ...MARCH, gain: 0.55 });

  const last = 7 * BAR;
  // Sixteen strokes fill the last bar, one every 0.157 seconds, and grow from 0.15 to 0.6.
  for (let i = 0; i < 16; i++)
    add(recording, last + (i * BAR) / 16, drum(100, 0.3), 0.15 + i * 0.03);
  add(
    recording,
    last,
    rush(BAR, t => [1500 + 3500 * t, 0.25 * t ** 3]),
  );
  // This one ends instead of looping: the fade starts at 20.4 seconds, shortly after the eighth
  // bar is over at 20.1.
  return fade(room(recording, 0.35, 1.4), 0.01, 0.8);
}

export function sequence_end_loop() {
  const recording = silence(4 * BAR + 2);
  const roots = ["D3 A3", "D3 A3", "A#2 F3", "C3 G3"];
  roots.forEach((pair, bar) => {
    // The loudness stays the same in all four bars, so that the loop's end meets its beginning
    // without a step.
    march(recording, bar, pair.split(" "), 0.6);
  });
  const answer = "- 2 A4 1 D5 1   - 2 A4 1 E5 1   - 2 F4 1 D5 1   - 2 G4 1 C5 1";
  play(recording, harp, answer, { ...MARCH, gain: 0.4 });
  return wrap(room(recording, 0.35, 1.4), 4 * BAR);
}
