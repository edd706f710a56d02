import { readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { Bench } from "./client";

const folder = fileURLToPath(new URL("./runs", import.meta.url));

type Run = (bench: Bench) => Promise<void>;

/** Plays the runs of the folder in a real browser and counts them. */
export async function browserRun(
  names = readdirSync(folder).map((file) => file.replace(/\.ts$/, "")),
): Promise<{ passed: number; failed: number }> {
  const bench = await Bench.open(true);
  let failed = 0;
  for (const name of names) {
    const start = Date.now();
    try {
      const { default: run } = (await import(`./runs/${name}.ts`)) as { default: Run };
      await run(bench);
      console.log(`  ✓ ${name} (${Date.now() - start} ms)`);
    } catch (error) {
      failed++;
      console.error(`  ✗ ${name}`, error);
    }
    await bench.clear();
  }
  await bench.close();
  return { passed: names.length - failed, failed };
}
