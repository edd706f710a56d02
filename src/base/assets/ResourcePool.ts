import { Heap } from "../../utils/collections/Heap";
import { TraceUtils } from "../../utils/TraceUtils";
import type { CommandHandlers } from "../background/CommandHandlers";
import { BY_KIND, type Command, LoadCommand, LoadCompleteCommand, type Uncompress } from "../background/commands";
import { HttpFileSystem } from "../background/HttpFileSystem";
import { PlatParams } from "../platform/PlatParams";
import { HandlePool } from "./HandlePool";
import { RecoverQueue } from "./RecoverQueue";

/** A handle of 0 and no data mean that the file could not be had. */
export type ResourceDone = (url: string, handle: number, data: ArrayBuffer | null) => void;

/** Who fetches and unpacks files. */
export interface ResourceActor extends CommandHandlers {
  sendCommand(command: Command): void;
}

/** Seconds that requests may wait behind others: the map comes first, then the roles on it. */
export const ResoucePriority = { PriorityMap: 0, PriorityAvatar: 1 } as const;

type Lane = "normal" | "realTime";

interface ResourceEntry {
  readonly url: string;
  callbacks: Set<ResourceDone>;
  /** When the request is due. */
  value: number;
  pointer: number;
  lane: Lane;
  uncompress: Uncompress;
  isCache: boolean;
  res: ArrayBuffer | null;
  handle: number;
  startTime: number;
}

const MEGA = 1_048_576;
const STALLED_MS = 120_000;
const PARKED_MS = 30_000;
const SUCCESS = [0, 200];

/** The one loader of game files: merges requests, orders them, and shares what has come by handles. */
export class ResourcePool {
  private static _instance: ResourcePool | null = null;

  static get instance(): ResourcePool {
    ResourcePool._instance ??= new ResourcePool();
    return ResourcePool._instance;
  }

  /** Told of every file that is asked for. */
  onAsk: (url: string, isCompress?: boolean) => void = () => {};
  /** The line to the game server is back. */
  onBack: () => void = () => {};
  readonly recoverQueue = new RecoverQueue("ResourcePool", 10 * MEGA);
  private readonly _waitPool = new Map<string, ResourceEntry>();
  private readonly _waitQueue = new Heap<ResourceEntry>((a, b) => a.value < b.value);
  private readonly _realTimePool = new Map<string, ResourceEntry>();
  private readonly _processQueue = new Map<string, ResourceEntry>();
  private readonly _successPool = new Map<string, ResourceEntry>();
  private readonly _failurePool = new Map<string, ResourceEntry>();
  private _notifyQueue = new Map<string, ResourceEntry>();
  private readonly _preloadDic = new Set<string>();
  private readonly _resNullDic = new Set<string>();
  private readonly _processLimit = PlatParams.debugConfig.loaderNumber ?? 5;
  private readonly _realTimeProcessLimit = 3;
  private _realTimeProcessCount = 0;
  private _actor: ResourceActor | null = null;
  private _isNetConnect = false;
  private hasBeenConnected = false;

  private constructor() {
    HttpFileSystem.onHostFile = (path) => this.setResBackNull(path);
  }

  /** Stalled loads are only worth telling while the game server can be reached. */
  get isNetConnect(): boolean {
    return this._isNetConnect;
  }

  /** After a lost connection everything that was under way or failed in it gets another chance. */
  set isNetConnect(value: boolean) {
    if (value && !this._isNetConnect && this.hasBeenConnected) {
      this._failurePool.clear();
      this.reprocessRequest();
      this.onBack();
    }
    this._isNetConnect = value;
    this.hasBeenConnected ||= value;
  }

  init(actor: ResourceActor): void {
    if (this._actor) return;
    this._actor = actor;
    actor.addCommandHandler(LoadCompleteCommand, (command) => this.onRequestComplete(command));
  }

