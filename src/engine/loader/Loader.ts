import { EventDispatcher } from "../events/EventDispatcher";
import type { Bitmap } from "../resource/Bitmap";
import { Resource } from "../resource/Resource";
import { Texture } from "../resource/Texture";
import { type AtlasDescription, assembleAtlas, isAtlasDescription, pagesOf } from "./atlas";
import { type LoaderServices, type PageKind, roadOf } from "./roads";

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
  | "plf"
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
  plf: "plf",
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
  /** How the class calls itself in the log. */
  protected static readonly title: string = "Loader";

  /** Seconds that the request may wait behind others. */
  priority = 0;
  /** What windows are made of goes before all that fills the world. */
  realTime = true;
  /** The class whose tables take the results. */
  protected readonly tables: typeof Loader = Loader;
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
    const loaded = ignoreCache ? undefined : this.tables.loadedMap.get(url);
    if (loaded !== undefined) {
      this.request++;
      this.event("progress", 1);
      this.event("complete", [loaded]);
      return;
    }
    if (group) this.tables.setGroup(url, group);
    void this.run();
  }

  reload(): void {
    if (this.canReload()) void this.run();
  }

  canReload(): boolean {
    return this._url !== "";
  }

  /** Where the files of this request come from. */
  protected road(): LoaderServices {
    return roadOf(this._url);
  }

  /** What a file that is no picture and no atlas gives to those who asked for it. */
  protected read(data: unknown, type: LoadType): unknown {
    if (type === "json" || type === "plf") return parse(data);
    return type === "font" ? documentOf(data) : data;
  }

  private async run(): Promise<void> {
    const request = ++this.request;
    try {
      const result = await this.fetch(request);
      if (request !== this.request) {
        end(result, true);
        return;
      }
      if (this._cache) this.tables.cacheRes(this._url, result);
      this.event("progress", 1);
      this.event("complete", [result]);
    } catch (error) {
      if (request !== this.request) return;
      console.error("loading", this._url, error);
      this.event("error", error instanceof Error ? error.message : this._url);
    }
  }

  private async fetch(request: number): Promise<unknown> {
    const { _type: type, _url: url } = this;
    if (PICTURES.includes(type)) {
      const picture = await this.fetchPicture(url, null);
      return type === "image" ? textureOver(picture, url) : picture;
    }
    if (type === "ttf") return addFont(url, await this.fetchData(url));
    const content = await this.fetchContent(url, type);
    return type === "atlas" ? this.fetchAtlas(content, request) : content;
  }

  private async fetchContent(url: string, type: LoadType): Promise<unknown> {
    const read = (data: unknown): unknown => (type === "atlas" ? parse(data) : this.read(data, type));
    const preloaded = this.tables.preLoadedMap.get(url);
    if (preloaded !== undefined) return read(preloaded);
    const data = await this.fetchData(url);
    try {
      return read(data);
    } catch (error) {
      const road = this.road();
      if (!road.dropDamaged) throw error;
      console.warn(url, "is loaded again:", error);
      road.dropDamaged(url);
      return read(await this.fetchData(url));
    }
  }

  private fetchData(url: string): Promise<ArrayBuffer> {
    return this.road().loadData(url, this).catch(failWith(url));
  }

  private fetchPicture(url: string, pageKind: PageKind): Promise<Bitmap> {
    return this.road().loadPicture(url, pageKind).catch(failWith("Load image failed"));
  }

  private async fetchAtlas(data: unknown, request: number): Promise<AtlasDescription> {
    const url = this._url;
    if (!isAtlasDescription(data)) throw new Error(`${url} is no atlas`);
    // A prepared description is shared: what is added here stays with this request.
    const description = { ...data };
    const { urls, changeType } = pagesOf(description, url);
    const pages: Bitmap[] = [];
    let isWhole = false;
    try {
      for (const [i, page] of urls.entries()) {
        this.event("progress", 0.3 + 0.6 / (urls.length - i));
        pages.push(await this.fetchPicture(page, changeType));
        if (request !== this.request) throw new Error(`${url} was asked for anew`);
      }
      this.tables.addFrames(url, assembleAtlas(description, url, pages));
      isWhole = true;
    } finally {
      for (const page of pages) if (!isWhole || page.referenceCount === 0) page.dispose();
    }
    return description;
  }

  private static addFrames(url: string, { dir, frames }: ReturnType<typeof assembleAtlas>): void {
    for (const [frame, texture] of frames) if (!this.cacheRes(frame, texture)) texture.destroy();
    const list: AtlasFrames = [...new Set([...(this.atlasMap.get(url) ?? []), ...frames.map(([frame]) => frame)])];
    list.dir = dir;
    this.atlasMap.set(url, list);
  }

  // ---- results

  static getRes<T = Texture>(url: string): T | null {
    return (this.loadedMap.get(url) as T | undefined) ?? null;
  }

  static getAtlas(url: string): readonly string[] | null {
    return this.atlasMap.get(url) ?? null;
  }

  /** Keeps a result, unless there is one: false then. */
  static cacheRes(url: string, data: unknown): boolean {
    if (this.loadedMap.has(url)) {
      console.warn("Resources already exist,is repeated loading:", url);
      return false;
    }
    this.loadedMap.set(url, data);
    return true;
  }

  static setGroup(url: string, group: string): void {
    const list = this.groupMap.get(group) ?? [];
    list.push(url);
    this.groupMap.set(group, list);
  }

  /** Forgets a result and ends it; an atlas with all its frames. */
  static clearRes(url: string, forceDispose = false, log = false): void {
    const frames = this.atlasMap.get(url);
    const result = this.loadedMap.get(url);
    if (log && (frames || result !== undefined)) console.log("clearRes", url, forceDispose);
    this.loadedMap.delete(url);
    if (frames) {
      this.atlasMap.delete(url);
      for (const frame of frames.splice(0)) {
        const texture = this.loadedMap.get(frame);
        this.loadedMap.delete(frame);
        end(texture, forceDispose);
      }
    } else {
      end(result, forceDispose);
    }
  }

  // ---- owners

  /** Takes one count on a URL. Counts don't record who took them. */
  static keepCache(owner: object | null, url: string): void {
    if (owner && url) this.cacheSet.set(url, (this.cacheSet.get(url) ?? 0) + 1);
  }

  /** Gives one count back; with the last one the result goes, unless it is a piece of an atlas. */
  static clearCache(owner: object | null, url: string, checkRes = false, clearAtlas = false): void {
    const count = owner && url ? this.cacheSet.get(url) : undefined;
    if (count === undefined) return;
    if (count > 1) {
      this.cacheSet.set(url, count - 1);
      return;
    }
    const result = this.loadedMap.get(url);
    if (checkRes && result === undefined) return;
    this.cacheSet.delete(url);
    const isFrame = result instanceof Texture && result.isAtlas;
    if ((clearAtlas && !checkRes) || (result !== undefined && !isFrame)) this.clearRes(url, true);
  }

  // ---- shared objects that are made from results

  static saveObject(key: string, value: object | null, recover: ((value: never) => void) | null = null): void {
    if (!key || !value) return;
    const saved = this.objectSet.get(key);
    if (saved) {
      console.warn(`${this.title}.saveObject: ${key}`);
      saved.value = value;
      saved.recover = recover;
    } else {
      this.objectSet.set(key, { value, recover, owners: [] });
    }
  }

  static keepObject(owner: object | null, key: string): void {
    const saved = this.objectSet.get(key);
    if (owner && saved && !saved.owners.includes(owner)) saved.owners.push(owner);
  }

  static clearObject(owner: object | null, key: string): void {
    const saved = this.objectSet.get(key);
    const at = owner && saved ? saved.owners.indexOf(owner) : -1;
    if (!saved || at < 0) return;
    const last = saved.owners.pop();
    if (last && at < saved.owners.length) saved.owners[at] = last;
    if (saved.owners.length > 0) return;
    this.objectSet.delete(key);
    saved.recover?.(saved.value as never);
  }

  static findObject<T extends object>(key: string): T | null {
    return (this.objectSet.get(key)?.value as T | undefined) ?? null;
  }

  static useRefObject(): boolean {
    return false;
  }
}

