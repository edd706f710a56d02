import { type DBSchema, deleteDB, type IDBPDatabase, openDB } from "idb";

interface CachedFile {
  readonly version: string;
  readonly data: ArrayBuffer | null;
}

interface Schema extends DBSchema {
  files: { key: [path: string, host: string]; value: CachedFile };
}

const NAME = "files";
const OPENING_MS = 3000;

/** Keeps downloaded files on the device. Without a database it keeps nothing, and everything works on. */
export class FileCache {
  /** Files that wait to be written. */
  readonly cacheDic = new Map<string, CachedFile>();
  private database: Promise<IDBPDatabase<Schema> | null> = Promise.resolve(null);
  private host = "";
  private isWriting = false;

  /** Deletes what all pages have kept. Fails when a page holds on to it. */
  static deleteAll(): Promise<void> {
    return new Promise((deleted, failed) => {
      deleteDB(NAME, { blocked: () => failed(new Error("another page holds the files")) }).then(deleted, failed);
    });
  }

  /** The same version of a file may mean another one on another host. */
  open(host: string): void {
    this.host = host;
    // Some hosts have no databases at all, which shows by a throw.
    const opening = (async () =>
      openDB<Schema>(NAME, 1, {
        upgrade: (db) => void db.createObjectStore("files"),
        blocking: (_, __, { target }) => this.letGo(target),
      }))();
    const late = new Promise<null>((gone) => setTimeout(() => gone(null), OPENING_MS));
    this.database = Promise.race([opening, late]).catch((error) => {
      console.warn("files are not kept on this device:", error);
      return null;
    });
  }

  async read(path: string): Promise<CachedFile | null> {
    const waiting = this.cacheDic.get(path);
    // A copy: the reader may hand the bytes on to another thread before they are written.
    if (waiting) return { ...waiting, data: waiting.data?.slice(0) ?? null };
    const db = await this.database;
    return (await db?.get("files", [path, this.host]).catch(() => null)) ?? null;
  }

  writeCache(path: string, version: string, data: ArrayBuffer): void {
    this.cacheDic.set(path, { version, data });
  }

  async forget(path: string): Promise<void> {
    this.cacheDic.delete(path);
    await (await this.database)?.delete("files", [path, this.host]).catch(() => {});
  }

  /** Writes what has gathered; runs every frame. */
  update(): void {
    if (this.isWriting || this.cacheDic.size === 0) return;
    this.isWriting = true;
    void this.write([...this.cacheDic]).finally(() => (this.isWriting = false));
  }

  /** Somebody deletes the files: what comes afterwards is kept anew. */
  private letGo(database: EventTarget | null): void {
    if (database instanceof IDBDatabase) database.close();
    this.open(this.host);
  }

  private async write(files: readonly [path: string, file: CachedFile][]): Promise<void> {
    const db = await this.database;
    try {
      const all = db?.transaction("files", "readwrite");
      if (all) await Promise.all([...files.map(([path, file]) => all.store.put(file, [path, this.host])), all.done]);
    } catch (error) {
      // Most likely the disk is full: what is old goes, what is new comes again.
      console.warn("the kept files are dropped:", error);
      await db?.clear("files").catch(() => {});
    }
    for (const [path, file] of files) if (this.cacheDic.get(path) === file) this.cacheDic.delete(path);
  }
}
