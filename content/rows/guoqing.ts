/*
 * Fills two things at once: the lasting refinement and pills of each pet, and a festival where a
 * tortoise is fed for prizes. The festival hands out the refiner and pills that the pet tables
 * consume. Pets are numbered by their place in the imported list, and that place selects the skill
 * class and the name in arts, so a change of order there moves both. Foods and growth goals are
 * likewise numbered by position.
 */
import { pets } from "../companions";
import { festivalItems } from "../festivals";
import { activityRows } from "../plan/activities";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const { foods, refiner, pills, laurel } = festivalItems;
const [MAIN, FEEDING, RULE, SHARED] = [902271, 902260, 20927, 562];
const [COPPER, BOUND_INGOT] = [90330001, 90240001];
const [CHOSEN_GEM, CHEST, SCROLL, REFINING_STONE, STRENGTHENING_STONE] = [
  31850001, 31950001, 20230001, 10240001, 10120001,
];
/** A stone tortoise that has walked through the festivals for a thousand years. */
const PET = 4204;

/**
 * Matched by position with foods, so the second kind costs the second food. The position also
 * scales the prizes: the first kind offers copper where later ones offer refining stones, and the
 * third a chosen gem in place of a scroll.
 */
const kinds = [
  ["蜜桃", 1, "（舔舔嘴，又把脑袋蹭了过来）"],
  ["烤鱼", 3, "（闻到鱼香，它的眼睛一下子亮了）"],
  ["肥鸡", 8, "（抱着鸡腿不撒手，满足地打了个嗝）"],
] as const;

const growth = [
  [100, [[refiner, 3] as const, [BOUND_INGOT, 100] as const]],
  [300, [[refiner, 5] as const, [pills[0], 5] as const, [laurel, 20] as const]],
  [600, [[refiner, 8] as const, [pills[1], 5] as const, [laurel, 40] as const]],
  [1000, [[pills[2], 3] as const, [CHEST, 8] as const, [laurel, 80] as const]],
] as const;

/** What each pet gains by refining, and the skill that its pills wake. */
const [REFINING, STARS, PILL_LEVELS, PILLS_EACH] = [902265, 7, 5, 5];
const [ATTACK, LIFE, DEFENCE] = [1, 2, 3];
const CLASS = 10_000;
/**
 * The class alone goes into the pill rows; the skill rows multiply it by 10,000 and add the level.
 * The third pet has class 2712, and its skill at level 5 is 27120005.
 */
const skillOf = (place: number): number => 2710 + place;
const arts = ["灵火", "啸月", "铁甲", "玄龟", "夜视", "灵犀"] as const;

const fromPlan = opens({ [REFINING]: {} });
/**
 * Both this and fromPlan carry action_open rows. They are joined by hand in the export, since a
 * second spread would replace the first list instead of adding to it.
 */
const fair = activityRows({ [MAIN]: { place: 34, uiName: "btn_jiajieqingdian.png" }, [FEEDING]: {} });

export default {
  ...fromPlan,
  action_open: [...fromPlan.action_open, ...fair.action_open],
  pet_lianhua: pets.map(({ id, type, quality }) => ({
    occ: id,
    actItem: [refiner, 2],
    LvLimit: STARS,
    add: [1, 1, 4, 2],
    fighting: 60 * quality,
    attrs: [[type === 1 ? ATTACK : LIFE, (type === 1 ? 8 : 100) * quality] as const, [DEFENCE, 3 * quality] as const],
  })),
  pet_danyao: pets.flatMap(({ id }, place) =>
    pills.map((pill, i) => ({
      occ: id,
      index: i + 1,
      items: [[pill, 1]] as const,
      blessing: PILLS_EACH,
      level: PILL_LEVELS,
      skill: skillOf(place),
    })),
  ),
  skill: pets.flatMap(({ type, quality, skill: [, icon] }, place) =>
    Array.from({ length: PILL_LEVELS }, (_, before) => {
      // Type 1 grows in attack and every other type in life, the same split as in the refining
      // rows.
      const [attr, each, word] = type === 1 ? [ATTACK, 60, "攻击"] : [LIFE, 800, "生命"];
      // For type 1 with quality 4 at level 3 this is 60 * 4 * 3 = 720. The description and the
      // attributes both use it, so the text cannot drift from the effect.
      const value = each * quality * (before + 1);
      return {
        id: skillOf(place) * CLASS + before + 1,
        name: `${arts[place] ?? ""}·丹意`,
        icon,
        kind: 1,
        skillType: 1,
        des: `${word}提升${value}。`,
        tipAttrs: [[attr, value] as const],
      };
    }),
  ),
  operation_game_pet: kinds.map(([name, porgress, chat], i) => ({
    id: i + 1,
    pet: PET,
    name,
    porgress,
    chat,
    cost: [[foods[i] ?? foods[0], 1]] as const,
    pool: [
      [refiner, 1, 10 + 20 * i],
      [pills[Math.min(i, 2)] ?? pills[0], 1, 10 + 15 * i],
      [laurel, 1 + i, 200],
      [STRENGTHENING_STONE, 5 * (i + 1), 300],
      [i === 2 ? CHOSEN_GEM : SCROLL, 1 + i, 200],
      [i === 0 ? COPPER : REFINING_STONE, i === 0 ? 20_000 : 2 * i, 280],
    ] as const,
  })),
  operation_pet_reward: growth.map(([condition, reward], i) => ({
    id: i + 1,
    type: 1,
    condition,
    reward,
    describe: `成长值达到${condition}`,
  })),
  blend: [{ id: 360002, note: "灵宠庆典的大奖：成长奖励与物品", numbers: [growth.length, CHEST] }],
  broadcast: [
    {
      broadcastId: SHARED,
      byPlayers: 1,
      channel: [3],
      link: ["我也投喂", FEEDING] as const,
      chat: "我的灵宠成长值已有#0#点，快来一起投喂吧！",
    },
  ],
  rule_help: [
    {
      id: 20928,
      title: "宠物灵丹",
      text: "1. 已激活的宠物可吞噬紫、橙、金、红四种灵丹。<br/>2. 四种灵丹的吞噬等级都达到要求，即可领悟或提升灵丹技能。<br/>3. 多余的灵丹不会被吞噬。",
    },
    {
      id: 20929,
      title: "宠物炼化",
      text: "1. 消耗炼化晶可提升宠物的炼化等级，增加属性。<br/>2. 炼化等级不能超过宠物的星级。",
    },
    {
      id: RULE,
      title: "灵宠庆典",
      text: "1. 投喂食物可获得奖励，并增加灵宠的成长值。<br/>2. 成长值达到目标即可领取成长奖励。<br/>3. 庆典每周一零点结束，成长值随之清零；已达成未领取的奖励请及时领取。",
    },
  ],
} satisfies Content;
