import { Platform } from "../../engine/platform/Platform";
import { AppConfig } from "../platform/AppConfig";
import { DeviceInfoManager } from "../platform/DeviceInfoManager";
import { miniGameHost } from "../platform/MiniGameHost";
import { PlatParams } from "../platform/PlatParams";
import { Download } from "./Download";
import { FileCache } from "./FileCache";
import { readVersionTable, type VersionTable } from "./versionTable";

/** 200 with the bytes, or without them when the host's own store holds the file; 404 when there is none. */
export type ReadDone = (path: string, status: number, data: ArrayBuffer | null) => void;

interface HttpFileEntry {
  readonly url: string;
  readonly callback: ReadDone;
  readonly attempts: number;
  /** Only the host's present copy will do. */
  readonly anew: boolean;
  download: Download | null;
}

const ATTEMPTS = 3;
const TABLE_RETRY_MS = [2000, 5000];
const NOT_KEPT_BY_READER = 3;
const STORED_BY_HOST = "0_";
/** A debug setting: the start halts once the version table is read. */
const PAUSE_AFTER_TABLE = 1;

const withSlash = (host: string): string => (host === "" || host.endsWith("/") ? host : `${host}/`);

/** Fetches the game's files in the versions that the version table names. */
export class HttpFileSystem {
  static readonly cache = new FileCache();
  /** 1 when the client runs against a test host, which serves everything from one place. */
  static res_test = 0;
  /** Until the first scene is there some hosts download faster themselves. */
  static useWxDownload = true;
  static latestVersion = "";
  /** Told of files whose bytes stay with the host. */
  static onHostFile: (path: string) => void = () => {};
  /** The player is in the world: loads are no steps of the start any more. */
  static hasEntered: () => boolean = () => false;

  private static table: VersionTable | null = null;
  private static state: "closed" | "opening" | "ready" = "closed";
  private static enableCache = false;
  private static _host = "";
  private static _versionConfCDN = "";
  private static _bakCDN = "";
  private static attempts = ATTEMPTS;
  private static readonly damaged = new Set<string>();
  private static readonly _loaderPool = new Map<string, HttpFileEntry>();

  /** Reads the version table; reads that come earlier wait for it. Answers 0, or the status of the first failure. */
  static init(host: string, enableCache: boolean, callback: (status: number) => void): void {
    if (HttpFileSystem.state !== "closed") return;
    HttpFileSystem.state = "opening";
    HttpFileSystem.enableCache = enableCache;
    HttpFileSystem.setHosts(host);
    if (enableCache) HttpFileSystem.cache.open(HttpFileSystem._host);
    console.log("cdn:", HttpFileSystem._host);
    console.log("_versionConfCDN:", HttpFileSystem._versionConfCDN);
    void HttpFileSystem.openTable(callback, 0);
  }

  static read(path: string, callback: ReadDone): void {
    if (HttpFileSystem._loaderPool.has(path)) return;
    const anew = HttpFileSystem.damaged.delete(path);
    const entry: HttpFileEntry = { url: path, callback, attempts: HttpFileSystem.attempts, anew, download: null };
    HttpFileSystem._loaderPool.set(path, entry);
    if (HttpFileSystem.state === "ready") void HttpFileSystem.start(entry);
  }

  /** The file that came is damaged: no copy of it is used again, the next read gets the host's. */
  static forget(path: string): void {
    HttpFileSystem.damaged.add(path);
    if (HttpFileSystem.enableCache) void HttpFileSystem.cache.forget(path);
  }

  /** Fetches a file into the cache, for nobody yet. */
  static async httpOneRequest(path: string): Promise<void> {
    if (HttpFileSystem.cache.cacheDic.has(path)) return;
    const data = await HttpFileSystem.downloadOf(path).run(1);
    if (data && HttpFileSystem.hasVersion(path)) HttpFileSystem.keep(path, data);
  }

