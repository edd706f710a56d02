/** What the power of a role is made of, as players call it. */
export const POWER_PARTS = [
  "伙伴",
  "宠物",
  "通灵",
  "藏品",
  "神武",
  "座驾",
  "背饰",
  "天眼",
  "纹身",
  "时装",
  "缘戒",
  "福娃",
  "女神",
  "装备",
  "灵宝",
  "鬼玺",
  "封号",
  "魂将",
] as const;
export type PowerPart = (typeof POWER_PARTS)[number];
