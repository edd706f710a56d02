/*
 * Lays out the dialog for a rise in level: a heading image, then one line per attribute with its
 * name on the left and its gain on the right. Names and gains come from two separate loops that
 * meet only through the same index and the same step of 60, which gives y 232, 292 and 352.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", height: 40, valign: "middle", fontSize: 28 } as const;
/**
 * The order must be that of the gains passed in, as the values land in attrTxt_0 to attrTxt_2 by
 * index.
 */
const lines = [
  ["攻击", 331002],
  ["生命", 331003],
  ["防御", 331004],
] as const;

export class DailyTaskViewAlertUI extends layout(BaseDialog, { width: 720, height: 567 }, [
  { type: "Image", var: "nameImg", skin: "exercise/font_lilian_tisheng.png", x: 160, y: 20, width: 400, height: 100 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 110,
    y: 140,
    width: 500,
    height: 300,
  },
  {
    ...text,
    text: "属性增加",
    langCode: 331001,
    x: 110,
    y: 166,
    width: 500,
    align: "center",
    bold: true,
    color: "#ffd592",
  },
  ...lines.map(
    ([name, langCode], i) =>
      ({ ...text, text: name, langCode, x: 220, y: 232 + i * 60, width: 100, color: "#b8bfc9" }) as const,
  ),
  ...([0, 1, 2] as const).map(
    (i) => ({ ...text, var: `attrTxt_${i}`, x: 400, y: 232 + i * 60, width: 160, color: "#2be45c" }) as const,
  ),
  { ...dialogHint, langCode: 331005, x: 160, y: 470, width: 400 },
]) {}
