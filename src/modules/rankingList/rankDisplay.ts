import type { Text } from "../../engine/text/Text";
import { numToUpperCase } from "../common/numbers";
import type { RankSign } from "../config/rankTables";
import { XianweiRiseCfg } from "../config/XianweiRiseCfg";
import type { RankRow } from "./messages";
import type { RankEraUI } from "./ui/RankEraUI";

const [POSITIONS, REBIRTHS] = [10, 26];
const FIRST_POSITION = 101;
const DIGITS = { skin: "common/num_common_zl.png", sheet: ".1234567890百千万亿古戈尔", spaceX: -5 } as const;
const TITLES = {
  skin: "common/num_common_fh.png",
  sheet: "散人初中高终级极豪侠龙头斗魁真天师君地煞罡星帝·",
  spaceX: -2,
} as const;

const positionName = (level: number): string => XianweiRiseCfg.instance.getXianweiRiseByLevel(level)?.name ?? "";
const inDigits = (value: number | undefined): string => `${value ?? 0}`;

/** Rankings whose values stand in letters of their own, behind a picture of what they are. */
const eras: Readonly<
  Record<
    number,
    { readonly title: string; readonly font: typeof DIGITS | typeof TITLES; readonly text: typeof inDigits }
  >
> = {
  2: { title: "common/txt_common_dj", font: DIGITS, text: inDigits },
  128: { title: "common/txt_common_fh", font: TITLES, text: (level) => positionName(level ?? FIRST_POSITION) },
  1024: { title: "common/txt_common_sj", font: DIGITS, text: inDigits },
};

/** Whether a ranking goes by power. */
export const checkShowPower = ({ showMyFight }: RankSign): boolean => showMyFight > 0;

export const hasEra = (rankType: number): boolean => rankType in eras;

/** Shows a ranked value in letters; the picture before it is larger in the boxes of the best. */
export function showRankCom(box: RankEraUI, category: RankSign, row: RankRow | undefined, isBig: boolean): void {
  const era = eras[category.rankType];
  box.visible = true;
  if (!era) return;
  box.eraImg.skin = `${era.title}${isBig ? "1" : ""}.png`;
  Object.assign(box.eraTex, era.font);
  box.eraTex.value = era.text(row?.[5]);
}

/** What the player himself has reached, in a line of text. */
export const ownValue = ({ funcId }: RankSign, value: number): string =>
  funcId === POSITIONS ? positionName(value) : `${value}`;

/** The same as words: "关数：68". */
export function updateRankText(text: Text, category: RankSign | null, row: RankRow | undefined): void {
  text.visible = !!row && !!category?.funcId;
  if (!row || !category?.funcId) return;
  const [, , , , , value] = row;
  if (category.funcId === REBIRTHS) {
    const [turn, step] = [Math.floor(value / 100), value % 100];
    text.text = `${category.label}${numToUpperCase(turn)}转${numToUpperCase(step)}阶`;
  } else if (category.funcId === POSITIONS) {
    const name = positionName(value);
    if (name) text.text = `${category.label}${name}`;
  } else text.text = `${category.label}${value}`;
}

/** The first place stands on a ground of its own. */
export const groundOf = (place: number): string =>
  place === 1 ? "ranking_list/img_kuafu_zhulibj0.png" : "ranking_list/img_kuafu_zhulibj.png";
