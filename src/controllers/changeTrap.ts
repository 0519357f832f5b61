import { markPlace, openScreen } from "#controllers/openScreen";
import { getHunter } from "#core/getHunter";
import { type Action, runAction } from "#core/runAction";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { Handlers } from "#ui/View";
import { hasArmedTrap, setHasArmedTrap } from "#utils/IntroV2Util";

interface Arming extends Pick<Action, "refusal" | "refused" | "failed"> {
  /** Milliseconds that the trap waits before its parts change. */
  extraDelay?: number;
  /** The tutorial takes note of the first weapon or base. Default true. */
  isLesson?: boolean;
}

/**
 * Called before the trap changes. What it returns then goes to the trap, where what was armed before leaves, what
 * is new drops in, and the numbers count on. Who has gone elsewhere meanwhile stays there.
 */
export function prepareSwaps(): (extraDelay?: number) => void {
  const before = getHunter().getTrap().attributes;
  const isStillHere = markPlace();
  return (extraDelay = 0) => {
    if (!isStillHere()) return;
    openScreen({
      title: "Trap Control",
      back: true,
      address: "trap",
      view: async () => {
        const { TrapControlView } = await import("#views/TrapControlView");
        return new TrapControlView({ model: getHunter(), switching: before, extraDelay });
      },
      options: { scrollerClassNames: ["blueprint"] },
    });
  };
}

/** Arms an item from anywhere in the game, and shows the trap with it. */
export function armItem(
  item: ItemModel,
  { extraDelay, isLesson = true, ...answers }: Arming = {},
): void {
  const showSwaps = prepareSwaps();
  runAction(`action/arm/${item.get("item_id")}`, {
    message: "Arming...",
    refusal: "Could not arm component",
    ...answers,
    success: () => {
      if (isLesson && (item.isWeapon() || item.isBase()) && !hasArmedTrap()) setHasArmedTrap(true);
      showSwaps(extraDelay);
    },
  });
}

export function disarmItem(item: ItemModel): void {
  const showSwaps = prepareSwaps();
  runAction(`action/disarm/${item.get("item_id")}`, {
    message: "Disarming...",
    refusal: "Couldn't disarm component",
    success: () => showSwaps(),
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
