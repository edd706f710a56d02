import { GlobalData } from "../../base/GlobalData";
import { AppConfig } from "../../base/platform/AppConfig";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { TraceUtils } from "../../utils/TraceUtils";
import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { BaseCtrl } from "./BaseCtrl";

type SingleClass<T extends object = object> = new () => T;

/** What happens around the modules on the way back to the login screen; filled by those who own it. */
export interface LoginReturn {
  /** Ends the connection and drops what the features have loaded. */
  leaveGame(): void;
  /** The features are reset: the world and the login screen are next. */
  showLogin(): void;
}

/** The resettable singletons, and the life of all feature controllers from login to login. */
export class ModulesUtil {
  /** In the order of their first use, which is also that of the reset; null where there is none at the moment. */
  private static readonly instances = new Map<SingleClass, object | null>();
  private static controllers: readonly (() => BaseCtrl)[] = [];
  private static _isInited = false;
  private static _isRequested = false;
  static loginReturn: LoginReturn | null = null;

  /** The one instance of a class for this login, made at its first use. */
  static getInstance<T extends object>(Class: SingleClass<T>): T {
    const { instances } = ModulesUtil;
    let instance = instances.get(Class);
    if (!instance) {
      // It has its place before those that it makes itself.
      if (instance === undefined) instances.set(Class, null);
      instances.set(Class, (instance = new Class()));
    }
    return instance as T;
  }

  static hasInstance(Class: SingleClass): boolean {
    return !!ModulesUtil.instances.get(Class);
  }

  static clearInstance(Class: SingleClass): void {
    if (ModulesUtil.instances.has(Class)) ModulesUtil.instances.set(Class, null);
  }

  static reInstance(Class: SingleClass): void {
    ModulesUtil.instances.set(Class, new Class());
  }

  /** Sets the fixed list of controllers, in the order of their set-up. */
  static setInitAry(controllers: readonly (() => BaseCtrl)[]): void {
    ModulesUtil.controllers = controllers;
  }

  static getInitAry(): readonly BaseCtrl[] {
    return ModulesUtil.controllers.map((instance) => instance());
  }

  /** Once per login: every controller subscribes and ties its red points. */
  static init(): void {
    if (ModulesUtil._isInited) return;
    TraceUtils.log("ModulesUtil init ", ModulesUtil._isInited);
    ModulesUtil.each((ctrl) => {
      ctrl.setup();
      ctrl.redDotInit();
    });
    BottomTabConfig.instance.init();
    BottomTabConfig.instance.registerOtherRedPoint();
    ModulesUtil._isInited = true;
    TraceUtils.log("ModulesUtil init end");
  }

  /** Once per login, when the first map is loaded: every controller asks for its data. */
  static reqestInit(): void {
    if (ModulesUtil._isRequested) return;
    TraceUtils.log("ModulesUtil reqestInit ", ModulesUtil._isRequested);
    ModulesUtil.each((ctrl) => ctrl.requstData());
    ModulesUtil._isRequested = true;
    TraceUtils.log("ModulesUtil reqestInit end");
  }

  /**
   * Ends a login. Whoever was made for it, model or controller, is forgotten with all that he listens to, so the next
   * login begins with nothing but new ones.
   */
  static reset(): void {
    TraceUtils.log("ModulesUtil reset ", ModulesUtil._isInited);
    for (const [Class, instance] of ModulesUtil.instances as Map<SingleClass, { reset?(): void } | null>) {
      try {
        instance?.reset?.();
      } catch (error) {
        console.error("ModulesUtil ins.reset error ", error);
      }
      ModulesUtil.instances.set(Class, null);
      if (instance) silence(instance);
    }
    ModulesUtil._isRequested = false;
    if (ModulesUtil._isInited) ModulesUtil.each((ctrl) => ctrl.dispose());
    ModulesUtil._isInited = false;
    for (const ctrl of BaseCtrl.forgetAll()) silence(ctrl);
    Channel.instance.forgetSubscriptions();
  }

  /** Back to the login screen; hosts that can't go back start anew. */
  static turnToLogin(): void {
    if (!AppConfig.returnsToLogin) {
      DeviceInfoManager.restart();
      return;
    }
    TraceUtils.log("turnToLogin");
    ModulesUtil.loginReturn?.leaveGame();
    ModulesUtil.reset();
    ModulesUtil.loginReturn?.showLogin();
  }

  /** A controller that fails is logged and never keeps the others back. */
  private static each(run: (ctrl: BaseCtrl) => void): void {
    for (const instance of ModulesUtil.controllers) {
      try {
        run(instance());
      } catch (error) {
        console.error("module:", error);
      }
    }
  }
}

/** Neither events nor taps nor timers reach somebody any more. */
function silence(who: object): void {
  GlobalData.dispatcher.offCaller(who);
  Stage.instance.offCaller(who);
  timer.clearOwner(who);
}
