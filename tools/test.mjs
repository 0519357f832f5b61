// Runs every check, also after one has failed, and ends with one verdict.
import "./install.mjs";
import { spawnSync } from "node:child_process";
import { installBrowser } from "./browser.mjs";

process.chdir(new URL("../", import.meta.url).pathname);
installBrowser();

const count = { passed: 0, failed: 0 };

for (const [name, command] of [
  ["Types", "npx tsc"],
  ["Lint", "npx biome check"],
]) {
  const { status } = spawnSync(command, { shell: true, stdio: ["ignore", "inherit", "inherit"] });
  console.log(`${name}: ${status === 0 ? "passed" : "failed"}`);
  count[status === 0 ? "passed" : "failed"]++;
}

const { startVitest } = await import("vitest/node");
const vitest = await startVitest("test", process.argv.slice(2), { run: true });
for (const module of vitest.state.getTestModules()) {
  const tests = [...module.children.allTests()].map(test => test.result().state);
  const failed = tests.filter(state => state === "failed").length;
  count.passed += tests.filter(state => state === "passed").length;
  // A file can fail outside its tests, too.
  count.failed += failed || (module.ok() ? 0 : 1);
}
count.failed += vitest.state.getUnhandledErrors().length;
await vitest.close();

console.log(`\n${count.passed} passed, ${count.failed} failed`);
process.exit(count.failed === 0 ? 0 : 1);
