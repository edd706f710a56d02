/*
 * Fills a box with reward slots and centres them. The old children are destroyed first, then a
 * grid layout sets the positions through small adapters, and at last all slots move right by half
 * of the room left over.
 */
import type { Box } from "../../engine/ui/Box";
import { formatItemData } from "../common/items";
import { BaseItem } from "../item/BaseItem";
import type { LayoutItem } from "./Layout";
import { SimpleLayout } from "./SimpleLayout";

const [GAP, PER_ROW, NAMED] = [30, 4, 140];

const itemOf = (slot: BaseItem): LayoutItem => ({
  get x() {
    return slot.x;
  },
  get y() {
    return slot.y;
  },
  getWidth: () => slot.width,
  // A fixed height stands in for the slot's own and so sets the distance of the rows.
  getHeight: () => NAMED,
  setPosX: (x) => {
    slot.x = x;
  },
  setPosY: (y) => {
    slot.y = y;
  },
  scale: (x, y) => slot.scale(x, y),
});

/** Shows rewards in rows, in the middle of a box of this width. */
export function placeSlots(box: Box, rewards: readonly (readonly [itemId: number, count: number])[]): void {
  box.destroyChildren();
  const slots = formatItemData(rewards).map((item) => {
    const slot = box.addChild(BaseItem.create());
    slot.dataSource = item;
    return slot;
  });
  const grid = new SimpleLayout(GAP, 0, PER_ROW).addItems(...slots.map(itemOf));
  grid.updateLayout();
  const columns = Math.min(PER_ROW, slots.length);
  // The gap after the last column is given back. A box of 640 with two slots of 100 gives (640 - 2
  // * 130 + 30) / 2 = 205.
  const left = (box.width - columns * ((slots[0]?.width ?? 0) + GAP) + GAP) / 2;
  for (const slot of slots) slot.x += left;
  box.height = grid.getHeight();
}
