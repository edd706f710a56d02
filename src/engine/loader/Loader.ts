import { EventDispatcher } from "../events/EventDispatcher";
import { Resource } from "../resource/Resource";
import { Texture } from "../resource/Texture";
import { type AtlasDescription, assembleAtlas, isAtlasDescription, pagesOf } from "./atlas";
import { type FetchedPicture, fetchData, fetchPicture } from "./roads";

export type LoadType =
  | "text"
  | "json"
  | "xml"
  | "arraybuffer"
  | "image"
  | "sound"
  | "atlas"
  | "font"
  | "ttf"
  | "htmlimage"
  | "nativeimage"
  | "webglimage";

const typeByExtension: Readonly<Record<string, LoadType>> = {
  atlas: "atlas",
  json: "json",
  png: "image",
  jpg: "image",
  jpeg: "image",
  txt: "text",
  xml: "xml",
  fnt: "font",
  ttf: "ttf",
  m4a: "sound",
  mp3: "sound",
  ogg: "sound",
  wav: "sound",
};

const PICTURES: readonly LoadType[] = ["image", "htmlimage", "nativeimage", "webglimage"];

interface SharedObject {
  value: object;
  recover: ((value: never) => void) | null;
  readonly owners: object[];
}

/** The frames that an atlas has put into the table of results. */
type AtlasFrames = string[] & { dir?: string };

/**
 * Loads one file and raises "progress", then "complete" with the result or "error". Its tables hold what is loaded and
 * who uses it: a result goes with its last owner.
 */
export class Loader extends EventDispatcher {
  static readonly loadedMap = new Map<string, unknown>();
  static readonly atlasMap = new Map<string, AtlasFrames>();
  static readonly preLoadedMap = new Map<string, unknown>();
  static readonly cacheSet = new Map<string, number>();
  static readonly objectSet = new Map<string, SharedObject>();
  static readonly groupMap = new Map<string, string[]>();

  /** Seconds that the request may wait behind others. */
  priority = 0;
  realTime = false;
  private _url = "";
  private _type: LoadType = "arraybuffer";
  private _cache = true;
  /** Counts the requests: what an earlier one brings is dropped. */
  private request = 0;

  load(
    url: string,
    type: LoadType | null = null,
    cache = true,
    group: string | null = null,
    ignoreCache = false,
  ): void {
    this._url = url;
    this._type = url.startsWith("data:image") ? "image" : (type ?? typeOf(url));
    this._cache = cache;
    const loaded = ignoreCache ? undefined : Loader.loadedMap.get(url);
    if (loaded !== undefined) {
      this.request++;
      this.event("progress", 1);
      this.event("complete", [loaded]);
      return;
    }
    if (group) Loader.setGroup(url, group);
    void this.run();
  }

  reload(): void {
    if (this.canReload()) void this.run();
  }

  canReload(): boolean {
    return this._url !== "";
  }

  private async run(): Promise<void> {
    const request = ++this.request;
    try {
      const result = await this.fetch(request);
      if (request !== this.request) return;
      if (this._cache) Loader.cacheRes(this._url, result);
      this.event("progress", 1);
      this.event("complete", [result]);
    } catch (error) {
      if (request !== this.request) return;
      console.error("loading", this._url, error);
      this.event("error", error instanceof Error ? error.message : this._url);
    }
  }

  private async fetch(request: number): Promise<unknown> {
    const type = this._type;
    if (PICTURES.includes(type)) {
      const picture = await fetchPicture(this._url, null);
      return type === "image" ? textureOver(picture, this._url) : picture;
    }
    const prepared = Loader.preLoadedMap.get(this._url);
    const data = prepared ?? (await fetchData(this._url, this));
    if (type === "atlas") return this.fetchAtlas(parse(data), request);
    if (type === "json") return parse(data);
    if (type === "font") return new DOMParser().parseFromString(textOf(data), "text/xml");
    return data;
  }

  private async fetchAtlas(data: unknown, request: number): Promise<AtlasDescription> {
    if (!isAtlasDescription(data)) throw new Error(`${this._url} is no atlas`);
    // A prepared description is shared: what is added here stays with this request.
    const description = { ...data };
    const { urls, changeType } = pagesOf(description, this._url);
    const pages: FetchedPicture[] = [];
    for (let left = urls.length; left > 0; left--) {
      if (request === this.request) this.event("progress", 0.3 + 0.6 / left);
      pages.push(await fetchPicture(urls[urls.length - left] ?? "", changeType));
    }
    const { dir, frames } = assembleAtlas(description, this._url, pages);
    const list: AtlasFrames = Loader.atlasMap.get(this._url) ?? [];
    list.dir = dir;
    for (const [url, texture] of frames) {
      Loader.cacheRes(url, texture);
      list.push(url);
    }
    Loader.atlasMap.set(this._url, list);
    return description;
  }

