import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import type { WarDisplay } from "./WarDisplay";

const DISPLAY = 901304;

/** Whoever makes the player stronger by a step worth celebrating calls this once his power has changed. */
export class WarDisplayCtrl extends BaseCtrl {
  static get instance(): WarDisplayCtrl {
    return BaseCtrl.single(WarDisplayCtrl);
  }

  openwardisplay(flag: boolean): void {
    if (!flag) return;
    const shown = WindowManager.instance.getPanelById(DISPLAY) as WarDisplay | null;
    if (shown?.displayedInStage) shown.updataWar();
    else WindowManager.instance.open(DISPLAY);
  }
}