  /**
   * Asks for a file. The callback gets it with a handle that lives as long as the call: who wants to keep the file
   * locks it.
   */
  load(
    url: string,
    callback: ResourceDone,
    priority = 0,
    realTime = false,
    forceTry = false,
    uncompress: Uncompress = BY_KIND,
    cache = true,
  ): void {
    const corrected = this.correctURL(url);
    this.onAsk(corrected);
    const key = HttpFileSystem.getLoadURL(corrected);
    this._preloadDic.delete(key);
    const due = Date.now() + priority * 1000;
    const done = this._successPool.get(key) ?? this._failurePool.get(key);
    if (done) {
      done.callbacks.add(callback);
      if (done.res || !forceTry) this._notifyQueue.set(key, done);
      else this.tryAgain(done, due, uncompress, realTime);
      return;
    }
    const waiting = this._waitPool.get(key);
    if (waiting && realTime) {
      this._waitPool.delete(key);
      this._waitQueue.remove(waiting);
      this._realTimePool.set(key, waiting);
    } else if (waiting && due < waiting.value) {
      waiting.value = due;
      this._waitQueue.updateElement(waiting);
    }
    const known = waiting ?? this._realTimePool.get(key) ?? this._processQueue.get(key);
    if (known) {
      known.callbacks.add(callback);
      return;
    }
    this.enqueue(
      {
        url: key,
        callbacks: new Set([callback]),
        value: due,
        pointer: -1,
        lane: "normal",
        uncompress,
        isCache: cache,
        res: null,
        handle: 0,
        startTime: 0,
      },
      realTime,
    );
  }

  loadMaybeCompress(
    url: string,
    isCompress: boolean,
    callback: ResourceDone,
    priority = 0,
    realTime = false,
    forceTry = false,
    uncompress: Uncompress = BY_KIND,
  ): void {
    this.onAsk(url, isCompress);
    this.load(url, callback, priority, realTime, forceTry, uncompress);
  }

  /** Fetches a file for later: it fills the device's cache and costs no memory. */
  preload(url: string, callback: ResourceDone, priority = 0): void {
    this.load(url, callback, priority, true);
    this._preloadDic.add(this.keyOf(url));
  }

  /** Withdraws one callback. What is under way comes all the same and is kept for a while. */
  cancel(url: string, callback: ResourceDone): void {
    const key = this.keyOf(url);
    const pools = [this._notifyQueue, this._waitPool, this._realTimePool, this._processQueue];
    const pool = pools.find((entries) => entries.has(key));
    const entry = pool?.get(key);
    if (!pool || !entry) return;
    entry.callbacks.delete(callback);
    if (entry.callbacks.size > 0 || (pool !== this._waitPool && pool !== this._realTimePool)) return;
    pool.delete(key);
    this._waitQueue.remove(entry);
  }

  /** Runs every frame: starts what is due and hands out what has come. */
  update(): void {
    while (this.hasRoom && this._realTimeProcessCount < this._realTimeProcessLimit && this.startRealTime());
    while (this.hasRoom) {
      const entry = this._waitQueue.pop();
      if (!entry) break;
      this._waitPool.delete(entry.url);
      this.start(entry, "normal");
    }
    while (this.hasRoom && this.startRealTime());
    if (this.isNetConnect) this.reportStalls();
    this.notify();
    this.recoverQueue.updateQueue();
    RecoverQueue.default.updateQueue();
  }

  /** Drops a kept file at once, unless somebody has just asked for it: he is answered first. */
  recoverByOutside(url: string): void {
    const key = this.keyOf(url);
    if (this._notifyQueue.get(key)?.callbacks.size) return;
    this._notifyQueue.delete(key);
    this.recoverQueue.removeToQueue(key);
    this._successPool.delete(key);
  }

  /** What came can't be read: the next load gets the file from its host again. */
  dropDamaged(url: string): void {
    this.recoverByOutside(url);
    HttpFileSystem.forget(this.keyOf(url));
  }

  /** The file's bytes stay with the host: having none is no failure. */
  setResBackNull(url: string): void {
    this._resNullDic.add(this.keyOf(url));
  }

  reprocessRequest(): void {
    for (const entry of this._processQueue.values()) {
      TraceUtils.log("ResourcePool reprocessRequest()", entry.url);
      HttpFileSystem.removeLoader(entry.url);
      this._actor?.sendCommand(new LoadCommand(entry.url, entry.uncompress));
    }
  }

  /** Gives up everything under way. Nobody is told. */
  clearProcessRequest(): void {
    for (const url of [...this._processQueue.keys()]) {
      TraceUtils.log("ResourcePool clearProcessRequest()", url);
      HttpFileSystem.removeLoader(url);
      this._notifyQueue.delete(url);
      this._processQueue.delete(url);
    }
    this._realTimeProcessCount = 0;
  }

  /** Another scene: what is parked goes, and what has failed may be tried again. */
  gc(force: boolean): void {
    this.recoverQueue.gc(force);
    if (force) this._failurePool.clear();
  }

