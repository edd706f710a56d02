import { SKY_EYE } from "../../src/modules/bigTower/ladderMaps";
import { SHOWN } from "../../src/modules/lilian/trials";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { CHOSEN_GEM, REFINING_STONE, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import { powerAt } from "../plan/strength";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What each boss of the sky eye leaves, by difficulty. */
const skyEyeBrings = (difficulty: number): Item[] => [
  [REFINING_STONE, 2 * difficulty],
  [CHOSEN_GEM, difficulty],
  [STRENGTHENING_STONE, 10 * difficulty],
  [COPPER, 50_000 * difficulty],
  [BOUND_INGOT, 30 * difficulty],
];

/** Who holds the eye at each difficulty, and the rebirth that it takes to see them. */
const difficulties = [
  { des: "初窥", era: 0, tips: "", strength: 44, model: 5321, names: ["窥月", "窥星", "窥云", "窥渊", "窥命"] },
  {
    des: "洞微",
    era: 101,
    tips: "一转一阶",
    strength: 54,
    model: 5322,
    names: ["洞风", "洞火", "洞水", "洞土", "洞心"],
  },
  {
    des: "通幽",
    era: 201,
    tips: "二转一阶",
    strength: 64,
    model: 5323,
    names: ["幽影", "幽魄", "幽骨", "幽灯", "幽王"],
  },
  {
    des: "天启",
    era: 301,
    tips: "三转一阶",
    strength: 74,
    model: 5324,
    names: ["天枢", "天璇", "天玑", "天权", "天衡"],
  },
] as const;

/** Five come at once: each by itself is for younger players, all together are a match for those of their difficulty. */
const ONE_OF_FIVE = 0.8;

const bosses = difficulties.flatMap((difficulty, i) =>
  difficulty.names.map((name, place) => ({
    ...difficulty,
    level: i + 1,
    name: `${name}瞳主`,
    number: (i + 1) * 10 + place,
  })),
);
const monsters = bosses.map(({ number, name, model, strength }) =>
  copyMonster(SKY_EYE, number, model, {
    name,
    strength: Math.round(strength * ONE_OF_FIVE),
    isHard: true,
    isBoss: true,
    toughness: 0.7,
    lines: ["五瞳同开，你敢先闭哪一只？"],
  }),
);

/** Five eyes that watch each other: alone or as a team, for as many as one can close. */
export default {
  ...opens({ 109: {} }),
  scene: [{ id: SKY_EYE, name: "天眼试炼", res: 1020, type: 64, music: "scene_highland" }],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  exterior: difficulties.map(({ model }) => ({ id: SHOWN + model, path: `still/${model}` })),
  scene_sky_eye_boss: bosses.map(({ level, number, strength, era, tips, des }) => ({
    group: level,
    level,
    mapId: SKY_EYE,
    monsterId: copyMonsterId(SKY_EYE, number, true),
    fighting: powerAt(strength),
    eraLevel: era,
    eraTips: tips,
    nanduBg: `resources/icon/lilian/skyeye_bg_${level}.png`,
    nanduIcon: `resources/icon/lilian/skyeye_icon_${level}.png`,
    nanduDes: des,
    tipsAward: skyEyeBrings(level),
  })),
  rule_help: [
    {
      id: 20068,
      title: "天眼试炼",
      text: "1. 每日可挑战2次，180秒内击败越多瞳主，翻牌越多。<br/>2. 五位瞳主同时在场，彼此守望：每闭一瞳，余者更怒。<br/>3. 全部击败即通关，可挑战下一难度；高难度需先转生。<br/>4. 可单人挑战，亦可组队。",
    },
  ],
  erorr_code: [{ code: 11048, text: "只有通关前置关卡才能挑战" }],
} satisfies Content;
