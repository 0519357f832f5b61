import { sendRequest } from "#core/ServerRequest";
import { globals } from "#globals";

/** Tells the game server about errors that nothing caught, where the build asks for it. */
export function reportScriptErrors(): void {
  if (!globals.logErrors) return;
  window.addEventListener("error", ({ message, filename, lineno }) => {
    sendRequest(`${globals.callbackurl}api/action/logclienterror`, {
      data: { error: JSON.stringify(message), resource: filename, line: lineno },
      success: (_reply, _text, { status }) => console.log(`Client error log status: ${status}`),
      error: ({ status }) => console.log(`Client error log status: ${status}`),
    });
  });
}
