/*
 * Lays out one log entry: time and description in the first line, below them two captions, each
 * with its list of items.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { EscortLog } from "../messages";

/**
 * Shared by the texts, which override the colour or add a width after the spread.
 */
const text = { type: "Text", height: 28, valign: "middle", fontSize: 20, color: "#b8bfc9" } as const;
/**
 * Has no x, as the two lists differ only there. Scaled, each is 400 × 0.64 = 256 wide, so the
 * first ends at 264 and the second begins at 286.
 */
const rewards = {
  type: "List",
  y: 64,
  width: 400,
  height: 100,
  repeatX: 5,
  spaceX: -10,
  spaceY: -12,
  scaleX: 0.64,
  scaleY: 0.64,
  cell: BaseItem,
} as const;

export class FairyLogItemUI extends layout(ItemRender<EscortLog>, { width: 550, height: 140 }, [
  { ...text, var: "txtTime", text: "15:32", x: 8, y: 4, width: 70 },
  { type: "HTMLDivElement", var: "txtDesc", x: 80, y: 6, width: 460, height: 28, mouseEnabled: false },
  { ...text, var: "txtReward1", x: 8, y: 36, width: 260, color: "#ffd592" },
  { ...rewards, var: "listReward1", x: 8 },
  { ...text, var: "txtReward2", x: 286, y: 36, width: 260, color: "#ffd592" },
  { ...rewards, var: "listReward2", x: 286 },
]) {}
