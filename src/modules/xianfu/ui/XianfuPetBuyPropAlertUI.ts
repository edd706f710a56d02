/*
 * Lays out a dialog that asks for a purchase, with two alternative bodies in one field: a free
 * rich text, or a fixed sentence offering to end a journey at once for bound diamonds. Both bodies
 * are built and neither is hidden here, so one must be switched off by other code.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { field } from "./dialogTexts";

const line = { type: "Text", fontSize: 24, color: "#ffffff", mouseEnabled: false } as const;

/**
 * The fixed sentence is cut into pieces so that one can be coloured and an icon and a price can
 * stand inside it. The x values follow the Chinese text at size 24: five characters from 62 take
 * 120, so the next piece starts at 184. A longer translation would run into its neighbour.
 */
export class XianfuPetBuyPropAlertUI extends layout(BaseDialog, { width: 640, height: 380 }, [
  { ...dialogFrame, width: 640, height: 380 },
  { ...field, var: "borderImg", x: 36, y: 96, width: 568, height: 170 },
  { ...dialogTitle, text: "提示", langCode: 1117001, x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "HTMLDivElement", var: "contentTxt", x: 42, y: 108, width: 556, height: 146, mouseEnabled: false },
  {
    type: "Box",
    var: "onceBox",
    x: 70,
    y: 134,
    width: 500,
    height: 100,
    child: [
      { ...line, text: "立即结束可", langCode: 1117002, x: 62 },
      { ...line, text: "直接到达终点", langCode: 1117003, x: 184, color: "#2be45e" },
      { ...line, text: "，获得奖励！", langCode: 1117004, x: 330 },
      { ...line, text: "是否消耗", langCode: 1117005, x: 62, y: 52 },
      { type: "Image", skin: "common/icon_tongyong_2.png", x: 162, y: 46, width: 40, height: 40 },
      { ...line, var: "numTxt", x: 206, y: 52, width: 70, bold: true, color: "#ffd592" },
      { ...line, text: "绑钻立即结束？", langCode: 1117006, x: 280, y: 52 },
    ],
  },
  { ...goldButton, var: "okBtn", label: "购买", langCode: 1117007, x: 220, y: 284 },
  { ...dialogHint, text: "点击空白处退出", langCode: 1117008, x: 120, y: 400, width: 400 },
]) {}
