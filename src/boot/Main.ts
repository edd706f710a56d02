/*
 * Runs the start of the game, from the account that has logged in to an open connection and the
 * first files on their way. The constructor does what is needed once, such as the page's settings,
 * the listeners and the stage, and then startLoadRes opens the channel and asks for the start-up
 * files. A later entry goes through reEnter, which skips the one-time part and only sets the
 * account anew and loads again. The look of texts is shared state: loginHandler lays the game's
 * defaults over Text.defaults, and leave puts the login screen's back.
 */
import { CommonConfig } from "../base/CommonConfig";
import { GlobalData } from "../base/GlobalData";
import { AppConfig } from "../base/platform/AppConfig";
import { DeviceInfoManager } from "../base/platform/DeviceInfoManager";
import { miniGameHost } from "../base/platform/MiniGameHost";
import { PlatParams } from "../base/platform/PlatParams";
import { pageGlobals, showProgress } from "../base/platform/pageGlobals";
import { SDKManager } from "../base/platform/SDKManager";
import { ReportManager } from "../base/report/ReportManager";
import { loader } from "../engine/loader/LoaderManager";
import { Platform } from "../engine/platform/Platform";
import { Stage } from "../engine/stage/Stage";
import { Text } from "../engine/text/Text";
import { timer } from "../engine/time/Timer";
import { WindowManager } from "../modules/core/WindowManager";
import { LayerManager } from "../modules/layer/LayerManager";
import { Launcher } from "../modules/login/Launcher";
import { LoginModel } from "../modules/login/LoginModel";
import { visibility } from "../modules/login/messages";
import { ReconnectManager } from "../modules/login/ReconnectManager";
import { Channel } from "../net/Channel";
import { TraceUtils } from "../utils/TraceUtils";
import { openFiles } from "./openFiles";
import { PreloadResManager } from "./PreloadResManager";

const WIDTH = 720;
const HEIGHT = 1280;
const TALL_HEIGHT = 1400;
/** What texts look like that say nothing of it: on the dark login screen, and on the game's light panels. */
const LOGIN_TEXT = { ...Text.defaults };
/**
 * Copied over Text.defaults at LOGIN_SUCCESS; until then texts that name no font, size or colour
 * keep the login look.
 */
const GAME_TEXT = { font: "SimHei", fontSize: 24, color: "#4C5E8A" };

/** The game itself: made once, when the player enters for the first time. */
export class Main {
  /**
   * Besides holding the game, it tells initserver whether a re-entry can go to reEnter or needs a
   * new Main.
   */
  static instance: Main | null = null;

  /**
   * Turns true at the first re-entry and stays so; openChannel then calls the launcher's reEnter
   * in place of connect.
   */
  private _isReEnter = false;

  constructor(userId: string) {
    Main.instance = this;
    this.enterAs(userId);
    // Comes before init and the first loads, so that they already find the page's versionType and
    // the other settings.
    if (isWeb()) this.initWeb();
    loader.maxLoader = 5;
    PlatParams.recordStep(10100);
    this.init();
    DeviceInfoManager.init(PlatParams.debugConfig.deviceLevel);
    this.startLoadRes();
  }

  /** Entry again, after a return to the login screen. */
  reEnter(userId: string): void {
    TraceUtils.log("isReEnter", userId);
    this.enterAs(userId);
    loader.maxLoader = 5;
    this._isReEnter = true;
    this.startLoadRes();
  }

  /** The login screen is built anew. */
  leave(): void {
    // Writes into the shared object instead of replacing it, so that whoever holds Text.defaults
    // sees the change.
    Object.assign(Text.defaults, LOGIN_TEXT);
  }

  /** Gives every view the size that can be seen. */
  resetStage(): void {
    const stage = Stage.instance;
    const design = DeviceInfoManager.onIPadPro() ? TALL_HEIGHT : HEIGHT;
    // The safe strip is added only on a wide stage: with a strip of 40 the design height is 1280 +
    // 40 = 1320, or 1440 on an iPad Pro.
    stage.fitTo(WIDTH, design + (stage.isWide ? DeviceInfoManager.getTopSafeValue() : 0));
    // Read after fitTo, which settles the scale; before it, this would be the scale of the former
    // size.
    DeviceInfoManager.stageScale = stage.scaleX;
  }

  private enterAs(userId: string): void {
    GlobalData.user = userId;
    GlobalData.startTime = Date.now();
    AppConfig.isGameStep = true;
  }

