import type { Bitmap } from "../../engine/resource/Bitmap";
import { HandlePool } from "./HandlePool";

/** One texture that somebody holds by its URL and handle. */
export class TileEntry {
  private static readonly free: TileEntry[] = [];

  url = "";
  handle = 0;
  texture: Bitmap | null = null;
  /** The holder's own number for it. */
  index = 0;

  static allocEntry(): TileEntry {
    return TileEntry.free.pop() ?? new TileEntry();
  }

  /** Gives the entry back, and unless told otherwise its hold on the texture. */
  static freeEntry(entry: TileEntry, release = true): void {
    if (TileEntry.free.includes(entry)) return;
    if (release) HandlePool.instance.free(entry.handle);
    entry.url = "";
    entry.handle = entry.index = 0;
    entry.texture = null;
    TileEntry.free.push(entry);
  }

  static addRef({ handle }: TileEntry): void {
    if (handle) HandlePool.instance.lock(handle);
  }

  static delRef({ handle }: TileEntry): void {
    if (handle) HandlePool.instance.free(handle);
  }

  static checkSet(entry: TileEntry, url: string, handle: number, texture: Bitmap | null): void {
    if (entry.handle !== 0 && entry.handle !== handle) throw new Error("TexturePool handle error");
    entry.url = url;
    entry.handle = handle;
    entry.texture = texture;
  }
}
