/*
 * Shows the three latest battle reports in a small box that stays on screen, with a placeholder
 * text while there are none. Opening draws what JiuMenTiduModel already holds and then asks the
 * controller for the log; the reply event runs the same update again. The screen around the box
 * lets taps through, and a tap on the box opens the full report.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { WindowManager } from "../core/WindowManager";
import { RecordLines } from "../widgets/RecordLines";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { JiuMenTiduModel } from "./JiuMenTiduModel";
import { MeetingWidget } from "./MeetingWidget";
import { REPORT } from "./tiduWindows";
import { outlined } from "./ui/tiduParts";
import { widgetScreen } from "./ui/widgetScreen";

/**
 * Used as a negative slice start: of seven logs the last three are taken, in their stored order,
 * and of two logs both.
 */
const SHOWN = 3;

/** What has happened last. A tap tells all of it. */
export class NineDoorFinalRecordWidget extends layout(MeetingWidget, widgetScreen, [
  {
    type: "Box",
    var: "contentBox",
    x: 140,
    y: 150,
    width: 570,
    height: 140,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "common/img_common_heidi.png", width: 570, height: 140 },
      { type: RecordLines, var: "lines", x: 14, y: 8, width: 546, height: 126, mouseEnabled: false },
      { ...outlined, var: "txtEmpty", text: "暂无战报", y: 54, width: 570, align: "center" },
    ],
  },
]) {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.lines, { fontSize: 20, color: "#ffffff" });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_TIDU_XIANGMO_GET_BATTLE_LOG_REPLY", this, this.update);
    // The lines are not mouse enabled, so a tap on the text counts for contentBox.
    this.addAutoListener(this.contentBox, "click", this, () => WindowManager.instance.openDialog(REPORT));
  }

  /**
   * Drawing comes before asking, so known reports are there while the reply is awaited.
   */
  override onOpened(): void {
    super.onOpened();
    this.update();
    JiuMenTiduCtrl.instance.reqXiangMoGetBattleLog();
  }

  private update(): void {
    const { instance: model } = JiuMenTiduModel;
    const last = model.xiangmoGetBattleLogs.slice(-SHOWN);
    this.txtEmpty.visible = last.length === 0;
    this.lines.texts = last.map((log) => model.getBattleRecordVO(log).contentHtml);
  }
}
