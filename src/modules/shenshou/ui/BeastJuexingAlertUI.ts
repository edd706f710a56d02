/*
 * Lays out the awakening dialog from top to bottom: the beast before a faded circle, its name and
 * story, the attributes gained, a condition line and the growth step that carries the action.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { GradeItem } from "../../widgets/GradeItem";
import { GrowthStep } from "../../widgets/GrowthStep";
import { outlined, plain, rowGround } from "./parts";

/**
 * Circle and beast share the centre line x 320 of the 640 wide dialog, and the circle comes first
 * so that the beast is drawn over it. The hint at y 1020 lies below the frame, which ends at 1000.
 */
export class BeastJuexingAlertUI extends layout(BaseDialog, { width: 640, height: 1000 }, [
  { ...dialogFrame, width: 640, height: 1000 },
  { ...dialogTitle, text: "神兽觉醒", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", skin: "shenshouzhuangbei/img_sszb_fazhen.png", x: 130, y: 92, width: 380, height: 380, alpha: 0.6 },
  { type: "Image", var: "beastImg", x: 140, y: 92, width: 360, height: 360 },
  { type: GradeItem, var: "gradeItem", x: 60, y: 100, width: 90, height: 46 },
  { ...outlined, var: "nameTxt", y: 464, width: 640, align: "center", fontSize: 30 },
  { ...plain, var: "storyTxt", x: 60, y: 510, width: 520, fontSize: 22, leading: 8, wordWrap: true },
  { ...rowGround, x: 40, y: 622, width: 560, height: 122 },
  { ...plain, text: "觉醒属性", x: 40, y: 634, width: 560, align: "center", color: "#ffd592" },
  { type: "Box", var: "attriBox", x: 76, y: 666, width: 500, height: 68 },
  { ...plain, var: "conditionTxt", y: 754, width: 640, align: "center" },
  { type: GrowthStep, var: "step", x: 220, y: 786 },
  { ...dialogHint, x: 120, y: 1020, width: 400 },
]) {}
