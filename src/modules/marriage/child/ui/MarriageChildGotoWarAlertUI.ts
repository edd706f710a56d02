/*
 * Lays out a dialog for choosing the child that goes to battle: a large picture with grade and
 * name, the power below it, then a pane for the choices and the button that confirms. The pane is
 * declared empty, so its cells have to be added by code.
 */
import { layout } from "../../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../../common/ui/dialogParts";
import { BaseDialog } from "../../../core/BaseDialog";
import { plateText } from "../../../ride/ui/pageParts";
import { CompPower } from "../../../widgets/CompPower";

/**
 * The name and its plate share x, y and width, so they have to be moved together. The closing hint
 * at y 1002 lies below the frame, which ends at 980.
 */
export class MarriageChildGotoWarAlertUI extends layout(BaseDialog, { width: 680, height: 980 }, [
  { ...dialogFrame, width: 680, height: 980 },
  { ...dialogTitle, text: "福娃上阵", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Image", skin: "marriageChild/bg_shangzhen.jpg", x: 40, y: 92, width: 600, height: 420 },
  { type: "Image", var: "gradeImg", x: 56, y: 108, width: 118, height: 60 },
  { type: "Image", var: "modelImg", x: 165, y: 98, width: 350, height: 408 },
  { type: "Image", skin: "ride/img_mingzi_paizi.png", x: 175, y: 486, width: 330, height: 50 },
  { ...plateText, var: "nameTxt", x: 175, y: 486, width: 330 },
  { type: CompPower, var: "compPower", x: 290, y: 548 },
  { ...plateText, text: "选择福娃", x: 40, y: 608, width: 600, height: 40, fontSize: 24, color: "#ffd592" },
  { type: "Box", var: "itemPane", x: 42, y: 654, width: 596, height: 205 },
  { ...goldButton, var: "btnWar", x: 240, y: 878, label: "上阵" },
  { ...dialogHint, text: "点击空白区域关闭", x: 140, y: 1002, width: 400 },
]) {}
