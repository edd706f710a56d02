/*
 * Lays out the dialog where a player picks tags in a grid and then publishes or cancels.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { MarriagePublishItem } from "../MarriagePublishItem";

/**
 * Four cells of 140 with three gaps of 10 fill the width of 590 exactly, and three rows need 3 *
 * 58 + 2 * 16 = 206 of the 214 in height.
 */
export class MarriagePublishAlertUI extends layout(BaseDialog, { width: 660, height: 520 }, [
  { ...dialogFrame, width: 660, height: 520 },
  { ...dialogTitle, text: "发布求缘", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  {
    type: "Text",
    text: "选择最符合您的标签，最多选择三个",
    x: 30,
    y: 106,
    width: 600,
    align: "center",
    fontSize: 24,
    color: "#b8bfc9",
  },
  {
    type: "List",
    var: "itemPane",
    x: 35,
    y: 164,
    width: 590,
    height: 214,
    repeatX: 4,
    spaceX: 10,
    spaceY: 16,
    selectEnable: true,
    cell: MarriagePublishItem,
  },
  { ...jadeButton, var: "btnCancel", label: "取消", x: 105, y: 412 },
  { ...goldButton, var: "btnPub", label: "发布", x: 355, y: 412, guideCompId: 10912 },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: 536, width: 400 },
]) {}
