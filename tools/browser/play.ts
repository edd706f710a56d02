/*
 * Races the named module's default function against a time limit. If either fails, the error is
 * printed, the open pages are pictured and the process exits with 1. Otherwise the timer is
 * cleared, the bench closed and the exit code is 0.
 */
import { mkdirSync } from "node:fs";
import { Bench } from "./client";
import { underWay, within } from "./until";

// Plays one run, by its name, with a server, players and a browser of its own.

const RUN_MS = 600_000;
const PICTURES = ".cache/runs";

type Run = (bench: Bench) => Promise<void>;

const [name = ""] = process.argv.slice(2);
const { default: run } = (await import(`./runs/${name}.ts`)) as { default: Run };
const bench = await within("server and browser", Bench.open(true));
let limit: NodeJS.Timeout | undefined;
/**
 * Can only reject, so the race ends well only through the run itself.
 */
const end = new Promise<never>((_, fail) => {
  limit = setTimeout(
    () => fail(new Error(`not over within ${RUN_MS / 60_000} minutes; waits for ${underWay()}`)),
    RUN_MS,
  );
});
try {
  await Promise.race([run(bench), end]);
} catch (error) {
  console.error(error);
  mkdirSync(PICTURES, { recursive: true });
  console.error(`what the pages show: ${(await bench.pictures(`${PICTURES}/${name}`)).join(", ") || "none is open"}`);
  process.exit(1);
}
clearTimeout(limit);
await within("the end of server and browser", bench.close());
process.exit(0);
