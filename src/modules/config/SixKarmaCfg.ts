import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The numbers of the sects, and of the positions in each. */
export const SIX = [1, 2, 3, 4, 5, 6] as const;
/** The kinds of their skills. */
export const [SOUL_SKILL, POWER_SKILL] = [1, 2];

/** In the order of their numbers, which begin with 1. */
const SECTS = [
  { name: "天罗派", major: "韧性", picture: "tianluopai" },
  { name: "碎阳派", major: "暴击", picture: "suiyangpai" },
  { name: "逐日派", major: "命中", picture: "zhuripai" },
  { name: "帝王派", major: "攻击", picture: "diwangpai" },
  { name: "接引派", major: "生命", picture: "jieyinpai" },
  { name: "囚月派", major: "闪避", picture: "qiuyuepai" },
] as const;
const POSITIONS = ["绝兵", "魂印", "魂甲", "魂冠", "魂佩", "魂幡"];

const of = (type: number) => SECTS[type - 1] ?? { name: "", major: "", picture: "" };

/** The six sects: what they are called, how they look and how they grow. */
export class SixKarmaCfg {
  static get instance(): SixKarmaCfg {
    return accessor(SixKarmaCfg);
  }

  /** Global parameters that name the item which unlocks a sect, and the one which turns a sect into another. */
  readonly paoDaoItemBlendID = 901600;
  readonly zhuanHuanItemBlendID = 901601;

  getCfgRankById(rank: number): RowOf<"six_karma_rank"> | null {
    return DataCfg.getCfgById("six_karma_rank", rank);
  }

  getCfgRefineById(type: number): RowOf<"six_karma_refine"> | null {
    return DataCfg.getCfgById("six_karma_refine", type);
  }

  getCfgPostionLevel(type: number, pos: number, level: number): RowOf<"six_karma_position"> | null {
    return DataCfg.getCfgByKeys("six_karma_position", type, pos, level);
  }

  getCfgSuitLevel(type: number, kind: number, level: number): RowOf<"six_karma_suit"> | null {
    return DataCfg.getCfgByKeys("six_karma_suit", type, kind, level);
  }

  getEquipTabName = (type: number): string => of(type).name;
  getEquipTabMinName = (type: number): string => of(type).name.slice(0, -1);
  getEquipTabMajor = (type: number): string => of(type).major;
  getEquipPosName = (pos: number): string => POSITIONS[pos - 1] ?? "";

  // Pictures of the folder "liuzhuanyangcheng".

  getEquipTabTitle = (type: number): string => `title_lzyc_${of(type).picture}.png`;
  getEquipTabRectBg = (type: number): string => `bg_rect_lzyc_${of(type).picture}.png`;
  getEquipTabBg = (type: number): string => `bg_lzyc_${of(type).picture}.jpg`;
  getEquipTabFont = (type: number): string => `font_lzyc_${of(type).picture}.png`;
  getEquipTabCircleBg = (type: number): string => `bg_circle_lzyc_${of(type).picture}.png`;

  /** In the folder "liushixunbao". */
  getXunBaoBg = (type: number): string => `bg_lsxb_${of(type).picture}.jpg`;
}
