let typed = "";

const keep = ({ key, target }: KeyboardEvent): void => {
  if (key.length === 1 && !(target as Element).matches("input, textarea")) typed += key;
};

/** Keeps what the player types after a tap on a search bar, until the next screen has its field. */
export function keepTyped(): void {
  takeTyped();
  addEventListener("keydown", keep);
}

export function takeTyped(): string {
  removeEventListener("keydown", keep);
  const taken = typed;
  typed = "";
  return taken;
}
