import { runAction } from "#core/runAction";
import { showBox } from "#core/showBox";
import { showClosedBox } from "#views/showClosedBox";

/** Opens a game of its own, while its event is on. */
export const playGame = (path: string, name: string): Promise<boolean> =>
  runAction(path, {
    message: "Loading...",
    success: showClosedBox,
    failed: () => showBox(`${name} Unavailable`, `${name} is currently unavailable`),
  });
