// Finds the browsers that the tests drive, and installs them where that is possible.
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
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
  if (findBrowser()) return;
  // Not every system has the first one.
  install("Chromium", ["chromium-headless-shell"], ["chromium"]);
}

/** Whether the engine of iOS 16.0 is here, the oldest that the game is made for. */
export function hasIPhone() {
  const { stdout } = spawnSync("cog", ["--version"], { encoding: "utf8" });
  return existsSync("/usr/bin/WPEWebDriver") && Boolean(stdout?.includes("WebKit 2.38"));
}

/** Installs it on Debian 12, as root. Other systems don't have it, and the tests leave it out there. */
export function installIPhone() {
  const system = "/etc/os-release";
  if (hasIPhone() || !existsSync(system) || !/=bookworm$/m.test(readFileSync(system, "utf8")))
    return;
  // Without the last one it has no sound.
  install("Apple's engine", ["wpewebkit-driver", "cog", "gstreamer1.0-plugins-good"]);
}

/** Installs the first of the choices that there is. */
function install(name, ...choices) {
  if (process.getuid?.() !== 0 || !existsSync("/usr/bin/apt-get")) return;
  console.log(`Installing ${name} for the browser tests …`);
  const run = (...words) =>
    spawnSync("apt-get", words, {
      stdio: ["ignore", "ignore", "inherit"],
      env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
    }).status === 0;
  run("update");
  choices.some(packages => run("install", "-y", "--no-install-recommends", ...packages));
}
