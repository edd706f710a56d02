/*
 * Lays out the questionnaire dialog as a class to extend: frame, title, close button, reward
 * panel, hints and the button to take part. The parts with a var are the ones that code fills or
 * changes: the box for the rewards, the line for the time and the button.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * As wide as the dialog, so that centred text stands in its middle without an x.
 */
const line = { type: "Text", width: 620, align: "center" } as const;

/**
 * The panel is centred by its numbers, 48 + 524 + 48 = 620, and the reward box (176 to 276) lies
 * inside it (152 to 300). The time line starts hidden.
 */
export class WenJuanAlertUI extends layout(BaseDialog, { width: 620, height: 480 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "有奖问卷", x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12 },
  { ...line, text: "参与问卷可获得以下奖励", y: 108, fontSize: 24, color: "#b8bfc9" },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 48,
    y: 152,
    width: 524,
    height: 148,
  },
  { type: "Box", var: "m_spAward", x: 48, y: 176, width: 524, height: 100 },
  { ...line, text: "*完成问卷并提交，返回小程序领取奖励", y: 314, fontSize: 20, color: "#ffd592" },
  { ...line, var: "m_lblCd", y: 344, fontSize: 20, visible: false },
  { ...goldButton, var: "m_btnGo", label: "前往参与", x: 210, y: 372 },
  { ...dialogHint, text: "点击空白区域关闭", x: 110, bottom: -44, width: 400 },
]) {}
