/*
 * Shows the time left of the meeting in a small plate, with a button for the rules.
 * `MeetingWidget` calls `tick` on opening and then once a second, and each call reads the state of
 * FIELD_SCENE afresh, so nothing has to be stored here.
 */
import { layout } from "../../engine/layout/layout";
import { ruleHelp } from "../common/alerts";
import { timeStampToMMSS } from "../common/timeFormats";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FIELD_SCENE } from "./governors";
import { MeetingWidget } from "./MeetingWidget";
import { outlined } from "./ui/tiduParts";
import { widgetScreen } from "./ui/widgetScreen";

const [RULE, RUNNING] = [20070, 2];

/** How long the meeting lasts. */
export class NineDoorFinalActivityTimeWidget extends layout(MeetingWidget, widgetScreen, [
  {
    type: "Image",
    skin: "zhujiemian/img_zhandou_heidi.png",
    x: 500,
    y: 300,
    width: 212,
    height: 84,
    sizeGrid: "12,40,12,40",
  },
  { ...outlined, text: "降魔大会", x: 510, y: 308, width: 150, align: "center", color: "#ffd592" },
  { ...outlined, var: "txtLeftTime", x: 510, y: 344, width: 150, align: "center", color: "#2be45e" },
  { type: "Button", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 660, y: 318, width: 46, height: 46 },
]) {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
  }

  protected override tick(): void {
    // The first two entries are skipped. Without a known state `state` is undefined, which is not
    // RUNNING, so the plate says that the meeting is over; `end` matters only while it runs.
    const [, , state, end = 0] = DungeonModel.instance.getCopySceneStateByType(FIELD_SCENE) ?? [];
    this.txtLeftTime.text = state === RUNNING ? timeStampToMMSS(end) : "已结束";
  }
}
