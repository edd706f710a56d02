/** Gifts for the days on which a player comes: one a day, the last one the best. */
export interface DayGift {
  readonly funcId: number;
  /** As the table knows it. */
  readonly kind: number;
  readonly title: string;
  readonly about: string;
  readonly lastDay: number;
}

export const dayGifts = {
  sevenDay: { funcId: 5, kind: 5, title: "七日登录", about: "登录七日，好礼天天领", lastDay: 7 },
  halfMonth: { funcId: 180, kind: 180, title: "半月好礼", about: "再登录十四日，豪礼不停", lastDay: 14 },
} satisfies Readonly<Record<string, DayGift>>;
