import { GlobalData } from "../../base/GlobalData";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";

const [FIRST_LOGIN, ALERT] = [5701, 363];

/** Offers the gift of the first login as soon as it is there. */
export class FirstLoginAlertCtrl extends BaseCtrl {
  static get instance(): FirstLoginAlertCtrl {
    return BaseCtrl.single(FirstLoginAlertCtrl);
  }

  override setup(): void {
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.checkOpenLoginAlert);
  }

  private checkOpenLoginAlert(funcIds: readonly number[]): void {
    if (funcIds.includes(FIRST_LOGIN) && FuncOpenModel.instance.getFuncIsOpen(FIRST_LOGIN)) {
      WindowManager.instance.openDialog(ALERT);
    }
  }
}
