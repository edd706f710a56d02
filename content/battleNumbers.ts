/**
 * Describes one picture, 719 by 713, by the places of the words and digits in it, and packs all
 * this into a single tuple. The helpers turn a corner, a shared size and a style into entries, and
 * two lists collect these. Order is part of the data: an entry put in between moves the places of
 * all that follow it.
 */
type Rect = readonly [x: number, y: number, width: number, height: number];
type Size = readonly [width: number, height: number];

/** How letters look, from white to golden. */
export type Lettering = "normal" | "critical" | "hurt" | "heal" | "mana" | "dodge";

/** A whole word in one piece. */
interface Word {
  readonly rect: Rect;
  readonly text: string;
  readonly style: Lettering;
}

/** Ten digits of one size side by side. */
interface Font {
  /** The first of them. */
  readonly rect: Rect;
  readonly style: Lettering;
}

export type BattleAtlas = readonly [
  picture: string,
  size: Size,
  words: readonly Word[],
  fonts: readonly Font[],
  /** The digits in the order in which every font has them. */
  digits: readonly number[],
];

const word = (x: number, y: number, [width, height]: Size, text: string, style: Lettering): Word => ({
  rect: [x, y, width, height],
  text,
  style,
});
/**
 * Only the first cell is stored; the others follow one width apart. With x 399 and width 29 the
 * cells begin at 399, 428 and so on up to 660. As the order of digits starts with 9, a 0 lies in
 * the second cell, at 428.
 */
const font = (x: number, y: number, [width, height]: Size, style: Lettering): Font => ({
  rect: [x, y, width, height],
  style,
});

/**
 * Neighbours keep one pixel free between them: words of this width stand 89 apart, as at 355, 444,
 * 533 and 622.
 */
const large: Size = [88, 50];
const small: Size = [77, 43];
const long: Size = [160, 43];
const longer: Size = [184, 50];

/** Words and signs; the place in the list is what the game asks for. */
const words: readonly Word[] = [
  word(355, 569, large, "暴击", "critical"),
  word(167, 569, [98, 56], "闪避", "dodge"),
  word(683, 511, [36, 50], "+", "heal"),
  word(0, 569, large, "会心", "critical"),
  word(266, 569, large, "连击", "critical"),
  word(444, 569, large, "破甲", "critical"),
  word(533, 569, large, "重击", "critical"),
  word(622, 569, large, "斩杀", "critical"),
  word(502, 511, large, "格挡", "mana"),
  word(591, 511, large, "免疫", "normal"),
  word(0, 0, [398, 97], "大获全胜", "critical"),
  word(89, 569, small, "暴击", "critical"),
  word(0, 670, small, "会心", "critical"),
  word(78, 670, small, "连击", "critical"),
  word(156, 670, small, "破甲", "critical"),
  word(234, 670, small, "重击", "critical"),
  word(312, 670, small, "斩杀", "critical"),
  word(390, 670, small, "格挡", "mana"),
  word(468, 670, small, "免疫", "normal"),
  word(361, 212, [50, 50], "-", "hurt"),
  word(546, 328, long, "攻击提升", "heal"),
  word(546, 379, long, "防御提升", "heal"),
  word(546, 430, long, "速度提升", "heal"),
  word(0, 626, long, "攻击下降", "dodge"),
  word(161, 626, long, "防御下降", "dodge"),
  word(322, 626, long, "速度下降", "dodge"),
  word(483, 626, long, "生命恢复", "heal"),
  word(361, 328, longer, "金刚护体", "normal"),
  word(361, 379, longer, "绝地反击", "critical"),
  word(361, 430, longer, "起死回生", "heal"),
  word(546, 670, [166, 40], "身法如风", "mana"),
  word(361, 511, [140, 50], "三连斩", "critical"),
];

const usual: Size = [29, 40];
/**
 * Ten of these fill 360 pixels, so what lies to their right begins at 361.
 */
const strong: Size = [36, 50];
/**
 * Ten of these are 420 wide, hence the fonts beside them begin at 421. A wider digit would run
 * into them.
 */
const mighty: Size = [42, 56];

const fonts: readonly Font[] = [
  font(399, 41, usual, "normal"),
  font(0, 212, strong, "hurt"),
  font(421, 82, usual, "heal"),
  font(421, 123, usual, "mana"),
  font(399, 0, usual, "critical"),
  font(421, 164, usual, "hurt"),
  font(421, 205, usual, "dodge"),
  font(421, 246, usual, "normal"),
  font(421, 287, usual, "critical"),
  font(0, 263, strong, "normal"),
  font(0, 314, strong, "critical"),
  font(0, 98, mighty, "critical"),
  font(0, 155, mighty, "hurt"),
  font(0, 365, strong, "heal"),
  font(0, 416, strong, "mana"),
  font(0, 467, strong, "dodge"),
  font(0, 518, strong, "critical"),
];

/** What flies up from blows: the picture and what lies where in it. */
export const battleNumbers: BattleAtlas = [
  "resources/batch_image/battle_num.png",
  [719, 713],
  words,
  fonts,
  [9, 0, 1, 2, 3, 4, 5, 6, 7, 8],
];