  correctURL(url: string): string {
    return url.replaceAll("//", "/");
  }

  isPreload(url: string): boolean {
    return this._preloadDic.has(this.keyOf(url));
  }

  private get hasRoom(): boolean {
    return this._processQueue.size < this._processLimit;
  }

  private keyOf(url: string): string {
    return HttpFileSystem.getLoadURL(this.correctURL(url));
  }

  private tryAgain(entry: ResourceEntry, due: number, uncompress: Uncompress, realTime: boolean): void {
    this._notifyQueue.delete(entry.url);
    this._failurePool.delete(entry.url);
    entry.value = due;
    entry.uncompress = uncompress;
    this.enqueue(entry, realTime);
  }

  private enqueue(entry: ResourceEntry, realTime: boolean): void {
    if (realTime) {
      this._realTimePool.set(entry.url, entry);
      return;
    }
    this._waitPool.set(entry.url, entry);
    this._waitQueue.push(entry);
  }

  private startRealTime(): boolean {
    const [entry] = this._realTimePool.values();
    if (!entry) return false;
    this._realTimePool.delete(entry.url);
    this.start(entry, "realTime");
    return true;
  }

  private start(entry: ResourceEntry, lane: Lane): void {
    entry.lane = lane;
    entry.startTime = Date.now();
    if (lane === "realTime") this._realTimeProcessCount++;
    this._processQueue.set(entry.url, entry);
    this._actor?.sendCommand(new LoadCommand(entry.url, entry.uncompress));
  }

  private onRequestComplete({ url, status, bytes }: LoadCompleteCommand): void {
    const entry = this._processQueue.get(url);
    if (!entry) return;
    this._processQueue.delete(url);
    if (entry.lane === "realTime") this._realTimeProcessCount--;
    entry.startTime = 0;
    entry.res = SUCCESS.includes(status) ? bytes : null;
    if (!SUCCESS.includes(status)) console.warn("加载失败：", url);
    if (!this._preloadDic.has(url) && !this._resNullDic.has(url)) {
      (entry.res ? this._successPool : this._failurePool).set(url, entry);
    }
    if (entry.callbacks.size > 0) this._notifyQueue.set(url, entry);
    else if (this._successPool.get(url) === entry) this.park(entry);
  }

  /** Hands out what has come. What the callbacks ask for is answered in the next frame. */
  private notify(): void {
    if (this._notifyQueue.size === 0) return;
    const queue = this._notifyQueue;
    this._notifyQueue = new Map();
    for (const entry of queue.values()) {
      const { url, res, callbacks } = entry;
      entry.callbacks = new Set();
      const handle = res && entry.isCache ? this.share(entry, res) : 0;
      for (const callback of callbacks) {
        try {
          callback(url, handle, res);
        } catch (error) {
          console.error("the load of", url, error);
        }
      }
      HandlePool.instance.free(handle);
      if (!entry.isCache) this._successPool.delete(url);
    }
  }

  private share(entry: ResourceEntry, res: ArrayBuffer): number {
    if (entry.handle) {
      HandlePool.instance.lock(entry.handle);
      return entry.handle;
    }
    this.recoverQueue.removeToQueue(entry.url);
    entry.handle = HandlePool.instance.alloc<ArrayBuffer>(entry.url, res, (_, released) => {
      // The file may have been loaded again meanwhile; that one has a handle of its own.
      if (entry.res !== released) return;
      entry.handle = 0;
      if (this._successPool.get(entry.url) === entry) this.park(entry);
    });
    return entry.handle;
  }

  private park(entry: ResourceEntry): void {
    const size = entry.res?.byteLength ?? 0;
    const recover = (url: string): void => {
      if (this._notifyQueue.get(url)?.callbacks.size) this.recoverQueue.addToQueue(url, size, recover, PARKED_MS);
      else this._successPool.delete(url);
    };
    this.recoverQueue.addToQueue(entry.url, size, recover, PARKED_MS);
  }

  private reportStalls(): void {
    const now = Date.now();
    for (const entry of this._processQueue.values()) {
      const passed = now - entry.startTime;
      if (entry.startTime === 0 || passed <= STALLED_MS) continue;
      entry.startTime = 0;
      TraceUtils.log("ResourcePool update() timeout", entry.url, passed);
      try {
        PlatParams.recordStep(30045, `${entry.url}_${passed}`);
      } catch (error) {
        TraceUtils.log("ResourcePool update() timeout", error);
      }
    }
  }
}
