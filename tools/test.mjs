// Runs every check, also after one has failed, and ends with one verdict.
import "./install.mjs";
import { spawnSync } from "node:child_process";
import { fileURLToPath } from "node:url";
import { installBrowser } from "./browser.mjs";

process.chdir(fileURLToPath(new URL("../", import.meta.url)));
installBrowser();

const results = [check("Types", "npx tsc"), check("Lint", "npx biome check"), await runTests()];
const passed = results.reduce((sum, result) => sum + result.passed, 0);
const failed = results.reduce((sum, result) => sum + result.failed, 0);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);

function check(name, command) {
  const { status } = spawnSync(command, { shell: true, stdio: ["ignore", "inherit", "inherit"] });
  console.log(`${name}: ${status === 0 ? "passed" : "failed"}`);
  return status === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 };
}

async function runTests() {
  const { startVitest } = await import("vitest/node");
  const { state } = await startVitest("test", process.argv.slice(2), { run: true });
  const files = state.getTestModules();
  const count = wanted =>
    files.reduce((sum, file) => sum + [...file.children.allTests(wanted)].length, 0);
  // The exit code also tells of failures outside the tests.
  return { passed: count("passed"), failed: count("failed") || (process.exitCode ? 1 : 0) };
}
