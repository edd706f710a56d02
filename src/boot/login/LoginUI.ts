/*
 * Leads the player from the first picture to the running game. `open` finds out who is playing,
 * through the SDK or a typed account, and then fetches the game's code and the recommended server
 * side by side. A press has to pass the checks of `checkEnterGame`; `enterGame` is tried both
 * after that and after loading, and the later of the two calls `initserver`, once. `info`,
 * `loadGame` and `initserver` must be set before `open`. The screen owns its timers, so
 * `closeLoading` can stop them together.
 */
import { deviceStorage } from "../../base/deviceStorage";
import { AppConfig } from "../../base/platform/AppConfig";
import { AppPlatform } from "../../base/platform/AppPlatform";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { type AccountParams, PlatParams } from "../../base/platform/PlatParams";
import type { LoginData, superSdk } from "../../base/platform/sdk/superSdk";
import { Log } from "../../base/report/Log";
import { ReportManager } from "../../base/report/ReportManager";
import { loader } from "../../engine/loader/LoaderManager";
import { plainRoad } from "../../engine/loader/roads";
import { Platform } from "../../engine/platform/Platform";
import { SoundManager } from "../../engine/sound/SoundManager";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import type { SelectedServer } from "../../modules/login/LoginModel";
import { waitAfter } from "../../utils/waitAfter";
import { type AppInfo, loginAtlasPath } from "./AppInfo";
import { ask, type Notices, type RecommendedServer, type ServerRecord } from "./backend";
import { DetailUI } from "./DetailUI";
import { loadSubpackage } from "./gameBundle";
import { LoginServers } from "./LoginServers";
import { PreLoader } from "./PreLoader";
import { selectedServerOf } from "./selectedServer";
import { Toasts } from "./Toasts";
import { LoginViewUI } from "./ui/LoginViewUI";
import { remainingText, serverOf, statusIcon } from "./zones";

const ACCOUNT_KEY = "zvaccount";
const AGREED_KEY = "zv_agreeCheck";
const NOTICE_KEY = "version";
const BAR_WIDTH = 608;
/**
 * The bar is never drawn shorter than this, even at a share of 0.
 */
const CAP_WIDTH = 24;
/** From this press on the server itself decides about a maintenance. */
const BLOCKED_PRESSES = 5;
const TICKED = "login/icon_dl_gou.png";
const EMPTY = "login/icon_dl_gou01.png";
const OPEN_ICON = "login/icon_dl_baoman.png";
const DETAIL_ATLAS = "atlas/detail.atlas";
/**
 * Stands in for the SDK's string when a typed account is used: the keys are there, without values.
 */
const NO_ACCOUNT = "account_system_id=&channel_id=&country=&extend=&ip=&login_sdk_name=&osdk_game_id=&user_id=";
/**
 * Parts of model names; a device whose model contains one gets the picture at a scale of at least
 * 1.4.
 */
const LARGE_MODELS = ["iPad Pro", "MGI-AN00", "TAH-AN00", "PSD-ALOO"];
/**
 * The wait before the news, and also between two looks while the version table is still on its
 * way.
 */
const NOTICE_MS = 2000;
const QUESTION_MS = 1000;
const APP_LOGIN_MS = 1000;
/**
 * Seconds.
 */
const COUNTDOWN = 5;

/** What the login screen hands to the game. */
export interface LaunchParams extends AccountParams {
  /**
   * The server chosen last, which need not be the recommended one.
   */
  readonly selectedServer: SelectedServer;
  /**
   * Comes from the recommended answer, whichever server the player has chosen since.
   */
  readonly channel: string | undefined;
  readonly res_test: number;
  /**
   * As the backend last gave it, in seconds; it isn't moved on to the moment of entering.
   */
  readonly NowTime: number;
  readonly EndTime: number;
}

