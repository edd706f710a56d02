import type { Content } from "../table";

const [HERO, SCHOLAR, ARCHER] = [1, 4103, 4101];
const [PAPER, FLAME, ARROW] = [1, 2, 3];
const [PLAIN, BRIDE, GUARD, POISONED, KING, HASTY] = [1, 2, 3, 4, 5, 6];
/** Strength and haste in hundredths, more shots, life for each second. */
const [STRENGTH, HASTE, SHOTS, LIFE] = [1, 2, 3, 4];
const [ALL, OWN] = [-1, 0];
const LANE = [740, 1276];
const SECOND = 1000;

interface Level {
  readonly seconds: number;
  /** Who comes, the last of them as the newest. */
  readonly kinds: readonly number[];
  /** ms between two of them, at the begin and at the end. */
  readonly gaps: readonly [first: number, last: number];
  /** Life of a plain one, at the begin and at the end. */
  readonly life: readonly [first: number, last: number];
  readonly boss: number;
}

const levels: readonly Level[] = [
  { seconds: 60, kinds: [HASTY, PLAIN], gaps: [1700, 1200], life: [100, 100], boss: 900 },
  { seconds: 75, kinds: [PLAIN, BRIDE], gaps: [1500, 850], life: [60, 150], boss: 2000 },
  { seconds: 90, kinds: [PLAIN, BRIDE, POISONED], gaps: [1400, 800], life: [60, 135], boss: 2700 },
  { seconds: 105, kinds: [PLAIN, BRIDE, POISONED, GUARD], gaps: [1400, 800], life: [60, 140], boss: 4000 },
  { seconds: 120, kinds: [PLAIN, BRIDE, POISONED, GUARD], gaps: [1300, 750], life: [60, 165], boss: 5500 },
];

/** How much more or less than a plain one they bear. */
const bears: Readonly<Record<number, number>> = {
  [PLAIN]: 1,
  [BRIDE]: 0.6,
  [GUARD]: 2.4,
  [POISONED]: 1.3,
  [HASTY]: 0.7,
};

/** They come faster and bear more with time; the boss is the last. */
function wavesOf({ seconds, kinds, gaps, life, boss }: Level, level: number) {
  const waves = [];
  const end = seconds * SECOND;
  for (let time = SECOND, i = 0; time < end; i++) {
    const share = time / end;
    const between = ([a, b]: readonly [number, number]): number => a + (b - a) * share;
    // The newest kind is there from the first third on, and comes in turns with the others.
    const known = share < 0.33 ? kinds.slice(0, Math.max(1, kinds.length - 1)) : kinds;
    const unitId = known[i % known.length] ?? PLAIN;
    waves.push({
      levelId: level,
      time: Math.round(time),
      position: LANE,
      unitId,
      blood: Math.round(between(life) * (bears[unitId] ?? 1)),
    });
    time += between(gaps);
  }
  return [...waves, { levelId: level, time: end, position: [960, 1056], unitId: KING * 10 + level, blood: boss }];
}

const corpse = { hitEffect: "resources/effect/corpseHit/", dieEffect: "resources/effect/corpseFall/" };
const bossNames = ["巷口凶煞", "白骨夫人", "毒雾老尸", "铁甲尸将", "千年尸王"];

const buffs = [
  ["符力大涨", "全队伤害提高{0}%", "power", STRENGTH, 30, ALL, 30, 0],
  ["疾风连掷", "全队出手加快{0}%", "haste", HASTE, 20, ALL, 26, 5],
  ["天女散花", "你每次多掷{0}道灵符", "fan", SHOTS, 1, OWN, 22, 4],
  ["重炮手", "石墩儿每次多打{0}团火", "fireFan", SHOTS, 1, 1, 14, 3],
  ["双箭齐发", "燕小七每次多射{0}支箭", "arrowFan", SHOTS, 1, 2, 14, 3],
  ["神符加持", "你的灵符伤害提高{0}%", "ownPower", STRENGTH, 60, OWN, 18, 0],
  ["回春咒", "每秒恢复{0}点生命", "life", LIFE, 1, OWN, 12, 3],
] as const;

