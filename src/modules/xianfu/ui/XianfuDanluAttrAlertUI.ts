/*
 * Lays out the furnace's attributes in a dialog: level and progress bar at the top, then the
 * current attributes on the left against those of the next level on the right. Labels are fixed
 * here, while names and values are filled in through their vars.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { field, strong, text } from "./dialogTexts";

/**
 * Two attribute rows; a third would start at 388 + 100 = 488 and crowd the lower edge of the
 * fields at 516.
 */
const LINES = [0, 1] as const;

/**
 * The bar's fill has the same place and size as its background, so 280 is the width of a full bar.
 * The notice for the highest level stands at y 410, among the rows for the next level, so the two
 * should not be visible together.
 */
export class XianfuDanluAttrAlertUI extends layout(BaseDialog, { width: 620, height: 560 }, [
  { ...dialogFrame, width: 620, height: 560 },
  { ...dialogTitle, text: "丹炉属性", x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12 },
  { type: "Image", skin: "pankou/img_pk_build_2.png", x: 40, y: 92, width: 238, height: 204 },
  { ...text, text: "丹炉等级", x: 300, y: 132, fontSize: 26 },
  { ...strong, var: "lvMsz", x: 416, y: 128, fontSize: 32, color: "#ffd592" },
  { ...text, text: "每次炼制都会让丹炉更有灵性", x: 300, y: 180, width: 290, fontSize: 20 },
  {
    type: "Image",
    var: "batBg",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "10,14,10,14",
    x: 300,
    y: 224,
    width: 280,
    height: 30,
  },
  {
    type: "Image",
    var: "barImg",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "10,14,10,14",
    x: 300,
    y: 224,
    width: 280,
    height: 30,
  },
  {
    ...strong,
    var: "barTxt",
    x: 300,
    y: 226,
    width: 280,
    align: "center",
    fontSize: 20,
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { ...field, x: 36, y: 316, width: 268, height: 200 },
  { ...field, x: 316, y: 316, width: 268, height: 200 },
  { ...strong, text: "当前属性", x: 36, y: 332, width: 268, align: "center", color: "#ffd592" },
  { ...strong, text: "下级属性", x: 316, y: 332, width: 268, align: "center", color: "#ffd592" },
  { ...text, var: "highestTxt", text: "已达最高等级", x: 316, y: 410, width: 268, align: "center" },
  ...LINES.flatMap((i) => {
    // Rows start at 388 and 438. The right pair sits 280 further on than the left, the same
    // distance as between the two fields (36 and 316). The var names differ in spelling and case
    // from column to column, so copy them exactly.
    const y = 388 + i * 50;
    return [
      { ...text, var: `attrNameTxt_${i}`, x: 66, y, width: 100 },
      { ...strong, var: `attTxt_${i}`, x: 166, y, width: 120 },
      { ...text, var: `attrNameTxtNext_${i}`, x: 346, y, width: 100 },
      { ...strong, var: `attrTxtnext_${i}`, x: 446, y, width: 120, color: "#2be45e" },
    ] as const;
  }),
  { ...dialogHint, text: "点击空白处退出", x: 110, y: 580, width: 400 },
]) {}
