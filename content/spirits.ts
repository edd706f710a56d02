/** The spirits into which a role can turn, each with its artefact. Their shapes stand in `tools/look/world/spirits`. */
export interface Spirit {
  readonly id: number;
  readonly name: string;
  /** The tab. */
  readonly group: 1 | 2;
  readonly quality: 4 | 5 | 6;
  /** The item that wakes it. */
  readonly token: string;
  /** What it can do in a fight: the share of the attack that its form adds. */
  readonly art: readonly [name: string, icon: string, story: string, share: number];
  readonly artefact: string;
}

export const spirits: readonly Spirit[] = [
  {
    id: 6001,
    name: "南海灵鲲",
    group: 1,
    quality: 4,
    token: "鲲鳞",
    artefact: "镇海灵钟",
    art: ["瀚海龙行", "hanhai", "巨鲲跃空，怒潮随行。", 30],
  },
  {
    id: 6002,
    name: "九尾天狐",
    group: 1,
    quality: 4,
    token: "天狐玉佩",
    artefact: "千幻月镜",
    art: ["九幽魅火", "jiuyou", "九尾齐燃，狐火焚心。", 35],
  },
  {
    id: 6003,
    name: "涅槃神凤",
    group: 1,
    quality: 5,
    token: "凤凰真羽",
    artefact: "焚天凤翎剑",
    art: ["凤舞九天", "fengwu", "浴火而起，万羽成刃。", 45],
  },
  {
    id: 6004,
    name: "烛阴古龙",
    group: 2,
    quality: 5,
    token: "烛龙逆鳞",
    artefact: "昼夜神鼎",
    art: ["昼夜吐息", "tuxi", "睁眼为昼，闭眼为夜。", 50],
  },
  {
    id: 6005,
    name: "镇陵天将",
    group: 2,
    quality: 6,
    token: "镇陵虎符",
    artefact: "玲珑镇魔塔",
    art: ["万军辟易", "wanjun", "千年甲胄，一步一雷。", 65],
  },
];

/** Artefacts are known by the spirit they belong to. */
export const artefactOf = ({ id }: Pick<Spirit, "id">): number => id + 100;

/** What every spirit looks like before a skin is worn, rank by rank. */
export const rankSpirits = [
  { id: 6011, name: "墓灵石兽", quality: 3 },
  { id: 6012, name: "青玉灵兽", quality: 4 },
  { id: 6013, name: "鎏金瑞兽", quality: 5 },
] as const;

/** The class of the skill that turns a role into its spirit, and the share of the attack that any form adds. */
export const TRANSFORMATION = { skill: 2500, share: 20 } as const;
