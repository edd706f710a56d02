/*
 * Lays out the window that celebrates a new common level: a picture as large as the dialog, the
 * level as a title, and two rows of label and value.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", fontSize: 26, color: "#ffffff", stroke: 3, strokeColor: "#0a1416" } as const;
const value = { ...text, color: "#2be45c" } as const;

/**
 * Label and value of a row share their y, 300 or 346, and must be moved together. The values carry
 * no text here; TalismanUpAlert sets it on opening.
 */
export class TalismanUpAlertUI extends layout(BaseDialog, { width: 720, height: 498 }, [
  { type: "Image", var: "superMan", skin: "talisman/bj_fabao_2.png", width: 720, height: 498, mouseEnabled: true },
  { type: "Text", var: "levelImg", y: 130, width: 720, align: "center", font: "font_title", fontSize: 64 },
  {
    ...text,
    text: "恭喜仙友修为大进",
    y: 226,
    width: 720,
    align: "center",
    fontSize: 34,
    bold: true,
    color: "#ffd592",
  },
  { ...text, text: "绝学上限：", x: 230, y: 300 },
  { ...value, var: "magicUpLimit", x: 370, y: 300 },
  { ...text, text: "绝学伤害：", x: 230, y: 346 },
  { ...value, var: "magicUpAttack", x: 370, y: 346 },
  { ...dialogHint, text: "点击空白处退出", x: 160, y: 446, width: 400 },
]) {}
