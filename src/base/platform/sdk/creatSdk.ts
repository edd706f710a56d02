/*
 * Chooses the SDK object for the running host, stores it in `pageGlobals.sdk`, and turns the app
 * shell's answers into calls on it. The callbacks look that object up at each answer, so they may
 * be installed before it exists; a login that arrives too early is dropped. Two answer formats
 * lead to the same login and logout handling.
 */
import { Platform } from "../../../engine/platform/Platform";
import { AppConfig } from "../AppConfig";
import { AppPlatform } from "../AppPlatform";
import { pageGlobals } from "../pageGlobals";
import type { LoginData } from "./superSdk";
import { type AppSettings, VIRUZ } from "./VIRUZ";
import { WebSdk } from "./WebSdk";

const OPERATOR = 3414;
const LOGGED_IN = 1;
const LOGGED_OUT = [3, 5];

interface ShellAnswer {
  readonly data?: LoginData;
  readonly code?: number;
}

/** Makes the host's SDK object. Mini-game hosts bring their own. */
export function creatSdk(settings: { readonly app?: AppSettings }, versionType: string, backend: string): void {
  if (Platform.isApp) {
    const sdk = new VIRUZ(versionType, OPERATOR);
    sdk._version = versionType;
    if (settings.app) sdk.settings = settings.app;
    pageGlobals.sdk = sdk;
  } else if (Platform.isWeChat) {
    pageGlobals.creatSdk?.(settings, versionType);
  } else {
    const sdk = new WebSdk(versionType);
    sdk.backend = backend;
    pageGlobals.sdk = sdk;
  }
}

/** The functions by which the app shell answers. `turnToLogin` leaves a running game. */
export function shellCallbacks(turnToLogin: () => void): object {
  // The SDK forgets its login first, so the `loginSdk` that follows asks the shell again instead
  // of replaying the stored account.
  const loggedOut = (): void => {
    pageGlobals.sdk?.onLogoutCallback();
    if (AppConfig.isGameStep) turnToLogin();
  };
  return {
    onSuperSDKCallBack(moduleName: string, funcName: string, data: ShellAnswer): void {
      // Names only: `data` may hold the login token.
      console.log("onSuperSDKCallBack", moduleName, funcName);
      if (moduleName !== "platform") return;
      if (funcName === "login") pageGlobals.sdk?.onloginCallBack(data);
      else if (funcName === "logout") loggedOut();
      else if (funcName === "exit" && data.code === 1) AppPlatform.callAppFunc("quitGame");
    },
    onVIRUZCallBack({ type, result }: { readonly type: number; readonly result?: LoginData }): void {
      console.log("onVIRUZCallBack", type);
      if (type === LOGGED_IN) pageGlobals.sdk?.onloginCallBack(result ?? null);
      else if (LOGGED_OUT.includes(type)) loggedOut();
    },
  };
}
