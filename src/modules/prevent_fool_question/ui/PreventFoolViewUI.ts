/*
 * Lays out the intro dialog with a banner, a line for the reward and the way into the quiz at the
 * foot. The button and the completion text share the same place there, so only one may be visible
 * at a time. As declared, the button shows and the text is hidden, which fits an unfinished quiz,
 * and PreventFoolPanel switches the two together.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class PreventFoolViewUI extends layout(BaseDialog, { width: 660, height: 700 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "防诈骗", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Image", skin: "prevent_fool/img_fangpian_banner.png", x: 34, y: 92, width: 592, height: 380 },
  {
    type: "HBox",
    centerX: 0,
    y: 496,
    space: 6,
    align: "middle",
    child: [
      { type: "Text", text: "每题奖励：", fontSize: 26, color: "#b8bfc9" },
      { type: "Image", var: "awardImg", width: 44, height: 44 },
      { type: "Text", var: "countTxt", fontSize: 26, bold: true, color: "#ffd592" },
    ],
  },
  { ...goldButton, var: "btn", label: "前往答题", x: 230, y: 580 },
  {
    type: "Text",
    var: "completeTxt",
    text: "你已完成所有答题",
    x: 130,
    y: 602,
    width: 400,
    align: "center",
    fontSize: 26,
    color: "#2be45c",
    visible: false,
  },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
