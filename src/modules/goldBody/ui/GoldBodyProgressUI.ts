/*
 * Lays out the training dialog: star chart above, then power, three attribute rows, and the cost
 * with its button. GoldBodyProgress puts the stars and lines into starBox and fills the rest by
 * var name.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPower } from "../../widgets/CompPower";

/**
 * Shared by the texts below; what is written after the spread overrides it, as the font size of
 * stageTxt does.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24 } as const;
/**
 * Each row adds 38 to the height, giving 728, 766 and 804. Its present value is attrUpTxt0 to 2
 * and its next value attrUpTxt3 to 5, a numbering that setAttrs relies on.
 */
const ROWS = [0, 1, 2] as const;

/**
 * The star box starts at the dialog's corner and is as wide, so the chart's centre at x 340 is the
 * middle of the dialog. The closing text lies in the same area as the button; GoldBodyProgress
 * shows one or the other.
 */
export class GoldBodyProgressUI extends layout(BaseDialog, { width: 680, height: 1020 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { type: "Image", skin: "gold_body/bg_jinshen_xingtu.png", x: 24, y: 84, width: 632, height: 570 },
  { ...dialogTitle, x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Box", var: "starBox", width: 680, height: 660 },
  { ...text, var: "stageTxt", y: 96, width: 680, align: "center", fontSize: 26, bold: true, color: "#ffd592" },
  { ...text, var: "bonusTxt", y: 612, width: 680, align: "center", fontSize: 22, color: "#2be45c" },
  { type: CompPower, var: "compPower", centerX: 0, y: 662 },
  ...ROWS.flatMap(
    (i) =>
      [
        { ...text, var: `attrName${i}`, x: 110, y: 728 + i * 38, width: 120, color: "#b8bfc9" },
        { ...text, var: `attrUpTxt${i}`, x: 250, y: 728 + i * 38, width: 130, color: "#ffffff" },
        { ...text, var: `attrUpTxt${i + 3}`, x: 430, y: 728 + i * 38, width: 150, color: "#2be45c" },
      ] as const,
  ),
  {
    type: "Box",
    var: "costBox",
    x: 240,
    y: 852,
    child: [
      { type: "Image", var: "costImg", width: 40, height: 40 },
      { ...text, var: "costTxt", x: 48, y: 3, width: 200 },
    ],
  },
  {
    ...goldButton,
    var: "trainingBtn",
    label: "修炼",
    x: 240,
    y: 904,
    child: [{ ...redDot, var: "redImg", x: 182, y: -10 }],
  },
  {
    ...text,
    var: "maxTxt",
    text: "已修至圆满",
    y: 920,
    width: 680,
    align: "center",
    fontSize: 28,
    bold: true,
    color: "#2be45c",
  },
  { ...dialogHint, x: 140, bottom: -44, width: 400 },
]) {}