  static async getLatestVersion(callback: (status: number) => void): Promise<void> {
    const data = await HttpFileSystem.tableDownload("gameinfo.json").run(ATTEMPTS);
    try {
      if (!data) throw new Error("it can't be had");
      const { version } = JSON.parse(new TextDecoder().decode(data)) as { version?: unknown };
      HttpFileSystem.latestVersion = `${version ?? ""}`;
    } catch (error) {
      console.warn("gameinfo.json:", error);
      callback(404);
      return;
    }
    callback(0);
  }

  /** What is really asked for: under review some files have a substitute. */
  static getLoadURL(path: string): string {
    return (DeviceInfoManager.isShenhe() && HttpFileSystem.table?.substitutes.get(path)) || path;
  }

  static isShenheRes(path: string): boolean {
    return HttpFileSystem.table?.substitutes.has(path) ?? false;
  }

  static hasVersion(path: string): boolean {
    return HttpFileSystem.table?.versions.has(path) ?? false;
  }

  static hasRes(path: string): boolean {
    return HttpFileSystem.hasVersion(path);
  }

  static getHttpURL(path: string): string {
    return HttpFileSystem._host + HttpFileSystem.getURLByVersion(path);
  }

  /** Some hosts want the version inside the name: "a/b.png" in version 12 is "a/b___12.png". */
  static getHWURL(path: string, version: string): string {
    return path.includes("/") ? path.replace(/(\.[^./]*)?$/, (extension) => `___${version}${extension}`) : path;
  }

  /** Forgets a download, so that the next read starts anew. */
  static removeLoader(path: string): void {
    HttpFileSystem._loaderPool.get(path)?.download?.cancel();
    HttpFileSystem._loaderPool.delete(path);
  }

  static setTmpLiveLimit(attempts: number): void {
    HttpFileSystem.attempts = attempts;
  }

  static resetTmpLiveLimit(): void {
    HttpFileSystem.attempts = ATTEMPTS;
  }

  /** For tests: as if nothing had been read. */
  static reset(): void {
    for (const path of [...HttpFileSystem._loaderPool.keys()]) HttpFileSystem.removeLoader(path);
    HttpFileSystem.table = null;
    HttpFileSystem.state = "closed";
  }

  // ---- hosts

  /** Three hosts have a role each: version table, files, and where to try again. One host serves everything. */
  private static setHosts(setting: string): void {
    const [forTable = "", forFiles = "", forRetries = ""] = setting.split(";");
    if (!setting.includes(";") || HttpFileSystem.res_test !== 0) {
      HttpFileSystem._host = withSlash(forFiles || forTable);
      HttpFileSystem._versionConfCDN = HttpFileSystem._bakCDN = "";
      return;
    }
    const { versionType } = AppConfig;
    const folder = `${versionType === "sn" && DeviceInfoManager.isSn_shenhe() ? "sn_shenhe" : versionType}/`;
    HttpFileSystem._host = withSlash(forFiles) + folder;
    HttpFileSystem._versionConfCDN = Platform.isApp ? "" : withSlash(forTable) + folder;
    HttpFileSystem._bakCDN = Platform.isApp ? "" : withSlash(forRetries) + folder;
  }

  private static async openTable(callback: (status: number) => void, failures: number): Promise<void> {
    const name = HttpFileSystem._versionConfCDN ? "version.bin" : "files/version.bin";
    const packed = await HttpFileSystem.tableDownload(name).run(ATTEMPTS);
    try {
      if (!packed) throw new Error("it can't be had");
      HttpFileSystem.table = readVersionTable(packed);
    } catch (error) {
      console.error("the version table:", error);
      if (failures === 0) callback(404);
      const wait = TABLE_RETRY_MS[Math.min(failures, TABLE_RETRY_MS.length - 1)];
      setTimeout(() => void HttpFileSystem.openTable(callback, failures + 1), wait);
      return;
    }
    if (PlatParams.debugConfig.pauseType === PAUSE_AFTER_TABLE) return;
    HttpFileSystem.state = "ready";
    for (const entry of [...HttpFileSystem._loaderPool.values()]) void HttpFileSystem.start(entry);
    if (failures === 0) callback(0);
  }

  /** Files about versions come from a host of their own, else from beside the page. */
  private static tableDownload(name: string): Download {
    const { _versionConfCDN: first, _bakCDN: backup } = HttpFileSystem;
    return new Download(name, { first, later: backup || first });
  }

