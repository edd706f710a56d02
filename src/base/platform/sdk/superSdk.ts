import type { GameUserInfo, StepReport } from "../../report/ReportManager";
import { AppPlatform } from "../AppPlatform";
import type { CommunityData } from "../MiniGameHost";
import { pageGlobals } from "../pageGlobals";
import type { PayData, RoleReport } from "./records";

/** What a login brings. The shop's own form carries a ticket; the app shell's form carries the account itself. */
export interface LoginData {
  readonly osdk_ticket?: string;
  sdkinfo?: Record<string, string | number>;
  readonly userinfo?: unknown;
  readonly appID?: string | number;
  readonly userId?: string;
  readonly token?: string;
  readonly lastLoginTime?: string | number;
}

type Ticket = Readonly<Record<string, string | number>>;
type LoginCallback = (data: LoginData) => void;
/** The portal that a web page belongs to; whoever buys by the piece there has no button to it. */
export interface Portal {
  checkSVIP(answered: (answer: { readonly isAdd: boolean; readonly isCPS: boolean }) => void): void;
  showSVIP(): void;
}

export type StatusCallback = (status: number, data: unknown) => void;
/** Hears in words what came of a purchase. */
export type PayCallback = (text: string) => void;

const NOT_DONE = 1;
const COPIED = [
  "extend",
  "ip",
  "channel_id",
  "country",
  "account_system_id",
  "login_sdk_name",
  "osdk_game_id",
  "user_id",
];
const ACCOUNT_KEYS = [...COPIED].sort();

/** The game's one handle on the host's account, pay and report services. What a host doesn't have does nothing. */
export class superSdk {
  _version = "";
  /** The kind of the host's web page; 0 without one. */
  _h5 = 0;
  protected _callBackLogin: LoginCallback | null = null;
  protected _hasLogin = false;
  /** Role reports go out once a login has arrived in this run. */
  protected _logined = false;
  protected _data: LoginData | null = null;
  private _ticketJsonObj: Ticket | null = null;

  constructor(
    readonly _type: string | number,
    public _opid = 0,
  ) {
    pageGlobals.GSDKInited = false;
  }

  initSdk(callback: () => void): void {
    pageGlobals.GSDKInited = true;
    callback();
  }

  clearData(): void {
    this._callBackLogin = null;
    this._hasLogin = false;
  }

  loginSdk(callback: LoginCallback): void {
    this.openLoginPage();
    if (this._hasLogin && this._data) {
      callback(this._data);
      return;
    }
    this._callBackLogin = callback;
    AppPlatform.shell?.market.login("{}", () => console.log("market login answered"));
  }

  onloginCallBack(result: { readonly data?: LoginData } | LoginData | null): void {
    const data = (result as { readonly data?: LoginData } | null)?.data;
    if (!data) {
      console.error("login fail");
      return;
    }
    this._data = data;
    this._hasLogin = this._logined = true;
    const ticket = (this._ticketJsonObj = readTicket(data.osdk_ticket));
    if (!this._callBackLogin || !ticket) return;
    data.sdkinfo ??= {};
    for (const key of COPIED) if (ticket[key] !== undefined) data.sdkinfo[key] = ticket[key];
    this._callBackLogin(data);
  }

  onLogoutCallback(): void {
    this._hasLogin = false;
  }

  logout(): void {
    this._hasLogin = false;
    AppPlatform.shell?.market.logout("{}", () => console.log("market logout answered"));
  }

  getLoginToken(): string {
    return this._data?.osdk_ticket ?? "";
  }

  getLoginUserID(): string {
    return this.ticket("osdk_user_id");
  }

  getPayUserID(): string {
    return this.ticket("user_id");
  }

  getTokenSign(): string {
    return this.ticket("sign");
  }

  getTimeTick(): string | number {
    return this._ticketJsonObj?.time ?? "";
  }

  getGSDKString(): string {
    return ACCOUNT_KEYS.map((key) => `${key}=${this._data?.sdkinfo?.[key] ?? ""}`).join("&");
  }

  openLoginPage(): void {
    AppPlatform.callAppFunc("openLoginPage");
  }

  adRegister(_report: RoleReport): void {}

  adLogin(report: RoleReport): void {
    if (this._logined) AppPlatform.callAppFuncOneArg("enterGame", JSON.stringify(report));
  }

