import { readdirSync } from "node:fs";

// npm run bench -- [name ...]: every measurement stands in a file of its own and prints its figures.
const all = readdirSync("tools/bench").filter((file) => file.endsWith(".ts"));
const asked = process.argv.slice(2);
for (const file of all.filter((name) => asked.length === 0 || asked.includes(name.replace(/\.ts$/, "")))) {
  console.log(`\n${file.replace(/\.ts$/, "")}`);
  const { default: measure } = (await import(`./bench/${file}`)) as { default?: () => Promise<void> };
  await measure?.();
}
process.exit(0);
