/*
 * Opens the connection to the game server, logs in over it and brings it back when it drops.
 * connect waits out a pause and openChannel opens the socket; once that is open and the tables are
 * loaded, auth sends the login and authClientReply sorts the answer. A close starts a series of
 * attempts through reLoginHandler and reconnnect, and each failure in onChannelError leads to the
 * next with a longer pause. Flags carry what happened from one event to the next, so the order in
 * which they are set and read matters.
 */
import { ResourcePool } from "../../base/assets/ResourcePool";
import { GlobalData } from "../../base/GlobalData";
import { AppConfig } from "../../base/platform/AppConfig";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { tellHost } from "../../base/platform/pageGlobals";
import { Log } from "../../base/report/Log";
import { timer } from "../../engine/time/Timer";
import { Channel, type ChannelOwner } from "../../net/Channel";
import type { BaseCtrl } from "../common/BaseCtrl";
import { ModulesUtil } from "../common/ModulesUtil";
import { ErrorCodeCfg } from "../config/ErrorCodeCfg";
import { CreateRoleModel } from "../createRole/CreateRoleModel";
import { LoadingCtrl } from "../loading/LoadingCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerCtrl } from "../player/PlayerCtrl";
import { checkPayShowItem } from "../recharge/pay";
import { LoginModel } from "./LoginModel";
import { LostInfo } from "./LostInfo";
import {
  type Authenticated,
  askTime,
  authenticate,
  authenticated,
  heartbeat,
  kick,
  LOGGED_IN_ELSEWHERE,
  type LoggedIn,
  serverTime,
} from "./messages";
import { ReconnectManager } from "./ReconnectManager";

const CONNECT_MS = 10_000;
/** The pauses between the attempts of one series grow to the longest; together they take ten minutes. */
const FIRST_PAUSE_MS = 2000;
const PAUSE_GROWTH = 1.5;
/**
 * With a growth of 1.5 the pauses run 2, 3, 4.5, 6.75, about 10.1, 15.2 and 22.8 seconds, and stay
 * at 30 from the eighth attempt on.
 */
const LONGEST_PAUSE_MS = 30_000;
/** A login that is not answered is noted; at the last of these times the connection counts as lost. */
const AUTH_MS = [1000, 2000, 5000, 8000] as const;
const RELOGIN_MS = 1000;
const RECONNECT_MS = 2000;
/** Pages of this kind belong to a host that closes them itself. */
const WEB_THAT_ENDS = 4;
const WEEK = 7 * 24 * 60 * 60 * 1000;

const LOGIN_STEP = 5;

const NO_ROLE = 11001;
const FORBIDDEN_AGAIN = [10010, 10014, 10019];
/** The server has forgotten the login that should go on. */
const LOGIN_LOST = [10004, 10005, 11014];
const BANNED = [10007, 10008];
const CLOSED_SERVER: Readonly<Record<number, string>> = {
  32: "开服时间未到敬请期待",
  33: "维护中请耐心等待",
  10012: "注册人数已满",
  10013: "在线人数已满",
};

/** The life of the connection to the game server, from the first login to the last try to come back. */
export class Launcher implements ChannelOwner {
  /**
   * The number of attempts in one series; the failure of the last one ends it with a message.
   */
  static readonly Max_Count = 25;
  private static _instance: Launcher | null = null;

  static get instance(): Launcher {
    Launcher._instance ??= new Launcher();
    return Launcher._instance;
  }

