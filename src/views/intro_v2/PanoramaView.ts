import { goTo } from "#core/screen/goTo";
import { panorama } from "#templates/views/intro_v2/PanoramaView";
import { layOnTop } from "#ui/onTop";
import { View } from "#ui/View";
import { play, setAmbientMusic, stop } from "#utils/SoundUtil";
import {
  BASS_HIT,
  JOIN_THE_HUNT,
  METAL_DRUM,
  SEQUENCE,
  SEQUENCE_END_LOOP,
} from "#vars/AudioIdentifiers";

/** Milliseconds of the steps, from the start. The pan takes as long as its css says. */
const START = 750;
const POSTER = START + 15_800;
const SLAM = POSTER + 3200;
const MUSIC_END = 20_100;
const FADE = 800;

/** A walk through the valley, up to the poster that looks for hunters. */
export class PanoramaView extends View {
  protected override taps = {
    ".joinHuntButton, .skipButton": (_: HTMLElement, event: Event) => this.joinTheHunt(event),
  };
  private readonly phases = new Set<string>();
  private endSequence = () => {};
  private readonly isGone = layOnTop(() => this.close());

  constructor() {
    super("panoramaView");
  }

  protected override content() {
    return panorama([...this.phases].join(" "));
  }

  protected override onDOM(): void {
    setAmbientMusic(null);
    play(SEQUENCE);
    this.endSequence = this.later(MUSIC_END, () => setAmbientMusic(SEQUENCE_END_LOOP));
    // Players who want less motion see the last picture at once.
    const isStill = matchMedia("(prefers-reduced-motion: reduce)").matches;
    const at = (moment: number, run: () => void) => this.later(isStill ? 0 : moment, run);
    at(START, () => this.enter("panning"));
    at(POSTER, () => this.enter("showPoster"));
    at(SLAM, () => this.enter("slamIn"));
    at(SLAM + 400, () => play(METAL_DRUM));
  }

  protected override onClose(): void {
    this.isGone();
    stop(SEQUENCE);
  }

  private joinTheHunt(event: Event): void {
    event.preventDefault();
    if (this.phases.has("leaving")) return;
    this.endSequence();
    stop(SEQUENCE);
    play(BASS_HIT);
    setAmbientMusic(JOIN_THE_HUNT);
    this.enter("leaving");
    // What follows loads meanwhile.
    import("#views/intro_v2/IntroLoginView").catch(() => {});
    this.later(FADE, () => goTo("intro/login"));
  }

  private enter(phase: string): void {
    this.phases.add(phase);
    this.render();
  }
}
