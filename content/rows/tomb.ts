/*
 * Lays out adventures, anecdotes told in steps, and mystic objects tied to days, with the maps,
 * monsters and shop that go with them. The monsters are made first, twelve tiers for each of three
 * maps, and the export flattens them into monster and monster_res. Anecdotes are written as nested
 * stories and unfolded into one row for each step. Every adventure and every step pays POINTS,
 * which is also the price of everything in the shop.
 */
import { copyMonster } from "../copyMonster";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * Item ids. Rewards, shop items and prices all pair such an id with a count.
 */
const [COPPER, BOUND_INGOT, POINTS] = [90330001, 90240001, 92740001];
const STRENGTHENING_STONE = 10120001;
const CHOSEN_GEM = 31850001;
const SCROLL_OF_WISDOM = 20230001;
const REFINING_STONE = 10240001;
/**
 * In milliseconds. Waiting times are multiples of it, and the cost of a timed step is worked out
 * by dividing by it.
 */
const MINUTE = 60_000;

/** Kinds of adventures. */
const [GIFT, TASK, FIGHT, NEST_FIGHT, HARVEST, WAIT] = [0, 1, 2, 3, 4, 5];
/** Kinds of anecdotes: those that take their time, and those that are done elsewhere. */
const [TIMED, DONE_ELSEWHERE] = [236, 0];
/**
 * Function ids that a step done elsewhere carries as its target. Steps that ask for kills use
 * GATES as well, just like those that ask for gates.
 */
const [GATES, SMELTING, FORGING] = [46, 900800, 17];

/**
 * The functions that the first two mystic objects name; the third one uses GATES.
 */
const [TOWER, BOSSES] = [59, 61];
/**
 * Names and pictures belong together by place, so both lists need the same length and order.
 */
const shown = (rewardNames: readonly string[], rewardPictures: readonly string[]) => ({ rewardNames, rewardPictures });

/**
 * Each id is at once the scene's id, the mapId of an adventure and the map given to copyMonster,
 * which is what ties the monsters to their fight.
 */
const [LAIR, NEST, CAVE] = [2461, 2462, 2463];
/** Of each there is one for every ten levels of players. */
const TIERS = 12;
/**
 * Tiers count from 1 and strength rises by ten: tier 1 has 5, tier 2 has 15 and tier 12 has 115.
 * The callback may return a single result or a list of them; with a list the caller has to
 * flatten.
 */
const tiers = <T>(make: (tier: number, kind: { readonly strength: number; readonly isHard: true }) => T): T[] =>
  Array.from({ length: TIERS }, (_, i) => make(i + 1, { strength: 5 + 10 * i, isHard: true }));
/**
 * Shared by the thief lord and the snake mother. Common snakes and rats have a toughness of 0.25
 * instead.
 */
const lord = { isBoss: true, toughness: 0.6 } as const;
const lords = tiers((tier, kind) =>
  copyMonster(LAIR, tier, 3003, {
    ...kind,
    ...lord,
    name: "夜行盗首",
    scale: 1.5,
    lines: ["见者有份？先问过我的刀！"],
  }),
);
/**
 * Every tier yields a pair, a guard and the mother, so the twelve pairs are flattened into 24
 * results. Without that the list could not be joined with lords and thieves in the export.
 */
const snakes = tiers((tier, kind) => [
  copyMonster(NEST, tier, 3002, { ...kind, name: "护巢青蛇", toughness: 0.25 }),
  copyMonster(NEST, tier, 3002, { ...kind, ...lord, name: "青鳞蛇母", scale: 2.2, lines: ["谁踩碎了我的蛋？"] }),
]).flat();
/** They have filled their cheeks, and lose it all. */
const thieves = tiers((tier, kind) => copyMonster(CAVE, tier, 3001, { ...kind, name: "衔宝硕鼠", toughness: 0.25 }));
/**
 * Given to the rats alone: the export sets it as the drops of each of their monster rows, in place
 * of any drops copyMonster may have put there.
 */
const loot = [
  [STRENGTHENING_STONE, 1, 4000],
  [REFINING_STONE, 1, 1500],
  [SCROLL_OF_WISDOM, 1, 500],
  [CHOSEN_GEM, 1, 300],
];

/**
 * A step is either timed, with ms, or done elsewhere, with deed, need and target; the export fills
 * the other half with zeros and empty text and tells the two apart by ms > 0. The place of a story
 * and of its step make up the ids, so new stories go at the end: the second step of the third
 * story has id 31 and group 1003. More than ten steps would run into the ids of the next story.
 * The number named in a desc is written by hand and has to agree with need.
 */
