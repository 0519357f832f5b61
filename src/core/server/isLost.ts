import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { GATEWAY_STATUSES, type ServerRequest } from "#core/server/ServerRequest";

/** Whether no answer came, or none that can be read: the server may have done what it was asked for. */
export const isLost = (record: ErrorRecord, request?: ServerRequest): boolean =>
  record.code === RESTClient.ERROR_CODE_MISC && request?.status !== 403 && !isRefused(request);

/** The server has turned the request down in words of its own, even if it has no code for the reason. */
const isRefused = (request?: ServerRequest): boolean =>
  Math.floor((request?.status ?? 0) / 100) === 4 &&
  RESTClient.parseResponseText(request).error !== undefined;

/** Whether a gateway has answered in place of the server. */
export const isFromGateway = (request?: ServerRequest): boolean =>
  GATEWAY_STATUSES.includes(request?.status ?? 0);
