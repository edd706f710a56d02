/*
 * Lays out a dialog with two lines of text above two columns, one for coins and one for ingots.
 * Both columns have the same parts: icon, price, button and count, placed from one left edge. The
 * hint at y 430 lies below the frame, which is 410 high.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const line = { type: "Text", width: 598, align: "center", fontSize: 24, color: "#b8bfc9" } as const;
const price = { ...line, width: 200, y: 240, color: "#ffffff" } as const;
const count = { ...line, width: 200, y: 356, fontSize: 22 } as const;
/**
 * Left edges of the columns. With texts 200 wide the right one ends at 528, which leaves 70 pixels
 * on either side of the 598.
 */
const [LEFT, RIGHT] = [70, 328];

export class InspireAlertUI extends layout(BaseDialog, { width: 598, height: 410 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "鼓舞", x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  { ...line, var: "decTxt", y: 106 },
  { ...line, var: "curInspireTxt", y: 150, fontSize: 28, color: "#ffd592" },
  { type: "Image", skin: "common/icon_tongyong_1.png", x: LEFT + 20, y: 230, width: 46, height: 46 },
  { ...price, var: "coinTxt", x: LEFT + 20 },
  { ...jadeButton, var: "coinBtn", label: "铜钱鼓舞", x: LEFT, y: 280 },
  { ...count, var: "coinCountTXT", x: LEFT },
  { type: "Image", skin: "common/icon_tongyong_2.png", x: RIGHT + 20, y: 230, width: 46, height: 46 },
  { ...price, var: "ingotTxt", x: RIGHT + 20 },
  { ...goldButton, var: "ingotBtn", label: "元宝鼓舞", x: RIGHT, y: 280 },
  { ...count, var: "ingotCountTXT", x: RIGHT },
  { ...dialogHint, x: 99, y: 430, width: 400 },
]) {}
