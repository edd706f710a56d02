/** The golden bodies in the order in which they open; each is named after the art that hardens it. */
export const BODY_NAMES = ["金刚身", "罗汉身", "龙象身", "琉璃身", "不动身", "明王身", "菩提身", "太虚身"] as const;

/** A body opens when the one before has come so far. */
export const OPENS_NEXT = 10;

/** The stars that a stage lights. */
export const STARS = ["天枢", "天璇", "天玑", "天权", "玉衡", "开阳", "摇光", "洞明", "隐元"] as const;

/** A stage has ten steps: one for each star, and the last one over the threshold. */
export const STEPS = 10;
