import { AppConfig } from "../../base/platform/AppConfig";
import { loader } from "../../engine/loader/LoaderManager";
import { Platform } from "../../engine/platform/Platform";
import { SoundManager } from "../../engine/sound/SoundManager";
import { timer } from "../../engine/time/Timer";
import type { AppInfo } from "./AppInfo";
import {
  ask,
  type Notices,
  type RecommendedServer,
  recall,
  remember,
  type ServerList,
  type ServerRecord,
} from "./backend";
import { DetailUI } from "./DetailUI";
import { Toasts } from "./Toasts";
import { LoginViewUI } from "./ui/LoginViewUI";
import { pickNewest, remainingText, statusIcon, zonesOf } from "./zones";

const ACCOUNT_KEY = "zvaccount";
const AGREED_KEY = "zv_agreeCheck";
const NOTICE_KEY = "version";
const RECOMMENDED_KEY = "serverList";
const LIST_KEY = "serverList2";
const BAR_WIDTH = 608;
/** From this press on the server itself decides about a maintenance. */
const BLOCKED_PRESSES = 5;
const TICKED = "login/icon_dl_gou.png";
const EMPTY = "login/icon_dl_gou01.png";
const DETAIL_ATLAS = "atlas/detail.atlas";

/** What the login screen hands to the game. */
export interface LaunchParams {
  readonly userId: string;
  readonly cdn: string;
  readonly newregister: number;
  readonly package: number;
  readonly selectedServer: ServerRecord;
}

/** The player's first screen, and the one that shows how far the game has loaded. */
export class LoginUI extends LoginViewUI {
  info!: AppInfo;
  /** Brings the game itself; runs while the player is still choosing. */
  loadGame!: () => Promise<void>;
  enter!: (params: LaunchParams) => void;
  private readonly toasts = new Toasts();
  private detail: DetailUI | null = null;
  private server: ServerRecord | null = null;
  private newest: ServerRecord | null = null;
  private newRegister = 0;
  private nowTime = 0;
  private endTime = 0;
  private answeredAt = 0;
  private agreed = false;
  private blocked = 0;
  private isLoaded = false;
  private hasPressed = false;
  private hasEntered = false;

  /** Fills the screen and starts asking. */
  open(): void {
    const { atlasPath, noticeLines } = this.info;
    this.bgImg.skin = `${atlasPath}/image_xfy_bg2.jpg`;
    this.logoImg.skin = `${atlasPath}/Login_dl_logo.png`;
    this.versionStr.text = noticeLines.join(" ") || "为了您的健康，请合理控制游戏时间";
    this.accountInput.text = localStorage.getItem(ACCOUNT_KEY) ?? "account";
    this.accountInput.visible = this.accountInputBg.visible = this.loginBox.visible = true;
    this.agreed = Platform.isMeituan || localStorage.getItem(AGREED_KEY) === "1";
    this.setCheckSelectIcon();
    this.seleIcon.visible = !Platform.isMeituan;
    this.logBtn.visible = AppConfig.versionType.startsWith("dev") && !AppConfig.formal;
    this.bind();
    this.loadGame()
      .then(() => {
        this.isLoaded = true;
        this.enterGame();
      })
      .catch((error) => {
        console.error("the game could not be loaded:", error);
        this.loadTitle.text = "加载失败，请点击刷新";
        this.toasts.show("游戏加载失败，请点击刷新");
      });
    void this.serverHandle();
  }

  /** The bar: `curIndex` of `maxCount`, or `value` where nothing is counted. */
  showProgress(curIndex: number, maxCount: number, value: number, text: string): void {
    if (this.destroyed) return;
    const share = maxCount > 0 ? curIndex / maxCount : value;
    this.loginBox.visible = this.appBtn.visible = false;
    for (const part of [this.progre, this.progress, this.loadTitle, this.loadTex, this.loadTexClick]) {
      part.visible = true;
    }
    this.progress.width = Math.max(24, Math.min(BAR_WIDTH, share * BAR_WIDTH));
    this.loadTitle.text = `${text}( ${Math.trunc(share * 100)}% ) `;
  }

