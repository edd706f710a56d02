/*
 * Lays out the daily dialog in two framed blocks: the tickets of the day with their claim button,
 * and under them the title text, five item slots and a day count with its own button. Entries with
 * a var are the ones the panel fills; the other texts stay as written. The slots step by 113 from
 * x 54, so the fifth stands at 506.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Entries spread these defaults first, so what they write after them wins, as with textNumber,
 * which is white and 28 high.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * Both frames share this skin and x, and add their own y, width and height.
 */
const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", x: 36 } as const;

/** The tickets of the day, and the title for using them on seven days. */
export class DailyLoginAlertUI extends layout(BaseDialog, { width: 661, height: 620 }, [
  { ...dialogFrame, width: 661, height: 620 },
  { ...dialogTitle, text: "每日金券", x: 80, width: 501 },
  { ...dialogClose, x: 615, y: -12 },
  { ...ground, y: 96, width: 589, height: 150 },
  { type: BaseItem, var: "ticketItem", x: 62, y: 120 },
  { ...text, text: "今日限时金券", x: 184, y: 128, color: "#ffd592" },
  { ...text, var: "textNumber", x: 184, y: 172, fontSize: 28, color: "#ffffff" },
  { ...goldButton, var: "sureBtn", label: "领取", x: 408, y: 134 },
  { type: "Image", var: "imgGeted", skin: "common/img_common_yilingqu.png", x: 444, y: 124, width: 126, height: 92 },
  { ...ground, y: 262, width: 589, height: 300 },
  { type: "HTMLDivElement", var: "textInfo", x: 56, y: 280, width: 549, height: 72, mouseEnabled: false },
  ...([1, 2, 3, 4, 5] as const).map(
    (place) => ({ type: BaseItem, var: `item${place}`, x: 54 + (place - 1) * 113, y: 356 }) as const,
  ),
  {
    type: "Box",
    var: "boxServen",
    x: 56,
    y: 472,
    width: 549,
    height: 74,
    child: [
      { ...text, text: "已使用天数", y: 20 },
      { ...text, var: "lbDay", x: 140, y: 20, color: "#ffffff" },
      { ...jadeButton, var: "btnServen", label: "领取称号", x: 349 },
    ],
  },
  { ...dialogHint, x: 130, y: 642, width: 400 },
]) {}
