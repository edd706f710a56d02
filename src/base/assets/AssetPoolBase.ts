import { AppConfig } from "../platform/AppConfig";
import { HandlePool } from "./HandlePool";
import { RecoverQueue } from "./RecoverQueue";

export type AssetDone<T> = (url: string, handle: number, asset: T | null) => void;

export interface AssetEntry<T> {
  readonly url: string;
  isLoading: boolean;
  res: T | null;
  size: number;
  handle: number;
  callbacks: Set<AssetDone<T>>;
}

const PARKED_MS = 30_000;

/** Shares what is made of files: one load for all who ask, a handle for each who keeps it, and a grace after the last. */
export abstract class AssetPoolBase<T extends object> {
  /** Whoever takes or gives back one of these is written to the console; not in released clients. */
  static readonly debugUrls = new Set<unknown>();
  private static readonly pools: AssetPoolBase<object>[] = [];

  readonly recoverQueue: RecoverQueue;
  protected readonly entries = new Map<string, AssetEntry<T>>();
  private answers = new Set<AssetEntry<T>>();

  constructor(
    name: string,
    parkingLimit: number,
    private readonly parkingDelay = PARKED_MS,
  ) {
    this.recoverQueue = new RecoverQueue(name, parkingLimit);
    AssetPoolBase.pools.push(this as unknown as AssetPoolBase<object>);
  }

  static isDebugUrl(url: unknown): boolean {
    return !AppConfig.isRelease && AssetPoolBase.debugUrls.has(url);
  }

  /** Runs every frame. */
  static onUpdate(): void {
    for (const pool of AssetPoolBase.pools) pool.update();
  }

  /** With force everything that nobody holds goes at once. */
  static gc(force: boolean): void {
    for (const pool of AssetPoolBase.pools) pool.recoverQueue.gc(force);
  }

  /** A handle on something that is there, also when it was about to go; 0 when it is gone. */
  acquire(url: string): number {
    const entry = this.entries.get(url);
    return entry?.res ? this.share(entry, entry.res) : 0;
  }

  /** Ends what nobody holds any more. */
  protected abstract doRecover(entry: AssetEntry<T>): void;

  /** Notes who asks. Answers the entry when its load has to be started. */
  protected checkNeedLoad(url: string, callback: AssetDone<T>): AssetEntry<T> | null {
    const known = this.entries.get(url);
    if (known) {
      known.callbacks.add(callback);
      // Never inside the call: who asks may not be ready for the answer.
      if (known.res) this.answers.add(known);
      return null;
    }
    const entry: AssetEntry<T> = {
      url,
      isLoading: true,
      res: null,
      size: 0,
      handle: 0,
      callbacks: new Set([callback]),
    };
    this.entries.set(url, entry);
    return entry;
  }

  /** Withdraws one who asked. Answers the entry when nobody is left and its load can be given up. */
  protected findNeedCancelEntry(url: string, callback: AssetDone<T>): AssetEntry<T> | null {
    const entry = this.entries.get(url);
    if (!entry) return null;
    entry.callbacks.delete(callback);
    if (!entry.isLoading || entry.callbacks.size > 0) return null;
    this.entries.delete(url);
    return entry;
  }

  /** The load has ended: with the asset, or with null. Failures are forgotten, so that the next request tries again. */
  protected onComplete(url: string, res: T | null, size: number): void {
    const entry = this.entries.get(url);
    if (!entry?.isLoading) return;
    entry.isLoading = false;
    entry.res = res;
    entry.size = size;
    if (!res) this.entries.delete(url);
    this.answer(entry);
  }

  private update(): void {
    if (this.answers.size > 0) {
      const answers = this.answers;
      this.answers = new Set();
      for (const entry of answers) this.answer(entry);
    }
    this.recoverQueue.updateQueue();
  }

  private answer(entry: AssetEntry<T>): void {
    const { url, res, callbacks } = entry;
    entry.callbacks = new Set();
    const handle = res ? this.share(entry, res) : 0;
    for (const callback of callbacks) {
      try {
        callback(url, handle, res);
      } catch (error) {
        console.error("the load of", url, error);
      }
    }
    HandlePool.instance.free(handle);
  }

  private share(entry: AssetEntry<T>, res: T): number {
    if (entry.handle) {
      HandlePool.instance.lock(entry.handle);
      return entry.handle;
    }
    this.recoverQueue.removeToQueue(entry.url);
    entry.handle = HandlePool.instance.alloc<T>(entry.url, res, () => {
      entry.handle = 0;
      this.park(entry);
    });
    return entry.handle;
  }

  private park(entry: AssetEntry<T>): void {
    const recover = (): void => {
      // Who has just asked for it gets it in the next frame; when he does not keep it, it is parked again.
      if (entry.handle || entry.callbacks.size > 0) return;
      this.entries.delete(entry.url);
      this.answers.delete(entry);
      this.doRecover(entry);
    };
    this.recoverQueue.addToQueue(entry.url, entry.size, recover, this.parkingDelay);
  }
}
