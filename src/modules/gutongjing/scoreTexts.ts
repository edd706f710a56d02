/*
 * Builds the coloured score texts of a ranking row, read by position: the total is at index 5 and
 * the waves' part at index 9. The weapons' part is their difference, so 500 and 300 leave 200.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { bigNumToString } from "../common/numbers";
import type { RankRow } from "../rankingList/messages";

const number = (value: number): string => formatHtmlStrByColor("#4ae667", bigNumToString(value));

export const totalText = ([, , , , , total]: RankRow): string => `总积分：${number(total)}`;

/** The waves' part and that of the weapons. */
export const partsText = ([, , , , , total, , , , pass]: RankRow): string =>
  `通关积分：${number(pass)} 武器积分：${number(total - pass)}`;
