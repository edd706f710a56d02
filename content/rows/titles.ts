import { titleWords } from "../pictures/titles";
import type { Content } from "../table";

export default {
  designation: Object.keys(titleWords).map((id) => ({ id: Number(id), picture: id, type: 1 })),
  effect: [
    { id: 3201001, tips: "防御", effectType: 1, res: 5, time: 3000, desc: "刀枪不入" },
    { id: 3201002, tips: "攻击", effectType: 1, res: 5, time: 10_000, desc: "气血上涌，出手更重" },
    { id: 3201003, tips: "速度", effectType: 2, res: 5, time: 5000, desc: "双腿如灌铅" },
  ],
  blend: [
    { id: 303, note: "怪物气泡显示时间（毫秒）", numbers: [3000] },
    { id: 32003, note: "首充提示的关卡", numbers: [10, 20, 30, 40] },
  ],
} satisfies Content;
