/*
 * Loads the files that the login waits for and, once the player is in the scene, fetches further
 * files in the background. startGameLoad lists one start-up file and the configuration tables, and
 * each answer passes through loaded, which hands the bytes to their taker and strikes the file
 * off, or asks again after a wait. When the list is empty, preloadOver clears up, sets the
 * launcher's flag and raises PRE_LOAD_OVER. SCENE_ENTER starts the background chain, which leaves
 * out what setLoadRes has noted as asked for already.
 */
import { ProfilerManager } from "../base/assets/ProfilerManager";
import { ResourcePool } from "../base/assets/ResourcePool";
import { TexturePool } from "../base/assets/TexturePool";
import { BY_KIND, INFLATE } from "../base/background/commands";
import { HttpFileSystem } from "../base/background/HttpFileSystem";
import { configStore } from "../base/config/ConfigStore";
import { TableExportCfg } from "../base/config/TableExportCfg";
import { GlobalData } from "../base/GlobalData";
import { MaterialInitializer } from "../base/materials/MaterialInitializer";
import { AppConfig } from "../base/platform/AppConfig";
import { PlatParams } from "../base/platform/PlatParams";
import { pageGlobals } from "../base/platform/pageGlobals";
import { Loader } from "../engine/loader/Loader";
import { timer } from "../engine/time/Timer";
import { AvatarConst } from "../game/avatar/AvatarConst";
import { MapUtils } from "../game/map/MapUtils";
import { StringUtils } from "../modules/common/StringUtils";
import { resetAccessors } from "../modules/config/accessor";
import { Launcher } from "../modules/login/Launcher";
import { QtmMapUtils } from "../modules/qtm/QtmMapUtils";
import { TraceUtils } from "../utils/TraceUtils";
import { waitAfter } from "../utils/waitAfter";
import { PreLoader } from "./login/PreLoader";
import { readStartFile, type StartFile } from "./readStartFile";

const START_FILE = "datas/all.obj";
const BACKGROUND_LIST = "res/loadres.json";
const SILENT_MS = 60_000;
/**
 * Holds only while the start-up files load; preloadOver takes the limit back.
 */
const PRELOAD_ATTEMPTS = 1000;
const preload_priority = 10;
/** Somebody wants to look at what has come so far. */
const PAUSE_BEFORE_LOGIN = 2;

/** A path, or a path whose packed form is wanted. */
type BackgroundFile = string | readonly [path: string, isPacked: boolean];

/**
 * Takes the bytes of one file. If it throws, loaded treats the file as not come and asks for it
 * again.
 */
type Take = (data: ArrayBuffer) => void;

/** Brings what is needed before the player can log in, and after he has entered what will be needed soon. */
export class PreloadResManager {
  private static _instance: PreloadResManager | null = null;

  static get instance(): PreloadResManager {
    PreloadResManager._instance ??= new PreloadResManager();
    return PreloadResManager._instance;
  }

  /** Who wants a part of the start-up file; the owners of maps and roles add themselves. */
  readonly readers: ((file: StartFile) => void)[] = [
    ({ shaders }) => MaterialInitializer.loaded(shaders),
    ({ files }) => {
      // Among these may be the background list, which startBackgroudLoad later looks up in the
      // same map.
      for (const [path, value] of files) Loader.preLoadedMap.set(path, value);
    },
    ({ maps }) => {
      MapUtils.init(maps);
      QtmMapUtils.init(maps);
    },
    ({ avatars }) => AvatarConst.parseByConfig(avatars),
    ({ words }) => {
      // The status is set either way, 1 with words and -1 without, so that zero or an unset value
      // can be told from "there are none".
      GlobalData.wordsStatus = words ? 1 : -1;
      if (words) StringUtils.init(words);
    },
  ];
  /**
   * The files still to come, each with its taker. Its size drives both the progress and the end of
   * loading, so an entry may leave only after its bytes have been taken.
   */
  private readonly preloadList = new Map<string, Take>();
  private readonly loadedResDic = new Set<string>();
  /**
   * Grows only while enable_log holds, and keeps repeated requests; loadedResDic is filled in any
   * case and holds each path once.
   */
  private readonly log_res: BackgroundFile[] = [];
  private needLoadRes: BackgroundFile[] = [];
  private hasStartbackground = false;
  private _startLoadTime = 0;
  private progress: (share: number) => void = () => {};

  private constructor() {
    // Noting starts when the instance is first made; what the pool was asked for before that is
    // not in loadedResDic.
    ResourcePool.instance.onAsk = (path, isPacked) => this.setLoadRes(path, isPacked);
    GlobalData.dispatcher.on("SCENE_ENTER", this, this.startBackgroudLoad);
  }

  startGameLoad(progress: (share: number) => void): void {
    this.progress = progress;
    this._startLoadTime = timer.now;
    MaterialInitializer.setup(null);
    HttpFileSystem.setTmpLiveLimit(PRELOAD_ATTEMPTS);
    // A re-entry runs this again on the same instance, so what an unfinished load left behind must
    // go first.
    this.preloadList.clear();
    this.preloadList.set(START_FILE, (data) => this.parseAllObjFile(data));
    GlobalData.useZip = false;
    for (const name of TableExportCfg.cfgNameList) {
      this.preloadList.set(`datas/${name}`, (data) => GlobalData.loadConfiguration(data));
    }
    // Asked for only when the list is complete. Were files requested while it was being filled, an
    // immediate answer could empty it and end the loading too early.
    for (const path of this.preloadList.keys()) this.load(path);
    timer.after(SILENT_MS, this, this.onTimeoutLoad);
  }

