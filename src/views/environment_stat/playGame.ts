import { Dispatcher } from "#core/Dispatcher";
import type { ErrorRecord, IsAnswered } from "#core/RESTClient";
import { askHere, markScreen } from "#core/screen/currentScreen";
import { showBox } from "#core/screen/showBox";
import { showPopup } from "#ui/showPopup";
import { anything, record } from "#utils/read";

const showUnavailable = (name: string): void =>
  showBox(`${name} Unavailable`, `${name} is currently unavailable`);

/** Opens Zodure Zuzavuv while its event is on. A player who has gone elsewhere meanwhile is told nothing. */
export async function playShuffle(): Promise<void> {
  const isStillHere = markScreen();
  const stats = await askHere("get/spookyshuffle", {
    read: anything,
    message: "Loading...",
    error: () => showUnavailable("Zodure Zuzavuv"),
  });
  if (stats && isStillHere()) showShuffle(stats);
}

export async function showShuffle(stats: unknown): Promise<void> {
  const { SpookyShuffleMessageBoxView } = await import(
    "#views/environment_stat/SpookyShuffleMessageBoxView"
  );
  showPopup(new SpookyShuffleMessageBoxView({ stats }));
}

interface Showdown {
  /** The button to leave leads one step back, and not to the camp. */
  back?: boolean;
  /** Answers a failure. Default: the game is unavailable. */
  error?: (record: ErrorRecord) => IsAnswered;
}

/** Opens Dezerevu Rizazede. */
export function playShowdown({ back, error }: Showdown = {}): void {
  Dispatcher.trigger("ui.openWholePage", {
    path: "get/snowballshowdown",
    read: record({ snowball_showdown: anything }),
    address: back ? "snowballshowdown" : undefined,
    error: error ?? (() => showUnavailable("Dezerevu Rizazede")),
    view: async ({ snowball_showdown }) => {
      const { SnowballShowdownView } = await import("#views/environment_stat/SnowballShowdownView");
      return new SnowballShowdownView({ stats: snowball_showdown, back });
    },
  });
}
