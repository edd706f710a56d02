import { opens } from "../plan/opens";
import type { Content } from "../table";

const LOOKS = 19;

/** From this day of a server on its players know each other's looks. */
const LOOKS_DAY = [4, 8] as const;
const { action_open } = opens({ 901757: { more: 2, uiName: "btn_shezhi.png" } });

export default {
  action_open: [...action_open, { id: 523, name: "外观设置", openCond: [[LOOKS_DAY]] }],
  setting: [
    { settingId: 41, group: LOOKS, name: "隐藏背饰" },
    { settingId: 42, group: LOOKS, name: "隐藏神武" },
    { settingId: 43, group: LOOKS, name: "隐藏纹身" },
  ],
} satisfies Content;
