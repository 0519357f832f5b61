import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import type { Network } from "#views/social/ConnectButtonView";
import check from "~icons/game-icons/check-mark";
import "./ConnectButtonView.css";

export const connectButton = (
  { name, colour }: Pick<Network, "name" | "colour">,
  /** "grey": a tap tells why it can't be connected. */
  state: "connected" | "grey" | "open",
): TemplateResult =>
  aquaButton({
    text:
      state === "connected"
        ? html`${drawing(check)} Connected With ${name}`
        : `Connect With ${name}`,
    class_name: `oAuthButton medium fluid ${colour} ${state}`,
  });