/** The player's first screen, and the one that shows how far the game has loaded. */
export class LoginUI extends LoginViewUI {
  /**
   * Has to be set before `open`, which reads it at once.
   */
  info!: AppInfo;
  /** Runs the game's code; the player may still be choosing. */
  loadGame!: () => Promise<void>;
  /** Starts the game, or goes back into it. */
  initserver!: (params: LaunchParams, isReEnter: boolean) => void;
  /** What is left of the countdown; 0 when none runs. */
  enterTime = 0;
  /**
   * Made in `open`; `closeLoading` relies on it.
   */
  private servers!: LoginServers;
  private leastScale = 1;
  private _isReEnter = false;
  /**
   * Taken over from `info` in `open`. It decides whether the account comes from the SDK or from
   * the input field.
   */
  private _onSDK = false;
  /**
   * Becomes true with an SDK login only; with a typed account it stays false.
   */
  private _isLogined = false;
  private _loginInfo: LoginData = {};
  /**
   * The tick for the agreements. Changes go through `setCheckSelectIcon` too, so that picture and
   * storage follow.
   */
  private _check = false;
  /**
   * The detail view may be loaded. True at once in apps, elsewhere after `readVersions` has
   * succeeded.
   */
  private _logingVersionConfig = false;
  /**
   * Set once and not taken back: it stops a second hand-over, the detail view and a late version
   * table.
   */
  private _hasEnterGame = false;
  /**
   * A press has passed all checks; one that was turned away doesn't count.
   */
  private _hadClickLoginBtn = false;
  /** The player has pressed before a server was known. */
  private wantsIn = false;
  /** The player has pressed before he has agreed. */
  private wantsToEnter = false;
  private _loadSubpackageSuccess = false;
  /** Presses that a maintenance has stopped on the shown server. */
  private _loginNum = 0;
  /**
   * Null before the first use and again after the hand-over.
   */
  private _detailUI: DetailUI | null = null;
  private readonly toasts = new Toasts();
  /** Has loaded what the screen shows; the game may bring another. */
  private readonly files = loader;
  /**
   * The record that is shown and checked on a press, whereas `selectedServer` is what the game
   * receives. Both are set together when a server is chosen; a quiet refresh renews this one only.
   */
  private server: ServerRecord | null = null;
  private selectedServer: SelectedServer | null = null;
  /**
   * Kept because `launchParams` needs its `list` fields at the hand-over.
   */
  private answer: RecommendedServer | null = null;

  /** Fills the screen and starts asking. */
  open(isReEnter = false): void {
    this._isReEnter = isReEnter;
    this._onSDK = this.info.onSDK;
    // When a maintenance ends, the list is fetched again without opening the box, so that the
    // shown server gets its new status.
    this.servers = new LoginServers(this.info, () => void this.selectOpen(false));
    PreLoader.reset(isReEnter);
    Log.cacheLaunchLog(`加载首包 ${AppConfig.versionType}:${AppConfig.version}`);
    plainRoad.basePath = this.info.loginFiles;
    // Apps don't fetch the version table. This has to follow `PreLoader.reset`, because it starts
    // the preloading.
    if (Platform.isApp) this.setLoginVersionConfReady();
    this.dress();
    this.bind();
    // A typed account needs no login. A return from the game finds the SDK already set up, so only
    // a first start waits for `initSdk`.
    if (!this._onSDK) this.openAccount();
    else if (isReEnter) this.onSdkReady();
    else this.sdk?.initSdk(() => this.onSdkReady());
  }

  get isReviewMode(): boolean {
    // Holds for this session only after `serverHandle` has read `is_submission`; that is why
    // `welcome` decides again on what `dress` has shown.
    return AppConfig.isShenhe;
  }

