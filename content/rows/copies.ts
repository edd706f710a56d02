import type { Content } from "../table";

/** What all copies share. */
export default {
  erorr_code: [
    { code: 11044, text: "前方暂无去路" },
    { code: 11054, text: "请先结束副本中的战斗" },
    { code: 50201, text: "转生等级不足" },
    { code: 42631, text: "今日次数已用完，无法继续购买" },
    { code: 12106, text: "铜钱不足，无法鼓舞" },
    { code: 12107, text: "元宝不足，无法鼓舞" },
  ],
  blend: [
    { id: 1001, note: "首领复活前多少秒提醒", numbers: [30] },
    { id: 10304, note: "铜钱鼓舞价格", numbers: [20_000] },
    { id: 10305, note: "元宝鼓舞价格", numbers: [20] },
    { id: 10318, note: "鼓舞次数上限：铜钱、元宝", numbers: [5, 5] },
    { id: 901101, note: "每次鼓舞增加的攻击（%）：铜钱、元宝", numbers: [4, 8] },
  ],
} satisfies Content;
