import { prepareSwaps } from "#controllers/changeTrap";
import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import { boxFor, runAction } from "#core/runAction";
import { Session } from "#core/Session";
import { showBox } from "#core/showBox";
import { showLoader } from "#core/showLoader";
import { globals } from "#globals";
import { missingRank } from "#models/missingTitle";
import type { TrapSlot } from "#models/TrapModel";
import { markup } from "#ui/markup";

/** A trap never goes without these: a setup that names none leaves the armed one in place. */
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

  // By the time of a reply, another hunter may play.
  const goOn = (step: () => void) => () => {
    if (Session.getUser() === hunter) step();
    else endLoader();
  };
  const arm = () =>
    runAction(`action/arm/${ids}`, {
      success: goOn(disarm),
      refused: reason => {
        endLoader();
        const items = ids.flatMap(id => globals.objectFactory.getItem(id) ?? []);
        const message = items.some(item => missingRank(hunter, item))
          ? markup(reason)
          : "You do not own one or more components";
        showBox(FAILED, message, BOX);
      },
      failed: record => {
        endLoader();
        return boxFor(FAILED, BOX)(record);
      },
    });
  const disarm = () =>
    emptied.length > 0
      ? runAction(`action/disarmclassification/${emptied}`, {
          success: goOn(mark),
          failed: goOn(mark),
        })
      : mark();
  const mark = () =>
    FavouriteTrapSetups.setCurrentFavourite(slot, {
      success: () => showSwaps(),
      ended: endLoader,
    });

  if (ids.length > 0) arm();
  else disarm();
}
