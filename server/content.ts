import { ContentStore } from "../tools/content/ContentStore";
import { collectPictures } from "../tools/content/collectPictures";
import { loadLayouts } from "../tools/content/loadLayouts";

/** Answers the game's files by their paths. */
export interface GameFiles {
  read(path: string): Promise<Uint8Array | undefined>;
  close(): Promise<void>;
}

/** Everything that the game can load: drawn pictures and what is built from tables and maps. */
export async function openContent(): Promise<GameFiles> {
  const pictures = new ContentStore(await collectPictures(await loadLayouts()));
  void pictures.drawAll();
  return {
    read: (path) => pictures.read(path),
    close: () => pictures.close(),
  };
}
