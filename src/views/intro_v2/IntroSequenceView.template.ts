/*
 * Draws the title screen and the notice about the server. IntroSequenceView.ts puts the notice
 * under the title where servers can be switched.
 */
import { html } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import "./IntroSequenceView.css";

/**
 * Takes a class name for the splash. New Game is an ordinary link, so it still leads to
 * intro/login when the view doesn't take over the tap, as on an iPad.
 */
export const titleScreen = (splash: string) => html`
  <div class="titleScreen splash ${splash}">
    <h1 class="logo">Zanderfell</h1>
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
    <footer>© Wexholt</footer>
  </div>`;

/** Tells testers on which server they are, and with which account. */
export const serverNotice = (isLive: boolean) => html`
  <p class="messageBar">
    <b>Zanderfell Beta App</b><br>
    You are connected to the ${isLive ? "live game" : html`<span class="red">test game</span>`}.<br>
    You are ${isLive ? "playing on your" : "playing with a"}
    <b class=${isLive ? "" : "red"}>${isLive ? "real account" : "test account"}</b>.
  </p>`;
