/*
 * Turns short tables of prizes and tasks into the festival rows for three draws, which appraise
 * stones, make wishes and burn incense, and for the trials that earn incense. Each draw takes one
 * item per go and shares the pool made by common, scaled by a worth, while its big prizes are its
 * own. The function ids below tie the opened activities to their draw rows and texts, so an id has
 * to change in all of these together. Rows that are the same for the editions go through
 * forEditions; those that differ map over EDITIONS.
 */
import { EDITIONS, festivalItems, forEditions } from "../festivals";
import { activityRows } from "../plan/activities";
import type { Content } from "../table";

const { stones, wish, incense, badge, refiner, pills } = festivalItems;
const [EGG, WISH, GOD, TRIALS] = [86003, 86002, 86004, 902244];
const [COPPER, BOUND_INGOT, INGOT] = [90330001, 90240001, 90140001];
const [CHOSEN_GEM, CHEST, SCROLL, REFINING_STONE, STRENGTHENING_STONE] = [
  31850001, 31950001, 20230001, 10240001, 10120001,
];
/** Items that wake looks: mounts, weapons, clothes, wings, spirits. */
const [TIGER, SWORD, ROBE, FOX_TAILS, TATTOO] = [15450005, 15550005, 15950005, 15650005, 15750005];
/**
 * Edition 1 gets the phoenix as its big prize, any other edition the dragon.
 */
const [PHOENIX, DRAGON] = [16450003, 16450004];

/** What lies in every pool; the better the stone, the more of it. */
const common = (worth: number) =>
  [
    [COPPER, 20_000 * worth, 1500],
    [STRENGTHENING_STONE, 8 * worth, 1500],
    [SCROLL, worth, 1200],
    [REFINING_STONE, worth, 1200],
    [BOUND_INGOT, 10 * worth, 1000],
    [badge, worth, 1000],
    [CHOSEN_GEM, worth, 600],
    [refiner, worth, 300],
  ] as const;

/**
 * The position in this list picks both the stone that is paid and the worth of the pool, 1 + 2 *
 * i. The third kind costs stones[2] and has worth 5, so its copper entry is 100,000. A kind added
 * beyond the known stones would fall back to the price of the first.
 */
const kinds = [
  {
    name: "青皮原石",
    text: "皮相平平，里头未必没有好玉。",
    luckyPool: 100,
    bigaward: [
      [CHEST, 3, 60],
      [INGOT, 100, 40],
    ] as const,
  },
  {
    name: "紫皮原石",
    text: "紫气隐隐，多半藏着好东西！",
    luckyPool: 200,
    bigaward: [
      [CHEST, 10, 50],
      [INGOT, 388, 25],
    ] as const,
  },
  {
    name: "血皮原石",
    text: "",
    luckyPool: 300,
    bigaward: [
      [TIGER, 1, 20],
      [FOX_TAILS, 1, 20],
      [SWORD, 1, 20],
    ] as const,
  },
];

/**
 * The bags differ just in their big prizes: each costs one wish and has the pool of worth 2.
 */
const bags = [
  [
    [CHEST, 2, 1],
    [CHOSEN_GEM, 5, 1],
    [INGOT, 60, 1],
  ],
  [
    [CHEST, 8, 1],
    [pills[1], 3, 1],
    [INGOT, 288, 1],
  ],
  [
    [ROBE, 1, 1],
    [TATTOO, 1, 1],
    [pills[2], 3, 1],
  ],
] as const;

/**
 * Text, deed, the count needed and where the task leads. The count fills {0}, so the second reads
 * 5 gates; the first has no {0} and stays as it is. Task ids follow the order here, and blend row
 * 230001 names task 1, so the sharing task has to stay first.
 */
const trials = [
  ["参悟天机，分享今日密码", "festivalShare", 1, 0],
  ["历练期间通过{0}道关卡", "gate", 5, 46],
  ["历练期间击败{0}名首领", "boss", 10, 61],
  ["历练期间击败{0}只凶物", "kill", 500, 46],
  ["历练期间完成副本{0}次", "copy", 8, 341],
  ["历练期间强化装备{0}次", "strengthen", 20, 104],
] as const;

/**
 * Gives the name alone and the name with a #0# mark, as in 鉴宝 and 鉴宝#0#次.
 */
const drawText = (name: string) => [name, `${name}#0#次`];

export default {
  ...activityRows({ 902240: {}, [EGG]: {}, [WISH]: {}, [GOD]: {}, [TRIALS]: {} }),
  operation_game_egg: forEditions(
    kinds.map((kind, i) => ({
      ...kind,
      funcId: EGG,
      cost: [[stones[i] ?? stones[0], 1]] as const,
      pool: common(1 + 2 * i),
    })),
  ),
  operation_game_bottle: forEditions(
    bags.map((bigaward) => ({ func: WISH, cost: [[wish, 1]] as const, bigaward, pool: common(2) })),
  ),
  operation_game_god: EDITIONS.map((id) => ({
    id,
    psychic: id === 1 ? 60030 : 60040,
    luckyPool: 300,
    cost: [[incense, 1]] as const,
    pool: common(2),
    text: "心诚则灵，福泽自来。#香火不断，神佑不绝。",
    bigaward: [[id === 1 ? PHOENIX : DRAGON, 1, 12] as const, [CHEST, 5, 60] as const],
  })),
  operation_god_task: forEditions(
    trials.map(([text, name, need, jump], i) => ({
      taskID: i + 1,
      text: text.replace("{0}", `${need}`),
      deed: name,
      need,
      jump,
      award: [[incense, 5] as const, [BOUND_INGOT, 50] as const],
    })),
  ),
  operation_text: [
    [EGG, "鉴宝"],
    [WISH, "许愿"],
    [GOD, "祈福"],
  ].flatMap(([funcId, name]) =>
    EDITIONS.map((templateId) => ({ funcId: Number(funcId), templateId, texts: drawText(`${name}`) })),
  ),
  blend: [
    { id: 230001, note: "天神历练：知晓密码的任务", numbers: [1] },
    { id: 230002, note: "天神历练：分享密码的话", texts: ["今日天机锁第0位是1"] },
  ],
  rule_help: [
    {
      id: 902241,
      title: "盛典鉴宝",
      text: "1. 消耗原石可剖石鉴宝，每次必得一件奖励。<br/>2. 每次鉴宝增加1点幸运值，幸运值满时必得大奖，随后清零。<br/>3. 盛典每周一零点结束，幸运值不保留。",
    },
    {
      id: 902242,
      title: "盛典许愿",
      text: "1. 消耗许愿笺可许愿，每次必得一件奖励，并有机会充盈福袋。<br/>2. 福袋每满100%可开启一次，从中任选一件珍品。<br/>3. 盛典每周一零点结束，届时未开启的福袋随信送达首件珍品。",
    },
    {
      id: 902243,
      title: "天神祈福",
      text: "1. 消耗供香可祈福，每次必得一件奖励。<br/>2. 供奉值满时必得大奖，随后清零。<br/>3. 天机锁每日更换四位密码，每位校尉知晓其中一位，每日可尝试10次。",
    },
  ],
} satisfies Content;
