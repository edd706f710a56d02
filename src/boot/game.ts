/*
 * Joins the features to the shared services and begins or resumes the game. prepare must have
 * finished before initserver is called, since it puts in place the controllers, payment and other
 * functions that the running game uses. initserver then stores the launch parameters and the
 * chosen server, and hands over to Main, either to a new one or to the one that already runs.
 */
import { useLoaderServices } from "../base/assets/loaderServices";
import { ProfilerManager } from "../base/assets/ProfilerManager";
import { HttpFileSystem } from "../base/background/HttpFileSystem";
import { AppConfig } from "../base/platform/AppConfig";
import { PlatParams } from "../base/platform/PlatParams";
import { pageGlobals, tellHost } from "../base/platform/pageGlobals";
import { SDKManager } from "../base/platform/SDKManager";
import { WebSdk } from "../base/platform/sdk/WebSdk";
import { LoaderManager, setLoader } from "../engine/loader/LoaderManager";
import { plainRoad } from "../engine/loader/roads";
import { Platform } from "../engine/platform/Platform";
import { Text } from "../engine/text/Text";
import { GameCenter } from "../game/GameCenter";
import { SceneCtrl } from "../game/scene/SceneCtrl";
import { ChatCtrl } from "../modules/chat/ChatCtrl";
import { ModulesUtil } from "../modules/common/ModulesUtil";
import { TextManager } from "../modules/config/TextManager";
import type { Feature } from "../modules/core/Feature";
import { registerFeatures } from "../modules/core/registerFeatures";
import { WindowManager } from "../modules/core/WindowManager";
import { CreateRoleCtrl } from "../modules/createRole/CreateRoleCtrl";
import { GMModel } from "../modules/gm/GMModel";
import { Launcher } from "../modules/login/Launcher";
import { LoginModel } from "../modules/login/LoginModel";
import { MiniGameCtrl } from "../modules/miniGame/MiniGameCtrl";
import { SystemNoticeManager } from "../modules/notice/SystemNoticeManager";
import { PlayerCtrl } from "../modules/player/PlayerCtrl";
import { PlayerModel } from "../modules/player/PlayerModel";
import { roleFacts } from "../modules/player/roleFacts";
import { openLocalStore } from "../modules/recharge/localStore";
import { pay } from "../modules/recharge/pay";
import { checkNeedPush, requestSubscribeMessage } from "../modules/rename/pushConsent";
import { Channel } from "../net/Channel";
import { fetchFirstPictures } from "./firstPictures";
import { handle, watchTraffic } from "./handle";
import type { LaunchParams } from "./login/LoginUI";
import { loginReturn } from "./loginReturn";
import { Main } from "./Main";
import { nameGenerator } from "./nameGenerator";
import { PreloadResManager } from "./PreloadResManager";
import { sceneHandle } from "./sceneHandle";

/**
 * Holds the promise rather than a flag, so callers that come while the download runs wait for the
 * same one and tieAll runs once.
 */
let prepared: Promise<void> | null = null;

/** Registers all features, a download of their own; the player may still be choosing a server. */
export function prepare(): Promise<void> {
  prepared ??= import("./features").then(({ features }) => tieAll(features));
  return prepared;
}

function tieAll(features: readonly Feature[]): void {
  registerFeatures(features);
  ModulesUtil.loginReturn = loginReturn;
  // Functions instead of instances: a controller is looked up only when its function is called,
  // not while the features are being tied.
  Launcher.instance.loginControllers = [
    () => CreateRoleCtrl.instance,
    () => PlayerCtrl.instance,
    () => SceneCtrl.instance,
    () => MiniGameCtrl.instance,
  ];
  PlatParams.facts = roleFacts;
  // A generator that the page has brought itself is kept.
  pageGlobals.nameGenerator ??= nameGenerator;
  // Both places get one and the same function, which reads GameCenter.isEnter at each call and so
  // follows the player in and out.
  SystemNoticeManager.instance.isEnter = HttpFileSystem.hasEntered = () => GameCenter.isEnter;
  PlatParams.pay = pay;
  WebSdk.store = openLocalStore;
  PlatParams.requestSubscribeMessage = requestSubscribeMessage;
  PlatParams.checkNeedPush = checkNeedPush;
  SDKManager.askAppID = AppConfig.hostIds.survey;
  // Put together at each call, because server and actor are known only after the login and may
  // change with the next one.
  SDKManager.player = () => `${PlayerModel.instance.serverPgId}_${PlayerModel.instance.actorId}`;
  // The console's tools exist only outside formal builds; in a formal one these assignments never
  // run.
  if (!AppConfig.formal) {
    handle.open = (id, param) => WindowManager.instance.open(id, param);
    handle.close = (id) => {
      WindowManager.instance.closeAllDialog();
      WindowManager.instance.close(id);
    };
    handle.gm = (command) => ChatCtrl.instance.gmTestCommand(command);
    handle.test = (name, value) => GMModel.instance.run(name, `${value}`);
    handle.profiler = ProfilerManager;
    // Without an argument the mode is 0 and the display is shown; null hides it. The module is
    // imported at the first use.
    handle.stat = (mode = 0) =>
      void import("../engine/stage/Stat").then(({ Stat }) => (mode === null ? Stat.hide() : Stat.show(0, 0, mode)));
    handle.printLog = () => PreloadResManager.instance.printLog();
    Object.assign(handle, sceneHandle);
    Channel.instance.watch = watchTraffic;
  }
  // Stands last, after the features are tied, and is not waited for: prepare does not depend on
  // the pictures.
  fetchFirstPictures();
}

/** The account has left while the game runs. */
export const turnToLogin = (): void => ModulesUtil.turnToLogin();

/** The player has pressed the button: the game begins behind the login screen, which shows how far it is. */
export function initserver(params: LaunchParams, isReEnter: boolean): void {
  // Comes before Main, whose first steps set the number of parallel loads on the loader and then
  // use it.
  if (Platform.isApp) setLoader(new LoaderManager());
  const { pauseType = 0 } = pageGlobals;
  // Main reads the device level from debugConfig in its constructor, so the parameters have to be
  // in place by then.
  PlatParams.init(params, { ...PlatParams.debugConfig, statShow: false, pauseType });
  // Main's openChannel takes host and port from here; left for later, it would find no server, or
  // the previous one.
  LoginModel.instance.selectedServer = params.selectedServer;
  HttpFileSystem.res_test = params.res_test;
  // Outside formal builds the GM tools are shown unless the page says "0"; a page that says
  // nothing gets them.
  PlatParams.showGM = !AppConfig.formal && pageGlobals.appDebugType !== "0";
  // Without an SDK or an operator number this is 0, and the op_id set so far stays.
  const operator = PlatParams.sdk?._opid ?? 0;
  if (operator > 0) PlatParams.op_id = operator;
  tellHost("record_step", 1, 0);
  tellHost("record_step", 2, 0);
  plainRoad.basePath = "";
  Text.getLangStr = TextManager.getString;
  // A re-entry needs a game to return to; if none has been made yet, it is treated as a first
  // entry.
  if (isReEnter && Main.instance) {
    useLoaderServices();
    Main.instance.reEnter(params.userId);
  } else {
    // The result needs no variable: the constructor stores itself in Main.instance, where the next
    // re-entry finds it.
    new Main(params.userId);
  }
}
