/*
 * Lists the entries for the host's community and desktop shortcuts, and gives seven of them a
 * reward.
 */
import type { Content } from "../table";

const [BOUND_INGOT, COPPER] = [90240001, 90330001];
/**
 * One shared reward for all of REWARDED; changing it changes each of those rows.
 */
const REWARD = [
  [BOUND_INGOT, 30],
  [COPPER, 10_000],
] as const;
/** What the hosts' communities and desktops bring. */
const REWARDED = [89011, 89012, 89013, 89016, 5100, 5101, 5301];

/**
 * 89014 and 89015 are entries without a reward row. The texts of 360003 are read in fours, name,
 * picture, background and link, so a topic has to be added or removed as a whole group.
 */
export default {
  action_open: [
    { id: 89015, name: "游戏圈", place: 24, uiName: "btn_youxiquan.png" },
    { id: 89014, name: "公众号福利" },
    { id: 89011, name: "加入游戏圈" },
    { id: 89012, name: "游戏圈点赞" },
    { id: 89013, name: "游戏圈评论" },
    { id: 89016, name: "游戏圈发帖" },
    { id: 5100, name: "添加桌面有礼" },
    { id: 5101, name: "添加桌面", place: 25, uiName: "btn_tianjiazhuomian.png" },
    { id: 5301, name: "添加桌面", place: 26, uiName: "btn_tianjiazhuomian.png" },
  ],
  action_login_reward: REWARDED.map((actionId) => ({ actionId, isCommunity: 1, tipsAward: REWARD })),
  blend: [
    { id: 360004, note: "游戏圈背景图", texts: ["bg_quanzi"] },
    {
      id: 360003,
      note: "热门话题：名字、头像、背景、链接",
      texts: ["新手攻略", "head_gonglue", "bg_huati1", "gonglue", "组队招募", "head_zudui", "bg_huati2", "zudui"],
    },
  ],
} satisfies Content;
