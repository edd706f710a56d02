import { AppPlatform } from "../../src/base/platform/AppPlatform";
import { Platform } from "../../src/engine/platform/Platform";

// Stands for the native app around the game: a page loads it before the game's own script.

type ShellAnswer = (answer: { readonly type: number; readonly result?: object }) => void;
const LOGGED_IN = 1;
const account = { userId: "shell", token: "token", lastLoginTime: 1, appID: 1 };

Platform.isApp = true;
AppPlatform.shell = {
  system: "android",
  model: "stand-in",
  memorySize: 8 * 1024 * 1024,
  nativeClass: () => ({ call: () => null }),
  market: {
    login(_json, answered) {
      answered("{}");
      const { onVIRUZCallBack } = globalThis as unknown as { readonly onVIRUZCallBack: ShellAnswer };
      setTimeout(() => onVIRUZCallBack({ type: LOGGED_IN, result: account }), 100);
    },
    logout() {},
    pay() {},
  },
  screenOffset: () => 0,
  copy() {},
  setCrashID() {},
};
