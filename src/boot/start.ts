/*
 * Brings the client up in a fixed order: stage, logs, login loader, app info, and last the login
 * itself. Each await holds back what follows, so the login is published only with loaded info.
 */
import { AppConfig } from "../base/platform/AppConfig";
import { DeviceInfoManager } from "../base/platform/DeviceInfoManager";
import { miniGameHost } from "../base/platform/MiniGameHost";
import { FileLog } from "../base/report/FileLog";
import { Log } from "../base/report/Log";
import { ReportManager } from "../base/report/ReportManager";
import "../engine/all";
import { Platform } from "../engine/platform/Platform";
import { Stage } from "../engine/stage/Stage";
import { installHandle } from "./handle";
import { AppInfo } from "./login/AppInfo";
import { publishLogin, useLoginLoader } from "./login/initgame";
import { showFailure } from "./showFailure";

async function start(): Promise<void> {
  AppConfig.isRelease = import.meta.env.PROD;
  const stage = Stage.instance;
  stage.fitTo(720, DeviceInfoManager.onIPadPro() ? 1400 : 1280);
  await stage.start(document.querySelector("#stage") as HTMLCanvasElement);
  if (Platform.isHuawei) FileLog.init(AppConfig.versionType);
  Log.init();
  // A plain page has nobody to tell how far it is.
  ReportManager.isSilent = !Platform.isWeChat && !Platform.isApp;
  // Has to be in place before the app info is asked for on the next line.
  useLoginLoader();
  const info = await AppInfo.load();
  if (!AppConfig.formal) installHandle();
  if (Platform.isWeChat) miniGameHost.initUILib?.();
  publishLogin(info);
}

// A failure at any step skips the rest, so publishLogin never runs after one, and the player gets
// a message to reload.
start().catch(showFailure);
