/*
 * Lays out the page of shared tasks, with two tabs, the money the couple's shop takes and one
 * scrolling list. The list names no cell here, so a cell must be given before it gets data.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * Each tab is 170 wide, so the first ends at 210 and the next begins at 218. The list's width of
 * 662 is that of both kinds of task row.
 */
const tab = { ...pageTab, y: 122, width: 170 } as const;

/** What couples do together; each of its two pages fills the list with rows of its own. */
export class MarriageTaskViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "qingyuan/bg_qingyuan_tongxiu.jpg" },
  { type: "Text", var: "titleTxt", text: "同修", bold: true },
  { ...tab, var: "btnDailyTask", label: "每日同修", x: 40 },
  { ...redDot, var: "rpDaily", x: 192, y: 112 },
  { ...tab, var: "btnForeverTask", label: "相守一生", x: 218 },
  { ...redDot, var: "rpForever", x: 370, y: 112 },
  { type: "Image", skin: "common/img_common_heidi.png", x: 418, y: 132, width: 150, height: 40 },
  { type: "Image", var: "iconCost", x: 426, y: 130, width: 44, height: 44 },
  { type: "Text", var: "moneyTxt", x: 476, y: 140, width: 84, fontSize: 22, bold: true, color: "#ffffff" },
  { ...jadeButton, var: "shopBtn", label: "商店", x: 574, y: 124, width: 110, height: 56, labelSize: 24 },
  {
    type: "List",
    var: "taskPane",
    x: 29,
    y: 196,
    width: 662,
    height: 930,
    repeatX: 1,
    spaceY: 2,
    vScrollBarSkin: "",
  },
]) {}