  /** The tables are there. */
  preloadOver = false;
  /** Controllers that must listen before the login; set with the other features. */
  loginControllers: readonly (() => BaseCtrl)[] = [];
  /** A new connection is there: the next loaded map tells the server that the client is ready. */
  onNewConnection: () => void = () => {};
  private url = "";
  private _channelOpen = false;
  private _isReconnecting = false;
  private _reconnectCount = 0;
  /**
   * Sent with the login: true asks the server to go on with the old login, false asks for a full
   * one.
   */
  private _isRealReconnect = false;
  /**
   * Whether the login now under way was sent during a reconnect. It outlives _isReconnecting,
   * which is reset before the reply arrives.
   */
  private _connectIsReconn = false;
  /**
   * False after certain refusals; the next login is then a full one. auth sets it back to true.
   */
  private _canReconnect = true;
  private _netKick = false;
  private _netClose = false;
  /**
   * The next close or error is expected and must not lead to a reconnect or a message. It is used
   * up by that event, or cleared by the next connect.
   */
  private _isTest = false;
  private hasLoggedIn = false;
  private authStart = 0;
  /**
   * Minus infinity makes the very first wait come out as 0.
   */
  private lastAttempt = Number.NEGATIVE_INFINITY;
  /**
   * True while an attempt is scheduled but not yet started, which is when a tap can bring it
   * forward.
   */
  private isPausing = false;
  private heart: ReturnType<typeof setInterval> | null = null;
  private box: LostInfo | null = null;

  get isReconnecting(): boolean {
    return this._isReconnecting;
  }

  /** Listens to the login gate; runs again at every reconnect, since controllers may be new. */
  init(): void {
    const channel = Channel.instance;
    channel.owner = this;
    GlobalData.dispatcher.on("PRE_LOAD_OVER", this, this.tryToAuth);
    channel.subscribe(authenticated, this, this.authClientReply);
    channel.subscribe(kick, this, this.onNetKick);
    channel.subscribe(serverTime, this, this.synTimeReply);
    channel.whileSettingUp(() => {
      for (const instance of this.loginControllers) instance().setup();
    });
  }

  connect(url: string): void {
    this.url = url;
    this._isTest = false;
    // A refused attempt fails at once: a pause between two gives a server time to start.
    const pause = Math.min(LONGEST_PAUSE_MS, FIRST_PAUSE_MS * PAUSE_GROWTH ** (this._reconnectCount - 1));
    this.isPausing = true;
    // The pause counts from the start of the last attempt, so time already spent is taken off. For
    // the third attempt the pause is 4500 ms: if the second began at 100,000 and it is now
    // 101,000, 3500 ms remain.
    timer.after(Math.max(0, this.lastAttempt + pause - timer.now), this, this.openChannel);
  }

  reEnter(url: string): void {
    // Forgets the earlier login, so this one is a full login, and holds it back until preloadOver
    // is true again.
    this.preloadOver = this._isRealReconnect = this.hasLoggedIn = false;
    this.resetConnectFailData();
    this.init();
    this.connect(url);
  }

  onChannelOpen(): void {
    LoadingCtrl.instance.hideInfoLoading();
    timer.clear(this, this.onTimeoutConnect);
    PlatParams.recordStep(10140);
    // Each new connection gets its own interval; without this the old ones would keep sending
    // beside it.
    if (this.heart) clearInterval(this.heart);
    this.heart = setInterval(
      () => Channel.instance.publish(heartbeat, [Date.now()]),
      ReconnectManager.HeartRate * 1000,
    );
    this._channelOpen = true;
    Channel.instance.setConnect();
    ResourcePool.instance.isNetConnect = true;
    this.onNewConnection();
    // Must come before the reset below, because auth reads _isReconnecting to note what kind of
    // login this is.
    this.tryToAuth();
    if (this._isReconnecting) checkPayShowItem();
    this.resetConnectFailData();
    // Removes the box without running its answer, so the player is not sent to the login screen.
    this.box?.removeSelf();
  }

  /** The last of the two, the open socket and the loaded tables, starts the login. */
  tryToAuth(): void {
    // Both the socket and the tables call this, and whichever comes first finds the other
    // condition still false.
    if (this._channelOpen && this.preloadOver) this.auth(GlobalData.user);
  }