  /** Play begins. */
  closeLoading(): void {
    timer.clearOwner(this);
    this.destroy();
  }

  selectServerByDetail(server: ServerRecord): void {
    this.server = server;
    this.selectTex.text = server.name;
    this.selectIcon.skin = statusIcon(server);
    this.loginBox.visible = true;
    this.blocked = 0;
  }

  /** The player has agreed in the question box. */
  accept(): void {
    this.agreed = true;
    this.setCheckSelectIcon();
  }

  userAgreeBtnClick(): void {
    void this.showAgreement("用户协议", 99);
  }

  privacyAgreeBtnClick(): void {
    void this.showAgreement("隐私协议", 100);
  }

  /** Drops all files that were kept from earlier starts. */
  clearFiles(): void {
    const kept = indexedDB.databases?.() ?? Promise.resolve([]);
    kept
      .then((list) => {
        for (const { name } of list) if (name) indexedDB.deleteDatabase(name);
        this.toasts.show("清理完成");
      })
      .catch((error) => console.error("clearing the kept files:", error));
  }

  private bind(): void {
    this.loginBtn.on("click", this, this.checkEnterGame, [false]);
    this.selectBtn.on("click", null, () => void this.selectOpen());
    this.seleIcon.on("click", null, () => {
      this.agreed = !this.agreed;
      this.setCheckSelectIcon();
    });
    this.userAgreeBtn.on("click", this, this.userAgreeBtnClick);
    this.privacyAgreeBtn.on("click", this, this.privacyAgreeBtnClick);
    this.imgAnnouncementBtn.on("click", null, () => this.showDetail((detail) => detail.visibleAnnouncemenInfo()));
    this.btnClear.on("click", null, () => this.showDetail((detail) => detail.show(detail.cacheBox)));
    this.yearBtn.on("click", null, () => this.showDetail((detail) => detail.show(detail.yearBox)));
    this.loadTexClick.on("click", null, () => location.reload());
    this.on("click", null, () => SoundManager.playSound("sound/btn_click.m4a"));
  }

  // ---- servers

  private async serverHandle(): Promise<void> {
    const { backend, packId } = this.info;
    const query = { token: this.accountInput.text, pack: packId, version: AppConfig.version };
    let answer: RecommendedServer | null;
    try {
      answer = await ask<RecommendedServer>(backend, "/Ny_serverMgr/getNy_recentlyLogin", query);
      remember(RECOMMENDED_KEY, answer);
    } catch (error) {
      console.error("服务器列表网络错误", error);
      answer = recall<RecommendedServer>(RECOMMENDED_KEY);
    }
    if (this.destroyed) return;
    if (!answer) {
      this.toasts.show("服务器列表获取失败，请刷新重试");
      return;
    }
    this.setClock(answer);
    const { server, new_register } = answer.list;
    this.newRegister = new_register;
    if (!server) {
      this.selectTex.text = "缺少服务器";
      this.loginBtn.visible = this.selectBtn.visible = false;
      return;
    }
    this.selectServerByDetail(server);
    this.showNewNotice();
  }

  private async selectOpen(showbox = true): Promise<void> {
    const { backend, packId } = this.info;
    let answer: ServerList | null;
    try {
      const query = { token: this.accountInput.text, pack: packId };
      answer = await ask<ServerList>(backend, "/Ny_serverMgr/getNy_serverNewList", query);
      remember(LIST_KEY, answer);
    } catch (error) {
      console.error("已有角色列表网络错误", error);
      answer = recall<ServerList>(LIST_KEY);
    }
    if (!answer || this.destroyed) return;
    this.setClock(answer);
    this.newest ??= pickNewest(answer);
    const zones = zonesOf(answer, this.newest);
    if (showbox) this.showDetail((detail) => detail.setServerZoneData(zones, this.newest));
    const all = Object.values(answer.list.infos).flatMap(({ servers }) => servers);
    const shown = all.find(({ server_id }) => server_id === this.server?.server_id);
    if (!showbox && shown) {
      this.server = shown;
      this.selectIcon.skin = statusIcon(shown);
    }
  }

