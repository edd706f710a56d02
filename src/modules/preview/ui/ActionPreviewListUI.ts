import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class ActionPreviewListUI extends layout(BaseDialog, { width: 660, height: 806 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "功能预告", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Box", var: "listBox", x: 44, y: 104, width: 572, height: 406 },
  {
    type: "Box",
    var: "chosenBox",
    x: 40,
    y: 530,
    width: 580,
    height: 234,
    child: [
      {
        type: "Image",
        skin: "common/frame_common_neikuang.png",
        sizeGrid: "20,20,20,20",
        width: 580,
        height: 136,
      },
      { type: "Text", var: "conditionTxt", x: 24, y: 18, width: 250, fontSize: 24, bold: true, color: "#ffd592" },
      {
        type: "Text",
        var: "stateTxt",
        x: 24,
        y: 62,
        width: 250,
        wordWrap: true,
        leading: 6,
        fontSize: 22,
        color: "#b8bfc9",
      },
      { type: "Box", var: "rewardBox", x: 280, y: 18, width: 290, height: 100 },
      { ...goldButton, var: "claimBtn", label: "领取", x: 190, y: 160 },
    ],
  },
  { ...dialogHint, x: 130, y: 826, width: 400 },
]) {}
