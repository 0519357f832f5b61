/*
 * Adapts the page to the phone in one call: it listens for the back button, sets up the keyboard
 * and, on Android only, fixes the text zoom.
 */
import { Client } from "#core/Client";
import { Accessibility } from "#plugins/Accessibility";
import { AppControl } from "#plugins/AppControl";
import { Keyboard } from "#plugins/Keyboard";
import { leaveTop } from "#ui/onTop";
import { isCampPage } from "#utils/isCampPage";

const TEXT_ZOOM = 100;

/** Adapts the page to the phone's own buttons, keyboard and text size. */
export function preparePhone(): void {
  document.addEventListener("backbutton", event => {
    // The order matters: the app exits only on the camp page, and only when leaveTop had nothing
    // to handle.
    if (leaveTop()) event.preventDefault();
    else if (isCampPage()) {
      event.preventDefault();
      AppControl.exit();
    } else history.back();
  });
  Keyboard.shrinkView(true);
  Keyboard.hideFormAccessoryBar(true);
  if (Client.isAndroid()) {
    Accessibility.usePreferredTextZoom(false);
    Accessibility.setTextZoom(TEXT_ZOOM);
  }
}