const stories = [
  {
    from: 0,
    picture: "yishi_letter",
    steps: [
      {
        name: "无字墓碑",
        desc: "谷口立着一块无字石碑，夜里却有人听见它在低语。守着它，等到三更。",
        ms: 5 * MINUTE,
      },
      {
        name: "碑下的信",
        desc: "碑座下压着一封前人的信：「门后的东西怕光。」闯过三道墓门，看看信里说的是真是假。",
        deed: "gate",
        need: 3,
        target: GATES,
      },
    ],
  },
  {
    from: 5,
    picture: "yishi_lamp",
    steps: [
      {
        name: "不灭的灯",
        desc: "墓道尽头有盏灯，千年未熄。老人说灯油是怨气所化，击败60只凶物，灯就会暗下来。",
        deed: "kill",
        need: 60,
        target: GATES,
      },
      { name: "添灯人", desc: "灯暗之后，一个影子提着油壶来了。躲在柱后，看他往哪里去。", ms: 15 * MINUTE },
    ],
  },
  {
    from: 10,
    picture: "yishi_smith",
    steps: [
      {
        name: "哑巴铁匠",
        desc: "甬道里住着个不说话的铁匠，只收旧兵器。熔炼10件装备给他看看。",
        deed: "smelt",
        need: 10,
        target: SMELTING,
      },
      { name: "炉中剑影", desc: "铁匠把旧铁投入炉中，火里映出一柄断剑。等炉火凉透。", ms: 30 * MINUTE },
    ],
  },
  {
    from: 20,
    picture: "yishi_stairs",
    steps: [
      {
        name: "少了一级的台阶",
        desc: "悬魂梯上去九十九级，下来却只有九十八级。再闯五道墓门，把少的那级找回来。",
        deed: "gate",
        need: 5,
        target: GATES,
      },
    ],
  },
  {
    from: 30,
    picture: "yishi_river",
    steps: [
      { name: "暗河渡船", desc: "水银河上漂来一只空船，船头系着你的名字。等它靠岸。", ms: 60 * MINUTE },
      {
        name: "船底的账本",
        desc: "账本上记着一笔旧债：三百条凶物的性命。替他还清。",
        deed: "kill",
        need: 300,
        target: GATES,
      },
    ],
  },
  {
    from: 45,
    picture: "yishi_army",
    steps: [
      {
        name: "会眨眼的陶俑",
        desc: "万俑坑第三排第七个，眼睛是活的。把装备强化总等级提升到100，再去会它。",
        deed: "strengthening",
        need: 100,
        target: FORGING,
      },
    ],
  },
  {
    from: 70,
    picture: "yishi_well",
    steps: [{ name: "井底的月亮", desc: "锁龙井里的月亮，今夜比天上的圆。等到月上中天。", ms: 120 * MINUTE }],
  },
  {
    from: 110,
    picture: "yishi_door",
    steps: [
      {
        name: "从里面锁上的门",
        desc: "归墟深处最后一道门，是从里面锁上的。再闯十道墓门，问问是谁锁的。",
        deed: "gate",
        need: 10,
        target: GATES,
      },
    ],
  },
];

/**
 * An adventure's type goes with one more field: ms for WAIT, taskId for TASK, mapId for the three
 * kinds that are fought, none for GIFT. A taskId must match an id in adventure_task. Timed steps
 * cost one bound ingot for each minute begun, so 15 minutes cost 15; other steps cost nothing.
 * Step rewards grow with the unlock level: from 45 on, a first step gives 65 ingots and 5 + 9 = 14
 * strengthening stones, while later steps give refining stones. The time text of a mystic object
 * repeats its day, so change both together.
 */
