/*
 * Puts a pretended native runtime on window, through which the page's script calls services by
 * name. makeServices builds the table for the chosen system; exec looks up the service and action
 * there, and a call that isn't found falls to takeNote, which shows it and answers with nothing.
 * Calls throw until DOMContentLoaded has come, so installPhone has to run before that event.
 */
import { Apple, Facebook } from "./accounts";
import { Files } from "./files";
import { Media } from "./media";
import { LocalNotification, messages, Push, tapPush } from "./notices";
import { note, showPanel } from "./panel";
import type { Answer, Service } from "./service";
import { Store } from "./store";

const SYSTEMS = {
  ios: { platform: "iOS", version: "16.4", appStore: "apple" },
  android: { platform: "Android", version: "13", appStore: "google" },
};
type System = keyof typeof SYSTEMS;

/**
 * Object.hasOwn keeps inherited names such as "toString" from passing for a system. A null name
 * becomes "", which is no key either, so the page then gets no phone.
 */
const isSystem = (name: string | null): name is System => Object.hasOwn(SYSTEMS, name ?? "");

/** Gives the page a pretended phone. It runs before the game's own script, which looks for one at once. */
export function installPhone(name: string | null): void {
  if (!isSystem(name)) return;
  const services = makeServices(name);
  let isReady = false;
  window.nativeRuntime = {
    services: Object.keys(services),
    exec(service, action, args, success, failure) {
      if (!isReady) throw new Error(`${service}.${action} comes before "deviceready"`);
      const run = services[service]?.[action] ?? takeNote(service, action);
      // The timeout makes the phone answer after the call, as a real one does.
      setTimeout(run, 0, success, failure, ...args);
    },
  };

  const raise = (event: string) => () => document.dispatchEvent(new Event(event));
  document.addEventListener("DOMContentLoaded", () => {
    // Set before the event goes out, because its listeners run at once and may already call exec.
    isReady = true;
    raise("deviceready")();
  });
  showPanel({
    Pause() {
      if (name === "ios") raise("resign")();
      raise("pause")();
    },
    Resume: raise("resume"),
    Back: raise("backbutton"),
    Restart: () => location.reload(),
    Push: tapPush,
  });
}

/** Shows a call in the panel, for services that do nothing else here. */
const takeNote =
  (service: string, action: string) =>
  (answer: Answer, _fail: Answer, ...args: unknown[]) => {
    // Hides the login token but keeps its key: {"login_token":"ab.c"} is shown as
    // {"login_token":"…"}.
    const told = JSON.stringify(args).replace(/(login_token\W+)[\w.-]+/g, "$1…");
    note(`${service}.${action} ${told}`);
    answer();
  };

function makeServices(name: System): Record<string, Service> {
  const { platform, version, appStore } = SYSTEMS[name];
  const facts = {
    isAppNative: "true",
    operatingSystem: name,
    appStore,
    clientVersion: "1.0.0",
    numNativeBootups: 1,
  };
  return {
    ZFDataBridge: {
      fetch: answer => answer(JSON.stringify(facts)),
      // Taking the messages out empties the shared array in place, so each is handed over only
      // once.
      fetchMessages: answer => answer(messages.splice(0)),
    },
    Device: { getInfo: answer => answer({ platform, version }) },
    Network: {
      // Answers at once with the present state, then again through the same callback at each
      // change.
      watchConnectionType(answer) {
        const tell = () => answer(navigator.onLine ? "wifi" : "none");
        addEventListener("online", tell);
        addEventListener("offline", tell);
        tell();
      },
    },
    Dialogs: {
      confirm: (answer, _fail, message: string, title: string) =>
        answer(confirm(`${title}\n\n${message}`) ? 1 : 2),
    },
    DynamicLinks: { getPending: answer => answer(null) },
    Media,
    AppControl: {},
    Keyboard: {},
    Accessibility: {},
    Analytics: {},
    Files,
    LocalNotification,
    Push,
    Facebook,
    Apple,
    Store,
  };
}
