import { html, nothing, render } from "lit-html";
import { growth, landmark } from "#ui/land";
import "./surroundings.css";

/** Shows what stands in the land of a place, at both sides of the page. Without a place there is nothing. */
export function showSurroundings(place?: string): void {
  const sides = document.querySelector<HTMLElement>(".surroundings");
  if (!sides) return;
  const things = place === undefined ? [] : [landmark(place), ...Array(3).fill(growth(place))];
  render(things.length > 0 ? html`${things}` : nothing, sides);
}