export default {
  ...opens({ 18200: {}, 148: { isSub: 1 }, 149: { isSub: 1 }, 1072: {}, 522: {} }),
  scene: [
    { id: LAIR, name: "夜行盗穴", res: 1008, music: "scene_tomb", type: 18 },
    { id: NEST, name: "青鳞蛇窟", res: 1007, music: "scene_tomb", type: 19 },
    { id: CAVE, name: "散宝地宫", res: 1005, music: "scene_tomb", type: 20 },
  ],
  monster: [
    ...[...lords, ...snakes].flatMap(({ monster }) => monster),
    ...thieves.flatMap(({ monster }) => monster.map((rat) => ({ ...rat, drops: loot }))),
  ],
  monster_res: [...lords, ...snakes, ...thieves].flatMap((rows) => rows.monster_res),
  adventure_child: [
    {
      id: 1,
      type: WAIT,
      name: "塌方的密室",
      desc: "碎石堵住了半扇门，门后有金光。动手清理，过一会儿就能进去。",
      picture: "qiwen_room",
      ms: 5 * MINUTE,
      rewards: [
        [COPPER, 30_000],
        [POINTS, 20],
      ],
    },
    {
      id: 2,
      type: TASK,
      name: "老僧的请求",
      desc: "老僧在墓道里超度亡魂，却总被凶物打断。替他守一会儿：击败30只凶物。",
      picture: "qiwen_monk",
      taskId: 1,
      rewards: [
        [STRENGTHENING_STONE, 10],
        [POINTS, 30],
      ],
    },
    {
      id: 3,
      type: FIGHT,
      name: "夜行盗首",
      desc: "一伙盗墓贼抢先一步，正在分赃。是绕开他们，还是连人带货一起拿下？",
      picture: "qiwen_thief",
      mapId: LAIR,
      rewards: [
        [BOUND_INGOT, 30],
        [CHOSEN_GEM, 1],
        [POINTS, 40],
      ],
    },
    {
      id: 4,
      type: GIFT,
      name: "前人的行囊",
      desc: "白骨旁放着一只行囊，绳结打得很仔细。他大概希望有人用得上。",
      picture: "qiwen_bag",
      rewards: [
        [COPPER, 10_000],
        [POINTS, 10],
      ],
    },
    {
      id: 5,
      type: WAIT,
      name: "冷却的丹炉",
      desc: "炉火刚熄，丹香未散。等炉壁凉下来，才开得了盖。",
      picture: "qiwen_stove",
      ms: 10 * MINUTE,
      rewards: [
        [SCROLL_OF_WISDOM, 1],
        [POINTS, 30],
      ],
    },
    {
      id: 6,
      type: TASK,
      name: "封死的墓门",
      desc: "门上刻着：「再过一关者，可取此物。」",
      picture: "qiwen_gate",
      taskId: 2,
      rewards: [
        [BOUND_INGOT, 20],
        [POINTS, 30],
      ],
    },
    {
      id: 7,
      type: NEST_FIGHT,
      name: "青鳞蛇窟",
      desc: "石缝里传来沙沙声，一窝青蛇守着一口棺。蛇母不死，棺盖难开。",
      picture: "qiwen_snake",
      mapId: NEST,
      rewards: [
        [REFINING_STONE, 5],
        [CHOSEN_GEM, 1],
        [POINTS, 40],
      ],
    },
    {
      id: 8,
      type: HARVEST,
      name: "散宝地宫",
      desc: "硕鼠搬空了一座陪葬坑，腮帮子鼓鼓的。趁它们没跑远，打一只掉一件。",
      picture: "qiwen_rats",
      mapId: CAVE,
      rewards: [
        [COPPER, 20_000],
        [POINTS, 30],
      ],
    },
  ],
  adventure_task: [
    { id: 1, deed: "kill", need: 30 },
    { id: 2, deed: "gate", need: 1, funcId: GATES },
  ],
  adventure_strange_task: stories.flatMap(({ from, picture, steps }, story) =>
    steps.map(({ ms = 0, deed = "", need = 0, target = 0, name, desc }, step) => ({
      id: (story + 1) * 10 + step,
      group: 1001 + story,
      story: story + 1,
      kind: ms > 0 ? TIMED : DONE_ELSEWHERE,
      target,
      unlockLevel: from,
      cost: ms > 0 ? ([[BOUND_INGOT, Math.ceil(ms / MINUTE)]] as const) : [],
      name,
      desc,
      picture,
      ms,
      deed,
      need,
      rewards: [
        [BOUND_INGOT, 20 + from],
        [step === 0 ? STRENGTHENING_STONE : REFINING_STONE, 5 + Math.floor(from / 5)],
        [POINTS, 20],
      ] as const,
    })),
  ),
  final_mystic: [
    {
      id: 1,
      day: 1,
      name: "守陵人的灯",
      funcId: TOWER,
      desc: "守陵人把灯挂在塔顶，一层一层往上，总有人来取。灯亮着，路就没有断。",
      picture: "mystic_lamp",
      time: "开服首日即可领取",
      ...shown(["灵符", "符匣"], ["mystic_rune", "mystic_chest"]),
      rewards: [
        [SCROLL_OF_WISDOM, 3],
        [CHOSEN_GEM, 2],
      ],
    },
    {
      id: 2,
      day: 3,
      name: "无名王的冠",
      funcId: BOSSES,
      desc: "史书上没有他的名字，墓里却有三千甲士替他守冠。首领们认得这顶冠。",
      picture: "mystic_crown",
      time: "开服第3天可领取",
      ...shown(["王冠", "元宝"], ["mystic_crown_icon", "mystic_ingots"]),
      rewards: [
        [BOUND_INGOT, 500],
        [REFINING_STONE, 20],
      ],
    },
    {
      id: 3,
      day: 30,
      name: "归墟之钥",
      funcId: GATES,
      desc: "三十日后月缺，归墟的门会开一条缝。带着钥匙去的人，回来都不说话。",
      picture: "mystic_key",
      time: "开服第30天可领取",
      ...shown(["古钥", "宝匣"], ["mystic_key_icon", "mystic_chest"]),
      rewards: [
        [BOUND_INGOT, 2000],
        [CHOSEN_GEM, 10],
      ],
    },
  ],
  adventure_shop: [
    { id: 1, item: [STRENGTHENING_STONE, 10], price: [POINTS, 20] },
    { id: 2, item: [COPPER, 100_000], price: [POINTS, 50] },
    { id: 3, item: [REFINING_STONE, 5], price: [POINTS, 80] },
    { id: 4, item: [SCROLL_OF_WISDOM, 2], price: [POINTS, 120] },
    { id: 5, item: [CHOSEN_GEM, 2], price: [POINTS, 300] },
    { id: 6, item: [CHOSEN_GEM, 15], price: [POINTS, 2000] },
  ],
  erorr_code: [
    { code: 11061, text: "这件事已经过去了" },
    { code: 11062, text: "精力不足，明日再来" },
  ],
} satisfies Content;
