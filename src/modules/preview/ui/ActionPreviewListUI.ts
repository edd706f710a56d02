import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class ActionPreviewListUI extends layout(BaseDialog, { width: 660, height: 806 }, [
  { ...dialogFrame, width: 660, height: 806 },
  { ...dialogTitle, text: "功能预告", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Box", var: "listBox", x: 44, y: 104, width: 572, height: 406 },
  {
    type: "Image",
    skin: "common/frame_common_neikuang.png",
    sizeGrid: "20,20,20,20",
    x: 40,
    y: 530,
    width: 580,
    height: 136,
  },
  { type: "Text", var: "conditionTxt", x: 64, y: 548, width: 250, fontSize: 24, bold: true, color: "#ffd592" },
  {
    type: "Text",
    var: "stateTxt",
    x: 64,
    y: 592,
    width: 250,
    wordWrap: true,
    leading: 6,
    fontSize: 22,
    color: "#b8bfc9",
  },
  { type: "Box", var: "rewardBox", x: 320, y: 548, width: 290, height: 100 },
  { ...goldButton, var: "claimBtn", label: "领取", x: 230, y: 690 },
  { ...dialogHint, x: 130, y: 826, width: 400 },
]) {}
