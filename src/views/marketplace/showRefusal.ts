import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { showReason } from "#core/screen/showBox";

/**
 * Shows the server's own words, also when the market has closed meanwhile. Returns false for any other
 * failure, which the global handling then answers.
 */
export function showRefusal(record: ErrorRecord): boolean {
  if (!RESTClient.isActionFailure(record) && !RESTClient.isFeatureUnavailable(record)) return false;
  showReason("Hmm.", record.message);
  return true;
}
