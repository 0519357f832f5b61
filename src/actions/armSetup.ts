import { arm, disarmSlots } from "#actions/arm";
import { prepareSwaps } from "#actions/armAndShow";
import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import type { ErrorRecord } from "#core/RESTClient";
import { Session } from "#core/Session";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import { globals } from "#globals";
import { missingRank } from "#models/missingTitle";
import type { TrapSlot } from "#models/TrapModel";

/** Parts that a trap always has: a setup that names none leaves the armed one in place. */
const FIXED: TrapSlot[] = ["weapon", "base"];
const LOOSE: TrapSlot[] = ["bait", "trinket", "skin"];

const FAILED = "Failed to arm Trap Setup";
const BOX = { buttonClassName: "confirmButton green medium fluid", showCloseButton: true };

/** Arms all that a saved setup names and takes off the rest, then shows the trap. */
export async function armSetup(slot: number): Promise<void> {
  const hunter = Session.getUser();
  const setup = FavouriteTrapSetups.get(slot);
  if (!hunter || !setup) return;
  const ids = [...FIXED, ...LOOSE].flatMap(part => setup[`${part}_id`] || []);
  const emptied = LOOSE.filter(part => !setup[`${part}_id`]);
  const showSwaps = prepareSwaps();
  const endLoader = showLoader("Arming...");
  // Another hunter may play by the time of a reply.
  const isStillPlaying = () => Session.getUser() === hunter;

  const showRefusal = (reason: string) => {
    endLoader();
    const items = ids.flatMap(id => globals.objectFactory.getItem(id) ?? []);
    if (items.some(item => missingRank(hunter, item))) showReason(FAILED, reason, BOX);
    else showBox(FAILED, "You do not own one or more components", BOX);
  };
  const showFailure = (record: ErrorRecord) => {
    endLoader();
    showReason(FAILED, record.message, BOX);
  };

  const isArmed =
    ids.length === 0 ||
    (await arm(ids, { message: undefined, refused: showRefusal, failed: showFailure }));
  if (isArmed && emptied.length > 0 && isStillPlaying())
    await disarmSlots(emptied, { failed: () => {} });
  if (isArmed && isStillPlaying()) {
    // The trap is armed, whether the server has marked the setup or not.
    await FavouriteTrapSetups.setCurrentFavourite(slot, { isQuiet: true });
    showSwaps();
  }
  endLoader();
}