  /** The bar; its length is the share `value` of the whole. */
  showProgress(_curIndex: number, _maxCount: number, value: number, text: string): void {
    // Loading may still report after the screen has gone.
    if (this.destroyed) return;
    this.loginBox.visible = this.appBtn.visible = false;
    this._detailUI?.closeForLoading();
    for (const part of [this.progre, this.progress, this.loadTitle]) part.visible = true;
    this.loadTex.visible = this.loadTexClick.visible = !Platform.isApp;
    // At 0.5 the bar is 304 wide. A share of 0.01 would give about 6 and is drawn as 24, and
    // anything above 1 stays at 608.
    this.progress.width = Math.max(CAP_WIDTH, Math.min(BAR_WIDTH, value * BAR_WIDTH));
    // Cuts instead of rounding, so 0.999 still reads 99% and 100% appears only at the end.
    this.loadTitle.text = `${text}( ${Math.trunc(value * 100)}% ) `;
  }

  showErro(text: string): void {
    this.toasts.show(text);
  }

  /** Play begins: the screen and what it alone has used go. */
  closeLoading(): void {
    // The addresses are read from the pictures while these still exist; the files are cleared
    // after `destroy`, when nothing here shows them any longer.
    const own = [this.bgImg.skin, this.logoImg.skin, DETAIL_ATLAS, loginAtlasPath()];
    // The timer for the end of a maintenance belongs to `servers`, so clearing this screen's own
    // timers wouldn't stop it.
    this.servers.destroy();
    Stage.instance.off("resize", this, this.coverHeight);
    timer.clearOwner(this);
    this.destroy();
    for (const url of own) if (url) this.files.clearRes(url, true);
  }

  // ---- the screen

  private dress(): void {
    const { atlasPath, noticeLines } = this.info;
    const lines = [this.versionStr1, this.versionStr2, this.versionStr3, this.versionStr4, this.versionStr5];
    // A line that `noticeLines` leaves out or empty keeps the text from the layout.
    for (const [i, line] of [...lines, this.versionStr6].entries()) line.text = noticeLines[i] || line.text;
    this.bgImg.skin = `${atlasPath}/image_xfy_bg2.${Platform.isQQ ? "png" : "jpg"}`;
    if (!Platform.isQQ) this.logoImg.skin = `${atlasPath}/Login_dl_logo.png`;
    const model = DeviceInfoManager.getModelInfo();
    // Must be known before `coverHeight`, which takes it as the lower limit.
    this.leastScale = Platform.isApp || LARGE_MODELS.some((part) => model.includes(part)) ? 1.4 : 1;
    this.coverHeight();
    if (this.sdk?._type === 0) {
      this.logoImg.centerX = this.logoImg.centerY = Number.NaN;
      this.logoImg.pos(18, 95);
    } else if (this.sdk?._type === 1) {
      this.logoImg.centerX = 0;
      this.logoImg.centerY = 70;
    }
    this.versionStr7.text = this.info.filingNumber;
    // On Meituan the tick is set from the start and its icon hidden below, so a press there
    // doesn't raise the question.
    this._check = Platform.isMeituan || deviceStorage.get(AGREED_KEY) === "1";
    this.setCheckSelectIcon();
    this.seleIcon.visible = !Platform.isMeituan;
    this.selectBtn.visible = !this.isReviewMode;
    // In an app with an SDK the login has a button of its own, which can start it again after a
    // failure.
    const isAppLogin = Platform.isApp && this._onSDK;
    this.btnClear.visible = !isAppLogin;
    this.appBtn.visible = isAppLogin;
    if (isAppLogin) this.btnSighOut.skin = "login/logout.png";
    this.logBtn.visible = AppConfig.versionType.startsWith("dev") && !AppConfig.formal;
  }

  /** The picture reaches from the top of a tall screen to its bottom. */
  private coverHeight(): void {
    // A picture 1280 high on a stage 1600 high is scaled by 1.25, but by 1.4 where that is the
    // least.
    const scale = Math.max(this.leastScale, Stage.instance.height / this.bgImg.height);
    this.bgImg.scale(scale, scale);
    // Beside it on wide screens, the same place from nearby and in the dark.
    const sides = Stage.instance.width / this.sidesImg.width;
    // Needed only where filling the width takes a larger scale than the main picture has.
    this.sidesImg.visible = sides > scale;
    this.sidesImg.skin = this.sidesImg.visible ? this.bgImg.skin : "";
    this.sidesImg.scale(sides, sides);
  }

