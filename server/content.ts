import { pictures as named } from "../content/pictures";
import { configStore } from "../src/base/config/ConfigStore";
import { ContentStore } from "../tools/content/ContentStore";
import { collectPictures } from "../tools/content/collectPictures";
import { loadLayouts } from "../tools/content/loadLayouts";
import { soundFile } from "../tools/content/sounds";
import { buildBundles } from "../tools/tables/build";

/** Answers the game's files by their paths. */
export interface GameFiles {
  read(path: string): Promise<Uint8Array | undefined>;
  close(): Promise<void>;
}

/** Everything that the game can load: tables, sounds and drawn pictures. */
export async function openContent(): Promise<GameFiles> {
  const tables = await buildBundles();
  // The game server goes by the same rows as the client.
  for (const bundle of tables.values()) configStore.loadBundle(bundle);
  const pictures = new ContentStore(await collectPictures(await loadLayouts(), named));
  void pictures.drawAll();
  return {
    read: async (path) => tables.get(path.replace(/^datas\//, "")) ?? soundFile(path) ?? pictures.read(path),
    close: () => pictures.close(),
  };
}
