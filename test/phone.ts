/**
 * The phone as a unit test plays it: it notes what it is asked and answers what it was told to.
 * It must be there before the game's modules load: `await vi.hoisted(() => import("../phone"))`.
 */

type Answer = (...args: never[]) => unknown;

const answers = new Map<string, Answer>();
const callbacks = new Map<string, (reply: never) => void>();

/** The calls that the phone has got, as [service.action, ...arguments], the latest last. */
export const calls: [name: string, ...args: unknown[]][] = [];

/** The arguments of every call of this action. */
export const argumentsOf = (name: string): unknown[][] =>
  calls.filter(([called]) => called === name).map(([, ...args]) => args);

/** Answers "Service.action" from now on. When the function throws, the call fails. */
export function answerCall(name: string, answer: Answer): void {
  answers.set(name, answer);
}

/** Raises an event of the phone that the game watches. */
export const tell = (name: string, news: unknown): void => callbacks.get(name)?.(news as never);

export function resetPhone(): void {
  answers.clear();
  calls.length = 0;
}

window.nativeRuntime = {
  services: [
    "Analytics",
    "Apple",
    "Device",
    "DynamicLinks",
    "Facebook",
    "LocalNotification",
    "Push",
    "Store",
    "ZFDataBridge",
  ],
  exec(service, action, args, success, failure) {
    const name = `${service}.${action}`;
    calls.push([name, ...args]);
    callbacks.set(name === "Store.watch" ? `Store.${args[0]}` : name, success);
    const answer = answers.get(name);
    if (!answer) return;
    let reply: unknown;
    try {
      reply = answer(...(args as never[]));
    } catch (error) {
      failure(error as never);
      return;
    }
    success(reply as never);
  },
};
