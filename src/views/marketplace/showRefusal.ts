import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { showBox } from "#core/showBox";
import { markup } from "#utils/markup";

/** The server's own words, also when the market has closed meanwhile. False: another failure, for the global handling. */
export function showRefusal(record: ErrorRecord): boolean {
  if (!RESTClient.isActionFailure(record) && !RESTClient.isFeatureUnavailable(record)) return false;
  showBox("Hmm.", markup(record.message));
  return true;
}
