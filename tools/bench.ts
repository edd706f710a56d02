import { readdirSync } from "node:fs";
import { runProgram } from "./program";

// npm run bench -- [name ...]: every measurement stands in a file of its own and prints its figures. Each has a process
// of its own, so that none hears what another has left behind.
const MINUTES = 40;

const [file] = process.argv.slice(2).filter((name) => name.endsWith(".ts"));
if (file) {
  // The server's features know each other in circles: whoever asks one of them first has all of them load in order.
  await import("../server/start");
  const { default: measure } = (await import(`./bench/${file}`)) as { default?: () => Promise<void> };
  await measure?.();
  process.exit();
}

const all = readdirSync("tools/bench").flatMap((name) => (name.endsWith(".ts") ? [name.slice(0, -3)] : []));
const asked = process.argv.slice(2);
const unknown = asked.filter((name) => !all.includes(name));
if (unknown.length > 0) {
  console.error(`no measurement: ${unknown}; there are ${all}`);
  process.exit(1);
}
const failed: string[] = [];
for (const name of asked.length > 0 ? asked : all) {
  console.log(`\n${name}`);
  if (!(await runProgram("tools/bench.ts", [`${name}.ts`], { minutes: MINUTES }))) failed.push(name);
}
if (failed.length > 0) console.error(`\nFAILED: ${failed.join(", ")}`);
process.exit(failed.length > 0 ? 1 : 0);
