import { actOnMap } from "#actions/treasureMap";

/** Makes a hunter one of the player's favourites on all maps, or no longer. */
export function markHunter(
  hunter: { user_id: number; is_favourite: boolean },
  restriction: string,
  redraw: () => void,
): void {
  const isOn = hunter.is_favourite;
  actOnMap(
    isOn ? "unfavourite_user" : "favourite_user",
    { user_id: hunter.user_id },
    {
      message: "Toggling Favourite...",
      refusal: "Oops",
      restriction,
      success: () => {
        hunter.is_favourite = !isOn;
        redraw();
      },
    },
  );
}
