/*
 * Tells the player that the bag is too full and leads on by a button to smelting or, if that
 * window can be opened, by a link to the privilege window. Both run through `leaveFor`, which
 * closes the alert before it opens the target.
 */
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { WindowManager } from "../core/WindowManager";
import { BagRecycleAlertUI } from "./ui/BagRecycleAlertUI";

const RECYCLE_ALERT = 738;
const SMELTING = 108;
const PRIVILEGE = 351;
const TEXT_TOP = 114;
const TEXT_ROOM = 164;

const FULL = "背包道具过多，可前往回收";
const BY_ITSELF = "<br><a href='privilege'><span style='color:#24ff60'>激活AI秘书</span></a>可自动回收";

/** Sends the player from a full bag to smelting. */
export class BagRecycleAlert extends BagRecycleAlertUI {
  protected override initialize(): void {
    super.initialize();
    const { style } = this.contentHtml;
    style.fontFamily = "Microsoft YaHei";
    style.fontSize = 24;
    style.align = "center";
    style.lineHeight = 32;
    const hasPrivilege = WindowManager.instance.canOpen(PRIVILEGE);
    this.contentHtml.innerHTML = FULL + (hasPrivilege ? BY_ITSELF : "");
    // Centres the text in its room, so the content must be set before its height is read: 64 high
    // gives 114 + 50 = 164.
    this.contentHtml.y = TEXT_TOP + Math.floor((TEXT_ROOM - this.contentHtml.contextHeight) / 2);
    this.contentHtml.on("linkTap", this, this.leaveFor, [PRIVILEGE]);
    this.okBtn.on("click", this, this.leaveFor, [SMELTING]);
  }

  private leaveFor(windowId: number): void {
    WindowManager.instance.close(RECYCLE_ALERT);
    BottomTabCtrl.instance.openTabByPanel(windowId);
  }
}
