/*
 * Lays out the dialog that lists a guild's applicants, one JiazuShenpiItem per row, with a tick
 * for automatic approval and buttons for ignoring everyone and for the approval settings. It holds
 * no behaviour of its own.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { JiazuShenpiItem } from "../JiazuShenpiItem";
import { label, nobody, tick } from "./guildParts";

/**
 * The box for an empty list lies over the list, y 330 to 520 within 156 to 746, so code has to
 * show one or the other.
 */
export class JiazuExamineAlertUI extends layout(BaseDialog, { width: 660, height: 880 }, [
  { ...dialogFrame, width: 660, height: 880 },
  { ...dialogTitle, text: "入会申请", x: 130, width: 400 },
  { ...dialogClose, var: "btn_close", x: 614, y: -12 },
  { ...label, var: "lb_pingfen", x: 36, y: 108, width: 320 },
  { ...tick, var: "cb_set", label: "自动通过", x: 468, y: 104 },
  {
    type: "List",
    var: "list_content",
    x: 30,
    y: 156,
    width: 600,
    height: 590,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: JiazuShenpiItem,
  },
  { type: "Box", var: "box_nojiazu", x: 130, y: 330, width: 400, height: 190, child: nobody("暂无入会申请") },
  { ...jadeButton, var: "btn_hulueall", label: "全部忽略", x: 100, y: 770 },
  { ...goldButton, var: "btn_shezhi", label: "审批设置", x: 360, y: 770 },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: 900, width: 400 },
]) {}
