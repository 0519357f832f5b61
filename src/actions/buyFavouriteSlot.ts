import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import { runAction } from "#core/server/runAction";

/** Buys room for one more saved trap setup, for King's Credits. */
export function buyFavouriteSlot(): Promise<boolean> {
  const before = FavouriteTrapSetups.getMaxSetups();
  return runAction("action/trapfavourite/", {
    data: { action: "buy" },
    message: "Buying...",
    refusal: "Oops!",
    proof: () => FavouriteTrapSetups.getMaxSetups() > before,
  });
}
