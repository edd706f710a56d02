/*
 * Arranges the dialog that lists skills to upgrade, with a summary line and one button below the
 * list.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";

/**
 * The close button is hidden, and the hint under the frame tells players to touch the blank area
 * instead. The list's width of 596 matches its rows in GutongjingSkillAlertItemUI, so change both
 * together.
 */
export class GutongjingSkillAlertUI extends layout(BaseDialog, { width: 720, height: 801 }, [
  { ...dialogFrame, x: 30, width: 660, height: 760 },
  { ...dialogTitle, text: "技能升级", x: 160, width: 400 },
  { ...dialogClose, x: 646, y: -12, visible: false },
  { type: CustomList, var: "listReward", x: 62, y: 92, width: 596, height: 510 },
  { type: "HTMLDivElement", var: "contentTxt", x: 110, y: 618, width: 500, height: 34 },
  { ...goldButton, var: "btnBuy", label: "前往升级", x: 260, y: 662 },
  { ...dialogHint, text: "点击空白区域关闭", x: 160, y: 776, width: 400 },
]) {}
