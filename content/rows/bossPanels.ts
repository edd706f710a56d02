import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";
import bosses from "./bosses";

type Item = readonly [itemId: number, count: number];

/** What the first kill of a boss is worth: to a player, to his whole server, and to who was the first there. */
const firstKillBrings = {
  own: (level: number): Item[] => [
    [BOUND_INGOT, 3 * level],
    [CHOSEN_GEM, 1],
  ],
  server: (level: number): Item[] => [
    [BOUND_INGOT, level],
    [REFINING_STONE, Math.floor(level / 10)],
    [COPPER, 2000 * level],
  ],
  killer: (level: number): Item[] => [[BURIED_CHEST, 1 + Math.floor(level / 40)]],
} as const;

/** For each boss at home and in the holy domain, by the level of those whom it is a match for. */
const firstKill = (type: number, bossId: number, isOnServer = true) => {
  const { level = 1 } = bosses.monster.find(({ id }) => id === bossId) ?? {};
  return {
    bossId,
    type,
    personalKill: firstKillBrings.own(level),
    serviceKill: firstKillBrings.server(level),
    killAward: isOnServer ? firstKillBrings.killer(level) : [],
  };
};
const homes = bosses.scene_home_boss.map(({ occ }, i) => firstKill(2, occ, i > 0));
const lairs = bosses.scene_temple_boss.map(({ occ }) => firstKill(1, occ));

/** The pages that lead to bosses whom many players fight. */
export default {
  ...opens({ 20: {}, 41: {}, 42: {}, 142: { uiName: "btn_yunmeng.png" }, 901200: {}, 901203: {} }),
  first_kill: [...homes, ...lairs],
  rule_help: [
    {
      id: 20020,
      title: "野外首领",
      text: "1. 野外首领与本服玩家共同挑战，被击败后一段时间复活。<br/>2. 对首领造成过伤害，首领倒下时即可获得奖励，并消耗1次挑战次数。<br/>3. 挑战次数每30分钟恢复1次，最多积累5次。<br/>4. 关注首领后，复活前会有提醒；开通专属秘书后，可自动前往挑战。",
    },
    {
      id: 901224,
      title: "云梦秘境",
      text: "1. 云梦秘境每到整点与半点开启，持续10分钟。<br/>2. 秘境首领按归属发放奖励，每次消耗1次奖励次数。<br/>3. 奖励次数会随时间恢复，SVIP可额外购买。",
    },
    {
      id: 20012,
      title: "跨服首领",
      text: "1. 各服玩家在此共同挑战与自身转数相当的首领。<br/>2. 首领倒下时，按伤害排名发放奖励；最后一击另有奖励。<br/>3. 每次获得奖励消耗1次挑战次数，次数会随时间恢复，也可使用越界令增加。",
    },
    {
      id: 20926,
      title: "首领之家",
      text: "1. 首领之家分为多层，达到SVIP等级可免费进入，未达到时可消耗元宝进入。<br/>2. 首个伤害首领的玩家获得归属，击败归属者即可夺取。<br/>3. 首领倒下后留下宝箱，归属者可开棺取宝。<br/>4. 等级远高于首领时，无法获得奖励。",
    },
  ],
} satisfies Content;
