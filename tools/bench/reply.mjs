import { median } from "./phone.mjs";

/** Measures a reply for a hunter with 2,000 kinds of items and 1,000 breeds of mice. */
export async function* measureReply({ open }) {
  const { page, close } = await open("game.html", { prepare: stayOnOneThread });
  await page.locator("#app:not(.hasOverlay) .campView").waitFor();
  await page.waitForLoadState("networkidle");
  const { game, bare } = await page.evaluate(takeInReplies);
  await close();
  yield { name: "a whole player taken in and drawn", game: median(game), bare: median(bare) };
}

/** Runs in the page: keeps its requests out of the worker, so that `takeInReplies` can answer them. */
function stayOnOneThread() {
  delete window.Worker;
}

/** Runs in the page. Answers at once in place of the server, by turns as before and after a hunt. */
async function takeInReplies() {
  const body = new URLSearchParams({ login_token: localStorage.getItem(":Session::loginToken") });
  const ask = async path => (await fetch(`api/${path}`, { method: "POST", body })).text();
  const replies = [await ask("action/passiveturn"), await ask("action/turn/me")];

  let reply = "";
  let onTakenIn = () => {};
  window.fetch = async () => ({
    ok: true,
    status: 200,
    headers: new Headers(),
    async text() {
      const begun = performance.now();
      // The next task begins when the game has parsed the reply, taken it in and drawn it. Then comes the
      // layout.
      const finish = () => {
        document.body.getBoundingClientRect();
        onTakenIn(performance.now() - begun);
      };
      scheduler.postTask(finish, { priority: "user-blocking" });
      return reply;
    },
  });

  const scroller = document.querySelector("#scroller");
  const touch = (name, ...ys) => {
    const touches = ys.map(clientY => new Touch({ identifier: 1, target: scroller, clientY }));
    scroller.dispatchEvent(new TouchEvent(name, { touches, cancelable: true }));
  };
  const pullDown = () => {
    touch("touchstart", 200);
    touch("touchmove", 400);
    touch("touchend");
  };

  const times = { game: [], bare: [] };
  for (let round = 0; round < 60; round += 1) {
    reply = replies[round % 2];
    const begun = performance.now();
    JSON.parse(reply);
    times.bare.push(performance.now() - begun);
    times.game.push(
      await new Promise(resolve => {
        onTakenIn = resolve;
        pullDown();
      }),
    );
    await new Promise(resolve => setTimeout(resolve, 100));
  }
  return times;
}
