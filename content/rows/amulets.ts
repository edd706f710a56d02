/*
 * Works out twelve amulets at levels 0 to 10, with cost, value and attributes, and a second table
 * of twenty levels measured against the value of the whole collection. valueAt feeds both, so a
 * change to it moves the thresholds too.
 */
import { materials, qualityOf } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Pair = readonly [id: number, value: number];

const HIGHEST = 10;
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];
/** May stand for a piece of any amulet. */
const BLANK = 11030020;

const amulets = [
  [11030001, "桃木辟邪牌", "seal", "老桃木所刻，夜行不惧阴风。", [ATTACK, 20], CRIT],
  [11030002, "镇宅古钱", "copper", "五帝钱串成，压得住邪祟。", [LIFE, 260], TOUGH],
  [11030003, "引路铜罗", "compass", "指针永远朝着生门。", [DEFENCE, 12], HIT],
  [11030004, "避瘴香囊", "bag", "入墓先佩，瘴气自散。", [PIERCE, 10], DODGE],
  [11040001, "玄玉蝉", "jade", "含蝉而生，取蜕变之意。", [LIFE, 420], TOUGH],
  [11040002, "雷击木符", "talisman", "天雷劈过的枣木，正气不散。", [ATTACK, 34], CRIT],
  [11040003, "鲛人泪", "pearl", "暗河深处的明珠，照幽烛微。", [DEFENCE, 20], DODGE],
  [11040004, "苍狼牙", "fang", "北地狼王之齿，佩之胆壮。", [PIERCE, 17], HIT],
  [11050001, "朱雀翎", "feather", "墓中长明灯旁落下的一羽。", [ATTACK, 58], CRIT],
  [11050002, "麒麟心血石", "heart", "触手温热，似有脉动。", [LIFE, 720], TOUGH],
  [11050003, "镇陵兽首", "skull", "守陵千年，百鬼避退。", [DEFENCE, 34], DODGE],
  [11050004, "河图残玉", "rune", "纹路自成星斗，隐隐流转。", [PIERCE, 30], HIT],
] as const;

/**
 * The pieces to leave a level: 1 at levels 0 and 1, 5 at level 9, and 0 at the highest, whose cost
 * then holds the id alone. The ten steps add up to 30.
 */
const piecesAt = (level: number): number => (level < HIGHEST ? 1 + Math.floor(level / 2) : 0);
/**
 * Level 0 is worth nothing, and so is quality 1 at any level; quality 3 at level 10 gives 10 * 14
 * * 2 = 280.
 */
const valueAt = (level: number, quality: number): number => level * (level + 4) * (quality - 1);

const rows = amulets.flatMap(([id, , , , gain, rise]) => {
  const quality = qualityOf(id);
  return Array.from({ length: HIGHEST + 1 }, (_, level) => {
    const attrs: Pair[] = [[gain[0], gain[1] * level]];
    // Grows at every fifth level only.
    const riseAttrs: Pair[] = level < 5 ? [] : [[rise, 6 * quality * Math.floor(level / 5)]];
    const cost = piecesAt(level) > 0 ? [id, piecesAt(level)] : [id];
    return { id, quality, level, cost, substitute: BLANK, value: valueAt(level, quality), attrs, riseAttrs };
  });
});
/**
 * The sum with each amulet at its highest level. The needs of amulet_rise climb with the square,
 * from 0 at level 1 to 0.9 of this at level 20, so the last level is within reach before the
 * collection is finished.
 */
const mostValue = amulets.reduce((sum, [id]) => sum + valueAt(HIGHEST, qualityOf(id)), 0);
const LEVELS = 20;

export default {
  ...opens({ 901021: {} }),
  ...materials([
    {
      id: BLANK,
      name: "空白法胎",
      icon: "token",
      desc: "未经开光的法胎，可代替任意护符碎片。",
      eatenBy: { 901021: [1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5] },
    },
    ...amulets.map(([id, name, icon, desc]) => ({ id, name, icon, desc, leadsTo: 901021 as const })),
  ]),
  amulet_refine: rows,
  /** The last level asks for nine tenths of all there is. */
  amulet_rise: Array.from({ length: LEVELS }, (_, i) => ({
    level: i + 1,
    need: Math.round(mostValue * 0.9 * (i / (LEVELS - 1)) ** 2),
    damage: Math.round(50 * i) / 10_000,
  })),
} satisfies Content;
