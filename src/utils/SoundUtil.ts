import type { Howl } from "howler";
import { Client } from "#core/Client";
import { UserSettings } from "#core/UserSettings";
import { Media } from "#plugins/Media";
import { HORN_GROUP, HUNTING_GROUP, NAVIGATION_GROUP } from "#vars/AudioGroupIdentifiers";

type Callback = () => void;
const nothing: Callback = () => {};

interface Sound {
  path: string;
  isMusic: boolean;
  /** Set only on a web page, as soon as the sound is needed. */
  howl?: Howl;
}

/** The loaded sounds by identifier. */
const audioObjs = new Map<string, Sound>();
/** The background music. */
let ambientAudio: string | null = null;
/** The library that plays the sounds of a web page. It loads with the first sound, not at the start. */
let howler: Promise<typeof import("howler") | undefined> | undefined;

UserSettings.on("change:isSoundsEnabled", isEnabled => {
  if (!isEnabled) for (const identifier of audioObjs.keys()) stop(identifier);
});
UserSettings.on("change:isMusicEnabled", isEnabled => {
  if (!isEnabled) for (const [identifier, { isMusic }] of audioObjs) if (isMusic) stop(identifier);
});

/** Loads a sound. On a web page a sound may play before it is loaded, so the callbacks never run there. */
export function preloadFX(
  identifier: string,
  path: string,
  onLoaded = nothing,
  onFailed = nothing,
) {
  load(identifier, { path, isMusic: false }, onLoaded, onFailed);
  if (howler) whenIdle(() => withHowl(identifier, nothing));
}

/**
 * Prepares a sound ahead of the tap that plays it: on a web page the first sound takes too long to get ready.
 */
export function warmUp(identifier: string): void {
  if (!Media.isPresent && isAudible(identifier)) whenIdle(() => withHowl(identifier, nothing));
}

export function preloadAmbientMusic(
  identifier: string,
  path: string,
  onLoaded = nothing,
  onFailed = nothing,
) {
  load(identifier, { path, isMusic: true }, onLoaded, onFailed);
}

let numPlayed = 0;

/** The number of sounds that have been asked for. */
export const countPlayed = (): number => numPlayed;

/**
 * Plays a sound once, unless the player has switched its kind off. `onPlayed` runs at its start and its end.
 */
export function play(identifier: string, onPlayed = nothing, onFailed = nothing): void {
  numPlayed += 1;
  if (!isAudible(identifier)) return;
  if (Media.isPresent) Media.play(identifier, onPlayed, onFailed);
  // Browsers refuse sound before the first tap; it would then come late, together with the next one.
  else if (navigator.userActivation?.hasBeenActive !== false)
    withHowl(identifier, howl => howl.play());
}

export function loop(identifier: string, onStarted = nothing, onFailed = nothing): void {
  if (!UserSettings.isEnabled("isMusicEnabled")) return;
  if (Media.isPresent) Media.loop(identifier, onStarted, onFailed);
  else withHowl(identifier, howl => howl.loop(true).play());
}

export function stop(identifier: string): void {
  if (Media.isPresent) Media.stop(identifier);
  else howler?.then(() => audioObjs.get(identifier)?.howl?.stop());
}

export function unload(identifier: string): void {
  const howl = audioObjs.get(identifier)?.howl;
  audioObjs.delete(identifier);
  if (Media.isPresent) Media.unload(identifier);
  // A screen's last sound may go on after the screen has closed.
  else if (howl?.playing() && !howl.loop()) howl.once("end", () => howl.unload());
  else howl?.unload();
}

/** Changes the background music, or ends it with null. The same track goes on without a restart. */
export function setAmbientMusic(
  identifier: string | null,
  onStarted = nothing,
  onFailed = nothing,
): void {
  const isAllowed =
    Client.isProduction() &&
    UserSettings.isEnabled("isMusicEnabled") &&
    UserSettings.isEnabled("isSoundsEnabled");
  const track = isAllowed ? identifier : null;
  if (track === ambientAudio) return;
  if (ambientAudio !== null) stop(ambientAudio);
  ambientAudio = track;
  if (track !== null) loop(track, onStarted, onFailed);
}

function isAudible(identifier: string): boolean {
  const mutedBy = [
    ["isHunterHornSoundEnabled", HORN_GROUP],
    ["isHuntingSoundEnabled", HUNTING_GROUP],
    ["isNavigationSoundEnabled", NAVIGATION_GROUP],
  ] as const;
  return (
    UserSettings.isEnabled("isSoundsEnabled") &&
    mutedBy.every(([key, group]) => !group.includes(identifier) || UserSettings.isEnabled(key))
  );
}

/** Preparing many sounds at once would make a running animation stutter. */
const whenIdle = window.requestIdleCallback ?? setTimeout;

function load(identifier: string, sound: Sound, onLoaded: Callback, onFailed: Callback): void {
  if (!audioObjs.has(identifier)) audioObjs.set(identifier, sound);
  if (Media.isPresent) Media.load(identifier, sound.path, onLoaded, onFailed);
}

/** Calls for one sound keep their order, also while the library is still loading. */
async function withHowl(identifier: string, run: (howl: Howl) => void): Promise<void> {
  howler ??= import("howler").catch(() => undefined);
  const library = await howler;
  const sound = audioObjs.get(identifier);
  if (!library || !sound) return;
  sound.howl ??= new library.Howl({ src: sound.path });
  run(sound.howl);
}
