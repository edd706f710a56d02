import type { NameLists } from "../../modules/createRole/CreateRoleModel";
import type { superSdk } from "./sdk/superSdk";

/** The login script's side, as the game and the host's glue reach it. */
export interface InitGame {
  readonly isLoginShowing: boolean;
  showProgressInterface(curIndex: number, maxCount: number, value: number, text: string): void;
  closeLoading(): void;
  showLogin(parent: object): void;
}

/** Names on the page by which the host, its glue and the game speak with each other. Every one may be missing. */
export interface PageGlobals {
  /** The host's account, pay and report services. */
  sdk?: superSdk;
  /** Mini-game hosts make their own SDK object. */
  creatSdk?: (settings: unknown, versionType: string) => void;
  /** The SDK is ready: launch reports go out. */
  GSDKInited?: boolean;
  initgame?: InitGame;

  versionType?: string;
  isShenhe?: boolean;
  hidelog?: boolean;
  pauseType?: number;
  isLocalTest?: boolean;
  logLoad?: boolean;
  man?: boolean;
  /** Words for the names of new roles. */
  nameGenerator?: NameLists;

  appCType?: string;
  appVersionType?: string;
  /** "0" marks the app's review build. */
  appDebugType?: string;

  /** The last purchase on Meituan: its time and recharge index. */
  lastTime?: number;
  lastId?: number;

  record_step?: (step: number, roleId: number) => void;
  showProgressInterface?: (curIndex: number, maxCount: number, value: number, text: string) => void;
  updateTotalProgress?: (value: number) => void;
  reqRecordError?: (text: string) => void;
  firstEnterGameScene?: () => void;
}

export const pageGlobals = globalThis as unknown as PageGlobals;

type Hook = "record_step" | "showProgressInterface" | "updateTotalProgress" | "reqRecordError" | "firstEnterGameScene";

/** Tells the host how far the game is, where it wants to know. A hook that fails stops nothing. */
export function tellHost<K extends Hook>(hook: K, ...args: Parameters<NonNullable<PageGlobals[K]>>): void {
  try {
    (pageGlobals[hook] as ((...args: unknown[]) => void) | undefined)?.(...args);
  } catch (error) {
    console.error("the host's", hook, error);
  }
}

/** Progress shows on the login screen, and wherever else the host wants it. */
export function showProgress(curIndex: number, maxCount: number, value: number, text: string): void {
  pageGlobals.initgame?.showProgressInterface(curIndex, maxCount, value, text);
  tellHost("showProgressInterface", curIndex, maxCount, value, text);
}
