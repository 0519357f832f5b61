// Makes the game's sounds: `node tools/sounds.mjs [name …]` writes public/audio/*.mp3.
// Needs the encoder `lame`, which playing and testing don't.
import { spawnSync } from "node:child_process";
import { mkdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import * as effects from "./sounds/effects.mjs";
import * as music from "./sounds/music.mjs";
import { loudness, RATE, rewindNoise } from "./sounds/synth.mjs";

const folder = fileURLToPath(new URL("../public/audio/", import.meta.url));

/** The loudness of the sounds in decibels. Frequent and long sounds are quiet, rare ones may be heard. */
const LOUDNESS = {
  click: -27,
  paper_rustle: -26,
  join_the_hunt: -25,
  main_theme: -24,
  sequence_end_loop: -24,
  sequence: -20,
  horn: -18,
  victory_horns: -18,
  snap: -18,
  metal_drum: -18,
  bass_hit: -18,
};
const USUAL = -23;

/** Brings a recording to its loudness. A peak too high for the file is pressed, not cut. */
function master(recording, decibels) {
  const gain = 10 ** ((decibels - loudness(recording)) / 20);
  const ceiling = 0.89;
  return recording.map(value => ceiling * Math.tanh((value * gain) / ceiling));
}

function write(name, recording, options) {
  const samples = Int16Array.from(recording, value => Math.round(value * 32_767));
  const format = `-r -s ${RATE / 1000} --bitwidth 16 -m m -q 0 --quiet ${options} -`.split(" ");
  const { status, error, stderr } = spawnSync("lame", [...format, `${folder}${name}.mp3`], {
    input: Buffer.from(samples.buffer),
  });
  if (status !== 0) throw new Error(`lame could not write ${name}: ${error ?? stderr}`);
}

mkdirSync(folder, { recursive: true });
const wanted = process.argv.slice(2);
for (const [name, record] of Object.entries({ ...effects, ...music })) {
  if (wanted.length && !wanted.includes(name)) continue;
  rewindNoise();
  const isMusic = name in music;
  const options = isMusic ? "--abr 24 --resample 16" : "--abr 40";
  write(name, master(record(), LOUDNESS[name] ?? USUAL), options);
}
