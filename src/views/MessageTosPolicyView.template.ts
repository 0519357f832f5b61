/*
 * Draws the question whether the player agrees to the terms, with links to both texts and a
 * button.
 */
import { html } from "lit-html";
import { globals } from "#globals";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { outsideLink } from "#ui/outsideLink";
import seal from "~icons/cloth/wax-seal";
import "./MessageTosPolicyView.css";

/**
 * A constant, not a function: the links are read from `globals` when the module loads, so they
 * must be set by then.
 */
export const tosPolicy = html`
  <span class="seal">${drawing(seal)}</span>
  <p>To continue playing, you need to confirm that you agree to our Terms of Service and have read
    our Privacy Policy.</p>
  ${outsideLink(globals.termsOfServiceLink, "Terms of Service")}
  ${outsideLink(globals.privacyPolicyLink, "Privacy Policy")}
  ${aquaButton({ text: "Accept", class_name: "medium acceptButton gold fluid" })}`;
