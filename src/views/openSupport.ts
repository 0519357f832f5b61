import { Client } from "#core/Client";
import { showClosedBox } from "#views/showClosedBox";

/** The support desk belongs to the phone app. */
export const openSupport = (open: () => void): void =>
  Client.isNative() ? open() : showClosedBox();