  auth(userId: string): void {
    const server = LoginModel.instance.selectedServer;
    if (!server) return;
    // A kick noted on the previous connection must not explain the close of this one.
    this._netKick = this._netClose = false;
    PlatParams.recordStep(10190);
    this._canReconnect = true;
    if (PlatParams.useToken) {
      PlatParams.gsdk = PlatParams.token3;
      // These values replace the ones in the selected server itself, so later logins use them too.
      server.tick = PlatParams.token2;
      server.sign = PlatParams.token0;
    }
    const { channel_num, server_num } = server;
    const isReconnecting = this._isReconnecting;
    Log.cacheLaunchLog("auth ", { userId, channel_num, server_num, isReconnecting });
    this._connectIsReconn = isReconnecting;
    // The server reads the values by place, so their order is fixed.
    Channel.instance.publish(authenticate, [
      userId,
      server.channel_num,
      server.server_num,
      server.sign,
      server.tick,
      PlatParams.package,
      PlatParams.gsdk,
      LoginModel.instance.loginParam,
      this._isRealReconnect,
    ]);
    this.authStart = timer.now;
    timer.after(AUTH_MS[0], this, this.onAuthTimeOut);
  }

  authClientReply(reply: Authenticated): void {
    // Any answer ends the watch, a refusal as well.
    timer.clear(this, this.onAuthTimeOut);
    if (isLoggedIn(reply)) {
      this.loggedIn(reply[1], reply[2], reply[4], reply[5], reply[6]);
      return;
    }
    const [code] = reply;
    if (code === NO_ROLE) {
      // During a reconnect a missing role counts as a failure; at a first login it leads to
      // creating one.
      if (this._connectIsReconn) {
        this.showLostInfo("重连失败", true);
        return;
      }
      PlatParams.recordStep(10200);
      CreateRoleModel.instance.actorLogin();
      return;
    }
    PlatParams.recordStep(10230, `result_${code}`);
    if (FORBIDDEN_AGAIN.includes(code)) {
      this.resetConnectFailData();
      // When the connection closes, reLoginHandler still tries again, but with a full login.
      this._canReconnect = false;
      return;
    }
    // At a first login there is nothing to resume, so the same codes fall through to refused.
    if (LOGIN_LOST.includes(code) && this._connectIsReconn) {
      // The next attempt would fail the same way if it asked again for the forgotten login.
      this._isRealReconnect = this.hasLoggedIn = false;
      // The server may close the line now; the next attempt is on its way.
      this._isTest = true;
      if (ReconnectManager.instance.mayLogIn()) this.delayReconnect(RECONNECT_MS);
      else this.showLostInfo("重连失败", true);
      return;
    }
    // The second value is the end of a ban; 0 stands in when the reply has none.
    this.refused(code, reply[1] ?? 0);
  }

  onChannelClose(event: CloseEvent | null): void {
    Channel.instance.setClose();
    ResourcePool.instance.isNetConnect = false;
    this._channelOpen = false;
    timer.clear(this, this.onTimeoutConnect);
    timer.clear(this, this.onAuthTimeOut);
    // The kick message came earlier and just set a flag; the box appears here, and returning keeps
    // the launcher from logging in again against the other device.
    if (this._netKick) {
      this.showLostInfo("你的账号已经在其他地方登录，点击确认后可重新登录");
      return;
    }
    if (this._netClose) {
      this.showLostInfo("你的账号已经被强制下线");
      return;
    }
    // While an attempt is due or under way, the series is driven by its own timers and by
    // onChannelError.
    if (this._isReconnecting) return;
    if (this._isTest) {
      this._isTest = false;
      return;
    }
    PlatParams.recordStep(10160, event ? `${event.code}_${event.reason}` : "_");
    // The short wait is cancelled by clearDelayReConnect if another path starts the reconnect
    // first.
    timer.after(RELOGIN_MS, this, this.reLoginHandler);
  }

