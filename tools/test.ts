/*
 * Runs the type check, lint and vitest in turn, each only if the one before succeeded, then the
 * browser run, and adds up both test counts.
 */
import { readFileSync } from "node:fs";
import { browserRun } from "./browser/run";
import { runProgram } from "./program";

/** Stops at the first step that fails, with its output as the last thing to read. */
async function step(name: string, minutes: number, program: string, ...args: string[]): Promise<void> {
  console.log(`\n${name}`);
  if (!(await runProgram(`node_modules/${program}`, args, { minutes }))) process.exit(1);
}

const results = ".cache/tests.json";

await step("types", 5, "typescript/bin/tsc", "-p", ".");
await step("lint", 5, "@biomejs/biome/bin/biome", "check", "--error-on-warnings");
await step(
  "tests",
  30,
  "vitest/vitest.mjs",
  "run",
  "--reporter=default",
  "--reporter=json",
  `--outputFile.json=${results}`,
);
console.log("\nbrowser run");
const { passed, failed } = await browserRun();
/**
 * Vitest's JSON reporter wrote this file in the step above, so that step must come first.
 */
const { numPassedTests } = JSON.parse(readFileSync(results, "utf8")) as { numPassedTests: number };
// Only browser failures can show here, because a failed vitest step has already ended the process
// with code 1.
console.log(`\n${numPassedTests + passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
