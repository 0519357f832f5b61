import { goTo } from "#core/screen/goTo";

/** One step back in the history, or to the camp if the page was opened at this address. */
export function goBack(): void {
  if (history.length > 1) history.back();
  else goTo("camp");
}