  // ---- results

  static getRes<T = Texture>(url: string): T | null {
    return (Loader.loadedMap.get(url) as T | undefined) ?? null;
  }

  static getAtlas(url: string): readonly string[] | null {
    return Loader.atlasMap.get(url) ?? null;
  }

  static cacheRes(url: string, data: unknown): void {
    if (Loader.loadedMap.has(url)) console.warn("Resources already exist,is repeated loading:", url);
    else Loader.loadedMap.set(url, data);
  }

  static setGroup(url: string, group: string): void {
    const list = Loader.groupMap.get(group) ?? [];
    list.push(url);
    Loader.groupMap.set(group, list);
  }

  /** Forgets a result and ends it; an atlas with all its frames. */
  static clearRes(url: string, forceDispose = false): void {
    if (!url) return;
    const frames = Loader.atlasMap.get(url);
    if (frames) {
      Loader.atlasMap.delete(url);
      Loader.loadedMap.delete(url);
      for (const frame of frames.splice(0)) {
        const texture = Loader.loadedMap.get(frame);
        Loader.loadedMap.delete(frame);
        if (texture instanceof Texture) texture.destroy(forceDispose);
      }
      return;
    }
    const result = Loader.loadedMap.get(url);
    if (result === undefined) return;
    Loader.loadedMap.delete(url);
    if (result instanceof Texture) result.destroy(forceDispose);
    else if (result instanceof Resource) result.destroy();
  }

  // ---- owners

  /** Takes one count on a URL. Counts don't record who took them. */
  static keepCache(owner: object | null, url: string): void {
    if (owner && url) Loader.cacheSet.set(url, (Loader.cacheSet.get(url) ?? 0) + 1);
  }

  /** Gives one count back; with the last one the result goes, unless it is a piece of an atlas. */
  static clearCache(owner: object | null, url: string, checkRes = false, clearAtlas = false): void {
    const count = owner && url ? Loader.cacheSet.get(url) : undefined;
    if (count === undefined) return;
    if (count > 1) {
      Loader.cacheSet.set(url, count - 1);
      return;
    }
    const result = Loader.loadedMap.get(url);
    if (checkRes && result === undefined) return;
    Loader.cacheSet.delete(url);
    const isFrame = result instanceof Texture && result.isAtlas;
    if ((clearAtlas && !checkRes) || (result !== undefined && !isFrame)) Loader.clearRes(url, true);
  }

  // ---- shared objects that are made from results

  static saveObject(key: string, value: object | null, recover: ((value: never) => void) | null = null): void {
    if (!key || !value) return;
    const saved = Loader.objectSet.get(key);
    if (saved) {
      console.warn(`Loader.saveObject: ${key}`);
      saved.value = value;
      saved.recover = recover;
    } else {
      Loader.objectSet.set(key, { value, recover, owners: [] });
    }
  }

  static keepObject(owner: object | null, key: string): void {
    const saved = Loader.objectSet.get(key);
    if (owner && saved && !saved.owners.includes(owner)) saved.owners.push(owner);
  }

  static clearObject(owner: object | null, key: string): void {
    const saved = Loader.objectSet.get(key);
    const at = owner && saved ? saved.owners.indexOf(owner) : -1;
    if (!saved || at < 0) return;
    const last = saved.owners.pop();
    if (last && at < saved.owners.length) saved.owners[at] = last;
    if (saved.owners.length > 0) return;
    Loader.objectSet.delete(key);
    saved.recover?.(saved.value as never);
  }

  static findObject<T extends object>(key: string): T | null {
    return (Loader.objectSet.get(key)?.value as T | undefined) ?? null;
  }

  static useRefObject(): boolean {
    return false;
  }
}

Resource.onEnd = (url) => Loader.clearRes(url);
Texture.onEnd = (texture, url, forceDispose) => {
  if (Loader.loadedMap.get(url) === texture) Loader.clearRes(url, forceDispose);
};

function typeOf(url: string): LoadType {
  const extension = /\.(\w+)(?:\?.*)?$/.exec(url)?.[1]?.toLowerCase() ?? "";
  return typeByExtension[extension] ?? "arraybuffer";
}

function textureOver(picture: FetchedPicture, url: string): Texture {
  const texture = new Texture(picture);
  texture.url = url;
  return texture;
}

const textOf = (data: unknown): string =>
  typeof data === "string" ? data : new TextDecoder().decode(data as ArrayBuffer);

const parse = (data: unknown): unknown =>
  typeof data === "string" || data instanceof ArrayBuffer ? JSON.parse(textOf(data)) : data;
