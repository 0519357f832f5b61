/*
 * Draws the main settings page from one Panel object: links to the settings pages, buttons for
 * purchases, logins and logout, and a footer with the legal links. Flags in the panel decide which
 * optional buttons appear, so the template doesn't ask for the player's state itself. Buttons
 * without an address carry a class name instead, by which the taps of SettingsView find them; the
 * two must change together.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, type Packed, type Tint } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import { outsideLink } from "#ui/outsideLink";
import scroll from "~icons/bone/scroll-quill";
import bell from "~icons/gold/ringing-bell";
import gears from "~icons/iron/gears";
import lyre from "~icons/wood/lyre";
import "./SettingsView.css";

/**
 * The rows appear in this order. Another page of settings needs one more tuple, with its drawing
 * and tint.
 */
const ROWS: readonly [href: string, text: string, drawing: Packed, tint: Tint][] = [
  ["#/settings/personalinfo", "Account Information", scroll, "berry"],
  ["#/settings/sounds", "Sounds", lyre, "moss"],
  ["#/settings/game", "Game Settings", gears, "steel"],
  ["#/settings/notifications", "Notifications", bell, "sky"],
];

interface Panel {
  hasPendingPurchases: boolean;
  /**
   * Each button is the live element of a child view, so drawing the panel again places the same
   * element instead of making a new one.
   */
  logins: { button: HTMLElement; isConnected: boolean }[];
  canSwitchServers: boolean;
  canDeleteUser: boolean;
  version: string;
}

export const settingsPanel = (panel: Panel): TemplateResult => html`
  <nav class="card" aria-label="Settings">
    ${ROWS.map(([href, text, drawing, tint]) => linkRow({ href, text, image: drawnTile(drawing, tint) }))}
  </nav>
  ${
    panel.hasPendingPurchases
      ? aquaButton({
          text: "Pending Purchases",
          class_name: "gold medium fluid",
          href: "#/settings/pendingtransactions",
        })
      : nothing
  }
  <section class="logins">
    ${panel.logins.map(
      ({ button, isConnected }) => html`<div class="login">
        ${button}
        ${isConnected ? html`<button type="button" class="infoButton helpButton" aria-label="About this login"></button>` : nothing}
      </div>`,
    )}
  </section>
  ${aquaButton({ text: "Logout", class_name: "logoutButton blue medium fluid" })}
  ${
    panel.canSwitchServers
      ? aquaButton({ text: "Switch servers", class_name: "switchServersButton red medium fluid" })
      : nothing
  }
  <footer>
    <p>Zanderfell v${panel.version} | <button type="button" class="creditsButton">Credits</button></p>
    <p>${terms}</p>
  </footer>
  ${
    panel.canDeleteUser
      ? aquaButton({
          text: html`<small>[DEV_MODE]</small> Delete user`,
          class_name: "deleteUserButton red medium fluid",
        })
      : nothing
  }`;

/**
 * Evaluated once, as the module loads, so globals must hold both links by then; a later change
 * would not show. The separator needs both links, so that it never stands beside a single one.
 */
const terms = [
  outsideLink(globals.privacyPolicyLink, "Privacy Policy"),
  globals.privacyPolicyLink && globals.termsOfServiceLink ? " | " : nothing,
  outsideLink(globals.termsOfServiceLink, "Terms of Service"),
];

export const credits = html`
  <p>Drawings from ${outsideLink("https://game-icons.net", "Game-icons.net")} by Lorc, Delapouite and
    others, ${outsideLink("https://creativecommons.org/licenses/by/3.0/", "CC BY 3.0")}, coloured and
    cut for this game.</p>
  <p>Lettering in Alegreya and Alegreya Sans by Juan Pablo del Peral, Huerta Tipográfica,
    ${outsideLink("https://openfontlicense.org", "Open Font License")}.</p>`;
