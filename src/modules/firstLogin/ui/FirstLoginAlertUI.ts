/*
 * Lays out the first-login dialog: a title, a row of five item slots, two fixed texts and one
 * claim button. The slots step by 113 from x 54, so item3 stands at 280.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Both texts start at x 80 and are 501 wide, so centring puts them on 330.5, the middle of the 661
 * wide dialog.
 */
const text = { type: "Text", height: 34, valign: "middle", align: "center", fontSize: 24, color: "#ffd592" } as const;

export class FirstLoginAlertUI extends layout(BaseDialog, { width: 661, height: 470 }, [
  { ...dialogFrame, width: 661, height: 470 },
  { ...dialogTitle, text: "首登福利", x: 80, width: 501 },
  { ...text, text: "购买立即获得", x: 80, y: 110, width: 501 },
  ...([1, 2, 3, 4, 5] as const).map(
    (place) => ({ type: BaseItem, var: `item${place}`, x: 54 + (place - 1) * 113, y: 164 }) as const,
  ),
  { ...text, text: "所有支付立享一折", x: 80, y: 284, width: 501, color: "#2be45c" },
  { ...goldButton, var: "sureBtn", label: "领取福利", x: 205, y: 338, width: 250, height: 84 },
  { ...dialogHint, x: 130, y: 492, width: 400 },
]) {}
