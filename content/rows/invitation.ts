/*
 * Lists the rewards for sharing the game and inviting friends, and the gift for an invitation.
 */
import { BURIED_CHEST, CHOSEN_GEM, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [BOUND_INGOT, COPPER] = [90240001, 90330001];
const [SHARES, FRIENDS, TODAY] = [1, 2, 3];

/**
 * Rewards follow the position and not the number needed: ten friends are the fourth step and bring
 * 4 chests and 8 gems. Ids start at 1 for shares and 11 for friends, with 21 for today, so a list
 * has room for ten steps.
 */
export default {
  ...opens({ 227: { place: 57, uiName: "btn_yaoqing.png" }, 902481: {}, 902482: {} }),
  invite_award: [
    { id: 21, type: TODAY, text: "今日分享游戏1次", need: 1, rewards: [[BOUND_INGOT, 20]] },
    ...[1, 5, 10].map((need, i) => ({
      id: i + 1,
      type: SHARES,
      text: `累计分享${need}次`,
      need,
      rewards: [[BOUND_INGOT, 50 * (i + 1)] as const, [COPPER, 30_000 * (i + 1)] as const],
    })),
    ...[1, 3, 5, 10].map((need, i) => ({
      id: 11 + i,
      type: FRIENDS,
      text: `邀请${need}位好友`,
      need,
      rewards: [[BURIED_CHEST, i + 1] as const, [CHOSEN_GEM, 2 * (i + 1)] as const],
    })),
  ],
  blend: [
    { id: 45001, note: "邀请好友礼包可领取次数", numbers: [3] },
    {
      id: 45003,
      note: "邀请好友礼包：道具与数量",
      numbers: [BOUND_INGOT, 100, COPPER, 50_000, STRENGTHENING_STONE, 10],
    },
  ],
} satisfies Content;
