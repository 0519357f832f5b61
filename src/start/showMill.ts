import { globals } from "#globals";
import { quietMoment } from "#utils/quietMoment";

/** Milliseconds. Most players are in their camp by then. */
const PATIENCE = 1000;

/**
 * The mill on its hill is much to draw. It comes when the page has nothing else to do: for somebody who has yet to
 * log in, and for whoever has to wait. In the game it is hidden, and doesn't load.
 */
export async function showMill(root: Element): Promise<void> {
  if (globals.loginToken) await new Promise(resolve => setTimeout(resolve, PATIENCE));
  await quietMoment();
  for (const name of ["title", "sails"])
    root.querySelector(`.landscape .${name}`)?.setAttribute("src", `${name}.svg`);
}
