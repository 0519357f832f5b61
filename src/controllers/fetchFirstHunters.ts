import { Hunters } from "#core/player/Hunters";
import { markScreen } from "#core/screen/currentScreen";
import { showLoader } from "#core/screen/showLoader";

/** The number of hunters that fills a phone's screen. */
export const FIRST_HUNTERS = 10;

/** Fetches the hunters with whom a list opens. */
export async function fetchFirstHunters(
  snuids: string[],
  message: string,
  fields?: string,
): Promise<boolean> {
  if (snuids.length === 0) return true;
  const isStillHere = markScreen();
  const endLoader = showLoader(message);
  const first = snuids.slice(0, FIRST_HUNTERS);
  const hasCome = await Hunters.fetch(first, { fields, error: () => !isStillHere() });
  endLoader();
  return hasCome;
}
