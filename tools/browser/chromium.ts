/*
 * Finds a Chromium or Chrome that can be run and answers its path, or throws. PATH is searched
 * once at first and once more after an installation; that second look, not the exit code of
 * apt-get, tells whether it worked.
 */
import { spawnSync } from "node:child_process";
import { accessSync, constants, existsSync } from "node:fs";
import { delimiter, join } from "node:path";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];

/** Where the browser for checks is: the setting CHROMIUM, or on PATH. On Debian, root gets it installed. */
export function findChromium(): string {
  // An empty setting counts as none. A path named there is taken as it is, without `isProgram`.
  const found = process.env.CHROMIUM || onPath();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync("/usr/bin/apt-get")) {
    console.log("installing Chromium for the browser run ...");
    spawnSync("apt-get", ["update", "-qq"], { stdio: "inherit" });
    const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
    spawnSync("apt-get", ["install", "-y", "-qq", "--no-install-recommends", "chromium"], { stdio: "inherit", env });
    const installed = onPath();
    if (installed) return installed;
  }
  throw new Error("The browser run needs Chromium: install it, or name it in the setting CHROMIUM.");
}

function onPath(): string | undefined {
  const folders = (process.env.PATH ?? "").split(delimiter);
  // Names go before folders: chromium in the last folder wins over google-chrome in the first.
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

function isProgram(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
