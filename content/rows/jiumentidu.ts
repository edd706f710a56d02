/*
 * Provides the content of the daily contest for the post of governor and of the demon meeting
 * beside it. The day runs in two windows, first the guardian from 10:00 to 16:00, then the duel
 * from 16:10 to 22:00. Each window uses its scene type as id, and the blend rows P_BOSS and P_DUEL
 * point to these ids, so the three have to change together. Rewards are computed by contestBrings
 * from a ranking tier, a number of terms, or a type with a rank.
 */
import { BEAST_SHARD } from "../../src/modules/fivewalk/realm";
import {
  BOSS_FUNC,
  BOSS_MAP,
  BOSS_SCENE,
  CHALLENGE_MAP,
  COUNTDOWN,
  DUEL_MAP,
  DUEL_SCENE,
  FIELD_MAP,
  FIELD_SCENE,
  FIGHT_SCENE,
  P_BOSS,
  P_DUEL,
  ROBBERY_MAP,
} from "../../src/modules/jiumentidu/governors";
import { SHOWN } from "../../src/modules/lilian/trials";
import { BOUND_INGOT, CLAN_CONTRIBUTION, COPPER } from "../../src/modules/player/currencies";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What governors and their rivals win. */
const contestBrings = {
  // Tier 0 is the first place, with 20 shards, 5 chests and 200 contribution; tier 3 gets 8, 2 and
  // 110. The contribution has no lower bound and would turn negative from tier 7 on.
  place: (tier: number): Item[] => [
    [BEAST_SHARD, Math.max(2, 20 - 4 * tier)],
    [BURIED_CHEST, Math.max(1, 5 - tier)],
    [CLAN_CONTRIBUTION, 200 - 30 * tier],
  ],
  // One term gives 25 shards, 5 gems, 4 chests and 600 ingots.
  term: (wins: number): Item[] => [
    [BEAST_SHARD, 20 + 5 * wins],
    [CHOSEN_GEM, 4 + wins],
    [BURIED_CHEST, 3 + wins],
    [BOUND_INGOT, 500 + 100 * wins],
  ],
  /** Among all servers there is more to win. */
  meeting: (type: number, rank: number): Item[] => [
    [BEAST_SHARD, Math.max(1, 4 * type + 6 - rank)],
    [REFINING_STONE, Math.max(5, 20 * type + 20 - 2 * rank)],
    [COPPER, 50_000 * Math.max(1, 4 * type + 10 - rank)],
  ],
} as const;

/**
 * Written over the life of both bosses when the monster rows are exported. It stays below
 * 2,147,483,647, the largest signed 32-bit number.
 */
const DEATHLESS = 2_000_000_000;
const EVERY_DAY = [1, 2, 3, 4, 5, 6, 7];
/**
 * The reward table has one row more than this, for 0 to 10 terms.
 */
const TERMS = 10;
/** The first who defends his post has the blessing of heaven. */
const [BLESSED_FROM, BLESSING] = [2, 0.02];
/**
 * Multiplied by the type: 10 places for type 1 and 20 for type 2. The lower bounds in meeting
 * matter at the end of these lists: rank 20 of type 2 would come to -6 shards and gets 1.
 */
const PLACES = 10;

/**
 * The model numbers also make the exterior rows, as SHOWN plus the model, with a still picture of
 * the same number.
 */
const [GUARD_MODEL, DEMON_MODEL] = [5207, 5208];
/**
 * Slot 1 of its map; scene_copy_ninedoor_monster finds it by asking copyMonsterId for the same
 * slot.
 */
const guard = copyMonster(BOSS_MAP, 1, GUARD_MODEL, {
  name: "九龙镇门兽",
  isBoss: true,
  strength: 40,
  lines: ["九门无主，谁来叩关？", "力不足者，退下！"],
  scale: 1.3,
  cell: [32, 34],
});
/**
 * Shares its map with the clan's demons and guards, which start at slot 11, so further monsters
 * here have to stay below that.
 */
const demon = copyMonster(CHALLENGE_MAP, 1, DEMON_MODEL, {
  name: "九幽魔君",
  isBoss: true,
  strength: 30,
  lines: ["降魔？凭你们也配！"],
  scale: 1.2,
});

/**
 * Kept in a constant because its action_open is needed twice: the export spreads everything, then
 * replaces that table with the old rows plus the one for COUNTDOWN. Without repeating the old rows
 * they would be lost.
 */
const opened = opens({
  384: { uiName: "btn_jiulongzongdu.png" },
  385: { uiName: "btn_jiulongzongdu.png" },
  902333: {},
  901951: {},
  901952: {},
});

