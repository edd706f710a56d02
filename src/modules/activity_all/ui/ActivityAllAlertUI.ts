/*
 * Describes the reminder's window as data: frame, title, picture, time line, four item slots and a
 * button. Parts with a var are the ones the dialog's code can reach by that name; the rest are
 * fixed. Shared parts are spread first, so the values written after them win.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * The four slots share type and height and differ in x, which grows by 110: 146, 256, 366, 476.
 */
const slot = { type: BaseItem, y: 566 } as const;

export class ActivityAllAlertUI extends layout(BaseDialog, { width: 720, height: 874, mouseThrough: true }, [
  { ...dialogFrame, x: 40, y: 40, width: 640, height: 760 },
  { ...dialogTitle, text: "活动开启", x: 160, y: 60, width: 400 },
  { ...dialogClose, x: 636, y: 28 },
  { type: "Image", var: "textImg", x: 80, y: 132, width: 560, height: 300 },
  { type: "Image", skin: "huodongtixing/img_xshd_yikaiqi.png", x: 500, y: 118, width: 150, height: 110 },
  {
    type: "Text",
    var: "m_lblTime",
    x: 80,
    y: 448,
    width: 560,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#2be45c",
  },
  { type: "Text", text: "参与可得", x: 80, y: 512, width: 560, align: "center", fontSize: 24, color: "#ffd592" },
  { ...slot, var: "item1", x: 146 },
  { ...slot, var: "item2", x: 256 },
  { ...slot, var: "item3", x: 366 },
  { ...slot, var: "item4", x: 476 },
  { ...goldButton, var: "receiveBtn", label: "立即前往", x: 260, y: 700 },
  { ...dialogHint, x: 160, y: 820, width: 400 },
]) {}