  private static downloadOf(path: string, anew = false): Download {
    const { _host: first, _bakCDN: backup } = HttpFileSystem;
    return new Download(path, { first, later: backup || first, name: HttpFileSystem.getURLByVersion(path), anew });
  }

  /** The app shell looks after versions itself: there the table only says which files exist. */
  private static getVersion(path: string): string {
    return (!Platform.isApp && HttpFileSystem.table?.versions.get(path)) || "";
  }

  private static getURLByVersion(path: string): string {
    const version = HttpFileSystem.getVersion(path);
    if (!version) return path;
    return Platform.isHuawei ? HttpFileSystem.getHWURL(path, version) : `${path}?v=${version}`;
  }

  // ---- one file

  private static async start(entry: HttpFileEntry): Promise<void> {
    const { url } = entry;
    if (AppConfig.isRelease && !HttpFileSystem.hasVersion(url) && !DeviceInfoManager.isLocalTest) {
      console.error("HttpFileSystem.read not have version:", url);
      HttpFileSystem.onComplete(entry, 404, null);
      return;
    }
    const kept = HttpFileSystem.enableCache && !entry.anew ? await HttpFileSystem.cache.read(url) : null;
    if (HttpFileSystem._loaderPool.get(url) !== entry) return;
    if (kept?.data && kept.version === HttpFileSystem.getVersion(url)) {
      HttpFileSystem.onComplete(entry, 200, kept.data);
      return;
    }
    if (kept && !kept.data && kept.version.startsWith(STORED_BY_HOST)) {
      HttpFileSystem.onComplete(entry, 200, null, Number.parseInt(kept.version.slice(2), 10));
      return;
    }
    HttpFileSystem.openEntry(entry);
  }

  private static openEntry(entry: HttpFileEntry): void {
    const { downloadFile } = miniGameHost;
    if (!downloadFile || !HttpFileSystem.useWxDownload) {
      void HttpFileSystem.download(entry);
      return;
    }
    downloadFile(entry.url, HttpFileSystem.getHttpURL(entry.url), (path, code, data, cacheType = 0) => {
      PlatParams.recordStep(30040, `${path}_${code}`);
      if (HttpFileSystem._loaderPool.get(path) !== entry) return;
      if (code === 1) {
        console.error("onWxDownloaded Error", path, data);
        void HttpFileSystem.download(entry);
        return;
      }
      const found = data !== null || cacheType > 0;
      if (!found) console.warn("onWxDownloaded:", path, code);
      HttpFileSystem.onComplete(entry, found ? 200 : 404, data, cacheType);
    });
  }

  private static async download(entry: HttpFileEntry): Promise<void> {
    const { url, attempts, anew } = entry;
    entry.download = HttpFileSystem.downloadOf(url, anew);
    const data = await entry.download.run(attempts);
    if (HttpFileSystem._loaderPool.get(url) !== entry) return;
    // A copy goes into the cache: the reader may hand the bytes on to another thread.
    if (data) HttpFileSystem.keep(url, data.slice(0));
    HttpFileSystem.onComplete(entry, data ? 200 : 404, data);
  }

  private static keep(path: string, data: ArrayBuffer): void {
    const version = HttpFileSystem.getVersion(path) || (path.includes("configs.obj") ? "0" : "");
    if (HttpFileSystem.enableCache && version) HttpFileSystem.cache.writeCache(path, version, data);
  }

  private static onComplete(entry: HttpFileEntry, status: number, data: ArrayBuffer | null, cacheType = 0): void {
    const { url, callback } = entry;
    if (HttpFileSystem._loaderPool.get(url) !== entry) return;
    if (!HttpFileSystem.hasEntered()) PlatParams.recordStep(30041, `${url}_${status}`);
    HttpFileSystem._loaderPool.delete(url);
    if (cacheType === NOT_KEPT_BY_READER) HttpFileSystem.onHostFile(url);
    callback(url, cacheType > 0 || data ? 200 : 404, data);
  }
}