  private bind(): void {
    // Taken off again in `closeLoading`; the stage outlives this screen.
    Stage.instance.on("resize", this, this.coverHeight);
    this.loginBtn.on("click", this, this.loginBtnClick);
    this.selectBtn.on("click", null, () => void this.selectOpen());
    this.seleIcon.on("click", this, this.checkClick);
    this.userAgreeBtn.on("click", this, this.userAgreeBtnClick);
    this.privacyAgreeBtn.on("click", this, this.privacyAgreeBtnClick);
    this.imgAnnouncementBtn.on("click", this, this.openNotice);
    this.btnClear.on("click", null, () => this.showDetailUI((detail) => detail.show(detail.cacheBox)));
    this.yearBtn.on("click", null, () => this.showDetailUI((detail) => detail.show(detail.yearBox)));
    this.versionStr7.on("click", null, () => AppPlatform.callAppFuncOneArg("openURL", this.info.filingPage));
    this.loadTexClick.on("click", this, this.reload);
    this.appBtn.on("click", null, () => this.sdk?.initSdk(() => this.onSdkReady()));
    this.logBtn.on("click", null, () => Log.clipboardLog());
    // Listens on the whole screen, so clicks on the buttons above also bring the sound and, on
    // Huawei, the login.
    this.on("click", this, this.clickHandler);
  }

  private clickHandler(): void {
    const [folder, kind] = Platform.isApp ? ["soundogg", "ogg"] : ["soundm4a", "m4a"];
    SoundManager.playSound(`${AppConfig.isGameStep ? `resources/${folder}` : "sound"}/btn_click.${kind}`);
    // Until a login has succeeded, each click tries again.
    if (Platform.isHuawei && !this._isLogined) void this.huaweiLogin();
  }

  private reload(): void {
    if (Platform.isApp) return;
    if (miniGameHost.restart) miniGameHost.restart();
    else location.reload();
  }

  // ---- who logs in

  private get sdk(): superSdk | undefined {
    return PlatParams.sdk;
  }

  private openAccount(): void {
    this.accountInput.text = deviceStorage.get(ACCOUNT_KEY) ?? "account";
    this.accountInput.visible = this.accountInputBg.visible = this.loginBox.visible = true;
    // Neither is awaited: code and server may arrive in any order, and `enterGame` copes with
    // both.
    void this.loadSubpackage();
    void this.serverHandle();
  }

  private onSdkReady(): void {
    ReportManager.report(10010);
    ReportManager.report(10020);
    // Goes through the timer even without a delay, so `closeLoading` can still cancel it.
    timer.after(Platform.isApp ? APP_LOGIN_MS : 0, this, this.loginSdk);
    const { versionType } = AppConfig;
    if (Platform.isRealWeChat && !versionType.includes("sn") && !versionType.includes("qa")) {
      miniGameHost.setEnableDebug?.();
    }
  }

  private loginSdk(): void {
    this.sdk?.loginSdk((data: LoginData | null) => {
      // Without data the login has failed; the screen stays as it is and waits for another
      // attempt.
      if (data) this.onLogined(data);
      else ReportManager.report(10040);
    });
  }

  private onLogined(data: LoginData): void {
    // The SDK may answer after the screen has been closed.
    if (this.destroyed) return;
    this.appBtn.visible = false;
    // Opens the way to the server list and ends the login attempts by click on Huawei.
    this._isLogined = true;
    this._loginInfo = data;
    ReportManager.report(10030);
    this.info.setSnServerHttpUrl();
    void this.loadSubpackage();
    void this.serverHandle();
  }

  /** The host knows the player already, or shows its own login. */
  private async huaweiLogin(): Promise<void> {
    if (await miniGameHost.cachedPlayerId?.()) {
      console.log("the player has logged in before");
      return;
    }
    try {
      await miniGameHost.gameLogin?.();
      // Reached only when the host's login went through; after a failure `_isLogined` is still
      // false and the next click asks again.
      this.loginSdk();
    } catch (error) {
      console.log("Game login fail:", error);
    }
  }

