import { Dispatcher } from "#core/Dispatcher";

/** One step back in the history. A page that was opened at its address has none. */
export function goBack(): void {
  if (history.length > 1) history.back();
  else Dispatcher.trigger("route.navigate", "camp", { trigger: true });
}
