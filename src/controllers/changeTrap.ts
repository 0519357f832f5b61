import { markPlace, openScreen } from "#controllers/openScreen";
import { getHunter } from "#core/getHunter";
import { type Action, runAction } from "#core/runAction";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { TrapRecord } from "#models/UserRecord";
import type { Handlers } from "#ui/View";
import { hasArmedTrap, setHasArmedTrap } from "#utils/IntroV2Util";

interface Arming extends Pick<Action, "refusal" | "refused" | "failed"> {
  /** Milliseconds that the trap waits before its parts change. */
  extraDelay?: number;
  /** The tutorial takes note of the first weapon or base. Default true. */
  isLesson?: boolean;
}

/**
 * Goes to the trap, where what was armed before leaves, what is new drops in, and the numbers count
 * on. `before` is the trap as it was: `getTrap().attributes`, taken before the change.
 */
export function showSwaps(before: Partial<TrapRecord>, extraDelay = 0): Promise<void> {
  return openScreen({
    title: "Trap Control",
    back: true,
    address: "trap",
    view: async () => {
      const { TrapControlView } = await import("#views/TrapControlView");
      return new TrapControlView({ model: getHunter(), switching: before, extraDelay });
    },
    options: { scrollerClassNames: ["blueprint"] },
  });
}

/** Arms an item from anywhere in the game, and shows the trap with it. */
export function armItem(
  item: ItemModel,
  { extraDelay, isLesson = true, ...answers }: Arming = {},
): void {
  const before = getHunter().getTrap().attributes;
  const isStillHere = markPlace();
  runAction(`action/arm/${item.get("item_id")}`, {
    message: "Arming...",
    refusal: "Could not arm component",
    ...answers,
    success: () => {
      if (isLesson && (item.isWeapon() || item.isBase()) && !hasArmedTrap()) setHasArmedTrap(true);
      if (isStillHere()) showSwaps(before, extraDelay);
    },
  });
}

export function disarmItem(item: ItemModel): void {
  const before = getHunter().getTrap().attributes;
  const isStillHere = markPlace();
  runAction(`action/disarm/${item.get("item_id")}`, {
    message: "Disarming...",
    refusal: "Couldn't disarm component",
    success: () => {
      if (isStillHere()) showSwaps(before);
    },
  });
}

/** For the buttons of `#ui/armButton` in a list: `taps = armTaps()`. */
export const armTaps = (arming?: Arming): Handlers => ({
  ".armButton.green": (_tap, { dataset }) => {
    const item = globals.objectFactory.getItem(dataset.itemid);
    if (item) armItem(item, arming);
  },
  ".armButton.red": (_tap, { dataset }) => {
    const item = globals.objectFactory.getItem(dataset.itemid);
    if (item) disarmItem(item);
  },
});
