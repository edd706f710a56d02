/** The windows that show the suits, one class of suits each from the first on. */
export const EquipSuitUtil = { panels: [304] as readonly number[] };
