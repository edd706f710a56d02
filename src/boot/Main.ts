import { CommonConfig } from "../base/CommonConfig";
import { GlobalData } from "../base/GlobalData";
import { AppConfig } from "../base/platform/AppConfig";
import { DeviceInfoManager } from "../base/platform/DeviceInfoManager";
import { PlatParams } from "../base/platform/PlatParams";
import { loader } from "../engine/loader/LoaderManager";
import { Stage } from "../engine/stage/Stage";
import { Text } from "../engine/text/Text";
import { timer } from "../engine/time/Timer";
import { LayerManager } from "../modules/layer/LayerManager";
import { Launcher } from "../modules/login/Launcher";
import { LoginModel } from "../modules/login/LoginModel";
import { visibility } from "../modules/login/messages";
import { ReconnectManager } from "../modules/login/ReconnectManager";
import { Channel } from "../net/Channel";
import { openFiles } from "./openFiles";
import { PreloadResManager } from "./PreloadResManager";

const WIDTH = 720;
const HEIGHT = 1280;
const TALL_HEIGHT = 1400;

type Progress = (step: number, steps: number, value: number, text: string) => void;

/** The game itself: made once, when the player enters for the first time. */
export class Main {
  static instance: Main | null = null;

  private hasEntered = false;

  constructor(
    userId: string,
    private readonly showProgress: Progress,
    private readonly onLogin: () => void,
  ) {
    Main.instance = this;
    this.enterAs(userId);
    loader.maxLoader = 5;
    openFiles();
    this.init();
    DeviceInfoManager.init(PlatParams.debugConfig.deviceLevel);
    this.startLoadRes();
  }

  /** Entry again, after a return to the login screen. */
  reEnter(userId: string): void {
    this.enterAs(userId);
    this.hasEntered = true;
    this.startLoadRes();
  }

  /** Gives every view the size that can be seen. */
  resetStage(): void {
    const stage = Stage.instance;
    const design = DeviceInfoManager.onIPadPro() ? TALL_HEIGHT : HEIGHT;
    stage.fitTo(WIDTH, design + (stage.isWide ? DeviceInfoManager.getTopSafeValue() : 0));
    DeviceInfoManager.stageScale = stage.scaleX;
  }

  private enterAs(userId: string): void {
    GlobalData.user = userId;
    GlobalData.startTime = Date.now();
    AppConfig.isGameStep = true;
  }

  private init(): void {
    const stage = Stage.instance;
    stage.on("visibilitychange", this, this._onVisibilitychange);
    ReconnectManager.EnableReconnect = /mobile|android|iphone|ipad/i.test(navigator.userAgent);
    stage.on("resize", this, this.resized);
    this.resetStage();
    this.resized();
    timer.eachFrame(Channel.instance, Channel.instance.update);
    LayerManager.instance.init();
    GlobalData.dispatcher.once("LOGIN_SUCCESS", this, this.loginHandler);
    Launcher.instance.init();
  }

  private startLoadRes(): void {
    this.openChannel();
    PreloadResManager.instance.startGameLoad((share) => this.showProgress(0, 0, share, "正在加载配置文件......"));
  }

  private openChannel(): void {
    PlatParams.recordStep(10130);
    this.showProgress(1, 4, 0, "正在连接服务器......");
    const server = LoginModel.instance.selectedServer;
    if (!server) return;
    const { login_host: host, login_port: port } = server;
    const url = `${isIp(host) ? "ws" : "wss"}://${host}${port > 0 ? `:${port}` : ""}`;
    if (this.hasEntered) Launcher.instance.reEnter(url);
    else Launcher.instance.connect(url);
  }

  private resized(): void {
    const { width, height } = Stage.instance;
    CommonConfig.viewWidth = Math.floor(width);
    CommonConfig.viewHeight = Math.floor(height);
    GlobalData.dispatcher.event("RESIZE_UI");
  }

  private _onVisibilitychange(isVisible: boolean): void {
    Channel.instance.publish(visibility, [isVisible ? 0 : 1]);
  }

  private loginHandler(): void {
    Object.assign(Text.defaults, { font: "SimHei", fontSize: 24, color: "#4C5E8A" });
    this.onLogin();
  }
}

/** Four groups of one to three digits. */
export const isIp = (host: string): boolean => /^(\d{1,3}\.){3}\d{1,3}$/.test(host);