Resource.onEnd = (url) => Loader.clearRes(url);

function end(result: unknown, forceDispose: boolean): void {
  if (result instanceof Texture) result.destroy(forceDispose);
  else if (result instanceof Resource) result.destroy();
}

function typeOf(url: string): LoadType {
  const extension = /\.(\w+)(?:\?.*)?$/.exec(url)?.[1]?.toLowerCase() ?? "";
  return typeByExtension[extension] ?? "arraybuffer";
}

function textureOver(picture: Bitmap, url: string): Texture {
  const texture = new Texture(picture);
  texture.url = url;
  return texture;
}

/** Texts can use the font by the name of its file from now on. */
async function addFont(url: string, data: ArrayBuffer): Promise<string> {
  const name = url.replace(/^.*\/|\.\w+(\?.*)?$/g, "");
  document.fonts.add(await new FontFace(name, data).load());
  return name;
}

/** Whoever asked hears the system's own words; the log tells the cause too. */
const failWith =
  (message: string) =>
  (cause: unknown): never => {
    throw new Error(message, { cause });
  };

export const textOf = (data: unknown): string =>
  typeof data === "string" ? data : new TextDecoder().decode(data as ArrayBuffer);

export const documentOf = (data: unknown): Document => new DOMParser().parseFromString(textOf(data), "text/xml");

const parse = (data: unknown): unknown =>
  typeof data === "string" || data instanceof ArrayBuffer ? JSON.parse(textOf(data)) : data;