  /** The backend's clock goes on by itself; at the end of a maintenance the server's state is asked for again. */
  private setClock({ NowTime, EndTime }: { readonly NowTime: number; readonly EndTime: number }): void {
    this.nowTime = NowTime;
    this.endTime = EndTime;
    this.answeredAt = timer.now;
    if (EndTime > NowTime) timer.after((EndTime - NowTime) * 1000, this, this.freshState);
  }

  private freshState(): void {
    void this.selectOpen(false);
  }

  private get serverTime(): number {
    return this.nowTime + Math.floor((timer.now - this.answeredAt) / 1000);
  }

  // ---- entering

  private checkEnterGame(newRegister: boolean): void {
    timer.clear(this, this.openNotice);
    if (!this.agreed && !newRegister) {
      this.showDetail((detail) => detail.show(detail.checkBox));
      return;
    }
    const account = this.accountInput.text.trim();
    if (!account) {
      this.toasts.show("请输入账号");
      return;
    }
    localStorage.setItem(ACCOUNT_KEY, account);
    const { server } = this;
    if (!server) return;
    if (server.status === 0 && this.blocked < BLOCKED_PRESSES) {
      this.blocked++;
      this.toasts.show(`服务器正在进行维护,剩余时间${remainingText(this.endTime - this.serverTime)}`);
      return;
    }
    if (server.open_time > this.serverTime) {
      this.toasts.show("开服时间未到敬请期待");
      return;
    }
    this.hasPressed = true;
    this.imgNewRegisterBanner.visible = newRegister;
    this.showProgress(0, 0, 0.5, "正在加载包体......");
    this.enterGame();
  }

  /** Whichever comes last, the press or the loaded game, hands over. */
  private enterGame(): void {
    if (!this.isLoaded || !this.hasPressed || this.hasEntered || !this.server) return;
    this.hasEntered = true;
    for (const part of [this.imgAnnouncementBtn, this.btnClear, this.yearBtn]) part.visible = false;
    this.enter({
      userId: this.accountInput.text.trim(),
      cdn: this.info.roots,
      newregister: this.newRegister,
      package: Number.parseInt(this.info.packId, 10) || 0,
      selectedServer: this.server,
    });
  }

  // ---- notices and agreements

  private setCheckSelectIcon(): void {
    this.seleIcon.skin = this.agreed ? TICKED : EMPTY;
    localStorage.setItem(AGREED_KEY, this.agreed ? "1" : "0");
  }

  /** A new version has news for the player, once. */
  private showNewNotice(): void {
    const version = `${AppConfig.versionType}${AppConfig.version}`;
    if (localStorage.getItem(NOTICE_KEY) !== version) timer.after(2000, this, this.openNotice);
    localStorage.setItem(NOTICE_KEY, version);
  }

  private openNotice(): void {
    this.showDetail((detail) => detail.visibleAnnouncemenInfo());
  }

  private async showAgreement(title: string, level: number): Promise<void> {
    this.showDetail((detail) => detail.visibleAgreementInfo(true, title, `正在拉取${title}内容...`));
    const query = { level, opgameId: this.info.noticeId };
    const text = await ask<Notices>(this.info.backend, "/gameNotice/getGameAllNotices", query)
      .then(({ list }) => list?.[0]?.text)
      .catch((error) => {
        console.error(error);
        return undefined;
      });
    this.showDetail((detail) => detail.visibleAgreementInfo(true, title, text ?? `${title}拉取失败`));
  }

  /** The boxes and their pictures come with their first use, and not any more once the game has begun. */
  private showDetail(open: (detail: DetailUI) => void): void {
    if (this.hasEntered || this.destroyed) return;
    loader.load(DETAIL_ATLAS, () => {
      if (this.hasEntered || this.destroyed) return;
      if (!this.detail) {
        this.detail = DetailUI.create();
        this.detail.loginView = this;
      }
      open(this.detail);
    });
  }
}
