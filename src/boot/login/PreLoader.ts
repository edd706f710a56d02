import { HttpFileSystem } from "../../base/background/HttpFileSystem";
import { ReportManager } from "../../base/report/ReportManager";
import { loader } from "../../engine/loader/LoaderManager";
import { plainRoad } from "../../engine/loader/roads";
import { Platform } from "../../engine/platform/Platform";
import { timer } from "../../engine/time/Timer";

const FILES = [
  "datas/all.obj",
  "datas/configBytesk.obj",
  "datas/configByteso.obj",
  "datas/configBytesp.obj",
  "datas/configBytesz.obj",
];
const PARALLEL = 100;

/** Fetches what the game needs first while the player still reads the login screen; the game then finds it kept. */
export class PreLoader {
  static isAllLoaed = false;
  static isStart = false;
  static loaedData = new Map<string, ArrayBuffer>();
  private static _loadedNum = 0;
  private static _needLoadNum = 0;
  private static _startTime = 0;
  private static _loadCallback: (() => void) | null = null;

  static start(): void {
    PreLoader.isAllLoaed = false;
    PreLoader.isStart = true;
    loader.maxLoader = PARALLEL;
    PreLoader._startTime = timer.now;
    const urls = FILES.map(addressOf);
    PreLoader._needLoadNum = urls.length;
    ReportManager.report(10081);
    for (const url of urls) {
      loader.load(url, (data) => PreLoader.onPreLoaded(url, data as ArrayBuffer | null), {
        type: "arraybuffer",
        cache: false,
      });
    }
  }

  static getProgress(): number {
    return PreLoader._needLoadNum === 0 ? 0 : PreLoader._loadedNum / PreLoader._needLoadNum;
  }

  static reset(isReEnter: boolean): void {
    if (isReEnter) ReportManager.report(10083);
    PreLoader._loadedNum = 0;
    PreLoader.isAllLoaed = PreLoader.isStart = false;
    PreLoader.loaedData = new Map();
    PreLoader._loadCallback = null;
  }

  /** The callback runs after each file. */
  static addLoadCallBack(call: () => void): void {
    console.log("PreLoader addLoadCallBack");
    PreLoader._loadCallback = call;
  }

  /**
   * Leaves a file of the game in the browser's cache, if it stands in the login's version table. It doesn't queue: the
   * game, which knows other addresses, may take the loader over at any moment. What doesn't arrive the game loads itself.
   */
  static fetchAhead(path: string): void {
    if (plainRoad.versions.has(path)) plainRoad.loadData(addressOf(path)).catch(() => {});
  }

  /** A file that doesn't arrive is left to the game's own preload. */
  private static onPreLoaded(url: string, data: ArrayBuffer | null): void {
    if (!data) return;
    ReportManager.report(10082, undefined, undefined, url);
    PreLoader.loaedData.set(url, data);
    PreLoader._loadedNum++;
    console.log("PreLoader onPreLoaded", url, `${PreLoader._loadedNum}/${PreLoader._needLoadNum}`);
    if (PreLoader._loadedNum === PreLoader._needLoadNum) {
      PreLoader.isAllLoaed = true;
      console.log("PreLoader onPreLoaded loadAll ", Math.round(timer.now - PreLoader._startTime));
    }
    PreLoader._loadCallback?.();
  }
}

/** Mini-game hosts keep files by name. A browser keeps them by address: it gets the one that the game will ask for. */
function addressOf(path: string): string {
  const version = plainRoad.versions.get(path) ?? "";
  if (Platform.isHuawei || Platform.isMeituan) return HttpFileSystem.getHWURL(path, version);
  if (Platform.isWeChat || Platform.isApp) return path;
  const shared = `../${path}`;
  if (version) plainRoad.versions.set(shared, version);
  return shared;
}