  // ---- the game's code

  private async loadSubpackage(): Promise<void> {
    // The code counts as present on a return, except on WeChat. `enterGame` needn't be tried here,
    // because the server is asked for only after this and a press has to follow.
    if (this._isReEnter && !Platform.isWeChat) {
      this._loadSubpackageSuccess = true;
      return;
    }
    try {
      await loadSubpackage(this.loadGame);
      this._loadSubpackageSuccess = true;
      // Serves the player who has pressed while the code was still loading; without such a press
      // it does nothing.
      this.enterGame();
    } catch (error) {
      console.error("the game could not be loaded:", error);
      this.loadTitle.text = "加载失败，请点击刷新";
      this.showErro("游戏加载失败，请点击刷新");
    }
  }

  // ---- servers

  private async serverHandle(): Promise<void> {
    const answer = await this.servers.recommended();
    if (this.destroyed) return;
    // An answer kept from an earlier time is already used up by `recommended`, so there is nothing
    // left to show.
    if (!answer) {
      this.showErro("服务器列表获取失败，请刷新重试");
      return;
    }
    this.answer = answer;
    // Has to come before `welcome`, which reads it through `isReviewMode`.
    AppConfig.isShenhe = answer.list.is_submission === 1;
    plainRoad.basePath = this.info.loginFiles;
    if (!Platform.isApp) void this.readVersions();
    const { server } = answer.list;
    if (!server) {
      console.error("没有服务器");
      // `selectServer` makes the login box visible, so the buttons are hidden after it.
      // `this.server` stays null.
      this.selectServer("缺少服务器", OPEN_ICON);
      this.loginBtn.visible = this.selectBtn.visible = false;
      return;
    }
    ReportManager.serverID = server.dc_server_id;
    // The `true` marks the recommended server, which keeps its `sign`; one picked by hand is
    // passed on with an empty one.
    this.selectedServer = selectedServerOf(server, this._onSDK ? (this.sdk ?? null) : null, true);
    this.server = server;
    // Before `welcome`, which may write another label over it or hide the login box behind the
    // bar.
    this.selectServer(server.name, statusIcon(server));
    this.welcome(server, answer);
    // Repeats the early press, unless `welcome` has already taken the player in.
    if (this.wantsIn && !this._hadClickLoginBtn) this.loginBtnClick();
  }

  /** A known player stays to look around; a new one whose server is open goes straight in. */
  private welcome(server: ServerRecord, { list }: RecommendedServer): void {
    const isReviewed = this.isReviewMode && (Platform.isHuawei || Platform.isQQ);
    // An answer recalled after a network error carries `new_register` 0, so nobody is sent
    // straight in on old data.
    if (list.new_register !== 0 && server.status !== 0 && !Platform.isApp && !isReviewed) {
      if (Platform.isQQ) this.sdk?.setNewRole(true);
      // The `true` skips the question about the agreements, but not the other checks, such as the
      // opening time.
      this.checkEnterGame(true);
      return;
    }
    if (Platform.isHuawei || Platform.isQQ) {
      // Under review the tick is taken away on both platforms. Otherwise QQ gets it set, and
      // Huawei keeps what was stored.
      this._check = !isReviewed && (Platform.isQQ || this._check);
      this.setCheckSelectIcon();
    }
    // Under review the question comes by itself after a second, in place of the news.
    if (isReviewed) timer.after(QUESTION_MS, this, this.askConsent);
    else this.showNewNotice();
    // Changes only the label and the icon; the server that will be entered stays the same.
    if (this.isReviewMode) this.selectServer(Platform.isQQ ? "古楼9999服" : "提审服", OPEN_ICON);
    else if (this.info.isReviewAnswer) this.selectServer(server.name, OPEN_ICON);
    this.selectBtn.visible = !this.isReviewMode && !this.info.isReviewAnswer && !this.info.isQA();
  }

