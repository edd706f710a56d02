/*
 * Turns a short list of casts into two tables. Each entry of `skills` becomes one `skill` row per
 * level, with damage and description computed for that level, and one `skill_effect` row for the
 * whole class, which holds the action, effects and shaking. A change to an entry's `action`
 * reaches both tables, while `effects` and `shake` reach only the second.
 */
import type { Content } from "../table";

interface Skill {
  /** The class; a skill's id is class × 10000 + level. */
  readonly id: number;
  readonly name: string;
  /**
   * Called once per level with the damage of that row, so the percentage in the text follows the
   * number in `damage`. Entries with a fixed text ignore the argument.
   */
  readonly des: (percent: number) => string;
  /**
   * How many `skill` rows the entry becomes. It has to stay below 10000, or the ids run into those
   * of the next class.
   */
  readonly levels: number;
  /** Percent of the attack at level 1, and what each level adds. */
  readonly damage: readonly [first: number, more: number];
  readonly cd: number;
  /**
   * Zero also gives the `skill` rows a `skillType` of 0; every other value gives 1.
   */
  readonly action: number;
  readonly effects?: readonly number[];
  /** The file of its picture. */
  readonly icon?: string;
  readonly warnRange?: number;
  /** Who stands that near to the target is hit too. */
  readonly spread?: number;
  /** The ground trembles: pixels, how long, and how long one swing takes. */
  readonly shake?: readonly [strength: number, ms: number, swingMs: number];
}

/** Effects of casts. */
const SLASH = 6;
const FROST_SLASH = 7;
const FIRE_SLASH = 8;
const BITE = 12;
const ACTIVE = 2;

const skills: readonly Skill[] = [
  {
    id: 9001,
    name: "短兵相接",
    des: () => "挥动手中兵刃，攻击面前的敌人。",
    levels: 1,
    damage: [100, 0],
    cd: 600,
    action: 0,
    effects: [SLASH],
    icon: "zhandou",
  },
  {
    id: 1010,
    name: "破棺一击",
    des: (percent) => `凝聚全身之力劈向敌人，造成${percent}%攻击的伤害。`,
    levels: 20,
    damage: [180, 6],
    cd: 4000,
    action: 2,
    effects: [FIRE_SLASH],
    icon: "shenwu",
  },
  {
    id: 1020,
    name: "分金裂土",
    des: (percent) => `引动地脉，震伤目标与其周围的敌人，造成${percent}%攻击的伤害。`,
    levels: 20,
    damage: [260, 9],
    spread: 200,
    shake: [5, 300, 75],
    cd: 8000,
    action: 3,
    effects: [FROST_SLASH],
    icon: "shanghai",
  },
  {
    id: 1030,
    name: "雷火开山",
    des: (percent) => `以雷火震碎拦路的石门，造成${percent}%攻击的伤害。`,
    levels: 20,
    damage: [320, 11],
    shake: [6, 300, 75],
    cd: 11_000,
    action: 2,
    effects: [FIRE_SLASH],
    icon: "leihuo",
  },
  {
    id: 1040,
    name: "玄冰锁尸",
    des: (percent) => `寒气封住目标与其周围的敌人，造成${percent}%攻击的伤害。`,
    levels: 20,
    damage: [360, 12],
    spread: 220,
    cd: 14_000,
    action: 3,
    effects: [FROST_SLASH],
    icon: "xuanbing",
  },
  {
    id: 1050,
    name: "百步穿云",
    des: (percent) => `真气化作一线寒芒，造成${percent}%攻击的伤害。`,
    levels: 20,
    damage: [430, 14],
    cd: 17_000,
    action: 2,
    effects: [SLASH, FROST_SLASH],
    icon: "chuanyun",
  },
  {
    id: 1060,
    name: "天罡伏魔",
    des: (percent) => `步罡踏斗，镇压目标与其周围的妖邪，造成${percent}%攻击的伤害。`,
    levels: 20,
    damage: [520, 16],
    spread: 260,
    shake: [8, 400, 75],
    cd: 22_000,
    action: 3,
    effects: [FIRE_SLASH],
    icon: "tiangang",
  },
  { id: 9101, name: "撕咬", des: () => "", levels: 1, damage: [100, 0], cd: 2000, action: 0, effects: [BITE] },
  {
    id: 9102,
    name: "镇墓怒吼",
    des: () => "",
    levels: 1,
    damage: [160, 0],
    cd: 9000,
    action: 1,
    effects: [BITE],
    warnRange: 220,
  },
];

/**
 * An entry without `shake` falls back to `[0]`: strength 0, chance 0 and an empty `shake_data`.
 * With `[5, 300, 75]` the strength is 5, the chance 100 and `shake_data` the remaining `[300,
 * 75]`.
 */
export default {
  skill: skills.flatMap(({ id, name, des, levels, damage: [first, more], cd, action, warnRange, spread, icon = "" }) =>
    Array.from({ length: levels }, (_, before) => {
      // `before` counts the levels below this one, so level 1 gets exactly `first`. Class 1010 at
      // level 20 gives 180 + 6 × 19 = 294.
      const damage = first + more * before;
      return {
        id: id * 10_000 + before + 1,
        name,
        des: des(damage),
        icon,
        kind: ACTIVE,
        skillType: action === 0 ? 0 : 1,
        cd,
        damage,
        warnRange,
        spread,
      };
    }),
  ),
  blend: [{ id: 94001, note: "五段普通攻击的命中帧", numbers: [4, 4, 4, 4, 4] }],
  skill_effect: skills.map(({ id, action, effects, shake: [shakeStrength, ...shake_data] = [0] }) => ({
    id: id * 10_000,
    shakeChance: shakeStrength > 0 ? 100 : 0,
    shakeStrength,
    shake_data,
    action,
    effects,
    lifeKind: 1,
  })),
} satisfies Content;
