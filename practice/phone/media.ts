/*
 * Plays sounds for the page from a map that links each identifier to one audio element. A sound
 * has to be loaded first, because play and loop call fail for an identifier that the map lacks,
 * while stop and unload then simply answer.
 */
import type { Answer, Service } from "./service";

const sounds = new Map<string, HTMLAudioElement>();

/** Browsers refuse sound before the first tap, which is no fault of the sound. */
function play(identifier: string, answer: Answer, fail: Answer, loop: boolean): void {
  const sound = sounds.get(identifier);
  if (!sound) {
    fail("not loaded");
    return;
  }
  sound.loop = loop;
  sound.currentTime = 0;
  // A sound that isn't looped answers twice, once when it starts and again when it ends.
  sound.onended = () => answer();
  sound.play().then(answer, fail);
}

export const Media: Service = {
  load(answer, _fail, identifier: string, path: string) {
    sounds.set(identifier, new Audio(path));
    answer();
  },
  play: (answer, fail, identifier: string) => play(identifier, answer, fail, false),
  loop: (answer, fail, identifier: string) => play(identifier, answer, fail, true),
  stop(answer, _fail, identifier: string) {
    sounds.get(identifier)?.pause();
    answer();
  },
  unload(answer, _fail, identifier: string) {
    sounds.get(identifier)?.pause();
    sounds.delete(identifier);
    answer();
  },
};
