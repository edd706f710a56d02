/*
 * Holds plain settings found by id, each with a note; 5000 is in ten-thousandths, so one half.
 */
import type { Content } from "../table";

export default {
  blend: [
    { id: 71005, note: "在屏幕中央提示的收益来源", numbers: [4, 5, 6, 8, 37, 60, 81, 93, 112, 135, 146, 151] },
    { id: 71006, note: "在屏幕下方提示的收益来源", numbers: [2] },
    { id: 61003, note: "升级途中的属性成长比例（万分比）", numbers: [5000] },
    { id: 53001, note: "摸金符与霁川尺部位的开启等级", numbers: [30] },
  ],
} satisfies Content;
