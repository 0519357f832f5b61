import { arm, disarm } from "#actions/arm";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { markScreen } from "#core/screen/currentScreen";
import { openAnew } from "#core/screen/goTo";
import type { Action } from "#core/server/runAction";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { TrapModel } from "#models/TrapModel";
import type { Handlers } from "#ui/View";
import { hasArmedTrap, setHasArmedTrap } from "#utils/IntroV2Util";

interface Arming extends Pick<Action, "refusal" | "refusesAll"> {
  /** Milliseconds that the trap waits before its parts change. */
  extraDelay?: number;
  /** The tutorial takes note of the first weapon or base. Default true. */
  isLesson?: boolean;
}

/** What the trap page shows as a change: the trap as it was before. */
interface Swaps {
  switching: TrapModel["attributes"];
  extraDelay: number;
}

let swaps: Swaps | undefined;

/** The last changes of the trap, for the trap page. They can be taken once. */
export function takeSwaps(): Swaps | undefined {
  const taken = swaps;
  swaps = undefined;
  return taken;
}

/**
 * Remembers the trap before a change. Call what it returns after the change: it leads to the trap, where the
 * old parts leave, the new ones drop in, and the numbers count on. A player who has gone elsewhere meanwhile
 * stays there.
 */
export function prepareSwaps(): (extraDelay?: number) => void {
  const switching = getPlayer().getTrap().attributes;
  const isStillHere = markScreen();
  return (extraDelay = 0) => {
    if (!isStillHere()) return Dispatcher.trigger("ui.stayed");
    swaps = { switching, extraDelay };
    openAnew("trap");
  };
}

/** Arms an item from anywhere in the game, and shows the trap with it. */
export async function armItem(
  item: ItemModel,
  { extraDelay, isLesson = true, ...answers }: Arming = {},
): Promise<void> {
  const showSwaps = prepareSwaps();
  const isDone = await arm(item.get("item_id"), {
    refusal: "Could not arm component",
    ...answers,
  });
  if (!isDone) return;
  if (isLesson && (item.isWeapon() || item.isBase()) && !hasArmedTrap()) setHasArmedTrap(true);
  showSwaps(extraDelay);
}

async function disarmItem(item: ItemModel): Promise<void> {
  const showSwaps = prepareSwaps();
  if (await disarm(item.get("item_id"), { refusal: "Couldn't disarm component" })) showSwaps();
}

/** Taps on the buttons of `#ui/armButton` in a list: `taps = armTaps()`. */
export const armTaps = (arming?: Arming): Handlers => ({
  ".armButton": ({ dataset }) => {
    const item = globals.objectFactory.getItem(dataset.itemid);
    if (!item) return;
    if (dataset.action === "disarm") disarmItem(item);
    else armItem(item, arming);
  },
});
