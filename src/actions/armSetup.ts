import { arm, disarmSlots } from "#actions/arm";
import { prepareSwaps } from "#actions/armAndShow";
import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import { Session } from "#core/Session";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import { boxFor } from "#core/server/runAction";
import { globals } from "#globals";
import { missingRank } from "#models/missingTitle";
import type { TrapSlot } from "#models/TrapModel";

/** Parts that a trap always has: a setup that names none leaves the armed one in place. */
const FIXED: TrapSlot[] = ["weapon", "base"];
const LOOSE: TrapSlot[] = ["bait", "trinket", "skin"];

const FAILED = "Failed to arm Trap Setup";
const BOX = { buttonClassName: "confirmButton green medium fluid", showCloseButton: true };

/** Arms all that a saved setup names and takes off the rest, then shows the trap. */
export function armSetup(slot: number): void {
  const hunter = Session.getUser();
  const setup = FavouriteTrapSetups.get(slot);
  if (!hunter || !setup) return;
  const ids = [...FIXED, ...LOOSE].flatMap(part => setup[`${part}_id`] || []);
  const emptied = LOOSE.filter(part => !setup[`${part}_id`]);
  const showSwaps = prepareSwaps();
  const endLoader = showLoader("Arming...");

  // Drops the step if another hunter plays by the time of the reply.
  const goOn = (step: () => void) => () => {
    if (Session.getUser() === hunter) step();
    else endLoader();
  };
  const fill = () =>
    arm(ids, {
      message: undefined,
      success: goOn(disarm),
      refused: reason => {
        endLoader();
        const items = ids.flatMap(id => globals.objectFactory.getItem(id) ?? []);
        if (items.some(item => missingRank(hunter, item))) showReason(FAILED, reason, BOX);
        else showBox(FAILED, "You do not own one or more components", BOX);
      },
      failed: (record, request) => {
        endLoader();
        return boxFor(FAILED, BOX)(record, request);
      },
    });
  const disarm = () =>
    emptied.length > 0
      ? disarmSlots(emptied, {
          success: goOn(mark),
          failed: goOn(mark),
        })
      : mark();
  const mark = () =>
    FavouriteTrapSetups.setCurrentFavourite(slot, {
      success: () => showSwaps(),
      ended: endLoader,
    });

  if (ids.length > 0) fill();
  else disarm();
}