  /** What a plain page says of itself; it has no host to report to. */
  private initWeb(): void {
    const { isShenhe, versionType, hidelog } = pageGlobals;
    // Compared with undefined, so that a page can also say false; an empty versionType, in
    // contrast, leaves the configured one.
    if (isShenhe !== undefined) AppConfig.isShenhe = isShenhe;
    if (versionType) AppConfig.versionType = versionType;
    if (hidelog !== undefined) AppConfig.hideLog = hidelog;
    // From here on ReportManager.report returns at its first line, before it looks for an SDK that
    // a plain page lacks.
    ReportManager.isSilent = true;
    document.title = SDKManager.getGameName();
  }

  /**
   * Belongs to the first entry alone: a second run would add the listeners and the frame call
   * again.
   */
  private init(): void {
    const stage = Stage.instance;
    stage.slow = !(Platform.isHuawei || Platform.isAlipay || Platform.isMeituan || isWeb());
    if (isWeb()) {
      stage.on("visibilitychange", this, this._onVisibilitychange);
      // On a plain page reconnecting depends on the user agent: phones and tablets that name
      // themselves there have it, a desktop browser does not.
      ReconnectManager.EnableReconnect = /mobile|android|iphone|ipad/i.test(navigator.userAgent);
    }
    if (Platform.isWeChat && DeviceInfoManager.isIos14()) stage.bindProgramsAnew();
    if (Platform.isWeChat && DeviceInfoManager.isFormalVersion()) {
      miniGameHost.onError?.((error) => GlobalData.recordErrorWinxin(error));
    }
    stage.on("resize", this, this.resized);
    this.resetStage();
    // Called by hand once, so that CommonConfig has its sizes before openFiles and the layers,
    // whether or not fitTo has raised a resize.
    this.resized();
    openFiles();
    timer.eachFrame(Channel.instance, Channel.instance.update);
    LayerManager.instance.init();
    GlobalData.dispatcher.on("LOGIN_SUCCESS", this, this.loginHandler);
    Launcher.instance.init();
    PlatParams.recordStep(10110);
  }

  private startLoadRes(): void {
    // Connection and files run side by side; neither waits here for the other.
    this.openChannel();
    PreloadResManager.instance.startGameLoad((share) => showProgress(0, 0, share, "正在加载配置文件......"));
  }

  private openChannel(): void {
    PlatParams.recordStep(10130);
    if (!Platform.isWeChat) PlatParams.recordStep(10030);
    showProgress(1, 4, 0, "正在连接服务器......");
    const server = LoginModel.instance.selectedServer;
    // Without a chosen server no connection is tried, but startLoadRes still goes on to the files.
    if (!server) return;
    const { login_host: host, login_port: port } = server;
    // A numeric host is reached by ws, a name by wss. Port 8001 adds ":8001"; port 0 adds nothing,
    // which leaves the scheme's default port.
    const url = `${isIp(host) ? "ws" : "wss"}://${host}${port > 0 ? `:${port}` : ""}`;
    if (this._isReEnter) Launcher.instance.reEnter(url);
    else Launcher.instance.connect(url);
  }

  private resized(): void {
    const { width, height } = Stage.instance;
    // Rounded down, so that views reckon with whole numbers that never exceed the stage: 720.6
    // becomes 720. Both are set before RESIZE_UI, whose listeners may read them.
    CommonConfig.viewWidth = Math.floor(width);
    CommonConfig.viewHeight = Math.floor(height);
    console.log("gamestage:", CommonConfig.viewWidth, CommonConfig.viewHeight);
    GlobalData.dispatcher.event("RESIZE_UI");
  }

  private _onVisibilitychange(isVisible: boolean): void {
    // The message carries 0 for a visible page and 1 for a hidden one.
    Channel.instance.publish(visibility, [isVisible ? 0 : 1]);
  }

  private loginHandler(): void {
    Object.assign(Text.defaults, GAME_TEXT);
    WindowManager.instance.loadKeptAtlases();
  }
}

/**
 * Decided by exclusion: a host that sets neither flag counts as a plain page.
 */
const isWeb = (): boolean => !Platform.isWeChat && !Platform.isApp;

/** Four groups of one to three digits. */
export const isIp = (host: string): boolean => /^(\d{1,3}\.){3}\d{1,3}$/.test(host);
