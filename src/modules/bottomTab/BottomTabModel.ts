import type { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";

/** Functions whose panels show without the bar's background and list. */
const WITHOUT_BAR = [360, 380];

export class BottomTabModel {
  static get instance(): BottomTabModel {
    return ModulesUtil.getInstance(BottomTabModel);
  }

  isShowBottomTab(funcId: number): boolean {
    return !WITHOUT_BAR.includes(funcId);
  }

  /** Hangs a lock on the corner of a node whose function is shown before it opens. */
  checkShowFuncLockIcon(funcId: number, node: Component): void {
    const model = FuncOpenModel.instance;
    const isLocked = !model.getFuncIsOpen(funcId) && model.getFuncNeedShow(funcId);
    const old = node.getChildByName("lockIcon");
    if (!isLocked) {
      old?.destroy();
      return;
    }
    const icon = old instanceof Image ? old : new Image();
    icon.name = "lockIcon";
    icon.skin = "common/icon_common_zjmsuo.png";
    icon.anchorX = icon.anchorY = 0.5;
    icon.right = icon.top = 0;
    node.addChild(icon);
  }
}
