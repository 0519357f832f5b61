// Runs every check, also after one has failed, and ends with one verdict.
import "./install.mjs";
import { exec } from "node:child_process";
import { fileURLToPath } from "node:url";
import { hasIPhone, installBrowser, installIPhone } from "./browser.mjs";

process.chdir(fileURLToPath(new URL("../", import.meta.url)));
installBrowser();
installIPhone();

const results = await Promise.all([
  check("Types", "npx tsc"),
  check("Lint", "npx biome check"),
  runTests(),
]);
for (const { report } of results) if (report) console.log(report);
if (!hasIPhone())
  console.log("Left out: what is played on an old iPhone, whose engine only Debian 12 has");
const passed = results.reduce((sum, result) => sum + result.passed, 0);
const failed = results.reduce((sum, result) => sum + result.failed, 0);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);

/**
 * Runs a check beside the tests, which leave room for it while they begin. Its output is shown after theirs.
 */
async function check(name, command) {
  const { error, output } = await new Promise(resolve =>
    exec(command, { maxBuffer: Number.POSITIVE_INFINITY }, (error, stdout, stderr) =>
      resolve({ error, output: stdout + stderr }),
    ),
  );
  const report = error ? `${output}\n${name}: failed` : `${name}: passed`;
  return { report, passed: error ? 0 : 1, failed: error ? 1 : 0 };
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
