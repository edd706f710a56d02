import type { Box } from "../../engine/ui/Box";
import { childrenCenterH } from "../common/arrange";
import { formatItemData } from "../common/items";
import { BaseItem } from "../item/BaseItem";

/** Puts slots side by side into the middle of a box; a tap tells what they hold. */
export function showRewards(box: Box, rewards: readonly (readonly [itemId: number, count: number])[], gap = 30): void {
  box.destroyChildren();
  for (const item of formatItemData(rewards)) {
    const slot = box.addChild(BaseItem.create());
    slot.nameVisible = false;
    slot.dataSource = item;
  }
  childrenCenterH(box, gap);
}
