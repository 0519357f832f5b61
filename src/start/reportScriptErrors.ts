import { Client } from "#core/Client";
import { showFault } from "#core/screen/showFault";
import { type ServerRequest, sendRequest } from "#core/server/ServerRequest";
import { globals } from "#globals";
import { isModuleMissing } from "#utils/isModuleMissing";

/**
 * Reports errors that nothing caught: in the phone's log and, where the build asks for it, to the game
 * server.
 */
export function reportScriptErrors(): void {
  // Errors of promises are reported like all others. If only a module is missing, the player is told why the
  // tap had no effect.
  window.addEventListener("unhandledrejection", event => {
    event.preventDefault();
    if (isModuleMissing(event.reason)) showFault(event.reason);
    // No fault: during a call an iPhone refuses all sound.
    else if (event.reason?.message !== "Failed to start the audio device")
      reportError(event.reason);
  });
  window.addEventListener("error", ({ message, filename, lineno, error }) => {
    // No fault: without an error, cards have only found their columns in two steps.
    if (!error) return;
    const text = JSON.stringify(message);
    if (Client.isNative()) for (const line of [text, filename, lineno]) console.error(line);
    if (!globals.logErrors) return;
    sendRequest(`${globals.callbackurl}api/action/logclienterror`, {
      data: { error: text, resource: filename, line: lineno },
      success: (_reply, _statusText, request) => logStatus(request),
      error: logStatus,
    });
  });
}

const logStatus = ({ status, statusText }: ServerRequest): void =>
  console.log(`Client error log status: ${status} (${statusText})`);
