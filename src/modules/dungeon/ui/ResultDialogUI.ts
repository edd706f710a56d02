/*
 * Lays out one dialog for both outcomes of a fight. The winning picture and title lie at the same
 * place as the losing ones, and all four start visible, so the code that uses the layout has to
 * choose between the pairs. The line below them, the item box and the button serve both.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class ResultDialogUI extends layout(BaseDialog, { width: 720, height: 560 }, [
  {
    type: "Image",
    var: "winImg",
    skin: "common/img_common_huode01.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 560,
  },
  {
    type: "Image",
    var: "loseImg",
    skin: "common/img_common_huode02.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 560,
  },
  { type: "Text", var: "winTxt", text: "挑战胜利", font: "font_title", fontSize: 60, centerX: 0, y: 100 },
  { type: "Text", var: "loseTxt", text: "挑战失败", font: "font_fail", fontSize: 60, centerX: 0, y: 100 },
  {
    type: "Text",
    var: "subTxt",
    y: 196,
    width: 720,
    align: "center",
    fontSize: 24,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { type: "Box", var: "itemBox", y: 244, width: 720, height: 150 },
  { ...goldButton, var: "okBtn", x: 260, y: 424 },
]) {}
