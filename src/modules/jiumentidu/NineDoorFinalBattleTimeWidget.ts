/*
 * Shows the time left in the current fight, read anew from `DungeonModel.fightEnd` at each tick of
 * `MeetingWidget`.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { timeStampToMMSS } from "../common/timeFormats";
import { DungeonModel } from "../dungeon/DungeonModel";
import { MeetingWidget } from "./MeetingWidget";
import { outlined } from "./ui/tiduParts";
import { widgetScreen } from "./ui/widgetScreen";

/** How long the fight lasts. */
export class NineDoorFinalBattleTimeWidget extends layout(MeetingWidget, widgetScreen, [
  {
    type: "Box",
    var: "timeBox",
    x: 510,
    y: 300,
    width: 190,
    height: 76,
    child: [
      { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 190, height: 76, sizeGrid: "12,40,12,40" },
      { ...outlined, text: "战斗剩余", y: 6, width: 190, align: "center", fontSize: 20 },
      { ...outlined, var: "txtBattleLeftTime", y: 36, width: 190, align: "center", fontSize: 28, color: "#2be45e" },
    ],
  },
]) {
  protected override tick(): void {
    const { fightEnd } = DungeonModel.instance;
    // Only the box is hidden once the end is reached, not the widget. It goes on ticking, so the
    // box comes back within a second when a later `fightEnd` is set.
    this.timeBox.visible = fightEnd > GlobalData.serverTime;
    this.txtBattleLeftTime.text = timeStampToMMSS(fightEnd);
  }
}
