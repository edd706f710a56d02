/*
 * Lays out a dialog that sets two states one above the other, each with a heading, a CompPower and
 * a grade image, and an arrow between them. It holds no logic: texts, grades and powers are left
 * to be filled through the var names.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPower } from "../../widgets/CompPower";

const heading = {
  type: "Text",
  x: 50,
  width: 500,
  align: "center",
  fontSize: 28,
  bold: true,
  color: "#ffd592",
} as const;
/**
 * The x suits the upper half; iconGradeNew overrides it with 46, clear of powerTxtAdd at 400.
 */
const grade = { type: "Image", x: 450, width: 104, height: 76 } as const;
/**
 * The lower half hangs on this one value: its heading lands at 536, its power at 572.
 */
const NEW = 520;

export class PetSkillCompareUI extends layout(BaseDialog, { width: 600, height: 1000 }, [
  { ...dialogFrame, width: 600, height: 1000 },
  { ...dialogTitle, text: "技能对比", langCode: 782001, x: 100, width: 400 },
  { ...dialogClose, x: 554, y: -12 },
  { ...heading, var: "txtTitleOld", text: "洗练前", langCode: 782002, y: 96 },
  { type: CompPower, var: "powerOld", centerX: 0, y: 132 },
  { ...grade, var: "iconGradeOld", y: 100 },
  { type: "Image", skin: "pet/icon_jiantou.png", x: 268, y: 474, width: 64, height: 52 },
  { ...heading, var: "txtTitleNew", text: "洗练后", langCode: 782003, y: NEW + 16 },
  { type: CompPower, var: "powerNew", centerX: 0, y: NEW + 52 },
  { type: "Text", var: "powerTxtAdd", x: 400, y: NEW + 66, fontSize: 24, bold: true },
  { ...grade, var: "iconGradeNew", x: 46, y: NEW + 20 },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 782004, x: 100, y: 1020, width: 400 },
]) {}
