/*
 * Lays out the dialog that asks before a purchase: name, goods, price, the note from localStore
 * and two buttons. The list and laterTxt lie in the same part of the panel, so only one of them
 * can be read at a time.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { NOTHING_CHARGED } from "../localStore";

/**
 * With 50 left of it and 562 of width, a line ends 50 before the right edge of 662, so its text
 * stands in the middle.
 */
const line = { type: "Text", x: 50, width: 562, align: "center" } as const;

export class LocalStoreAlertUI extends layout(BaseDialog, { width: 662, height: 540 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "确认购买", centerX: 0, width: 440 },
  { ...dialogClose, right: -12, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 38,
    y: 90,
    width: 586,
    height: 264,
  },
  { ...line, var: "nameTxt", y: 108, fontSize: 28, bold: true, color: "#ffd592" },
  {
    type: "List",
    var: "list",
    centerX: 0,
    y: 162,
    height: 104,
    repeatY: 1,
    spaceX: 12,
    hScrollBarSkin: "",
    cell: BaseItem,
  },
  { ...line, var: "laterTxt", text: "购买后即刻生效", y: 200, fontSize: 24, color: "#b8bfc9" },
  { ...line, var: "priceTxt", y: 294, fontSize: 32, bold: true, color: "#ffffff" },
  { ...line, text: NOTHING_CHARGED, y: 380, fontSize: 24, color: "#2be45c" },
  { ...jadeButton, var: "cancelBtn", label: "取消", x: 106, y: 436 },
  { ...goldButton, var: "okBtn", label: "确认购买", x: 356, y: 436 },
]) {}