/** The alley of the dead: a fan of paper against whatever comes down. */
export default {
  mini_zombie_level: levels.map((_, i) => ({
    id: i + 1,
    boss: KING * 10 + i + 1,
    defaultAvatar: [HERO, SCHOLAR, ARCHER],
    dialogueInfo: i === 0 ? [600, 100_370] : [],
  })),
  mini_zombie_wave: levels.flatMap((level, i) => wavesOf(level, i + 1)),
  mini_zombie_monster: [
    { id: PLAIN, name: "行尸", dmg: 5, exp: 1, interval: 1500, speed: 1.4, res: 5421, unitScale: 1, ...corpse },
    { id: BRIDE, name: "红衣新娘", dmg: 5, exp: 1, interval: 1200, speed: 2.3, res: 5422, unitScale: 1, ...corpse },
    { id: GUARD, name: "铁甲尸", dmg: 12, exp: 2, interval: 1800, speed: 1, res: 5423, unitScale: 1, ...corpse },
    { id: POISONED, name: "毒尸", dmg: 8, exp: 1, interval: 1000, speed: 1.6, res: 5424, unitScale: 1, ...corpse },
    { id: HASTY, name: "狂尸", dmg: 3, exp: 1, interval: 1500, speed: 4.8, res: 5421, unitScale: 0.9, ...corpse },
    ...bossNames.map((name, i) => ({
      id: KING * 10 + i + 1,
      name,
      dmg: 12 + 6 * i,
      exp: 20,
      interval: 1500,
      speed: 0.75,
      type: 1,
      res: 5425,
      unitScale: 1,
      ...corpse,
    })),
  ],
  mini_zombie_avatar: [
    { id: HERO, res: 0, hp: 100, skill: PAPER },
    { id: SCHOLAR, res: 4153, hp: 1, skill: FLAME },
    { id: ARCHER, res: 4151, hp: 1, skill: ARROW },
  ],
  mini_zombie_skill: [
    {
      id: PAPER,
      name: "镇尸符",
      icon: "paper",
      missile: 1,
      bullet_angle: 12,
      attack: 20,
      frequency: 700,
      bullet_number: 1,
      soundName: "skill_hit",
    },
    {
      id: FLAME,
      name: "烈火弹",
      icon: "flame",
      missile: 2,
      bullet_angle: 14,
      attack: 16,
      frequency: 1100,
      bullet_number: 1,
    },
    {
      id: ARROW,
      name: "穿云箭",
      icon: "arrow",
      missile: 3,
      bullet_angle: 10,
      attack: 12,
      frequency: 800,
      bullet_number: 1,
    },
  ],
  mini_zombie_bullet: (["talisman", "fire", "arrow"] as const).map((res, i) => ({
    id: i + 1,
    res,
    width: 40,
    height: 40,
    hit_check: 2,
    fly_speed: [1000, 800, 1300][i],
    path_type: 2,
    rotate_type: 1,
    live_time: 2500,
    penetrate: res === "arrow" ? 1 : 0,
  })),
  mini_zombie_buff: buffs.map(([name, des, icon, kind, value, who, weight, limit], i) => ({
    id: i + 1,
    name,
    des,
    icon,
    kind,
    value,
    who,
    weight,
    limit,
  })),
  // The first choice comes early, all others as if it had not.
  mini_zombie_exp: Array.from({ length: 14 }, (_, i) => ({ level: i + 1, need: [4, 12][i] ?? 7 + 2 * i })),
  dialogue: [
    {
      id: 100_370,
      lines: [
        [1, "巷子那头的东西醒了。它们只会直着往前跳，你守在巷口，符纸别停！"],
        [0, "每隔一阵你就能参悟一道新咒。选哪一道，自己拿主意。"],
      ],
    },
  ],
} satisfies Content;
