import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { zhandouFacts } from "./facts";
import { ZhandouModel } from "./ZhandouModel";

/** The last lines of the chat stand below what is in the middle. */
const CHAT = 90;
const LISTS = [1278, 1293];

/** Tells others where the widgets of boss scenes leave room. */
export class ZhandouCtrl extends BaseCtrl {
  static get instance(): ZhandouCtrl {
    return BaseCtrl.single(ZhandouCtrl);
  }

  override setup(): void {
    zhandouFacts.bottom = () => ZhandouModel.instance.getBottmStartValue() + CHAT;
    zhandouFacts.getLetBottmStartValue = () => ZhandouModel.instance.getLetBottmStartValue();
    zhandouFacts.coversChat = () => LISTS.some((id) => WindowManager.instance.isOpened(id));
  }
}
