// The way into every command: brings the packages when they are missing or out of date, then hands over.
// It runs before anything is installed, so it uses nothing but Node.
import { spawn, spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));
const isWindows = process.platform === "win32";

/** The packages that a lock file lists, by their folders. */
const packagesOf = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, "utf8")).packages : {});

function arePackagesThere() {
  const there = packagesOf(`${root}node_modules/.package-lock.json`);
  return Object.entries(packagesOf(`${root}package-lock.json`)).every(
    ([folder, { version, optional }]) => folder === "" || optional || there[folder]?.version === version,
  );
}

if (!arePackagesThere()) {
  console.log("installing packages ...");
  const flags = ["--include=dev", "--no-audit", "--no-fund", "--loglevel=error"];
  const { status } = spawnSync(isWindows ? "npm.cmd" : "npm", ["ci", ...flags], {
    cwd: root,
    stdio: "inherit",
    shell: isWindows,
  });
  if (status !== 0) process.exit(status ?? 1);
}

const [command = "", ...rest] = process.argv.slice(2);
// In the client's folder only messages and layouts concern the server: it answers the ones and draws the others.
const watching = [
  "node_modules/tsx/dist/cli.mjs",
  "watch",
  "--clear-screen=false",
  "--exclude=src/**/!(messages|*UI).ts",
];
const starter = command === "dev" ? watching : ["--import", "tsx"];
const child = spawn(process.execPath, [...starter, `tools/${command}.ts`, ...rest], {
  cwd: root,
  stdio: "inherit",
  env: { ...process.env, TZ: "Asia/Shanghai" },
});
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => child.kill(signal));
// When npm is ended, only the shell between npm and this program hears of it.
const parent = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid !== parent && child.kill(), 500);
child.on("exit", (code, signal) => process.exit(signal ? 1 : (code ?? 1)));
