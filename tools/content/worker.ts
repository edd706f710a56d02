import { mkdir, mkdtemp, readFile, rename, rm, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { parentPort } from "node:worker_threads";

export interface Task {
  readonly job: string;
  readonly data: unknown;
  /** The file that the job starts from. */
  readonly source?: string;
  /** The folder that is to hold the results, named 0, 1, 2 ... */
  readonly folder: string;
}

type Job = (data: unknown, source?: Uint8Array) => readonly Uint8Array[] | Promise<readonly Uint8Array[]>;

async function run({ job, data, source, folder }: Task): Promise<void> {
  const { default: make } = (await import(`./jobs/${job}.ts`)) as { default: Job };
  const results = await make(data, source ? await readFile(source) : undefined);
  await mkdir(dirname(folder), { recursive: true });
  // The folder appears with everything in it or not at all.
  const draft = await mkdtemp(`${folder}.`);
  await Promise.all(results.map((bytes, i) => writeFile(join(draft, String(i)), bytes)));
  await rename(draft, folder).catch(() => rm(draft, { recursive: true }));
}

parentPort?.on("message", (task: Task) => {
  run(task).then(
    () => parentPort?.postMessage(null),
    (error: unknown) =>
      parentPort?.postMessage(error instanceof Error ? (error.stack ?? error.message) : String(error)),
  );
});