  onChannelError(): void {
    PlatParams.recordStep(10150);
    timer.clear(this, this.onTimeoutConnect);
    if (this._isTest) {
      this._isTest = false;
      return;
    }
    if (this._isReconnecting && this._reconnectCount < Launcher.Max_Count) {
      // Passing the current count goes on with the series; calling without it would start again at
      // 1.
      this.reconnnect(this._reconnectCount);
      return;
    }
    LoadingCtrl.instance.hideInfoLoading();
    this.showLostInfo("连接服务器失败！", true);
  }

  reconnnect(count = 0): void {
    // A count of 0 marks the start of a series, so listeners are set up once for it and not for
    // each attempt.
    if (count === 0) this.init();
    // A reconnect still waiting in a timer would otherwise run beside this one.
    this.clearDelayReConnect();
    this._reconnectCount = count + 1;
    this._isReconnecting = true;
    this.connect(this.url);
    const doing = this._isRealReconnect ? "正在重连..." : "正在重新登录...";
    const attempt = `${doing}${this._reconnectCount}/${Launcher.Max_Count}`;
    LoadingCtrl.instance.showInfoLoading(`${attempt}，点击屏幕立即重试`, true, () => this.tryAtOnce());
  }

  /** A player who taps doesn't wait for the next attempt; the series begins anew with him. */
  tryAtOnce(): void {
    // An attempt already under way is left alone. The new series has a first pause of 2 seconds
    // from the last attempt, so a tap 500 ms after it still waits 1500 ms.
    if (this.isPausing) this.reconnnect();
  }

  reLoginHandler(): void {
    this.clearDelayReConnect();
    PlatParams.recordStep(10170);
    // Every automatic login asks for permission here or in authClientReply, which bounds the
    // repeats when the server keeps refusing.
    if (!ReconnectManager.instance.mayLogIn()) {
      this.showLostInfo("重连失败", true);
      return;
    }
    // Resuming needs a login that succeeded earlier and was not ruled out by a refusal; otherwise
    // the series logs in anew.
    this._isRealReconnect = ReconnectManager.EnableReconnect && this.hasLoggedIn && this._canReconnect;
    this.reconnnect();
  }

  /** Back to the login screen, where the host can do that. */
  reEnterHandler(): void {
    this.clearDelayReConnect();
    if (AppConfig.returnsToLogin) ModulesUtil.turnToLogin();
    else if (PlatParams.webKind === WEB_THAT_ENDS) PlatParams.sdk?.outGame();
    else DeviceInfoManager.restart();
  }

  syncTime(): void {
    Channel.instance.publish(askTime, [Date.now()]);
  }

  synTimeReply([time]: readonly [time: number]): void {
    // Stored together, so the server's time can be related to the local moment at which it
    // arrived.
    GlobalData.localTime = Date.now();
    GlobalData.serverTime = time;
  }

  onNetKick([code]: readonly [code: number]): void {
    // Only notes the reason; onChannelClose turns it into a message when the line ends.
    if (code === LOGGED_IN_ELSEWHERE) this._netKick = true;
    else this._netClose = true;
  }

  /** A message above everything; its answer leads back to the login screen. */
  showLostInfo(text: string, endsReconnect = false): void {
    if (endsReconnect) {
      this.resetConnectFailData();
      LoadingCtrl.instance.hideInfoLoading();
    }
    // One box is reused, so a later message replaces the text and the answer of an earlier one.
    this.box ??= new LostInfo();
    this.box.show(text, () => this.reEnterHandler());
  }

  /** Ends the connection, or the tries to get it back; its end leads to nothing. */
  testClose(): void {
    // Clears the pause, the login watch and the waiting reconnects in one go. The flag below is
    // set before closing, so that the close it causes is ignored.
    timer.clearOwner(this);
    this.resetConnectFailData();
    this.isPausing = false;
    this._isTest = true;
    Channel.instance.close();
  }

