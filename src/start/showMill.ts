import { globals } from "#globals";
import { quietMoment } from "#utils/quietMoment";

/** Milliseconds after which most players are in their camp. */
const PATIENCE = 1000;

/**
 * Shows the mill on the title screen's hill. It is much to draw, so it comes when the page has nothing else
 * to do: for somebody who has yet to log in, and for whoever has to wait. In the game it is hidden, and
 * doesn't load.
 */
export async function showMill(root: Element): Promise<void> {
  if (globals.loginToken) await new Promise(resolve => setTimeout(resolve, PATIENCE));
  await quietMoment();
  for (const name of ["title", "sails"])
    root.querySelector(`.landscape .${name}`)?.setAttribute("src", `${name}.svg`);
}
