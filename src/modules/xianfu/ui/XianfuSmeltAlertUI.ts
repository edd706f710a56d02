/*
 * Lays out the dialog that starts a smelting: a row of recipes to choose from, the chosen one's
 * picture and description, its chance, time and cost, and a control for the number to make. The
 * number can be typed or changed by four step buttons, two on each side of the input. The layout
 * holds no number of its own, so chance, time and cost have to be refreshed by other code when
 * recipe or number changes.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { XianfuSmeltItem } from "../XianfuSmeltItem";
import { field, strong, text } from "./dialogTexts";

const step = {
  type: "Button",
  skin: "common/btn_common_xiaolv.png",
  width: 76,
  height: 44,
  labelSize: 24,
  labelBold: true,
  labelColors: "#ffffff",
  labelStroke: 3,
  labelStrokeColor: "#1c1310",
} as const;
/**
 * Puts the values in a column that ends at x 560. It is spread after strong so that its alignment
 * wins, and y is left to the row.
 */
const right = { width: 230, x: 330, align: "right" } as const;

/**
 * The number control is symmetric about x 320: buttons from 72 to 230, the input from 240 to 400,
 * buttons from 410 to 568. The input accepts digits alone, but that sets no range: it can still be
 * empty, zero or more than the materials allow, so its text needs checking before use.
 */
export class XianfuSmeltAlertUI extends layout(BaseDialog, { width: 640, height: 840 }, [
  { ...dialogFrame, width: 640, height: 840 },
  { ...dialogTitle, x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { ...field, x: 36, y: 96, width: 568, height: 132 },
  {
    type: CustomList,
    var: "list",
    x: 52,
    y: 112,
    width: 536,
    height: 104,
    itemRender: XianfuSmeltItem,
    scrollDir: 2,
    spaceX: 9,
  },
  { type: "Image", var: "buildImg", x: 44, y: 246, width: 250, height: 214 },
  { ...strong, var: "nameTxt", x: 310, y: 262, width: 280, fontSize: 30, color: "#ffd592" },
  { ...text, var: "descTxt", x: 310, y: 308, width: 284, height: 140, wordWrap: true, fontSize: 22, leading: 6 },
  { ...field, x: 36, y: 470, width: 568, height: 250 },
  { ...text, text: "成功率", x: 72, y: 492 },
  { ...strong, ...right, var: "chanceTxt", y: 492, color: "#2be45e" },
  { ...text, text: "炼制时间", x: 72, y: 534 },
  { ...strong, ...right, var: "timeTxt", y: 534 },
  { ...text, text: "消耗药材", x: 72, y: 576 },
  { type: "Image", var: "costImg", x: 180, y: 570, width: 40, height: 40 },
  { ...strong, ...right, var: "costTxt", y: 576 },
  { ...step, var: "leastBtn", x: 72, y: 646, label: "最少" },
  { ...step, var: "minusBtn", x: 154, y: 646, label: "-1" },
  { type: "Image", skin: "common/tips_common_bg3.png", x: 240, y: 640, width: 160, height: 56 },
  {
    type: "TextInput",
    var: "numInput",
    x: 240,
    y: 640,
    width: 160,
    height: 56,
    fontSize: 28,
    align: "center",
    valign: "middle",
    color: "#ffffff",
    restrict: "0-9",
  },
  { ...step, var: "addBtn", x: 410, y: 646, label: "+1" },
  { ...step, var: "mostBtn", x: 492, y: 646, label: "最多" },
  { ...goldButton, var: "startBtn", label: "开炉", x: 210, y: 742, width: 220 },
  { ...dialogHint, text: "点击空白处退出", x: 120, y: 860, width: 400 },
]) {}
