import { spawnSync } from "node:child_process";
import { browserRun } from "./browser/run";

/** Stops at the first step that fails, with its output as the last thing to read. */
function step(name: string, ...command: string[]): void {
  console.log(`\n${name}`);
  const { status } = spawnSync("npx", command, { stdio: "inherit", shell: process.platform === "win32" });
  if (status !== 0) process.exit(status ?? 1);
}

step("types", "tsc", "-p", ".");
step("lint", "biome", "check", "--error-on-warnings");
step("tests", "vitest", "run");
console.log("\nbrowser run");
process.exit((await browserRun()) > 0 ? 1 : 0);