  delayReconnect(delay: number): void {
    // The timer passes no count, so this begins a new series.
    timer.after(delay, this, this.reconnnect);
  }

  clearDelayReConnect(): void {
    timer.clear(this, this.reconnnect);
    timer.clear(this, this.reLoginHandler);
  }

  resetConnectFailData(): void {
    this._reconnectCount = 0;
    this._isReconnecting = false;
  }

  private openChannel(): void {
    // Set before opening, so that an attempt which fails at once still counts for the next pause.
    this.lastAttempt = timer.now;
    this._channelOpen = this.isPausing = false;
    timer.after(CONNECT_MS, this, this.onTimeoutConnect);
    try {
      Channel.instance.open(this.url);
    } catch (error) {
      // A browser refuses some addresses at once.
      console.error("connect:", this.url, error);
      this.onChannelError();
    }
  }

  private onTimeoutConnect(): void {
    Channel.instance.close();
  }

  private onAuthTimeOut(): void {
    const waited = timer.now - this.authStart;
    Log.cacheLaunchLog(`login not answered after ${Math.round(waited)} ms`);
    // Called at 1000 ms, it finds 2000 and waits another 1000, then 3000 for each of the next two.
    // At 8000 ms no later time is left and the channel is closed. A late call, say at 1016, waits
    // 984, so delays do not add up.
    const next = AUTH_MS.find((time) => time > waited);
    if (next) timer.after(next - waited, this, this.onAuthTimeOut);
    else Channel.instance.close();
  }

  private loggedIn(
    actorId: number,
    base: Parameters<PlayerCtrl["initBaseInfo"]>[1],
    serverId: number,
    previousLogin: number,
    oldServerId: number,
  ): void {
    LoginModel.instance.serverId = serverId;
    LoginModel.instance.oldServerID = oldServerId;
    this.hasLoggedIn = true;
    // A successful login gives later reconnects their full allowance again.
    ReconnectManager.instance.resetAll();
    PlayerCtrl.instance.initBaseInfo(actorId, base, false);
    tellHost("record_step", LOGIN_STEP, actorId);
    // Without the test for 0, the difference would be the whole server time and always exceed a
    // week.
    if (previousLogin !== 0 && GlobalData.serverTime - previousLogin >= WEEK) PlatParams.adEvent("RE_ACTIVE");
  }

  private refused(code: number, banEnd: number): void {
    // An unknown code is shown as its number, while an empty text from the table stays empty.
    const known = ErrorCodeCfg.instance.getErrorCfgById(code)?.[1] ?? `${code}`;
    PlatParams.recordStep(10230, known);
    SystemNoticeManager.instance.addNotice(known, true);
    const own = BANNED.includes(code) ? banText(banEnd) : CLOSED_SERVER[code];
    // For a ban or a closed server the line may end next, and that must not start a reconnect.
    if (own !== undefined) this._isTest = true;
    const text = own ?? known;
    // A failed reconnect is reported even without a text; at a first login an empty text shows no
    // box.
    if (this._connectIsReconn) this.showLostInfo(text || "重连失败");
    else if (text) this.showLostInfo(text);
  }
}

/**
 * Code 0 is success. The check also narrows the type, so the longer reply can be read by place.
 */
const isLoggedIn = (reply: Authenticated): reply is LoggedIn => reply[0] === 0;

/**
 * Takes milliseconds, with 0 for a ban without end, and uses the device's time zone. Months count
 * from 0, hence the 1 added; hours and minutes get two digits, as in 03:04.
 */
function banText(end: number): string {
  if (end === 0) return "您的账号已被永久封禁";
  const date = new Date(end);
  const two = (value: number): string => `${value}`.padStart(2, "0");
  const day = `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日`;
  return `您的账号已被封禁至${day}${two(date.getHours())}:${two(date.getMinutes())},如有疑问请联系客服`;
}
