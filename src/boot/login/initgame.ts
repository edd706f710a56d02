import { type InitGame, pageGlobals } from "../../base/platform/pageGlobals";
import { shellCallbacks } from "../../base/platform/sdk/creatSdk";
import type { Sprite } from "../../engine/display/Sprite";
import { loader, setLoader } from "../../engine/loader/LoaderManager";
import { LoaderManagerLogin } from "../../engine/loader/LoaderManagerLogin";
import { plainRoad, setLoaderServices } from "../../engine/loader/roads";
import { Platform } from "../../engine/platform/Platform";
import { Stage } from "../../engine/stage/Stage";
import { type AppInfo, loginAtlasPath } from "./AppInfo";
import { LoginUI } from "./LoginUI";

/** The app shell has files before the game's own pools are there; they stay apart from the game's. */
export function useLoginLoader(): void {
  if (Platform.isApp) setLoader(new LoaderManagerLogin());
}

/** The login screen's life: at the start, as the loading screen of the game, and after each return from it. */
export function publishLogin(info: AppInfo): void {
  let shown: LoginUI | null = null;
  let isLoginShowing = false;

  const create = (parent: Sprite, isReEnter: boolean): void => {
    const login = LoginUI.create();
    login.info = info;
    login.loadGame = () => import("../game").then(({ prepare }) => prepare());
    login.initserver = (params, returns) =>
      void import("../game").then(({ initserver }) => initserver(params, returns));
    parent.addChild(login);
    login.open(isReEnter);
    shown = login;
  };

  const initgame: InitGame = {
    get isLoginShowing() {
      return isLoginShowing;
    },

    showProgressInterface(curIndex, maxCount, value, text) {
      shown?.showProgress(curIndex, maxCount, maxCount > 0 ? curIndex / maxCount : value, text);
    },

    closeLoading() {
      console.log("closeLoading", isLoginShowing);
      shown?.closeLoading();
      shown = null;
      isLoginShowing = false;
    },

    showLogin(parent) {
      console.log("showLogin", isLoginShowing);
      if (isLoginShowing) return;
      shown?.removeSelf();
      shown = null;
      isLoginShowing = true;
      // Until the game runs again its files are none of the login screen's.
      setLoaderServices(null);
      useLoginLoader();
      plainRoad.basePath = "";
      loader.load(loginAtlasPath(), (atlas) => {
        isLoginShowing = false;
        if (atlas === null) setTimeout(() => initgame.showLogin(parent), 1000);
        else create(parent as Sprite, true);
      });
    },
  };
  pageGlobals.initgame = initgame;
  // The first answer of the app shell is the login itself, long before there is a game.
  Object.assign(
    globalThis,
    shellCallbacks(() => void import("../game").then(({ turnToLogin }) => turnToLogin())),
  );
  create(Stage.instance, false);
}
