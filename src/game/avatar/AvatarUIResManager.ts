import { HandlePool } from "../../base/assets/HandlePool";
import { TileEntry } from "../../base/assets/TileEntry";
import { loader } from "../../engine/loader/LoaderManager";

/** The pool takes nothing without a thing to hold. */
const marker = {};

/** Counts who shows the atlases of models in windows: with its last user an atlas leaves the loader's cache. */
export class AvatarUIResManager {
  private static readonly entries = new Map<string, TileEntry>();

  static addRefByURL(url: string): void {
    if (!url) return;
    const known = AvatarUIResManager.entries.get(url);
    if (known) {
      TileEntry.addRef(known);
      return;
    }
    const entry = TileEntry.allocEntry();
    entry.url = url;
    entry.handle = HandlePool.instance.alloc(url, marker, AvatarUIResManager.release);
    AvatarUIResManager.entries.set(url, entry);
  }

  static destroyOnceByURL(url: string): void {
    const entry = AvatarUIResManager.entries.get(url);
    if (entry) TileEntry.delRef(entry);
  }

  static getRefString(): string {
    return [...AvatarUIResManager.entries]
      .map(([url, { handle }]) => `${url} ref is ${HandlePool.instance.getRefCount(handle)}\n`)
      .join("");
  }

  private static readonly release = (args: unknown): void => {
    const url = args as string;
    const entry = AvatarUIResManager.entries.get(url);
    if (!entry) return;
    AvatarUIResManager.entries.delete(url);
    loader.clearRes(url);
    TileEntry.freeEntry(entry, false);
  };
}
