import { AppConfig } from "../base/platform/AppConfig";
import "../engine/all";
import { Stage } from "../engine/stage/Stage";
import { installHandle } from "./handle";
import { AppInfo } from "./login/AppInfo";
import { LoginUI } from "./login/LoginUI";

/** Says in plain HTML what went wrong, when there is nothing yet to draw with. */
function showFailure(error: unknown): void {
  console.error(error);
  const box = document.createElement("p");
  box.className = "failure";
  box.innerHTML = '游戏启动失败，请检查网络后<a href="">重新加载</a>';
  document.body.append(box);
}

async function start(): Promise<void> {
  AppConfig.isRelease = import.meta.env.PROD;
  const stage = Stage.instance;
  stage.fitTo(720, 1280);
  await stage.start(document.querySelector("#stage") as HTMLCanvasElement);
  const info = await AppInfo.load();
  if (!AppConfig.formal) installHandle();
  const login = LoginUI.create();
  login.info = info;
  login.loadGame = () => import("./game").then(({ prepare }) => prepare(login));
  login.enter = (params) => void import("./game").then(({ enter }) => enter(params));
  stage.addChild(login);
  login.open();
}

start().catch(showFailure);