  /** Notes every file that is asked for: the background has no work with it any more. */
  setLoadRes(path: string, isPacked?: boolean): void {
    this.loadedResDic.add(path);
    if (this.enable_log) this.log_res.push(isPacked === undefined ? path : [path, isPacked]);
  }

  /** Saves what this run has asked for so far: the makings of a list for the background. */
  printLog(): void {
    const text = JSON.stringify(this.log_res);
    console.error(text);
    const link = document.createElement("a");
    link.href = URL.createObjectURL(new Blob([text], { type: "application/json" }));
    link.download = "loadres.json";
    link.click();
    // The object URL would otherwise keep the blob in memory for as long as the page lives.
    URL.revokeObjectURL(link.href);
  }

  /** The player is in the world: the list of what comes next is fetched file by file. */
  startBackgroudLoad(): void {
    // Runs once per start of the program, however often the scene is entered, and only in a
    // release.
    if (this.hasStartbackground || !AppConfig.isRelease) return;
    this.hasStartbackground = true;
    // A copy, because backgroundLoad shifts entries off it and the map's own list must stay whole.
    // Without a list in the start-up file it is empty and nothing is fetched.
    this.needLoadRes = [...((Loader.preLoadedMap.get(BACKGROUND_LIST) as readonly BackgroundFile[] | undefined) ?? [])];
    this.backgroundLoad();
  }

  private get enable_log(): boolean {
    return !AppConfig.isRelease || pageGlobals.logLoad === true;
  }

  private load(path: string, failures = 0): void {
    const uncompress = path === START_FILE ? INFLATE : BY_KIND;
    // The count of failures travels in this closure, so each file has its own and a retry passes
    // it on raised by one.
    const done = (_: string, __: number, data: ArrayBuffer | null): void => this.loaded(path, data, failures);
    ResourcePool.instance.load(path, done, 0, false, true, uncompress, false);
  }

  /** What the game can't start without is asked for until it has come whole. */
  private loaded(path: string, data: ArrayBuffer | null, failures: number): void {
    const take = this.preloadList.get(path);
    // A file that has been struck off already is not taken a second time.
    if (!take) return;
    try {
      // Missing data goes the same way as data that the taker can't read: both end in the catch
      // below and in another request.
      if (!data) throw new Error("it can't be had");
      take(data);
    } catch (error) {
      console.error("the start-up file", path, error);
      // The file stays in preloadList meanwhile, so the retry finds its taker and preloadOver
      // can't run without it.
      timer.after(waitAfter(failures + 1), {}, () => this.load(path, failures + 1));
      return;
    }
    TraceUtils.log("加载资源完成:", path);
    // Must be set before the call of preloadOver below, which clears it; set afterwards, the
    // message would come up a minute after all had loaded.
    timer.after(SILENT_MS, this, this.onTimeoutLoad);
    this.preloadList.delete(path);
    // The tables and the one start-up file. With three tables this is 4, and after the first file
    // the share is (4 - 3) / 4 = 0.25.
    const all = TableExportCfg.cfgNameList.length + 1;
    this.progress((all - this.preloadList.size) / all);
    // With the pause chosen, loading stops here: the files are in, but the launcher is not told.
    if (this.preloadList.size === 0 && ProfilerManager.getPauseType() !== PAUSE_BEFORE_LOGIN) this.preloadOver();
  }

  private parseAllObjFile(data: ArrayBuffer): void {
    const file = readStartFile(data);
    // The readers run one after another in the order of the list. If one throws, the rest are left
    // out, and loaded asks for the file again, so a reader may see the same content twice.
    for (const read of this.readers) read(file);
    PlatParams.recordStep(10175);
  }

  private preloadOver(): void {
    TraceUtils.log("加载耗时:", Math.round(timer.now - this._startLoadTime));
    timer.clear(this, this.onTimeoutLoad);
    PlatParams.recordStep(10177);
    resetAccessors();
    configStore.forgetSwitches();
    HttpFileSystem.resetTmpLiveLimit();
    PreLoader.loaedData.clear();
    // Set before the event, so that a listener of PRE_LOAD_OVER that looks at the launcher finds
    // it true.
    Launcher.instance.preloadOver = true;
    PlatParams.recordStep(10180);
    GlobalData.dispatcher.event("PRE_LOAD_OVER");
  }

  private onTimeoutLoad(): void {
    Launcher.instance.showLostInfo("资源加载失败，请重试");
  }

  /** One file at a time, behind all that the game itself asks for. */
  private backgroundLoad(): void {
    // Skipped entries cost only a turn of the loop. The first one worth fetching leaves the
    // method, and its callback comes back here for the next, so there is one chain and the list
    // shrinks until it is empty.
    for (let next = this.needLoadRes.shift(); next; next = this.needLoadRes.shift()) {
      const path = typeof next === "string" ? next : next[0];
      if (!HttpFileSystem.hasVersion(path) || HttpFileSystem.isShenheRes(path)) continue;
      const file = TexturePool.instance.preLoadCheckKfcUrl(path, typeof next !== "string");
      if (this.loadedResDic.has(file)) continue;
      ResourcePool.instance.preload(file, () => this.backgroundLoad(), preload_priority);
      return;
    }
  }
}