/** Who governs the nine doors: all fight the guardian, the best of them the governor; and a meeting for all who have strength left. */
export default {
  ...opened,
  scene: [
    { id: BOSS_MAP, name: "九龙门前", res: 1002, type: BOSS_SCENE, music: "scene_tomb", reviveMs: 10_000 },
    { id: DUEL_MAP, name: "总督擂台", res: 1014, type: DUEL_SCENE, music: "scene_tomb" },
    { id: FIELD_MAP, name: "降魔大会", res: 1022, type: FIELD_SCENE, music: "scene_tomb" },
    { id: CHALLENGE_MAP, name: "降魔台", res: 1022, type: FIGHT_SCENE, music: "scene_tomb" },
    { id: ROBBERY_MAP, name: "夺分台", res: 1014, type: FIGHT_SCENE, music: "scene_tomb" },
  ],
  monster: [guard, demon].flatMap(({ monster }) => monster.map((row) => ({ ...row, life: DEATHLESS }))),
  monster_res: [guard, demon].flatMap((rows) => rows.monster_res),
  exterior: [GUARD_MODEL, DEMON_MODEL].map((model) => ({ id: SHOWN + model, path: `still/${model}` })),
  scene_copy_ninedoor_monster: [{ mapId: BOSS_MAP, occ: copyMonsterId(BOSS_MAP, 1, true) }],
  scene_copy_xiangmo_pve: [{ mapId: CHALLENGE_MAP, occ: copyMonsterId(CHALLENGE_MAP, 1, true) }],
  scene_limittime: [
    { id: BOSS_SCENE, mapId: BOSS_MAP, weekdays: EVERY_DAY, opens: [10, 0], closes: [16, 0] },
    { id: DUEL_SCENE, mapId: DUEL_MAP, weekdays: EVERY_DAY, opens: [16, 10], closes: [22, 0] },
  ],
  ninedoor_rank_reward: [[1], [2, 3], [4, 10], [11, 50]].map((condition, i) => ({
    id: i + 1,
    condition,
    reward: contestBrings.place(i),
  })),
  ninedoor_captain_reward: Array.from({ length: TERMS + 1 }, (_, wins) => {
    // Nothing for 0 or 1 term, 0.02 for two, 0.04 for three, up to 0.18 for ten.
    const attack = wins < BLESSED_FROM ? 0 : BLESSING * (wins - BLESSED_FROM + 1);
    // Rounded because the product of fractions may miss the whole percent by a tiny amount.
    // Without a bonus the text is empty.
    const skillTxt = attack > 0 ? `连任${wins}届总督，得天之助：攻击提升${Math.round(100 * attack)}%。` : "";
    // Who comes new wins what the first term is worth.
    return { wins, attack, skillTxt, reward: contestBrings.term(Math.max(1, wins)) };
  }),
  xiangmo_rank: [1, 2].flatMap((type) =>
    Array.from({ length: PLACES * type }, (_, i) => ({
      type,
      rank: i + 1,
      reward: contestBrings.meeting(type, i + 1),
    })),
  ),
  action_open: [
    ...opened.action_open,
    { id: COUNTDOWN, name: "九龙总督", uiName: "btn_jiulongzongdu.png", isActivity: 1 },
  ],
  activity_all: [
    {
      id: BOSS_FUNC,
      name: "九龙总督",
      time: "每日10:00-16:00挑战镇门兽，16:10争夺总督",
      sceneType: BOSS_SCENE,
      awards: contestBrings.place(0),
      action: 1,
      funcId: BOSS_FUNC,
      order: 15,
      picture: "zongdu",
    },
  ],
  blend: [
    { id: P_BOSS, note: "九龙总督首领阶段的时间", numbers: [BOSS_SCENE] },
    { id: 83001, note: "新任总督带给全服的大礼：道具与数量", numbers: [BURIED_CHEST, 2] },
    { id: P_DUEL, note: "九龙总督擂台阶段的时间", numbers: [DUEL_SCENE] },
    {
      id: 20071,
      note: "九龙总督界面的规则说明",
      texts: ["镇门兽伤害第一的协会成员，可挑战现任总督。<br>胜者执掌九门，受众人膜拜。"],
    },
  ],
  erorr_code: [
    { code: 50241, text: "擂台只对总督与挑战者开放" },
    { code: 50242, text: "对方刚被抢夺过，请稍后再试" },
    { code: 50243, text: "还未到挑战时间" },
  ],
  rule_help: [
    {
      id: 20070,
      title: "九龙总督",
      text: "1. 每日10:00至16:00可挑战镇门兽，按伤害排名发放奖励。<br/>2. 16:10起，伤害最高的九龙协会成员与现任总督在擂台对决（未入家族者获胜后加入协会），双方准备后立即开始，最迟5分钟后开始；未到场者由其分身应战。<br/>3. 胜者成为九龙总督，连任越久奖励越丰厚。<br/>4. 降魔大会每小时20分与50分开启，各10分钟：挑战魔君或抢夺他人均可获得积分，按积分排名发放奖励。",
    },
  ],
} satisfies Content;
