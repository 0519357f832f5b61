import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { showReason } from "#core/screen/showBox";

/** The server's own words, also when the market has closed meanwhile. False: another failure, for the global handling. */
export function showRefusal(record: ErrorRecord): boolean {
  if (!RESTClient.isActionFailure(record) && !RESTClient.isFeatureUnavailable(record)) return false;
  showReason("Hmm.", record.message);
  return true;
}
