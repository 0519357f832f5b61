import { Client } from "#core/Client";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import type { FavouriteTrapSetup } from "#models/UserRecord";
import { readJSON } from "#utils/StoredJSON";

/** The trap setups that the player has saved. The server keeps them. */
export const FavouriteTrapSetups = {
  /** Older versions kept the setups on the device. Sends them to the server, then deletes them here. */
  removeLocalStorage(): void {
    const key = `${Session.getUser()?.get("sn_user_id")}:FavouriteTrapSetupUtil::data`;
    const { setups } = readJSON<{ setups?: (Partial<FavouriteTrapSetup> | null)[] }>(key, {});
    const saved = [...(setups ?? []).entries()].filter(
      ([, setup]) => setup && Object.keys(setup).length > 0,
    );
    let remaining = saved.length;
    for (const [slot, setup] of saved) {
      const { weapon_id, base_id, trinket_id, skin_id, bait_id, name } = setup ?? {};
      const ids = { weapon_id, base_id, trinket_id, skin_id, bait_id };
      RESTClient.post("action/trapfavourite/", {
        data: { action: "set", slot, ...ids, name, is_current_favourite: false },
        success: () => {
          remaining -= 1;
          if (remaining === 0) Client.localStorage.removeItem(key);
        },
        // What failed is tried again at the next start.
        error: () => {},
      });
    }
  },
};
