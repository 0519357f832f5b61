import { Client } from "#core/Client";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { openOutside } from "#ui/outsideLink";

/**
 * Opens the support desk, which belongs to the phone app. On a web page the desk's own page opens, if it has
 * an address.
 */
export function openSupport(open: () => void): void {
  if (Client.isNative()) open();
  else if (globals.supportPage) openOutside(globals.supportPage);
  else showBox("Help and Support", "The support desk opens in the phone app.");
}