  adCreateRole(report: RoleReport): void {
    if (this._logined) AppPlatform.callAppFuncOneArg("createRole", JSON.stringify(report));
  }

  adUpgradeRole(report: RoleReport): void {
    if (this._logined) AppPlatform.callAppFuncOneArg("levelUp", JSON.stringify(report));
  }

  adEnter(_report?: RoleReport): void {
    if (this._logined) AppPlatform.callAppFunc("enterScene");
  }

  /** The price goes out in yuan. */
  customerPay(data: PayData, _answered?: PayCallback): void {
    this.pay(data, data.amount);
  }

  /** The price goes out in fen. */
  androidPay(data: PayData, _answered?: PayCallback): void {
    this.pay(data, data.amount * 100);
  }

  formatServerID(id: number): number {
    return id;
  }

  getUserInfo(callback: (info: object) => void): void {
    callback({});
  }

  share(..._args: readonly unknown[]): void {}
  onAutoShare(..._args: readonly unknown[]): void {}
  openCustomerServiceChat(): void {}
  submit(_type: string, _report: object): void {}
  setNewRole(_isNew: boolean): void {}
  outGame(): void {}

  /** Whether the host rewards who comes in by its side bar. */
  leftBtnShow(_answered: (isShown: boolean) => void): void {}

  /** What the page knows of its portal; null without one. */
  getAiweiyou(): object | null {
    return null;
  }

  getSdk(): Portal | null {
    return null;
  }

  /** The host's real-name check and the follow of its account; 0 is done. */
  realName(answered: StatusCallback): void {
    answered(NOT_DONE, null);
  }

  follow(answered: StatusCallback): void {
    answered(NOT_DONE, null);
  }

  /** Shows a video of the host's advertisers; 0 once the player has watched it to its end. */
  watchVideo(answered: StatusCallback): void {
    answered(NOT_DONE, null);
  }

  /** What the player has done in the game's community there; null when he hasn't allowed to ask. */
  getQuanData(
    _wanted: { readonly dataTypeList: readonly { readonly type: number }[] },
    _answered: (data: CommunityData | null) => void,
  ): void {}

  /** Whether the game is on the desktop. */
  isAddWindow(answered: (isThere: boolean) => void): void {
    answered(false);
  }

  /** Offers a shortcut on the desktop. */
  addWindow(_title: string, _icon: string): void {}

  checkBindPhone(_answered: (isBound: unknown) => void): void {}

  /** The host sends a code to the phone, and binds the phone of whoever knows it; 0 is done. */
  sendPhoneCode(_phone: string, answered: StatusCallback): void {
    answered(NOT_DONE, null);
  }

  bindPhone(_phone: string, _code: string, answered: StatusCallback): void {
    answered(NOT_DONE, null);
  }

  requestSubscribeMessage(
    _info: { readonly tmplIds: readonly string[] },
    _success: (answers: Readonly<Record<string, string>>) => void,
    _failure: (error: { readonly errCode: number }) => void,
  ): void {}

  customEvent({ eventid, extra4, msg }: StepReport, info?: GameUserInfo): void {
    this.shushuEvent("client_step_info", { type: eventid, extraData: extra4 ?? msg, ...info });
  }

  shushuEvent(_name: string, _data: object): void {}

  getDeviceId(): string {
    return "";
  }

  private ticket(key: string): string {
    return `${this._ticketJsonObj?.[key] ?? ""}`;
  }

  private pay(data: PayData, price: number): void {
    const order = {
      cpOrderID: data.game_unique_code,
      extra: data.extend,
      payNotifyUrl: "",
      price,
      productID: data.product_id,
      productName: data.product_name,
      productDesc: "",
      roleID: data.role_id,
      roleName: data.role_name,
      roleLevel: data.level,
      serverID: this.formatServerID(data.server_id),
      serverName: data.server_name,
      coinNum: data.coinNum,
      vip: `${data.vip}`,
    };
    AppPlatform.shell?.market.pay(JSON.stringify(order), () => console.log("market pay answered"));
  }
}

function readTicket(text: string | undefined): Ticket | null {
  if (!text) return null;
  try {
    const bytes = Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
    return JSON.parse(new TextDecoder().decode(bytes)) as Ticket;
  } catch {
    // The text itself is a secret.
    console.error("login fail: the ticket can't be read");
    return null;
  }
}
