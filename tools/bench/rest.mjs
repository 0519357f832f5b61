import { readdirSync } from "node:fs";

/** The places with a record and a picture of their own. */
const filesOf = folder => readdirSync(new URL(`../../src/${folder}/`, import.meta.url));
const PLACES = filesOf("models/locationStats").filter(file => filesOf("scenes").includes(file));
const SCREENS =
  "camp trap journal mice shops crafting friends team tournament treasuremap adventurebook news profile/me".split(
    " ",
  );

/** Milliseconds until the last thing has come in. */
const PAUSE = 2500;
/** Times in a second that a screen may calculate styles, for a clock that runs. What moves does so 60 times. */
const CALM = 10;

/** Finds the screens that calculate styles while nobody touches them: the phone's battery pays for it. */
export async function* measureRest({ open }) {
  const { page, devtools, close } = await open("", { slowness: 1 });
  await devtools.send("Performance.enable");
  const count = async () => {
    const { metrics } = await devtools.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "RecalcStyleCount").value;
  };
  // On a later date the birthday's factory is closed.
  const places = PLACES.map(file => `?location=${file.replace(".ts", "")}&date=2023-03-10#/tasks`);
  let restless = 0;
  for (const address of [...SCREENS.map(screen => `#/${screen}`), ...places]) {
    await page.goto(new URL(address, page.url()).href);
    await page.locator("#scroller > *").waitFor({ state: "attached" });
    await page.waitForTimeout(PAUSE);
    const before = await count();
    await page.waitForTimeout(1000);
    const styles = (await count()) - before;
    if (styles <= CALM) continue;
    restless += 1;
    yield { name: `${address} at rest`, game: styles, unit: "styles/s" };
  }
  await close();
  yield { name: "screens that don't rest", game: restless, unit: "", isKept: true };
}
