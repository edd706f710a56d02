import { getItemQualityById } from "./items";

/** The pictures that tell of a quality, by quality from 0; above 7 it counts as 7 unless something else is said. */

const PLAIN_HEAD = "common/icon_common_headquality.png";
const HEAD_FRAMES: Readonly<Record<number, string>> = {
  3: "common/icon_common_headquality01.png",
  4: "common/icon_common_headquality02.png",
  5: "common/icon_common_headquality03.png",
  6: "common/icon_common_headquality04.png",
  7: "common/icon_common_headquality05.png",
};
const GRADES = [
  "",
  "",
  "common/icon_partner_r.png",
  "common/icon_partner_sr.png",
  "common/icon_partner_ssr.png",
  "common/icon_partner_sssr.png",
  "common/icon_partner_ur.png",
  "common/icon_partner_sp.png",
];
const CARDS = [
  "immortal/img_hb_r.png",
  "immortal/img_hb_r.png",
  "immortal/img_hb_r.png",
  "immortal/img_hb_sr.png",
  "immortal/img_hb_ssr.png",
  "immortal/img_hb_sssr.png",
  "immortal/img_hb_ur.png",
  "immortal/img_hb_sp.png",
];
const PARTNERS = [
  "common/dt_tongyong_1.png",
  "common/dt_tongyong_1.png",
  "common/dt_tongyong_1.png",
  "common/dt_tongyong_1.png",
  "common/dt_tongyong_2.png",
  "common/dt_tongyong_3.png",
  "common/dt_tongyong_4.png",
  "common/dt_tongyong_5.png",
];
const PARTNERS_IN_BATTLE = [
  ...PARTNERS.slice(0, 5),
  "common/dt_tongyong_old_3.png",
  "common/dt_tongyong_old_4.png",
  "common/dt_tongyong_old_5.png",
];
const SLOTS = [
  "common/quality01.png",
  "common/quality01.png",
  "common/quality02.png",
  "common/quality03.png",
  "common/quality04.png",
  "common/quality05.png",
  "common/quality06.png",
  "common/quality07.png",
];
const TIPS = [
  "common/tips_common_quality1.png",
  "common/tips_common_quality1.png",
  "common/tips_common_quality2.png",
  "common/tips_common_quality3.png",
  "common/tips_common_quality4.png",
  "common/tips_common_quality5.png",
  "common/tips_common_quality6.png",
  "common/tips_common_quality7.png",
];

const of = (pictures: readonly string[], quality: number): string => pictures[Math.max(0, Math.min(7, quality))] ?? "";

/** The frame of a head. */
export const getBgByQuality = (quality: number): string => HEAD_FRAMES[quality] ?? PLAIN_HEAD;

/** The badge of a grade; the lowest has none. */
export const getIconGradeByQuality = (quality: number): string => of(GRADES, quality);

const RARITIES = ["", "", "R", "SR", "SSR", "SSSR", "UR", "SP"];

/** The grade in letters. */
export const getRarityByQuality = (quality: number): string => RARITIES[Math.min(7, quality)] ?? "";

/** The ground of a card. */
export const getIconBGByQuality = (quality: number): string => of(CARDS, quality);

/** The ground behind a partner; partners in the battle line-up have their own for the upper grades. */
export const getPartnerBGByQuality = (quality: number, isInBattle = false): string =>
  of(isInBattle ? PARTNERS_IN_BATTLE : PARTNERS, quality);

/** The frame of an item slot. */
export const getIconQualityBG = (quality: number): string => of(SLOTS, quality);

/** The frame of a round slot. */
export const getIconQualityBGRound = (quality: number): string => getBgByQuality(Math.min(7, quality));

/** The ground behind the head of a tip. */
export const getTipHeadByQuality = (quality: number): string => of(TIPS, quality);

export const getBgImgById = (itemId: number): string => getTipHeadByQuality(getItemQualityById(itemId));
