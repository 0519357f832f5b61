import { getPlayer } from "#core/player/getPlayer";
import { type Action, runAction } from "#core/server/runAction";
import { globals } from "#globals";

/** An item's id, or its type. */
type Id = string | number;

// Three ways to arm: here, where the player stays on the screen; `armAndShow`, which leads to the trap and
// shows what has changed; `armSetup`, for a whole saved setup.

/** Arms an item, or the several items of a setup. */
export const arm = (ids: Id | readonly Id[], answers?: Action): Promise<boolean> =>
  runAction(`action/arm/${ids}`, {
    message: "Arming...",
    refusal: "Hmm.",
    proof: () => [ids].flat().every(isArmed),
    ...answers,
  });

export const disarm = (id: Id, answers?: Action): Promise<boolean> =>
  runAction(`action/disarm/${id}`, {
    message: "Disarming...",
    refusal: "Hmm.",
    proof: () => !isArmed(id),
    ...answers,
  });

const isArmed = (id: Id): boolean =>
  getPlayer().getTrap().isArmedItem(globals.objectFactory.getItem(id)?.get("item_id"));

/** Empties whole slots of the trap. */
export const disarmSlots = (classifications: readonly string[], answers?: Action) =>
  runAction(`action/disarmclassification/${classifications}`, answers);

/**
 * Taps on the buttons of `#ui/armButton`. `answers`: for a screen that isn't redrawn when the trap changes.
 */
export function armOrDisarm({ dataset }: HTMLElement, event: Event, answers?: Action): void {
  event.preventDefault();
  event.stopPropagation();
  const { itemid, action } = dataset;
  if (itemid) (action === "disarm" ? disarm : arm)(itemid, answers);
}
