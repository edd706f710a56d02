import { configStore } from "../base/config/ConfigStore";
import { GlobalData } from "../base/GlobalData";
import { PlatParams } from "../base/platform/PlatParams";
import { loader } from "../engine/loader/LoaderManager";
import { timer } from "../engine/time/Timer";
import { resetAccessors } from "../modules/config/accessor";
import { Launcher } from "../modules/login/Launcher";
import { TraceUtils } from "../utils/TraceUtils";

const TABLES = ["configBytesk.obj", "configByteso.obj", "configBytesp.obj", "configBytesz.obj"];
const SILENT_MS = 60_000;
const WAITS_MS = [1000, 2000, 4000, 8000, 15_000];

/** Brings the tables before the player can log in. */
export class PreloadResManager {
  private static _instance: PreloadResManager | null = null;

  static get instance(): PreloadResManager {
    PreloadResManager._instance ??= new PreloadResManager();
    return PreloadResManager._instance;
  }

  private readonly missing = new Set<string>();
  private started = 0;

  startGameLoad(progress: (share: number) => void): void {
    this.started = timer.now;
    this.missing.clear();
    for (const name of TABLES) this.missing.add(`datas/${name}`);
    for (const url of this.missing) this.load(url, 0, progress);
    timer.after(SILENT_MS, this, this.onTimeoutLoad);
  }

  /** A required file is asked for until it comes. */
  private load(url: string, attempt: number, progress: (share: number) => void): void {
    const again = (): void => {
      const wait = WAITS_MS[Math.min(attempt, WAITS_MS.length - 1)] ?? 0;
      timer.after(wait, {}, () => this.load(url, attempt + 1, progress));
    };
    loader.load(
      url,
      (data) => {
        if (!(data instanceof ArrayBuffer)) {
          again();
          return;
        }
        try {
          configStore.loadBundle(data);
        } catch (error) {
          console.error("the tables of", url, "are damaged:", error);
          again();
          return;
        }
        timer.after(SILENT_MS, this, this.onTimeoutLoad);
        this.missing.delete(url);
        progress((TABLES.length - this.missing.size) / TABLES.length);
        if (this.missing.size === 0) this.configReady();
      },
      { type: "arraybuffer", cache: false, ignoreCache: true, priority: 0 },
    );
  }

  private configReady(): void {
    TraceUtils.log("加载耗时:", Math.round(timer.now - this.started));
    timer.clear(this, this.onTimeoutLoad);
    resetAccessors();
    Launcher.instance.preloadOver = true;
    PlatParams.recordStep(10180);
    GlobalData.dispatcher.event("PRE_LOAD_OVER");
  }

  private onTimeoutLoad(): void {
    Launcher.instance.showLostInfo("资源加载失败，请重试");
  }
}
