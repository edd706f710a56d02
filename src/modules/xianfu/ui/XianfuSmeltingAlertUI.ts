/*
 * Lays out the dialog of a running smelting, with the item, the time left, the count of rounds and
 * a button to finish at once.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { strong } from "./dialogTexts";

/**
 * Spread twice: at x 30, and mirrored at x 630, where scaleX -1 makes it run left to 330. The
 * halves meet there, in the middle of 660.
 */
const curtain = { type: "Image", skin: "xianfu/image_xf_bg.png", y: 84, width: 300, height: 250 } as const;
/**
 * As wide as the dialog, so centred text falls in its middle; the two widths have to change
 * together.
 */
const line = { ...strong, width: 660, align: "center" } as const;

export class XianfuSmeltingAlertUI extends layout(BaseDialog, { width: 660, height: 540 }, [
  { ...dialogFrame, width: 660, height: 540 },
  { ...curtain, x: 30 },
  { ...curtain, x: 630, scaleX: -1 },
  { ...dialogTitle, text: "炼丹炉Lv.1", langCode: 1126001, x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { type: BaseItem, var: "item", x: 280, y: 120 },
  { ...line, text: "炼制中", langCode: 1126002, y: 238, fontSize: 26, color: "#ffd592" },
  { ...line, var: "timeTxt", text: "剩余时间: 00:00", langCode: 1126003, y: 352, fontSize: 28 },
  { ...line, var: "countTxt", text: "炼制次数: 1/10", langCode: 1126004, y: 394, color: "#b8bfc9" },
  { ...goldButton, var: "getBtn", label: "立即完成", langCode: 1126005, x: 230, y: 438 },
  { ...dialogHint, text: "点击空白处退出", langCode: 1126006, x: 130, y: 560, width: 400 },
]) {}
