import { ClosedRegionController } from "#controllers/ClosedRegionController";
import { Client } from "#core/Client";
import { HelpShiftManager } from "#core/HelpShiftManager";

export const HelpController = {
  /** The support desk belongs to the phone app. */
  showHelp(): void {
    if (Client.isNative()) HelpShiftManager.showFAQs();
    else ClosedRegionController.showClosedRegion();
  },
};
