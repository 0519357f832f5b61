import { Client } from "#core/Client";
import { playerKey } from "#core/player/playerKey";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import type { Fields } from "#core/server/form";
import { type Action, runAction } from "#core/server/runAction";
import { readJSON, storeJSON } from "#core/storedJSON";
import { globals } from "#globals";
import { type FavouriteTrapSetup, readTrapFavourites } from "#models/TrapFavourites";
import type { TrapModel, TrapSlot } from "#models/TrapModel";
import { isEqual } from "#utils/ObjectUtil";

interface Options extends Pick<Action, "message" | "success" | "ended" | "isOnTop"> {
  /** A failure isn't told. */
  isQuiet?: boolean;
}

const PATH = "action/trapfavourite/";

/** The trap setups that the player has saved, in slots that count from 0. The server keeps them. */
export const FavouriteTrapSetups = {
  /** Undefined for an empty slot. */
  get(slot: number | string): FavouriteTrapSetup | undefined {
    return saved()?.favourite_traps[slot];
  },

  /** The slot of the setup that is armed. */
  getCurrentFavourite: (): number | undefined => saved()?.current_favourite,

  getMaxSetups: (): number => saved()?.max_trap_favourite_slots ?? 0,

  findFreeSlot(): number | undefined {
    const slots = Array.from({ length: FavouriteTrapSetups.getMaxSetups() }, (_, slot) => slot);
    return slots.find(slot => !FavouriteTrapSetups.get(slot));
  },

  /** Saves what is armed now. */
  add(slot: number, trap: TrapModel, name: string, options?: Options): Promise<boolean> {
    const idOf = (part: TrapSlot) => trap.getPart(part)?.get("item_id") ?? null;
    const setup = {
      weapon_id: idOf("weapon"),
      base_id: idOf("base"),
      trinket_id: idOf("trinket"),
      skin_id: idOf("skin"),
      bait_id: idOf("bait"),
      name: name || `Trap Setup ${slot + 1}`,
    };
    return change({ action: "set", slot, ...setup, is_current_favourite: true }, options);
  },

  setSetupName: (slot: number, name: string, options?: Options): Promise<boolean> =>
    update(slot, { name }, options),

  /** A new weapon takes off a skin that was made for another one. */
  updateSetupItem(slot: number, part: TrapSlot, itemId: number, options?: Options): void {
    const setup = { ...FavouriteTrapSetups.get(slot), [`${part}_id`]: itemId };
    const skin = globals.objectFactory.getItem(setup.skin_id);
    const weapon = part === "weapon" && globals.objectFactory.getItem(itemId);
    const isMisfit = skin && weapon && skin.get("component_type") !== weapon.get("type");
    update(slot, isMisfit ? { ...setup, skin_id: undefined } : setup, options);
  },

  setCurrentFavourite: (slot: number, options?: Options): Promise<boolean> =>
    change({ action: "current_favourite", slot }, options),

  deleteTrap: (slot: number, options?: Options): Promise<boolean> =>
    change({ action: "delete", slot }, options),

  /**
   * Older versions kept the setups on the device. Sends them to the server. Each leaves the device when the server has
   * taken or refused it: sent again, it would undo what the player has changed since.
   */
  removeLocalStorage(): void {
    const key = playerKey("FavouriteTrapSetupUtil::data");
    const old = readJSON<{ setups?: (Partial<FavouriteTrapSetup> | null)[] }>(key, {});
    const setups = old.setups ?? [];
    const filled = [...setups.entries()].filter(
      ([, setup]) => setup && Object.keys(setup).length > 0,
    );
    let remaining = filled.length;
    const leaveDevice = (slot: number) => {
      setups[slot] = null;
      remaining -= 1;
      if (remaining === 0) Client.localStorage.removeItem(key);
      else storeJSON(key, { setups });
    };
    for (const [slot, setup] of filled) {
      const { weapon_id, base_id, trinket_id, skin_id, bait_id, name } = setup ?? {};
      const ids = { weapon_id, base_id, trinket_id, skin_id, bait_id };
      RESTClient.post(PATH, {
        data: { action: "set", slot, ...ids, name, is_current_favourite: false },
        success: () => leaveDevice(slot),
        // Any other failure says nothing about the setup, which is sent again at the next start.
        error: ({ code }) => {
          const { ERROR_CODE_INVALID_IDENTIFIER, ERROR_CODE_ACTION_FAILURE } = RESTClient;
          if (code >= ERROR_CODE_INVALID_IDENTIFIER && code <= ERROR_CODE_ACTION_FAILURE)
            leaveDevice(slot);
        },
      });
    }
  },
};

const saved = () => Session.getUser()?.read("trap_favourite", readTrapFavourites);

async function update(
  slot: number,
  values: Partial<FavouriteTrapSetup>,
  options?: Options,
): Promise<boolean> {
  const setup = FavouriteTrapSetups.get(slot);
  return (
    setup !== undefined &&
    change({ action: "set", slot, ...setup, ...values, is_current_favourite: false }, options)
  );
}

let latest = Promise.resolve(true);

/** Changes wait for one another: none is lost, and the last reply is the newest. */
function change(
  data: Fields,
  { message, success, ended, isOnTop, isQuiet }: Options = {},
): Promise<boolean> {
  const endLoader = message ? showLoader(message, { isOnTop }) : undefined;
  const hunter = Session.getUser();
  const end = () => {
    endLoader?.();
    ended?.();
  };
  latest = latest.then(() => {
    // Another player has logged in, and has setups of their own.
    if (Session.getUser() !== hunter) {
      end();
      return false;
    }
    const before = saved();
    return runAction(PATH, {
      data,
      isOnTop,
      success,
      proof: () => !isEqual(saved(), before),
      refused: reason => {
        if (!isQuiet) showReason("Not saved", reason, { isOnTop });
      },
      failed: () => {
        const message = "Your favourite setups could not be changed. Please try again.";
        if (!isQuiet) showBox("Not saved", message, { isOnTop });
      },
      ended: end,
    });
  });
  return latest;
}
