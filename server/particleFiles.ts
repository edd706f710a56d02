import { readdir, readFile } from "node:fs/promises";

const content = new URL("../content/", import.meta.url);

/** Where the game looks for the files of each folder. */
const PLACES = { particles: "resources/particle/", meshes: "resources/mesh/" };

/** The particle effects and their meshes, by the paths that ask for them. */
export async function particleFiles(): Promise<Map<string, Uint8Array>> {
  const files = new Map<string, Uint8Array>();
  for (const [folder, place] of Object.entries(PLACES)) {
    const source = new URL(`${folder}/`, content);
    for (const name of await readdir(source)) files.set(place + name, await readFile(new URL(name, source)));
  }
  return files;
}
