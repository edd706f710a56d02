/** What the festivals give and ask for. */
export const festivalItems = {
  /** Raw stones by kind, the rarest last. */
  stones: [18232202, 18242202, 18252202],
  wish: 18242203,
  incense: 18242204,
  rose: 18242205,
  badge: 18242206,
  laurel: 18242207,
  foods: [18232208, 18242208, 18252208],
  refiner: 18252209,
  /** Turns a card of the board. */
  card: 18242601,
  /** 紫 橙 金 红 */
  pills: [18232210, 18242210, 18262210, 18252210],
} as const;

export const EDITIONS = [1, 2] as const;

/** Both editions of a festival have the same rows, with numbers of their own. */
export const forEditions = <T extends object>(rows: readonly T[]) =>
  EDITIONS.flatMap((templateId) => rows.map((row, i) => ({ ...row, templateId, id: templateId * 100 + i + 1 })));
