import { EventDispatcher } from "../events/EventDispatcher";
import { Texture } from "../resource/Texture";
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
  priority: number;
  readonly handlers: Done[];
  readonly listeners: ((share: number) => void)[];
}

/** Loads files, a few at a time; the same file asked for twice is loaded once. */
export class LoaderManager extends EventDispatcher {
  /** Requests in flight at once. */
  maxLoader = 5;
  /** What makes the requests and keeps the results. */
  protected readonly Kind: typeof Loader = Loader;
  private readonly requests = new Map<string, Request>();
  private readonly waiting = new Set<Request>();
  private running = 0;
  /** The last atlases and pictures that could not be had. */
  private readonly lost = new Map<string, Request>();

  /**
   * The line is back: what has failed is asked for again, atlases first. Whoever shows such a picture hears a second
   * time of it.
   */
  loadLost(): void {
    const requests = [...this.lost.values()];
    this.lost.clear();
    const atlases = requests.filter(({ url }) => isAtlas(url)).map(({ url }) => url);
    this.load(atlases, () => {
      for (const { url, options, handlers } of requests) {
        if (!isAtlas(url)) for (const handler of handlers) this.load(url, handler, options);
      }
    });
  }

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
    return this.Kind.getRes<T>(url);
  }

  clearRes(url: string, forceDispose = false): void {
    this.Kind.clearRes(url, forceDispose);
  }

  /** Drops every result that nobody has counted: what is still shown stays, an atlas with all its frames. */
  clearAll(): void {
    const { atlasMap, loadedMap, cacheSet } = this.Kind;
    const kept = new Set(cacheSet.keys());
    for (const [url, frames] of atlasMap) {
      if (kept.has(url) || frames.some((frame) => kept.has(frame))) for (const each of [url, ...frames]) kept.add(each);
    }
    for (const url of [...atlasMap.keys(), ...loadedMap.keys()]) if (!kept.has(url)) this.clearRes(url, true);
  }

  private keepInMind(request: Request): void {
    this.lost.set(request.url, request);
    const [oldest] = this.lost.keys();
    if (oldest !== undefined && this.lost.size > MOST_LOST) this.lost.delete(oldest);
  }

  private loadList(list: readonly Entry[], handler: Done | undefined, options: LoadOptions): void {
    let left = list.length;
    let whole = true;
    const shares = list.map(() => 0);
    if (left === 0) call(handler, true);
    for (const [i, entry] of list.entries()) {
      const progress = (share: number): void => {
        shares[i] = share;
        options.progress?.(shares.reduce((sum, each) => sum + each, 0) / shares.length);
      };
      const done = (result: unknown): void => {
        whole &&= result !== null;
        if (--left === 0) call(handler, whole);
      };
      this.load(entry, done, { ...options, progress });
    }
  }

  private loadOne(url: string, handler: Done | undefined, options: LoadOptions): void {
    const loaded = options.ignoreCache ? null : this.getRes<unknown>(url);
    if (loaded !== null) {
      call(options.progress, 1);
      call(handler, loaded);
      return;
    }
    const { priority = 1 } = options;
    let request = this.requests.get(url);
    if (!request) {
      request = { url, options, priority, handlers: [], listeners: [] };
      this.requests.set(url, request);
      this.waiting.add(request);
    }
    request.priority = Math.min(request.priority, priority);
    if (handler) request.handlers.push(handler);
    if (options.progress) request.listeners.push(options.progress);
    this.next();
  }

  /** Starts what is most urgent, the older first, as long as there is room. */
  private next(): void {
    while (this.running < this.maxLoader && this.waiting.size > 0) {
      const request = [...this.waiting].reduce((first, each) => (each.priority < first.priority ? each : first));
      this.waiting.delete(request);
      this.running++;
      this.start(request);
    }
  }

  private start(request: Request): void {
    const { type = null, cache = true, group = null, ignoreCache = false } = request.options;
    const loader = new this.Kind();
    loader.priority = request.priority;
    const end = (result: unknown): void => {
      loader.offAll();
      this.running--;
      this.requests.delete(request.url);
      if (result === null && (type === "image" || isAtlas(request.url))) this.keepInMind(request);
      for (const handler of request.handlers) call(handler, result);
      this.next();
    };
    loader.on("progress", this, (share: number) => {
      for (const listener of request.listeners) call(listener, share);
    });
    loader.once("complete", this, end);
    loader.once("error", this, () => end(null));
    loader.load(request.url, type, cache, group, ignoreCache);
  }
}

const MOST_LOST = 200;

const isAtlas = (url: string): boolean => url.endsWith(".atlas");

/** One who fails must not keep the others waiting. */
function call<T>(listener: ((value: T) => void) | undefined, value: T): void {
  try {
    listener?.(value);
  } catch (error) {
    console.error("after loading:", error);
  }
}

/** The manager in use; the login screen of some hosts brings its own. */
export let loader = new LoaderManager();

export function setLoader(manager: LoaderManager): void {
  loader = manager;
}

Texture.onEnd = (texture, url, forceDispose) => {
  if (loader.getRes(url) === texture) loader.clearRes(url, forceDispose);
};
