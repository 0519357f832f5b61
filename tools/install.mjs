// Installs the packages of the lock file, unless they are there already.
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";

const folder = new URL("../", import.meta.url);

/** Path → version of the packages that a lock file lists, without those for other systems. */
function packagesIn(file) {
  const url = new URL(file, folder);
  const { packages } = existsSync(url) ? JSON.parse(readFileSync(url, "utf8")) : { packages: {} };
  return new Map(
    Object.entries(packages).flatMap(([path, { version, optional }]) =>
      path && !optional ? [[path, version]] : [],
    ),
  );
}

const installed = packagesIn("node_modules/.package-lock.json");
const isComplete = [...packagesIn("package-lock.json")].every(
  ([path, version]) => installed.get(path) === version,
);
if (!isComplete) {
  console.log("Installing the packages …");
  const { status } = spawnSync("npm ci --no-audit --no-fund", {
    cwd: folder,
    shell: true,
    stdio: "inherit",
  });
  if (status !== 0) process.exit(status ?? 1);
}
