/*
 * Lists the daily activities and the ways to more experience. Rows made from modes are numbered by
 * their place, from 1 to 6, while the last row has the fixed id 18, which modes must not grow to
 * reach.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * With FUNCTION the target repeats funcId; the MAP row aims at 2241 and keeps 116 as its funcId.
 */
const [FUNCTION, MAP] = [1, 2];

/** Functions that are worth a visit every day; those with tries tell how many are left. */
const modes = [
  ["saodang", 107, "一键扫荡", false],
  ["jubao", 370, "聚宝试炼", true],
  ["ningyuan", 371, "凝元试炼", true],
  ["xuepo", 372, "血魄试炼", true],
  ["ziyuan", 63, "资源副本", false],
  ["fumo", 901151, "每日伏魔", false],
] as const;

export default {
  ...opens({ 60: {}, 901153: {}, 107: {} }),
  daily_mode: [
    ...modes.map(([icon, funcId, name, isCounted], i) => ({
      id: i + 1,
      icon,
      isCounted: Number(isCounted),
      go: FUNCTION,
      target: funcId,
      funcId,
      name,
    })),
    { id: 18, icon: "xianfu", go: MAP, target: 2241, funcId: 116, name: "仙府" },
  ],
  blend: [
    {
      id: 32004,
      note: "经验加成的途径：功能；图标与说明",
      numbers: [46, 45, 17, 901151],
      texts: [
        "chuangguan",
        "闯关越多，挂机与扫荡的经验越高",
        "yangcheng",
        "养成座驾，战力提升后闯关更快",
        "qianghua",
        "强化装备，轻松击败首领",
        "fumo",
        "完成每日伏魔，领取额外奖励",
      ],
    },
  ],
} satisfies Content;
