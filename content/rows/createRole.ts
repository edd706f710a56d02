/*
 * Supplies the language table with three texts, numbered 311001 to 311003.
 */
import type { Content } from "../table";

const ADVICE =
  "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。";

export default {
  language: [
    { id: 311001, text: "输入角色名" },
    { id: 311002, text: "7秒后进入游戏" },
    { id: 311003, text: ADVICE },
  ],
} satisfies Content;
