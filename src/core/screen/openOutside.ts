/** Opens a page outside the game, which gets no access to the game's own. */
export const openOutside = (address: string): void => {
  window.open(address, "_blank", "noopener");
};
