import { activityRows } from "../plan/activities";
import type { Content } from "../table";

/** What a server's first two weeks offer beside the sprints. */
export default {
  ...activityRows({ 902410: { place: 50, keepFolded: 1, uiName: "btn_kaifu.png" } }),
  blend: [
    {
      id: 56008,
      note: "冲榜秘诀：功能，以及各自的图标与说明",
      numbers: [75, 902101, 111, 46],
      texts: [
        ...["shangcheng", "商城出售各类进阶材料"],
        ...["libao", "超值直购礼包助你冲榜"],
        ...["chongzhi", "元宝充足，冲榜快人一步"],
        ...["chuangguan", "每过一关都有进阶材料"],
      ],
    },
  ],
  rule_help: [
    {
      id: 125,
      title: "冲榜规则",
      text: "1. 开服前十四天，每两天比拼一项养成的战力。<br/>2. 战力达到条件方可占据对应名次，虚位以待的名次不会递补。<br/>3. 第二天零点结算，奖励随信送达，随即开启下一榜。",
    },
  ],
} satisfies Content;
