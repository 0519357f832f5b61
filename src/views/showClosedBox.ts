import { showBox } from "#core/showBox";
import { closedGate } from "#templates/views/ClosedRegionView";

/** Stands in for every popup that the game does not have yet. */
export const showClosedBox = (): void => showBox(undefined, closedGate);
