import { readdir } from "node:fs/promises";
import { join } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";
import "../../src/engine/platform/node";
import { layouts } from "../../src/engine/layout/layout";
import type { Layout } from "./collectPictures";

const sources = fileURLToPath(new URL("../../src", import.meta.url));

/** Reads every layout of the game: the files in the `ui` folders of the features. */
export async function loadLayouts(): Promise<readonly Layout[]> {
  await import("../../src/engine/all");
  const files = await readdir(sources, { recursive: true });
  for (const file of files.filter((path) => /(^|[\\/])ui[\\/]\w+UI\.ts$/.test(path))) {
    await import(pathToFileURL(join(sources, file)).href).catch((error) => console.error("layout", file, error));
  }
  return layouts;
}
