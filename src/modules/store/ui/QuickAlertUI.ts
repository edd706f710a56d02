/*
 * Lays out the dialog in which a number of tries is chosen: step buttons around an input, then the
 * price of one and the total. Only the look is given here; the sums, the limits and the reactions
 * to the buttons belong to whoever extends it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const label = { type: "Text", x: 62, height: 40, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
const amount = { type: "Text", height: 40, valign: "middle", fontSize: 26, bold: true, color: "#ffffff" } as const;
const coin = { type: "Image", x: 200, width: 40, height: 40 } as const;
/**
 * Shared by the four step buttons, which add only their name, label and x.
 */
const step = {
  type: "Button",
  skin: "common/btn_common_xiaolv.png",
  y: 116,
  width: 64,
  height: 44,
  labelSize: 24,
  labelBold: true,
  labelColors: "#ffffff",
  labelStroke: 3,
  labelStrokeColor: "#1c1310",
} as const;

/**
 * The row of steps mirrors around the input: the outer buttons begin 62 from the left and end at
 * 514 + 64 = 578, again 62 from the right. The input takes digits only, but nothing here bounds
 * the number or keeps the field from being empty. The hint stands at 460, below the dialog's
 * height of 440.
 */
export class QuickAlertUI extends layout(BaseDialog, { width: 640, height: 440 }, [
  { ...dialogFrame, width: 640, height: 440 },
  { ...dialogTitle, text: "购买次数", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 92,
    width: 580,
    height: 216,
  },
  { ...step, var: "reduceTenBtn", label: "-10", x: 62 },
  { ...step, var: "reduceBtn", label: "-1", x: 134 },
  { type: "Image", skin: "common/tips_common_bg3.png", x: 210, y: 110, width: 220, height: 56 },
  {
    type: "TextInput",
    var: "numInput",
    x: 210,
    y: 110,
    width: 220,
    height: 56,
    fontSize: 28,
    align: "center",
    valign: "middle",
    color: "#ffffff",
    restrict: "0-9",
  },
  { ...step, var: "addBtn", label: "+1", x: 442 },
  { ...step, var: "addTenBtn", label: "+10", x: 514 },
  { ...label, text: "单价", y: 188 },
  { ...coin, var: "priceImg", y: 188 },
  { ...amount, var: "priceTxt", x: 250, y: 188 },
  { ...label, text: "总价", y: 244 },
  { ...coin, var: "totalPriceImg", y: 244 },
  { ...amount, var: "totalPriceTxt", x: 250, y: 244 },
  { ...label, var: "leftTxt", x: 360, y: 188, width: 230, align: "right", fontSize: 20 },
  { ...goldButton, var: "purchaseBtn", label: "购买", x: 220, y: 330 },
  { ...dialogHint, x: 120, y: 460, width: 400 },
]) {}
