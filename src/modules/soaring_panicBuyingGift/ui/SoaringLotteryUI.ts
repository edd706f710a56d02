/*
 * Lays out the dialog of the draw and one row of its list. Nodes with a var can be reached by that
 * name from the classes built on these layouts; the others are fixed decoration and text.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";
import type { SoaringPrize } from "../messages";

/**
 * Spread first in a node, so that keys written after it, such as color, win.
 */
const text = { type: "Text", height: 30, valign: "middle", fontSize: 20, color: "#b8bfc9" } as const;

/**
 * txtNone at y 54 overlaps txtServer at 42 and txtName at 68, each being 30 high, so it can't be
 * shown together with them. The picture is 4 lower than the row, which leaves a gap between rows.
 */
export class SoaringLotteryItemUI extends layout(ItemRender<SoaringPrize>, { width: 315, height: 106 }, [
  { type: "Image", skin: "common/img_claim_row.png", width: 315, height: 102 },
  { type: BaseItem, var: "itemReward", x: 12, y: 11, scaleX: 0.8, scaleY: 0.8 },
  { type: "HTMLDivElement", var: "htmlName", x: 104, y: 12, width: 204, height: 30, mouseEnabled: false },
  { ...text, var: "txtNone", text: "未开奖", langCode: 941001, x: 104, y: 54, color: "#2be45c" },
  { ...text, var: "txtServer", x: 104, y: 42, width: 204 },
  { ...text, var: "txtName", x: 104, y: 68, width: 204, color: "#ffffff" },
]) {}

/**
 * Two rows of 315 fit side by side into the list's 640. The hint at y 814 lies below the frame,
 * which ends at 800.
 */
export class SoaringLotteryUI extends layout(BaseDialog, { width: 720, height: 800 }, [
  { ...dialogFrame, width: 720, height: 800 },
  { ...dialogTitle, text: "全服抽奖", x: 110, width: 500 },
  { ...dialogClose, x: 660, y: -12 },
  {
    ...text,
    text: "购买本轮特惠礼包或抢购礼包即可参与，本轮结束时开奖，奖品随信送达。",
    x: 50,
    y: 92,
    width: 620,
    height: 60,
    wordWrap: true,
    leading: 6,
  },
  { type: CustomList<SoaringPrize>, var: "list", x: 40, y: 160, width: 640, height: 616 },
  { ...dialogHint, x: 160, y: 814, width: 400 },
]) {}
