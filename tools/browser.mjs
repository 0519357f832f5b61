// Finds the browser that the tests drive, and installs it where that is possible.
import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

/** The names of browsers that will do. The first one has no window, and costs half of the others. */
const NAMES = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
];

/** The path of the browser: the setting CHROMIUM, or the first one in the PATH. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? "").split(delimiter);
  return NAMES.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync);
}

/** Installs the browser on Debian and its kin, as root. Elsewhere the tests say what is missing. */
export function installBrowser() {
  if (findBrowser() || process.getuid?.() !== 0 || !existsSync("/usr/bin/apt-get")) return;
  console.log("Installing Chromium for the browser tests …");
  const install = "apt-get install -y --no-install-recommends";
  // Not every system has the first one.
  spawnSync(`apt-get update && (${install} chromium-headless-shell || ${install} chromium)`, {
    shell: true,
    stdio: ["ignore", "ignore", "inherit"],
    env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
  });
}
