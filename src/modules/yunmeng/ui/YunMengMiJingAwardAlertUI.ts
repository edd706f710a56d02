/*
 * Lays out the dialog for a fallen boss; heading, message, rewards and button label are filled in
 * by YunMengMiJingAwardAlert.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The reward box keeps 20 free above and below within the field: 216 - 196 at the top, 344 - 324
 * at the bottom.
 */
export class YunMengMiJingAwardAlertUI extends layout(BaseDialog, { width: 672, height: 506 }, [
  { ...dialogFrame, width: 672, height: 506 },
  { type: "Text", var: "headTxt", font: "font_title", fontSize: 52, centerX: 0, y: 18 },
  { ...dialogClose, x: 628, y: -12 },
  { type: "HTMLDivElement", var: "recordHtml", x: 67, y: 124, width: 538, height: 62 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 46,
    y: 196,
    width: 580,
    height: 148,
  },
  { type: "Box", var: "rewardBox", x: 46, y: 216, width: 580, height: 108 },
  { ...goldButton, var: "okBtn", label: "确定(35)", x: 236, y: 388 },
]) {}
