import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";

/** Two dialogs that look like the two pages of one. */
export class PayRewardMyRecordAlertUI extends layout(BaseDialog, { width: 670, height: 820 }, [
  { ...dialogFrame, width: 670, height: 820 },
  { ...dialogTitle, text: "我的记录", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { ...pageTab, var: "GAILV_SHOW_BTN", label: "概率公示", x: 176, y: 98 },
  { ...pageTab, var: "MY_RECORD_BTN", label: "我的记录", x: 341, y: 98 },
  { type: "Box", var: "boxList", x: 40, y: 172, width: 590, height: 612 },
  { ...dialogHint, text: "点击空白区域关闭", x: 135, y: 840, width: 400 },
]) {}
