/*
 * Offers three buttons during the meeting: robbing players, attacking the boss and the overview.
 * The first two each have a waiting time, which the model holds as a point in server time. `tick`
 * paints both from these values, every second and when the reply to the request made on opening
 * arrives, and `attack` checks the same values again on a click.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import type { Text } from "../../engine/text/Text";
import type { Box } from "../../engine/ui/Box";
import type { Image } from "../../engine/ui/Image";
import { timeStampToMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CHALLENGE_MAP } from "./governors";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { JiuMenTiduModel } from "./JiuMenTiduModel";
import { MeetingWidget } from "./MeetingWidget";
import { OVERVIEW, ROBBERIES } from "./tiduWindows";
import { outlined } from "./ui/tiduParts";
import { widgetScreen } from "./ui/widgetScreen";

/**
 * Spread first into each button, so that a later key wins: the record button sets y to 552 and
 * stands above the boss button instead of at 690.
 */
const place = { type: "Box", y: 690, width: 120, height: 132, mouseEnabled: true } as const;
const icon = { type: "Image", x: 10, width: 100, height: 100 } as const;
const mask = { type: "Image", skin: "common/mask_zjm_cdzezhao.png", x: 10, width: 100, height: 100 } as const;
const caption = { ...outlined, y: 98, width: 120, align: "center", fontSize: 22 } as const;
const wait = { ...outlined, y: 34, width: 120, align: "center", fontSize: 28, color: "#ef432c" } as const;

/** Leads to those who have points, and to the boss that gives them. */
export class NineDoorFinalAttackGroupWidget extends layout(MeetingWidget, widgetScreen, [
  {
    ...place,
    var: "btnPlayer",
    x: 462,
    child: [
      { ...icon, skin: "shekuangzhengduo/icon_shekuang_gongjiwanjia.png" },
      { ...mask, var: "maskImg" },
      { ...caption, text: "抢夺积分" },
      { ...wait, var: "txtPlayerCD" },
    ],
  },
  {
    ...place,
    var: "btnBoss",
    x: 590,
    child: [
      { ...icon, skin: "shekuangzhengduo/icon_shekuang_gongjiguaiwu.png" },
      { ...mask, var: "maskImg1" },
      { ...caption, text: "攻击BOSS" },
      { ...wait, var: "txtBossCD" },
    ],
  },
  {
    ...place,
    var: "btnRecord",
    x: 590,
    y: 552,
    child: [
      { ...icon, skin: "jiumentidu/btn_jmtd_paihang.png" },
      { ...caption, text: "战况" },
    ],
  },
]) {
  private get model(): JiuMenTiduModel {
    return JiuMenTiduModel.instance;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { instance: windows } = WindowManager;
    // Redraws as soon as the reply is there, instead of at the next second.
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_TIDU_XIANGMO_ENTER_CD_REPLY", this, this.tick);
    this.addAutoListener(this.btnRecord, "click", this, () => windows.openDialog(OVERVIEW));
    // The waiting time is read at the moment of the click, not when the listener is added. What
    // follows is passed as a function, so that no window opens before `attack` has agreed.
    this.addAutoListener(this.btnPlayer, "click", this, () =>
      this.attack(this.model.xiangmoPvpCD, () => windows.openDialog(ROBBERIES)),
    );
    this.addAutoListener(this.btnBoss, "click", this, () =>
      this.attack(this.model.xiangmoPveCD, () => DungeonCtrl.instance.reqEnterScene(CHALLENGE_MAP)),
    );
  }

  override onOpened(): void {
    super.onOpened();
    // The base class has already painted the stored waiting times by now; the reply to this
    // request corrects them.
    JiuMenTiduCtrl.instance.reqXiangMoEnterCD();
  }

  /**
   * `until` is a moment, not a duration. Only a moment still ahead refuses: with a server time of
   * 5000, 5001 brings the notice, while 5000 or 0 lets `go` run.
   */
  private attack(until: number, go: () => unknown): void {
    if (until > GlobalData.serverTime) SystemNoticeManager.instance.addNotice("还未到挑战时间", true);
    else go();
  }

  protected override tick(): void {
    this.showWait(this.btnPlayer, this.maskImg, this.txtPlayerCD, this.model.xiangmoPvpCD);
    this.showWait(this.btnBoss, this.maskImg1, this.txtBossCD, this.model.xiangmoPveCD);
  }

  private showWait(button: Box, mask: Image, text: Text, until: number): void {
    // The same comparison as in `attack`, so that the grey look and the refusal follow one rule.
    // If one is changed, the other must be, too.
    const waits = until > GlobalData.serverTime;
    button.gray = mask.visible = waits;
    // Emptied once the wait is over, so that no run-down time stays on the button.
    text.text = waits ? timeStampToMMSS(until) : "";
  }
}
