import { goTo } from "#core/screen/goTo";

/** One step back in the history. A page that was opened at its address has none. */
export function goBack(): void {
  if (history.length > 1) history.back();
  else goTo("camp");
}
