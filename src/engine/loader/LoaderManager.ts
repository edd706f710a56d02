import { EventDispatcher } from "../events/EventDispatcher";
import type { Texture } from "../resource/Texture";
import { Loader, type LoadType } from "./Loader";

export interface LoadOptions {
  readonly type?: LoadType;
  /** 0 is first, 1 the default. */
  readonly priority?: number;
  readonly cache?: boolean;
  readonly group?: string;
  readonly ignoreCache?: boolean;
  readonly progress?: (share: number) => void;
}

type Entry = string | { readonly url: string; readonly type?: LoadType };
type Done = (result: unknown) => void;

interface Request {
  readonly url: string;
  readonly options: LoadOptions;
  readonly handlers: Done[];
  readonly listeners: ((share: number) => void)[];
}

const PRIORITIES = 5;

/** Loads files, a few at a time; the same file asked for twice is loaded once. */
export class LoaderManager extends EventDispatcher {
  /** Requests in flight at once. */
  maxLoader = 5;
  private readonly requests = new Map<string, Request>();
  private readonly waiting: Request[][] = Array.from({ length: PRIORITIES }, () => []);
  private running = 0;

  /**
   * One URL: the handler gets the result, or null. A list: it gets true when all have arrived. What is loaded already
   * completes within the call.
   */
  load(url: Entry | readonly Entry[], handler?: Done, options: LoadOptions = {}): void {
    if (typeof url === "string") this.loadOne(url, handler, options);
    else if ("url" in url) this.loadOne(url.url, handler, { ...options, ...(url.type ? { type: url.type } : {}) });
    else this.loadList(url, handler, options);
  }

  getRes<T = Texture>(url: string): T | null {
    return Loader.getRes<T>(url);
  }

  clearRes(url: string, forceDispose = false): void {
    Loader.clearRes(url, forceDispose);
  }

  /** Drops every result. */
  clearAll(): void {
    for (const url of [...Loader.atlasMap.keys(), ...Loader.loadedMap.keys()]) Loader.clearRes(url, true);
    Loader.cacheSet.clear();
  }

  private loadList(list: readonly Entry[], handler: Done | undefined, options: LoadOptions): void {
    let left = list.length;
    let whole = true;
    const shares = list.map(() => 0);
    if (left === 0) finish(handler, true);
    for (const [i, entry] of list.entries()) {
      const progress = (share: number): void => {
        shares[i] = share;
        options.progress?.(shares.reduce((sum, each) => sum + each, 0) / shares.length);
      };
      const done = (result: unknown): void => {
        whole &&= result !== null;
        if (--left === 0) finish(handler, whole);
      };
      this.load(entry, done, { ...options, progress });
    }
  }

  private loadOne(url: string, handler: Done | undefined, options: LoadOptions): void {
    const loaded = options.ignoreCache ? null : Loader.getRes<unknown>(url);
    if (loaded !== null) {
      options.progress?.(1);
      finish(handler, loaded);
      return;
    }
    let request = this.requests.get(url);
    if (!request) {
      request = { url, options, handlers: [], listeners: [] };
      this.requests.set(url, request);
      this.waiting[Math.max(0, Math.min(PRIORITIES - 1, options.priority ?? 1))]?.push(request);
    }
    if (handler) request.handlers.push(handler);
    if (options.progress) request.listeners.push(options.progress);
    this.next();
  }

  private next(): void {
    while (this.running < this.maxLoader) {
      const request = this.waiting.find((list) => list.length > 0)?.shift();
      if (!request) return;
      this.running++;
      this.start(request);
    }
  }

  private start(request: Request): void {
    const { type = null, cache = true, group = null, ignoreCache = false, priority = 1 } = request.options;
    const loader = new Loader();
    loader.priority = priority;
    const end = (result: unknown): void => {
      loader.offAll();
      this.running--;
      this.requests.delete(request.url);
      for (const handler of request.handlers) finish(handler, result);
      this.next();
    };
    loader.on("progress", this, (share: number) => {
      for (const listener of request.listeners) listener(share);
    });
    loader.once("complete", this, end);
    loader.once("error", this, () => end(null));
    loader.load(request.url, type, cache, group, ignoreCache);
  }
}

/** One handler that fails must not keep the others waiting. */
function finish(handler: Done | undefined, result: unknown): void {
  try {
    handler?.(result);
  } catch (error) {
    console.error("after loading:", error);
  }
}

/** The manager in use; the login screen of some hosts brings its own. */
export let loader = new LoaderManager();

export function setLoader(manager: LoaderManager): void {
  loader = manager;
}
