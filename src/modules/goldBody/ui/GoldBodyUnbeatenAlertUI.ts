/*
 * Lays out a dialog with two tabs whose contents take the same place. One box sets the current
 * effect beside the next one, the other lists totals as pairs of name and value. Nothing here
 * hides either box, so the code that uses the layout chooses which one shows.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, goldButton } from "../../common/ui/dialogParts";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Spread first into each entry, so whatever follows overrides it: the title's font size of 34
 * replaces the 24 given here.
 */
const text = { type: "Text", height: 32, valign: "middle", fontSize: 24 } as const;
const name = { ...text, color: "#b8bfc9" } as const;
/**
 * Values are laid out on the very point of their names, as nowfirName and nowfirNum both at 36,
 * 158. A value therefore needs a new x once the width of its name is known.
 */
const value = { ...text, color: "#ffffff" } as const;
/**
 * Left edges of the two columns; the next effect starts at 330, the middle of the 660 wide dialog.
 */
const [NOW, NEXT] = [36, 330];
/**
 * The indices 0 to 11 become part of the node names, from attrName0 to attrValue11, so changing
 * the length changes which fields exist.
 */
const TOTALS = Array.from({ length: 12 }, (_, i) => i);

/**
 * The totals run in two columns, row by row: index 5 gives x 60 + 300 = 360 and y 2 * 42 = 84,
 * which is 316 in the dialog because its box starts at 232. The lines of the next effect sit in
 * nextInfo so that they can be hidden as one when maxCSText takes over their column.
 */
export class GoldBodyUnbeatenAlertUI extends layout(BaseDialog, { width: 660, height: 620 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...text, var: "titleText", y: 24, width: 660, align: "center", fontSize: 34, bold: true, color: "#fff3d6" },
  { ...dialogClose, x: 614, y: -12 },
  { ...pageTab, var: "unbeatenBtn", label: "不败金身", x: 172, y: 88 },
  { ...pageTab, var: "qualityBtn", label: "总属性", x: 335, y: 88 },
  { ...redDot, var: "riseRedImg", x: 306, y: 80 },
  { ...text, text: "战力", x: 216, y: 163, fontSize: 28, bold: true, color: "#ffd592" },
  {
    type: "FontClip",
    var: "powerNum",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    x: 290,
    y: 158,
  },
  {
    type: "Image",
    var: "textbg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 212,
    width: 612,
    height: 284,
  },
  {
    type: "Box",
    var: "unbeatenDetail",
    y: 212,
    width: 660,
    height: 400,
    child: [
      { ...name, text: "当前效果", x: NOW, y: 12, width: 290, fontSize: 26, color: "#ffd592" },
      { ...name, var: "nowText", x: NOW, y: 56, width: 270 },
      { ...name, var: "nowhasText", text: "(已达成)", x: NOW, y: 92, width: 270, color: "#2be45c" },
      { ...name, var: "nowfirName", x: NOW, y: 158 },
      { ...value, var: "nowfirNum", x: NOW, y: 158 },
      { ...name, var: "nowsecName", x: NOW, y: 196 },
      { ...value, var: "nowsecNum", x: NOW, y: 196 },
      { ...name, text: "下重效果", x: NEXT, y: 12, width: 290, fontSize: 26, color: "#ffd592" },
      { ...name, var: "nextText", x: NEXT, y: 56, width: 280 },
      { ...name, var: "nexthasText", x: NEXT, y: 92, width: 160 },
      { ...name, var: "activeTxt", text: "可激活", x: NEXT + 100, y: 92, width: 160, color: "#2be45c" },
      {
        type: "Box",
        var: "nextInfo",
        x: NEXT,
        y: 158,
        child: [
          { ...name, var: "nextfirName" },
          { ...value, var: "nextfirNum" },
          { ...name, var: "nextsecName", y: 38 },
          { ...value, var: "nextsecNum", y: 38 },
        ],
      },
      { ...name, var: "maxCSText", text: "已达最高重数", x: NEXT, y: 110, width: 280, fontSize: 28, color: "#2be45c" },
    ],
  },
  { ...goldButton, var: "trainingBtn", label: "提升", x: 230, y: 516 },
  {
    type: "Box",
    var: "totalInfo",
    y: 232,
    width: 660,
    child: TOTALS.flatMap(
      (i) =>
        [
          { ...name, var: `attrName${i}`, x: 60 + (i % 2) * 300, y: Math.floor(i / 2) * 42 },
          { ...value, var: `attrValue${i}`, x: 60 + (i % 2) * 300, y: Math.floor(i / 2) * 42 },
        ] as const,
    ),
  },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
