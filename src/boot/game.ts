import { ProfilerManager } from "../base/assets/ProfilerManager";
import { AppConfig } from "../base/platform/AppConfig";
import { PlatParams } from "../base/platform/PlatParams";
import { plainRoad } from "../engine/loader/roads";
import { Text } from "../engine/text/Text";
import { ModulesUtil } from "../modules/common/ModulesUtil";
import { TextManager } from "../modules/config/TextManager";
import { WindowConfig } from "../modules/core/WindowConfig";
import { WindowManager } from "../modules/core/WindowManager";
import { CreateRoleCtrl } from "../modules/createRole/CreateRoleCtrl";
import { Launcher } from "../modules/login/Launcher";
import { LoginModel } from "../modules/login/LoginModel";
import { SystemNoticeManager } from "../modules/notice/SystemNoticeManager";
import { PlayerCtrl } from "../modules/player/PlayerCtrl";
import { Channel } from "../net/Channel";
import { controllers, windows } from "./features";
import { handle, watchTraffic } from "./handle";
import type { LaunchParams, LoginUI } from "./login/LoginUI";
import { Main } from "./Main";

let login: LoginUI | null = null;

/** Registers all features; the player may still be choosing a server. */
export async function prepare(screen: LoginUI): Promise<void> {
  login = screen;
  WindowConfig.register(...windows);
  ModulesUtil.setInitAry(controllers);
  Launcher.instance.loginControllers = [() => CreateRoleCtrl.instance, () => PlayerCtrl.instance];
  if (!AppConfig.formal) {
    handle.open = (id, param) => WindowManager.instance.open(id, param);
    handle.profiler = ProfilerManager;
    Channel.instance.watch = watchTraffic;
  }
}

/** The player has pressed the button: the game begins behind the login screen, which shows how far it is. */
export function enter({ userId, cdn, newregister, package: pack, selectedServer }: LaunchParams): void {
  PlatParams.userId = PlatParams.userIdPay = PlatParams.osdk_user_id = userId;
  PlatParams.cdn = cdn;
  PlatParams.newRegister = newregister;
  PlatParams.package = pack;
  const { server_id, dc_server_id, name, channel_num, login_host, login_port, open_time, sign } = selectedServer;
  LoginModel.instance.selectedServer = {
    server_id: dc_server_id,
    server_num: server_id,
    server_name: name,
    channel_num,
    login_host,
    login_port,
    open_time,
    sign,
    tick: open_time,
  };
  plainRoad.basePath = "";
  Text.getLangStr = TextManager.getString;
  if (Main.instance) Main.instance.reEnter(userId);
  else new Main(userId, (step, steps, value, text) => login?.showProgress(step, steps, value, text), closeLogin);
}

/** Play begins: the login screen has done its work. */
export function closeLogin(): void {
  login?.closeLoading();
  login = null;
  SystemNoticeManager.instance.isEnter = () => true;
  document.documentElement.dataset.inGame = "";
}
