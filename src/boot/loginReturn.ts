import { AppConfig } from "../base/platform/AppConfig";
import { pageGlobals } from "../base/platform/pageGlobals";
import { loader } from "../engine/loader/LoaderManager";
import type { LoginReturn } from "../modules/common/ModulesUtil";
import { LayerManager } from "../modules/layer/LayerManager";
import { LoadingCtrl } from "../modules/loading/LoadingCtrl";
import { Launcher } from "../modules/login/Launcher";
import { ReconnectManager } from "../modules/login/ReconnectManager";

/** From the game back to the login screen, in place. */
export const loginReturn: LoginReturn = {
  leaveGame() {
    LoadingCtrl.instance.hideInfoLoading();
    Launcher.instance.testClose();
    ReconnectManager.instance.resetAll();
    loader.clearAll();
  },

  showLogin() {
    AppConfig.isGameStep = false;
    delete document.documentElement.dataset.inGame;
    pageGlobals.initgame?.showLogin(LayerManager.instance.loginLayer);
  },
};