  /** The login's own version table: with it the detail view can open, and the game's first files come. */
  private async readVersions(failures = 0): Promise<void> {
    try {
      // The time in the address keeps an older cached copy from being served.
      const answer = await fetch(`${this.info.root(0)}${this.info.folder}/login_v.json?v=${Date.now()}`);
      // `fetch` doesn't reject on an HTTP error, so this sends it to the retry below.
      if (!answer.ok) throw new Error(`${answer.status}`);
      const versions = (await answer.json()) as Readonly<Record<string, string>>;
      // The answer may arrive after the hand-over, and the versions must not be replaced under a
      // running game.
      if (this._hasEnterGame) {
        console.log("login version is loaded in entergame ");
        return;
      }
      // Before the next call, because `PreLoader.start` looks up its files in this map.
      plainRoad.versions = new Map(Object.entries(versions));
      this.setLoginVersionConfReady();
    } catch (error) {
      console.error("the login's version table:", error);
      // The raised count goes along as the argument, so each further failure is counted on from
      // the last one.
      if (!this._hasEnterGame) timer.after(waitAfter(failures + 1), this, this.readVersions, [failures + 1]);
    }
  }

  private setLoginVersionConfReady(): void {
    console.log("setLoginVersionConfReady");
    this._logingVersionConfig = true;
    Log.cacheLaunchLog("登录版控准备完毕");
    PreLoader.start();
  }

  async selectOpen(showbox = true): Promise<void> {
    // An SDK player has no list before his login; with a typed account there is nothing to wait
    // for.
    if (this._onSDK && !this._isLogined) return;
    const zones = await this.servers.zones();
    if (this.destroyed) return;
    if (!zones) {
      // A quiet refresh fails without a word, since the player hasn't asked for it.
      if (showbox) this.showErro("服务器列表获取失败，请稍后再试");
      return;
    }
    const all = zones.flatMap(({ servers }) => servers).map(serverOf);
    // Finds the shown server again by its name.
    const shown = all.find(({ name }) => name === this.server?.name);
    // The new record lets the next press see that a maintenance is over. The count of presses is
    // left alone.
    if (!showbox && shown) {
      this.server = shown;
      this.selectIcon.skin = statusIcon(shown);
    }
    if (showbox) this.showDetailUI((detail) => detail.setServerZoneData(zones, this.servers._randomServer));
    else this._detailUI?.setServerZoneData(zones, this.servers._randomServer, false);
  }

  selectServerByDetail(server: ServerRecord): void {
    this.server = server;
    this.selectedServer = selectedServerOf(server, this._onSDK ? (this.sdk ?? null) : null, false);
    this.selectServer(server.name, statusIcon(server));
  }

  private selectServer(name: string, icon: string): void {
    this.loginBox.visible = true;
    this.selectTex.text = name;
    this.selectIcon.skin = icon;
    // Each newly shown server stops its own five presses during a maintenance.
    this._loginNum = 0;
  }

  // ---- entering

  loginBtnClick(): void {
    this.checkEnterGame(false);
  }

