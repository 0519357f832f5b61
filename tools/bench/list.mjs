import { join } from "node:path";
import { build } from "vite";
import { alternate } from "./phone.mjs";

const ROUNDS = 15;

/** Measures a search list of 3,000 rows, beside the ten that it shows at first, written by innerHTML. */
export async function* measureList({ pages, open }) {
  const { page, close } = await open(await buildList(pages));
  await page.waitForFunction(() => "typeKey" in window);
  const opened = await alternate(ROUNDS, {
    bare: () => page.evaluate(() => window.writeRows()),
    game: () => page.evaluate(() => window.openList()),
  });
  yield { name: "a list of 3,000 rows opened", ...opened };
  await page.evaluate(() => window.openList());
  const typed = await alternate(ROUNDS, { game: () => page.evaluate(() => window.typeKey()) });
  yield { name: "one key typed into it", ...typed };
  await close();
}

/** Adds the page of the list to the built ones, and returns its address among them. */
export async function buildList(pages) {
  await build({
    logLevel: "warn",
    publicDir: false,
    build: {
      outDir: join(pages, "list"),
      emptyOutDir: true,
      rolldownOptions: { input: "tools/bench/list.html" },
    },
  });
  return "list/tools/bench/list.html";
}
