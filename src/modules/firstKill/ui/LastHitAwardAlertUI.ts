/*
 * Lays out the dialog for a last hit, with a title, a line of text, a box and a button.
 * LastHitAwardAlert fills the empty awardBox on opening.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The title is two images that meet at 150 + 186 = 336. The 35 in the label is overwritten on
 * opening from SECONDS.
 */
export class LastHitAwardAlertUI extends layout(BaseDialog, { width: 672, height: 506 }, [
  { ...dialogFrame, width: 672, height: 506 },
  { type: "Image", skin: "zongzi/txt_zongzi_zuihou.png", x: 150, y: 12, width: 186, height: 60 },
  { type: "Image", skin: "zongzi/txt_zongzi_yiji.png", x: 336, y: 12, width: 186, height: 60 },
  { ...dialogClose, x: 626, y: -12 },
  {
    type: "Text",
    text: "您对BOSS造成最后一击，获得奖励如下：",
    x: 56,
    y: 112,
    width: 560,
    height: 40,
    align: "center",
    fontSize: 26,
    color: "#ffffff",
  },
  { type: "Box", var: "awardBox", x: 56, y: 210, width: 560, height: 99 },
  { ...goldButton, var: "okBtn", label: "确定(35)", x: 236, y: 396 },
]) {}