  /**
   * The checks run in a fixed order: agreement, server, account, maintenance, opening time. The
   * first that fails tells the player and ends the press; `newRegister` skips the agreement only.
   */
  private checkEnterGame(newRegister: boolean): void {
    // News or question still waiting would otherwise open over what this press brings.
    timer.clear(this, this.openNewNotice);
    timer.clear(this, this.askConsent);
    // Remembered for `accept`, which then carries on with this press.
    this.wantsToEnter = !this._check && !newRegister;
    if (this.wantsToEnter) {
      this.askConsent();
      return;
    }
    const { server } = this;
    // Lets `serverHandle` repeat the press once the server is there.
    this.wantsIn = !server;
    if (!server) {
      this.showErro("正在获取服务器，请稍候");
      return;
    }
    if (!this._onSDK) {
      const account = this.accountInput.text.trim();
      if (!account) {
        this.showErro("请输入账号");
        return;
      }
      // Stored even if one of the later checks turns the player away.
      deviceStorage.set(ACCOUNT_KEY, account);
    }
    const { serverTime, EndTime } = this.servers;
    // The count is 0 to 4 for the first five presses; the sixth finds 5 and goes on to the opening
    // time.
    if (server.status === 0 && this._loginNum < BLOCKED_PRESSES) {
      this._loginNum++;
      this.showErro(`服务器正在进行维护,剩余时间${remainingText(EndTime - serverTime)}`);
      return;
    }
    // A server whose opening equals the current second is already open.
    if (server.open_time > serverTime) {
      this.showErro("开服时间未到敬请期待");
      return;
    }
    // From here on the end of loading is enough to start the game.
    this._hadClickLoginBtn = true;
    this.visibleNewRegisterBanner(newRegister);
    this.showProgress(0, 0, 0.5, "正在加载包体......");
    this.enterGame();
  }

  private visibleNewRegisterBanner(visible: boolean): void {
    this.imgNewRegisterBanner.visible = visible;
    // For this type of SDK the banner takes the place of the logo.
    if (this.sdk?._type === 1) this.logoImg.visible = !visible;
  }

  /** Whichever comes last, the press or the loaded game, hands over. */
  private enterGame(): void {
    const { _loadSubpackageSuccess, _hadClickLoginBtn, selectedServer, answer } = this;
    console.log(
      "enterGame: _loadSubpackageSuccess=",
      _loadSubpackageSuccess,
      "; _hadClickLoginBtn=",
      _hadClickLoginBtn,
    );
    if (!_loadSubpackageSuccess || !_hadClickLoginBtn || !selectedServer || !answer || this._hasEnterGame) return;
    // Set before `initserver`, so that a further call can't start the game twice.
    this._hasEnterGame = true;
    for (const part of [this.imgAnnouncementBtn, this.btnClear, this.btnSighOut, this.yearBtn]) part.visible = false;
    // From here on its pictures are no longer at hand.
    this._detailUI?.destroy();
    this._detailUI = null;
    this.initserver(this.launchParams(selectedServer, answer), this._isReEnter);
    // Only now, because `launchParams` has just read the account from the SDK.
    if (Platform.isApp) this.sdk?.clearData();
  }

  private launchParams(selectedServer: SelectedServer, { list }: RecommendedServer): LaunchParams {
    const { sdk, _onSDK } = this;
    const account = this.accountInput.text.trim();
    // The field counts only without an SDK; an SDK without an id gives an empty one.
    const userId = _onSDK ? (sdk?.getLoginUserID() ?? "") : account;
    // `NowTime` and `EndTime` are those of the latest answer, which may have been the server list.
    return {
      userId,
      userIdPay: _onSDK ? (sdk?.getPayUserID() ?? "") : account,
      osdk_user_id: userId,
      cdn: this.info.getResourceURL(),
      res_test: 0,
      newregister: list.new_register,
      gsdk: _onSDK ? (sdk?.getGSDKString() ?? "") : NO_ACCOUNT,
      package: list.package ?? this.info.getPackID(),
      loginInfo: this._loginInfo,
      selectedServer,
      channel: list.channel,
      NowTime: this.servers.NowTime,
      EndTime: this.servers.EndTime,
    };
  }

  /** Meituan's players go in by themselves. */
  timeEnterGame(): void {
    // One countdown at a time: while it runs `enterTime` isn't 0, so further calls do nothing.
    // After a successful press none starts.
    if (!Platform.isMeituan || this.enterTime !== 0 || this._hadClickLoginBtn) return;
    this.enterTime = COUNTDOWN;
    this.timeImg.visible = true;
    this.timeTex.text = `${this.enterTime}秒后进入游戏`;
    timer.every(1000, this, this.showTime);
  }

