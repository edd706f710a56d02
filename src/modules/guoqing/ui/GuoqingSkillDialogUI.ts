/*
 * Lays out the dialog of a pill skill: its icon, name and power on top, then the present effect,
 * the next one and a line above the button. A subclass fills the parts by their `var` names.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPower } from "../../widgets/CompPower";

/**
 * Has no `y` of its own; each line of text has to bring one or it lands at the top of its parent.
 */
const text = { type: "HTMLDivElement", x: 50, width: 540, height: 60, mouseEnabled: false } as const;
const label = { type: "Text", x: 50, fontSize: 24, bold: true, color: "#ffd592" } as const;

/**
 * `maxImg` and `upBtn` take the same place, so just one of them can show at a time. `nextBox`
 * groups the heading and text of the next level so that both can be hidden together; inside it, y
 * 34 keeps the distance that 236 and 270 give the present effect.
 */
export class GuoqingSkillDialogUI extends layout(BaseDialog, { width: 640, height: 640 }, [
  { ...dialogFrame, width: 640, height: 640 },
  { ...dialogTitle, text: "灵丹技能", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", var: "skillImg", x: 60, y: 110, width: 96, height: 96 },
  { ...label, var: "skillName", x: 180, y: 116, fontSize: 28 },
  { type: CompPower, var: "compSHenjia", x: 226, y: 160 },
  { ...label, text: "当前效果", y: 236 },
  { ...text, var: "curTex", y: 270 },
  {
    type: "Box",
    var: "nextBox",
    y: 336,
    width: 640,
    height: 100,
    child: [
      { ...label, text: "下级效果" },
      { ...text, var: "nextTex", y: 34 },
    ],
  },
  { ...text, var: "decTex", y: 446 },
  { type: "Image", var: "maxImg", skin: "common/img_common_yimanji.png", x: 250, y: 520, width: 140, height: 80 },
  { ...goldButton, var: "upBtn", x: 220, y: 528 },
  { ...dialogHint, x: 120, y: 660, width: 400 },
]) {}
