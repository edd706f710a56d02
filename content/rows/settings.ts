import { opens } from "../plan/opens";
import type { Content } from "../table";

const LOOKS = 19;

export default {
  ...opens({ 901757: { more: 2, uiName: "btn_shezhi.png" }, 523: {} }),
  setting: [
    { settingId: 41, group: LOOKS, name: "隐藏背饰" },
    { settingId: 42, group: LOOKS, name: "隐藏神武" },
    { settingId: 43, group: LOOKS, name: "隐藏纹身" },
  ],
} satisfies Content;
