import { html } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import { drawing } from "#ui/art";
import pine from "~icons/game-icons/pine-tree?raw";
import windmill from "~icons/game-icons/windmill?raw";
import "./IntroSequenceView.css";

/** Along the nearer hill. */
const PINES: readonly (readonly [left: number, bottom: number, size: number])[] = [
  [-7, 40, 9],
  [8, 41, 6],
  [70, 36, 5],
  [79, 34, 7.5],
  [90, 32, 10],
];

export const titleScreen = (splash: string) => html`
  <div class="titleScreen splash ${splash}">
    <h1 class="logo">Zanderfell</h1>
    <div class="titleScenery" aria-hidden="true">
      <i class="windmill">${drawing(windmill)}</i>
      ${PINES.map(
        ([left, bottom, size]) =>
          html`<i style="left: ${left}%; bottom: ${bottom}%; width: ${size}rem">${drawing(pine)}</i>`,
      )}
    </div>
    <div class="titleButtons">
      ${aquaButton({
        text: "New Game",
        href: "#/intro/login",
        class_name: "newGameButton gold large fluid centered",
      })}
      ${aquaButton({
        text: "Login",
        href: "#/login",
        class_name: "continueGameButton gold medium fluid centered",
      })}
    </div>
  </div>`;
