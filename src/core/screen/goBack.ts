import { goTo } from "#core/screen/goTo";
import { pageNotes } from "#core/screen/pageNotes";

/**
 * One step back in the history, or to the camp if the game was opened at this address: what was there before
 * may be another site. The router counts the game's steps.
 */
export function goBack(): void {
  const { step = 0 } = pageNotes.get();
  if (step > 0) history.back();
  else goTo("camp");
}
