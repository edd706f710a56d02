/*
 * Colours the held count green when it covers the cost and red when it falls short; holding
 * exactly the needed amount is enough.
 */
import { getPropCountById } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { bigNumToString } from "../common/numbers";
import type { BaseItem } from "../item/BaseItem";

const [ENOUGH, SHORT] = ["#2be45e", "#ef432c"];

/** Shows what is held beside what is needed. */
export function showCost(
  item: BaseItem,
  text: { innerHTML: string },
  [itemId, needed]: readonly [itemId: number, count: number],
): void {
  const held = getPropCountById(itemId);
  // The icon's own number is hidden because the text carries both counts.
  item.numVisible = false;
  item.dataSource = [itemId, needed, 0, null];
  text.innerHTML = `${formatHtmlStrByColor(held >= needed ? ENOUGH : SHORT, bigNumToString(held))}/${bigNumToString(needed)}`;
}
