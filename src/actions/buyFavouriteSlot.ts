import { runOrFindOut } from "#actions/findOut";
import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";

/** Buys room for one more saved trap setup, for King's Credits. */
export function buyFavouriteSlot(): Promise<boolean> {
  const before = FavouriteTrapSetups.getMaxSetups();
  return runOrFindOut(
    "action/trapfavourite/",
    { data: { action: "buy" }, message: "Buying...", refusal: "Oops!" },
    { what: "your slot", done: "was bought" },
    () => FavouriteTrapSetups.getMaxSetups() > before,
  );
}
