import { quietMoment } from "#utils/quietMoment";

/** The mill on its hill is much to draw: it comes when the first requests are out. */
export async function showMill(root: Element): Promise<void> {
  await quietMoment();
  for (const name of ["title", "sails"])
    root.querySelector(`.landscape .${name}`)?.setAttribute("src", `${name}.svg`);
}