  private showTime(): void {
    this.enterTime--;
    this.timeTex.text = `${this.enterTime}秒后进入游戏`;
    // Starting from 5, the fifth tick reaches 0 and goes on below.
    if (this.enterTime > 0) return;
    timer.clear(this, this.showTime);
    this.timeImg.visible = false;
    // Enters like a new player: without the question, and with the banner.
    this.checkEnterGame(true);
  }

  // ---- notices and agreements

  /** The player has agreed in the question box; if his press on the login button has raised it, he goes in. */
  accept(goesOn = false): void {
    this._check = true;
    this.setCheckSelectIcon();
    // The tick is set by now, so the repeated press gets past the agreement.
    if (goesOn || this.wantsToEnter) this.loginBtnClick();
  }

  private checkClick(): void {
    // Only changes the tick; unlike `accept` it doesn't send the player in.
    this._check = !this._check;
    this.setCheckSelectIcon();
  }

  private setCheckSelectIcon(): void {
    this.seleIcon.skin = this._check ? TICKED : EMPTY;
    // Read back by `dress` when the screen is opened the next time.
    deviceStorage.set(AGREED_KEY, this._check ? "1" : "0");
  }

  private askConsent(): void {
    // Without its files the question can't be shown; the tick beside the links answers it too.
    if (this._logingVersionConfig) this.showDetailUI((detail) => detail.show(detail.checkBox));
    else this.showErro("请先阅读并同意用户协议和隐私协议");
  }

  /** A new version has news for the player, once. */
  private showNewNotice(): void {
    timer.after(NOTICE_MS, this, this.openNewNotice);
  }

  private openNewNotice(): void {
    // The notice needs the detail view, so it looks again after another 2 seconds until the table
    // is there.
    if (!this._logingVersionConfig) {
      this.showNewNotice();
      return;
    }
    // Type and version together, such as `dev12`; a change of either brings the notice up again.
    const version = `${AppConfig.versionType}${AppConfig.version}`;
    if (deviceStorage.get(NOTICE_KEY) !== version) this.openNotice();
    deviceStorage.set(NOTICE_KEY, version);
  }

  private openNotice(): void {
    this.showDetailUI((detail) => detail.visibleAnnouncemenInfo(true));
  }

  userAgreeBtnClick(): void {
    void this.showAgreement("用户协议", 99);
  }

  privacyAgreeBtnClick(): void {
    void this.showAgreement("隐私协议", 100);
  }

  private async showAgreement(title: string, level: number): Promise<void> {
    // The box opens at once with a waiting text, which the answer replaces.
    this.showDetailUI((detail) => detail.visibleAgreementInfo(true, title, `正在拉取${title}内容...`));
    const query = { level, opgameId: this.info.getNoticeID() };
    // A failed request and a list without a text both end as `undefined`, and so as the failure
    // message.
    const text = await ask<Notices>(this.info.getHttpReqURL(false), "/gameNotice/getGameAllNotices", query)
      .then(({ list }) => list?.[0]?.text)
      .catch((error) => {
        console.error(error);
        return undefined;
      });
    this.showDetailUI((detail) => detail.visibleAgreementInfo(true, title, text ?? `${title}拉取失败`));
  }

  /** The boxes and their pictures come with their first use, and not any more once the game has begun. */
  private showDetailUI(callback: (detail: DetailUI) => void): void {
    if (this.destroyed) return;
    if (!this._logingVersionConfig) {
      this.showErro("内容尚未加载，请稍后再试");
      return;
    }
    if (this._hasEnterGame) {
      console.log("已经进入游戏了,不能显示DetailUI");
      return;
    }
    loader.load(DETAIL_ATLAS, () => {
      // Checked again, since the game may have begun or the screen gone while the files were
      // loading.
      if (this._hasEnterGame || this.destroyed) return;
      // Created once; later calls reuse the same view and only run their callback on it.
      if (!this._detailUI) {
        this._detailUI = DetailUI.create();
        this._detailUI.open(this);
      }
      callback(this._detailUI);
    });
  }
}
