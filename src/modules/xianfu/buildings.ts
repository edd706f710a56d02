import type { RedPoint } from "../../base/GameEvents";
/** Buildings are known by their types. */
export const [STOVE, GARDEN, APOTHECARY, SMITHY, SOULS] = [0, 1, 2, 3, 4] as const;
export const FURNACES = [APOTHECARY, SMITHY, SOULS] as const;

export const [RATIONS, HERBS, FENG_SHUI] = [91830001, 91930001, 92030001];

/** What the two buildings that produce are called, and what they make. */
export interface Producer {
  readonly name: string;
  readonly item: number;
  /** Where the estate keeps how much there is of it. */
  readonly treasure: number;
  /** The building as the estate itself knows it, and what is said of its work. */
  readonly account: { readonly name: string; readonly work: string };
  readonly icon: string;
  readonly heldIcon: string;
  readonly picture: string;
  readonly redPoint: RedPoint;
}

export const producers: Readonly<Record<number, Producer>> = {
  [STOVE]: {
    name: "灶神锅",
    item: RATIONS,
    treasure: 1,
    account: { name: "汇灵阵", work: "汇灵" },
    icon: "pankou/icon_kp_02.png",
    heldIcon: "xianfu/18_s.png",
    picture: "pankou/icon_pk_zaoshenguo.png",
    redPoint: "xianfuZaoShenGuo",
  },
  [GARDEN]: {
    name: "百草圃",
    item: HERBS,
    treasure: 0,
    account: { name: "聚宝盆", work: "聚宝" },
    icon: "pankou/icon_kp_01.png",
    heldIcon: "xianfu/19_s.png",
    picture: "pankou/icon_pk_paicaopu.png",
    redPoint: "xianfuBaiCaoPu",
  },
};

export const furnaceNames: Readonly<Record<number, string>> = {
  [APOTHECARY]: "炼丹炉",
  [SMITHY]: "炼器炉",
  [SOULS]: "炼魂炉",
};
