import { getPropCountById } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getNameById } from "../common/items";
import { GuTongJingModel } from "./GuTongJingModel";

/** What the next level of a weapon takes, and how much of it is there. */
export function costText(skillId: number, level: number): string {
  const next = GuTongJingModel.instance.getSkillCfg(level === 0 ? skillId : skillId + 1);
  const [itemId, count] = next?.cost[0] ?? [0, 0];
  const held = getPropCountById(itemId);
  return `${getNameById(itemId)} ${formatHtmlStrByColor(held >= count ? "#2be45c" : "#ef432c", `${held}/${count}`)}`;
}
