import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { dot, line, plate } from "./clanParts";

/** Two dialogs that look like one with two tabs: whom to help, and who has helped. */
export class HelpDialogUI extends layout(BaseDialog, { width: 669, height: 1044 }, [
  { ...dialogFrame, width: 669, height: 1044 },
  { ...dialogTitle, var: "txtFuncName", text: "协助加速", x: 135, width: 400 },
  { ...dialogClose, x: 615, y: -12 },
  { ...plate, var: "list_parent_node", x: 52, y: 92, width: 564, height: 750 },
  { type: CustomList, var: "list", x: 57, y: 100, width: 554, height: 734 },
  { ...line, var: "emptyTxt", text: "暂无数据", x: 52, y: 440, width: 564, align: "center", visible: false },
  { ...goldButton, var: "ALL_IN_ONE_BTN", label: "一键加速", x: 234, y: 858 },
  {
    ...pageTab,
    var: "JIASU_BTN",
    label: "协助加速",
    x: 170,
    y: 954,
    child: [{ ...dot, var: "redXIezhu", x: 134, y: -8 }],
  },
  { ...pageTab, var: "RIZHI_BTN", label: "协助日志", x: 346, y: 954 },
  { ...dialogHint, text: "点击空白区域关闭", x: 135, y: 1060, width: 400 },
]) {}
