import { Dispatcher } from "#core/Dispatcher";
import type { ErrorRecord } from "#core/RESTClient";
import { markPlace } from "#core/screen/markPlace";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { showPopup } from "#ui/showPopup";

const tellUnavailable = (name: string): void =>
  showBox(`${name} Unavailable`, `${name} is currently unavailable`);

/** Opens Zodure Zuzavuv while its event is on. A player who has gone elsewhere meanwhile is told nothing. */
export function playShuffle(): Promise<boolean> {
  const isStillHere = markPlace();
  return runAction("get/spookyshuffle", {
    message: "Loading...",
    success: stats => isStillHere() && showShuffle(stats),
    failed: () => {
      if (isStillHere()) tellUnavailable("Zodure Zuzavuv");
    },
  });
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
  error?: (record: ErrorRecord) => unknown;
}

/** Opens Dezerevu Rizazede. */
export function playShowdown({ back, error }: Showdown = {}): void {
  Dispatcher.trigger("ui.openWholePage", {
    path: "get/snowballshowdown",
    address: back ? "snowballshowdown" : undefined,
    error: error ?? (() => tellUnavailable("Dezerevu Rizazede")),
    view: async ({ snowball_showdown }: { snowball_showdown: unknown }) => {
      const { SnowballShowdownView } = await import("#views/environment_stat/SnowballShowdownView");
      return new SnowballShowdownView({ stats: snowball_showdown, back });
    },
  });
}
