import { createHash } from "node:crypto";
import { mkdir, readdir, readFile, rename, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import type { Layout } from "./collectPictures";
import { readLayouts } from "./readLayouts";

/** What was read last time, with the content of all files that it came from. */
interface Kept {
  readonly sources: Readonly<Record<string, string>>;
  readonly layouts: readonly Layout[];
}

const project = fileURLToPath(new URL("../..", import.meta.url));

/**
 * Reads every layout of the game: the files in the `ui` folders of the features. Only they and the values that they
 * take from elsewhere are loaded, and only after a change.
 */
export async function loadLayouts(
  folder = join(project, "src"),
  keptIn = join(project, ".cache/layouts.json"),
): Promise<readonly Layout[]> {
  const files = (await readdir(folder, { recursive: true }))
    .filter((path) => /(^|[\\/])ui[\\/]\w+UI\.ts$/.test(path))
    .map((path) => join(folder, path))
    .sort();
  const kept = await readFile(keptIn, "utf8").then(
    (text): Kept => JSON.parse(text),
    () => undefined,
  );
  if (kept && files.every((file) => kept.sources[file]) && (await isCurrent(kept))) return kept.layouts;

  const { layouts, modules, complete } = await readLayouts(files);
  if (complete) {
    const sources = Object.fromEntries(await Promise.all(modules.map(async (file) => [file, await hashOf(file)])));
    const draft = `${keptIn}.${process.pid}`;
    await mkdir(dirname(keptIn), { recursive: true });
    await writeFile(draft, JSON.stringify({ sources, layouts } satisfies Kept));
    await rename(draft, keptIn);
  }
  return layouts;
}

const hashOf = async (file: string): Promise<string> =>
  createHash("sha256")
    .update(await readFile(file).catch(() => ""))
    .digest("base64")
    .slice(0, 16);

const isCurrent = async ({ sources }: Kept): Promise<boolean> => {
  const same = Object.entries(sources).map(async ([file, hash]) => (await hashOf(file)) === hash);
  return (await Promise.all(same)).every(Boolean);
};
