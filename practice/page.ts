import { settings } from "../settings";
import { PRACTICE } from "./account";
import { installPhone } from "./phone";

/*
 * Runs before the game's own script. What a tester sets stands in the page's address: the page
 * takes what is its own and hands all of it on to the practice server.
 */

const address = new URLSearchParams(location.search);

/** Seconds by which the clock is ahead: it goes on from the wanted date. */
const clock = Math.round((Date.parse(address.get("date") ?? "") - Date.now()) / 1000) || 0;
if (clock !== 0) {
  const TrueDate = Date;
  const now = () => TrueDate.now() + clock * 1000;
  window.Date = new Proxy(TrueDate, {
    construct: (_, args) => Reflect.construct(TrueDate, args.length > 0 ? args : [now()]),
    get: (_, name) => (name === "now" ? now : Reflect.get(TrueDate, name)),
  });
}

address.set("clock", String(clock));
address.set("opened", String(performance.timeOrigin));
// biome-ignore lint/suspicious/noDocumentCookie: the newer way to write one needs https
document.cookie = `practice=${encodeURIComponent(address.toString())}; path=/; samesite=strict`;

const logIn = (token: string) =>
  localStorage.setItem(`${settings.appid}:Session::loginToken`, token);
const VISITED = "practice: visited";
const player = address.get("player");
if (player) logIn(`wx_${player}.${PRACTICE.secret}`);
else if (!localStorage.getItem(VISITED)) logIn(PRACTICE.token);
localStorage.setItem(VISITED, "true");

installPhone(address.get("phone"));

const view = address.get("view");
/** The views need the game's own modules, which a build doesn't have. */
const opener = "/practice/unopened.ts";
if (view) import(/* @vite-ignore */ opener).then(({ openOnceReady }) => openOnceReady(view));
