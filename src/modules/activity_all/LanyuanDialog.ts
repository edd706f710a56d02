/*
 * Fills the window from the issue that the model finds for the current open day, and leads on to
 * the function the issue names. The issue is looked up again on the click, not kept from the
 * opening.
 */
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { numToUpperCase } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { ActivityAllModel } from "./ActivityAllModel";
import { LanyuanDialogUI } from "./ui/LanyuanDialogUI";

/** A function whose pages stand in a row of tabs. */
const MIRROR = 81000;

/** The tomb raiders' paper of the day. */
export class LanyuanDialog extends LanyuanDialogUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.goBtn, "click", this, this.go);
  }

  override onOpened(): void {
    super.onOpened();
    const { issue } = ActivityAllModel.instance;
    // A day without an issue has nothing to paint, so the window closes before any field of it is
    // read.
    if (!issue) {
      this.close();
      return;
    }
    const picture = (name: string): string => `resources/icon/greattombraider/${name}.png`;
    this.picImg.skin = picture(issue.pic);
    this.titleImg.skin = picture(issue.title);
    this.desImg.skin = picture(issue.txt);
    this.serTex.text = `第${numToUpperCase(issue.series)}刊`;
    this.titleTex.text = issue.subtitle;
  }

  private go(): void {
    // A missing issue or target becomes 0, which opens nothing and leaves just the closing.
    const target = ActivityAllModel.instance.issue?.jumpFunc ?? 0;
    if (target === MIRROR) BottomTabCtrl.instance.openTabByFunc(target);
    else if (target > 0) WindowManager.instance.openByActionId(target);
    this.close();
  }
}
