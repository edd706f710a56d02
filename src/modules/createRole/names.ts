/**
 * Builds random role names from a family name or a prefix, followed by a suffix that suits the
 * sex. The lists are split once, when the module loads.
 */
const list = (text: string): readonly string[] => text.split(" ");

const familyNames = list("沈 陆 顾 叶 秦 楚 萧 白 云 江 洛 慕 苏 霍 燕 南宫 东方 上官 司徒 欧阳");
const commonPrefix = list("青铜 玄铁 寒江 孤城 长夜 流沙 落月 听雪 踏云 寻龙");
const prefixes = { 1: list("狂刀 铁骨 醉剑 擎天 破阵"), 2: list("惊鸿 采薇 扶摇 凝香 流萤") } as const;
const suffixes = {
  1: list("长风 惊云 破军 无涯 千山 逐日 问天 听涛 行舟 守墓"),
  2: list("如烟 清歌 拾玉 映雪 若水 知秋 疏影 晚晴 无双 青鸾"),
} as const;

const pick = (from: readonly string[]): string => from[Math.floor(Math.random() * from.length)] ?? "";

/** A name of 2 to 6 letters for a man (1) or a woman (2). */
export function randomName(sex: 1 | 2): string {
  // Half the names start with one of 20 family names, half with one of 15 prefixes (10 common, 5
  // by sex). With a suffix of 2 that makes 3 or 4 characters.
  const first = Math.random() >= 0.5 ? pick(familyNames) : pick([...commonPrefix, ...prefixes[sex]]);
  return first + pick(suffixes[sex]);
}
