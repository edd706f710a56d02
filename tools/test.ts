import { spawnSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { browserRun } from "./browser/run";

/** Stops at the first step that fails, with its output as the last thing to read. */
function step(name: string, ...command: string[]): void {
  console.log(`\n${name}`);
  const { status } = spawnSync("npx", command, { stdio: "inherit", shell: process.platform === "win32" });
  if (status !== 0) process.exit(status ?? 1);
}

const results = ".cache/tests.json";

step("types", "tsc", "-p", ".");
step("lint", "biome", "check", "--error-on-warnings");
step("tests", "vitest", "run", "--reporter=default", "--reporter=json", `--outputFile.json=${results}`);
console.log("\nbrowser run");
const { passed, failed } = await browserRun();
const { numPassedTests } = JSON.parse(readFileSync(results, "utf8")) as { numPassedTests: number };
console.log(`\n${numPassedTests + passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
