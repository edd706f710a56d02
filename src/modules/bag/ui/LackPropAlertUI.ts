/*
 * Lays out two dialogs in one class: goItem, which only tells that an item is short and where to
 * get it, and goBuy, which also sells it. Both boxes are visible as declared and overlap, so the
 * subclass has to choose one. The shared parts are adapted once in the constants and then spread
 * into each box with its own height on the screen.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Each shared part is used twice in this layout, so its `var` is blanked here; with it, two nodes
 * would claim the same field of the class.
 */
const frame = { ...dialogFrame, var: undefined, width: 640 } as const;
const title = { ...dialogTitle, var: undefined, x: 120, width: 400 } as const;
/**
 * Both copies carry the name "close" in place of a field, so they are told by name and not by
 * variable.
 */
const closing = { ...dialogClose, var: undefined, name: "close", x: 590, mouseEnabled: true } as const;
const hint = { ...dialogHint, var: undefined, x: 120, width: 400 } as const;
const waysTitle = {
  type: "Text",
  text: "获取途径",
  width: 640,
  align: "center",
  fontSize: 24,
  color: "#ffd592",
} as const;
/**
 * Exported so that code outside the layout can reckon with the same size that both item names are
 * drawn in.
 */
export const NAME_SIZE = 28;
const itemName = { type: "Text", fontSize: NAME_SIZE, bold: true, stroke: 3, strokeColor: "#0a1416" } as const;
const label = { type: "Text", fontSize: 24, color: "#b8bfc9" } as const;
const price = { type: "Text", fontSize: 26, color: "#ffffff" } as const;
/**
 * Has no skin: the icon of the currency must be set before the price rows make sense.
 */
const currency = { type: "Image", width: 36, height: 36 } as const;
const step = {
  type: "Button",
  skin: "common/btn_common_xiaolv.png",
  width: 76,
  height: 44,
  labelSize: 28,
  labelBold: true,
  labelColors: "#ffffff",
  labelStroke: 3,
  labelStrokeColor: "#1c1310",
} as const;

/**
 * sideArea comes first and so lies beneath both boxes, catching the clicks that miss them. Within
 * a box the parts follow the frame's y: the close button 12 above it, the title 20 below its top,
 * the hint 22 under its bottom (350 + 512 + 22 = 884, 150 + 784 + 22 = 956), so they must move
 * together. numInput takes digits only, yet it can still be empty or 0. miniBgImg is given no
 * height here.
 */
export class LackPropAlertUI extends layout(BaseDialog, { width: 640, height: 1200 }, [
  { type: "Sprite", var: "sideArea", width: 640, height: 1200, mouseEnabled: true },
  {
    type: "Box",
    var: "goItem",
    child: [
      { ...frame, y: 350, height: 512 },
      { ...title, y: 370, text: "道具不足" },
      { ...closing, y: 338 },
      { type: BaseItem, var: "itemGet", x: 270, y: 462 },
      { ...itemName, var: "txtItemName", y: 574, width: 640, align: "center" },
      { ...waysTitle, var: "itemWaysTxt", y: 668 },
      { ...hint, y: 884 },
    ],
  },
  {
    type: "Box",
    var: "goBuy",
    child: [
      { ...frame, y: 150, height: 784 },
      { ...title, y: 170, text: "快捷购买" },
      { ...closing, y: 138 },
      { type: BaseItem, var: "itemBuy", x: 50, y: 250 },
      { ...itemName, var: "txtItemNameBuy", x: 172, y: 262 },
      {
        type: "Box",
        var: "goLimit",
        x: 172,
        y: 306,
        child: [{ type: "HTMLDivElement", var: "txtLimit", width: 440, height: 36 }],
      },
      {
        type: "Image",
        var: "miniBgImg",
        skin: "common/img_common_tongyonghd.png",
        sizeGrid: "24,24,24,24",
        x: 30,
        y: 372,
        width: 580,
      },
      { ...label, x: 62, y: 408, text: "购买数量" },
      { ...step, var: "minusBtn", x: 200, y: 400, label: "-" },
      { type: "Image", skin: "common/tips_common_bg3.png", x: 290, y: 394, width: 200, height: 56 },
      {
        type: "TextInput",
        var: "numInput",
        x: 290,
        y: 394,
        width: 200,
        height: 56,
        fontSize: 28,
        align: "center",
        valign: "middle",
        color: "#ffffff",
        restrict: "0-9",
      },
      { ...step, var: "addBtn", x: 504, y: 400, label: "+" },
      { ...label, x: 62, y: 482, text: "单价" },
      { ...currency, var: "goldImg", x: 200, y: 476 },
      { ...price, var: "moneyTxt", x: 244, y: 480 },
      { ...label, x: 62, y: 536, text: "总价" },
      { ...currency, var: "lgoldImg", x: 200, y: 530 },
      { ...price, var: "allMoneyTxt", x: 244, y: 534 },
      { ...goldButton, var: "buyBtn", x: 220, y: 604, label: "购买" },
      {
        type: "Box",
        var: "remindBox",
        x: 208,
        y: 688,
        width: 224,
        height: 36,
        child: [
          {
            type: "CheckBox",
            var: "remindCheckBtn",
            skin: "common/checkbox_common.png",
            stateNum: 2,
            width: 36,
            height: 36,
            label: "本次登录不再提示",
            labelSize: 22,
            labelColors: "#b8bfc9",
          },
        ],
      },
      { ...waysTitle, var: "waysTxt", y: 750 },
      { ...hint, y: 956 },
    ],
  },
]) {}
