import { AttrUtil } from "../common/AttrUtil";
import { numToUpperCase } from "../common/numbers";

/** "[二重激活] 攻击+40" */
export const bonusText = (stage: number, unit: string, bonus: readonly (readonly [number, number])[]): string =>
  `[${numToUpperCase(stage)}${unit}激活]${bonus.map((attr) => ` ${AttrUtil.getResultByAttr(attr).join("+")}`).join("")}`;
