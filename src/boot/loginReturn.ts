/*
 * Takes the player out of the running game and opens the login screen in the same page. leaveGame
 * closes what is open, clears the loader and notes the scene; showLogin then resets the game and
 * hands that scene back. Called without leaveGame before it, showLogin would work with the scene
 * of an earlier return, or with none.
 */
import { AppConfig } from "../base/platform/AppConfig";
import { pageGlobals } from "../base/platform/pageGlobals";
import { loader } from "../engine/loader/LoaderManager";
import { GameCenter } from "../game/GameCenter";
import { SceneModel } from "../game/scene/SceneModel";
import { BottomTabCtrl } from "../modules/bottomTab/BottomTabCtrl";
import type { LoginReturn } from "../modules/common/ModulesUtil";
import { WindowManager } from "../modules/core/WindowManager";
import { LayerManager } from "../modules/layer/LayerManager";
import { LoadingCtrl } from "../modules/loading/LoadingCtrl";
import { Launcher } from "../modules/login/Launcher";
import { ReconnectManager } from "../modules/login/ReconnectManager";
import { Main } from "./Main";

/** Where the player was. */
let scene: SceneModel["enterScene"] = null;

/** From the game back to the login screen, in place. */
export const loginReturn: LoginReturn = {
  leaveGame() {
    LoadingCtrl.instance.hideInfoLoading();
    Launcher.instance.testClose();
    ReconnectManager.instance.resetAll();
    BottomTabCtrl.instance.forget();
    WindowManager.instance.closeAll();
    loader.clearAll();
    scene = SceneModel.instance.enterScene;
  },

  showLogin() {
    GameCenter.reLoginReset();
    if (GameCenter.hasWorld()) {
      GameCenter.instance.leaveScene();
      // Set after leaving the old scene; null means that none was noted.
      if (scene) SceneModel.instance.setEnterSceneInfo(scene);
    }
    AppConfig.isGameStep = false;
    Main.instance?.leave();
    delete document.documentElement.dataset.inGame;
    // A call while the login's atlas is still loading has no effect, as initgame checks for that
    // itself.
    pageGlobals.initgame?.showLogin(LayerManager.instance.loginLayer);
  },
};
