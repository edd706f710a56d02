/*
 * Declares a fixed layout in two columns without any behaviour; whoever extends it reaches the
 * parts by their `var` names. `emptyTxt` lies across the middle of `gemList` and neither starts
 * hidden, so the filling code has to hide the text whenever the list has rows.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { StoneItem } from "../StoneItem";

/**
 * Spread before a text's own keys, so those win: `needTxt` keeps size 20 while `emptyTxt` ends up
 * with 22.
 */
const remark = { type: "Text", align: "center", fontSize: 20, color: "#b8bfc9", wordWrap: true, leading: 6 } as const;

/** The gem in the pit on the left, those that fit it on the right. */
export class StoneDialogUI extends layout(BaseView, { width: 672, height: 290 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 672,
    height: 290,
  },
  {
    type: "Text",
    var: "pitTxt",
    x: 12,
    y: 16,
    width: 196,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#ffd592",
  },
  { type: BaseItem, var: "gemItem", x: 60, y: 50 },
  { ...remark, var: "needTxt", x: 12, y: 162, width: 196 },
  { ...jadeButton, var: "upBtn", x: 28, y: 206, width: 164, height: 62, label: "升级" },
  {
    type: "List",
    var: "gemList",
    x: 220,
    y: 14,
    width: 440,
    height: 262,
    repeatX: 1,
    spaceY: 6,
    vScrollBarSkin: "",
    selectEnable: true,
    cell: StoneItem,
  },
  { ...remark, var: "emptyTxt", text: "背包中没有适合此孔的宝石", x: 220, y: 130, width: 440, fontSize: 22 },
]) {}
