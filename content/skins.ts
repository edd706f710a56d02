/** What players can wear and ride: the shapes stand in `tools/look/world/skins`, under the same words. */
export interface SkinLook {
  readonly id: number;
  readonly shape: string;
  readonly name: string;
  /** The tab: 3 precious, 4 excellent, 5 peerless. */
  readonly group: 3 | 4 | 5;
  /** 0 goes with every suit. */
  readonly suit: number;
  readonly tips: string;
  /** From this level on it shows at all. */
  readonly fromLevel: number;
}

type Line = readonly [
  id: number,
  shape: string,
  name: string,
  group: 3 | 4 | 5,
  suit: number,
  tips: string,
  level?: number,
];

const looks = (lines: readonly Line[]): readonly SkinLook[] =>
  lines.map(([id, shape, name, group, suit, tips, fromLevel = 0]) => ({
    id,
    shape,
    name,
    group,
    suit,
    tips,
    fromLevel,
  }));

/** By the kinds of models. */
export const skins = {
  mount: looks([
    [301, "horse", "西域良驹", 3, 0, "座驾开启时相赠"],
    [302, "woodenOx", "机关木牛", 3, 1, "商城有售"],
    [31001, "raven", "踏雪乌驹", 4, 3, "商城有售"],
    [31002, "deer", "九色神鹿", 4, 0, "商城有售"],
    [31003, "tiger", "月影白虎", 5, 4, "商城限量"],
    [31004, "qilin", "赤焰麒麟", 5, 3, "65级后现世", 65],
  ]),
  weapon: looks([
    [103, "plainStaff", "降魔杖", 3, 0, "神武开启时相赠"],
    [32001, "saber", "斩浪长刀", 3, 1, "商城有售"],
    [32002, "glaive", "碧龙偃月", 4, 0, "商城有售"],
    [32003, "flameHalberd", "焚天火戟", 4, 3, "商城有售"],
    [32004, "starSword", "星河神剑", 5, 4, "商城限量"],
    [32005, "lotusStaff", "寒玉莲杖", 5, 0, "65级后现世", 65],
  ]),
  outfit: looks([
    [33001, "hermit", "青衫隐士", 3, 0, "时装开启时相赠"],
    [33002, "escort", "斗笠镖客", 3, 1, "商城有售"],
    [33003, "general", "赤翎将军", 4, 3, "商城有售"],
    [33004, "moon", "月白仙裳", 4, 0, "商城有售"],
    [33005, "emperor", "玄金龙袍", 5, 4, "商城限量"],
    [33006, "phoenix", "凤羽霓裳", 5, 0, "65级后现世", 65],
  ]),
  back: looks([
    [201, "golden", "金羽翼", 3, 0, "背饰开启时相赠"],
    [34001, "cape", "云纹披风", 3, 1, "商城有售"],
    [34002, "butterfly", "幻彩蝶翼", 4, 0, "商城有售"],
    [34003, "phoenix", "赤凰火翼", 4, 3, "商城有售"],
    [34004, "tails", "九尾灵狐", 5, 0, "商城限量"],
    [34005, "swords", "万剑归宗", 5, 4, "65级后现世", 65],
  ]),
  skyeye: looks([
    [35001, "bronzeEye", "青铜天眼", 3, 0, "天眼开启时相赠"],
    [35002, "lampSpirit", "引路灯灵", 3, 0, "商城有售"],
    [35003, "woodenBird", "机关木鸢", 4, 0, "商城有售"],
    [35004, "jellyfish", "琉璃水母", 4, 0, "商城有售"],
    [35005, "armillary", "浑天星仪", 5, 0, "商城限量"],
    [35006, "dragonPearl", "赤瞳龙珠", 5, 0, "65级后现世", 65],
  ]),
  tattoo: looks([
    [36001, "taiji", "阴阳太极纹", 3, 0, "纹身开启时相赠"],
    [36002, "thunder", "云雷纹", 3, 0, "商城有售"],
    [36003, "lotus", "净世莲纹", 4, 0, "商城有售"],
    [36004, "vermilion", "朱雀纹", 4, 0, "商城有售"],
    [36005, "azureDragon", "青龙盘日纹", 5, 0, "商城限量"],
    [36006, "lodges", "星宿纹", 5, 0, "65级后现世", 65],
  ]),
} as const satisfies Readonly<Record<string, readonly SkinLook[]>>;

export type SkinKind = keyof typeof skins;

/** Ranks show looks of their own, six for each kind. */
export const RANK_LOOKS = 6;

/** Items are shown by numbers: this one begins those of skins. */
export const SKIN_ICONS = 1_400_000_000;
