import type { NameLists } from "../modules/createRole/CreateRoleModel";

const list = (text: string): string[] => text.split(" ");

/** Words for the names of new roles. Each pair makes 2 to 6 letters. */
const lists = {
  familyNames: list("沈 陆 顾 叶 秦 楚 萧 白 云 江 洛 慕 苏 霍 燕 南宫 东方 上官 司徒 欧阳"),
  symbols: list("丶 灬 乄"),
  commonPrefix: list("青铜 玄铁 寒江 孤城 长夜 流沙 落月 听雪 踏云 寻龙"),
  manPrefix: list("狂刀 铁骨 醉剑 擎天 破阵"),
  manSuffix: list("长风 惊云 破军 无涯 千山 逐日 问天 听涛 行舟 守墓"),
  womanPrefix: list("惊鸿 采薇 扶摇 凝香 流萤"),
  womanSuffix: list("如烟 清歌 拾玉 映雪 若水 知秋 疏影 晚晴 无双 青鸾"),
} satisfies NameLists;

/** What the page offers the game for naming roles; hosts with their own glue bring their own. */
export const nameGenerator = {
  ...lists,
  /** Gives the words back; the game has its copy. */
  destory(): void {
    for (const words of Object.values(lists)) words.length = 0;
  },
};
