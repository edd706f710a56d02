/*
 * Lays out the dialogs for choosing a wish and for chances and past wins, along with one row of
 * the list of wins. These classes hold positions and fixed texts only; the classes built on them
 * supply data and behaviour.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { Win } from "../messages";

/**
 * `listBox` has the 560 by 360 that the wish dialog gives its list, so the two have to change
 * together. The icon sits 10 inside its frame on every side. The closing hint at 750 lies below
 * the dialog's own height of 730.
 */
export class DrawTurnWishAlertUI extends layout(BaseDialog, { width: 640, height: 730 }, [
  { ...dialogFrame, width: 640, height: 730 },
  { ...dialogTitle, text: "选择心愿", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", skin: "common/quality01.png", x: 260, y: 92, width: 120, height: 120 },
  { type: "Image", var: "icon", x: 270, y: 102, width: 100, height: 100 },
  { type: "Text", text: "心愿概率+30%", x: 120, y: 222, width: 400, align: "center", fontSize: 24, color: "#2be45c" },
  { type: "Box", var: "listBox", x: 40, y: 264, width: 560, height: 360 },
  { ...goldButton, var: "okBtn", label: "确定", x: 220, y: 634 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 750, width: 400 },
]) {}

/**
 * The background is 118 high in a row of 122, which leaves a gap of 4 between neighbours.
 */
export class DrawTurnLogItemUI extends layout(ItemRender<Win>, { width: 564, height: 122 }, [
  { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 564, height: 118 },
  { type: BaseItem, var: "item", x: 16, y: 18, scaleX: 0.8, scaleY: 0.8 },
  { type: "Text", var: "timeTxt", x: 330, y: 14, width: 220, align: "right", fontSize: 20, color: "#b8bfc9" },
  { type: "Text", var: "nameTxt", x: 120, y: 14, width: 210, fontSize: 22, bold: true, color: "#ffd592" },
  { type: "HTMLDivElement", var: "desHTML", x: 120, y: 50, width: 420, height: 60, mouseEnabled: false },
]) {}

/**
 * The two panels overlap and both end at 770, above the tabs at 790. `logItemPanel` begins at 92
 * and so also takes up the strip of `tipsText`, while `noticeItemPanel` begins beneath it at 150.
 * The title has no text here.
 */
export class DrawTurnLogAlertUI extends layout(BaseDialog, { width: 660, height: 880 }, [
  { ...dialogFrame, width: 660, height: 880 },
  { ...dialogTitle, x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  {
    type: "Text",
    var: "tipsText",
    text: "每次抽中的大奖必定是不重复的，本轮转盘全部大奖抽取完成后将解锁下一轮转盘",
    x: 50,
    y: 84,
    width: 560,
    wordWrap: true,
    leading: 6,
    fontSize: 22,
    color: "#ffd592",
  },
  { type: "Box", var: "noticeItemPanel", x: 48, y: 150, width: 577, height: 620 },
  { type: "Box", var: "logItemPanel", x: 48, y: 92, width: 577, height: 678 },
  { ...pageTab, var: "titleTypeBtn1", label: "概率公示", x: 170, y: 790 },
  { ...pageTab, var: "titleTypeBtn2", label: "中奖记录", x: 337, y: 790 },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: 900, width: 400 },
]) {}
