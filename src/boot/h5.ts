/*
 * Starts the game in a web page: progress hooks go into the page, the stage starts on its canvas,
 * the build's settings load, and MainWeb takes over with the page's query. A failure on the way
 * ends in showFailure.
 */
import { AppConfig } from "../base/platform/AppConfig";
import { pageGlobals } from "../base/platform/pageGlobals";
import { Log } from "../base/report/Log";
import "../engine/all";
import { Stage } from "../engine/stage/Stage";
import { installHandle } from "./handle";
import { AppInfo } from "./login/AppInfo";
import { MainWeb } from "./MainWeb";
import { showFailure } from "./showFailure";

/** The page itself shows how far the game is: there is no login screen to do it. */
function showProgressOnPage(): void {
  const line = document.querySelector("#progress");
  pageGlobals.initgame = {
    isLoginShowing: false,
    // With 3 of 4 done the line ends in 75%; when maxCount is 0, value is taken as the fraction.
    showProgressInterface(curIndex, maxCount, value, text) {
      if (line) line.textContent = `${text}${Math.trunc((maxCount > 0 ? curIndex / maxCount : value) * 100)}%`;
    },
    closeLoading: () => line?.remove(),
    showLogin: () => location.reload(),
  };
}

async function start(): Promise<void> {
  AppConfig.isRelease = import.meta.env.PROD;
  showProgressOnPage();
  await Stage.instance.start(document.querySelector("#stage") as HTMLCanvasElement);
  Log.init();
  const info = await AppInfo.load();
  // AppConfig.formal is set while AppInfo is built, so this check has to follow load().
  if (!AppConfig.formal) installHandle();
  await new MainWeb(info).initSmallGame(new URLSearchParams(location.search));
}

start().catch(showFailure);
